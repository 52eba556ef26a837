namespace Torvel;

/// <summary>What the chest section is told about the chest.</summary>
/// <param name="Treasures">A doubled chest may hold more than its capacity.</param>
/// <param name="MaxTreasures">Its capacity.</param>
/// <param name="ExchangeReward">The coins that an exchange would pay now.</param>
/// <param name="Minimum">The treasures that an exchange takes at least.</param>
/// <param name="TutorialMode">Until the first exchange has been taught, doubling isn't offered.</param>
/// <param name="DoubleState">Whether it has been doubled.</param>
public sealed record ChestContents(
    int Treasures,
    int MaxTreasures,
    BigInteger ExchangeReward,
    int Minimum,
    bool TutorialMode,
    ChestDoubleStates DoubleState
)
{
    public bool HasEnough => Treasures >= Minimum;
    public bool CanExchange => HasEnough && DoubleState != ChestDoubleStates.Blocked;
    public bool CanDouble => HasEnough && DoubleState == ChestDoubleStates.NotDoubled && !TutorialMode;
}
