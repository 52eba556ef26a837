namespace Torvel;

/// <summary>
/// The short coin boost. It comes on offer when a rage has ended and a boss has then escaped; a video starts it.
/// </summary>
internal sealed class ShortMegaRewardBoost(SaveContainer save)
{
    private ShortBoostStates state = save.shortMegaRewardBoostState;

    public DateTime ExpireDate { get; private set; } = save.shortMegaRewardBoostExpireDate;

    /// <summary>The factor on the coins from foes; 1 unless it runs.</summary>
    public int EnemyRewardMultiplier { get; private set; } = save.shortMegaRewardBoostEnemyRewardMultiplier;

    public bool IsOnOffer => state == ShortBoostStates.OnOffer;
    public bool IsActive => EnemyRewardMultiplier > 1;

    public void Store(SaveContainer save)
    {
        save.shortMegaRewardBoostState = state;
        save.shortMegaRewardBoostExpireDate = ExpireDate;
        save.shortMegaRewardBoostEnemyRewardMultiplier = EnemyRewardMultiplier;
    }

    /// <returns>Whether it has begun to wait for an escape.</returns>
    public bool NoteEndOfRage() => MoveOn(ShortBoostStates.Spent, ShortBoostStates.Waiting);

    /// <returns>Whether it has come on offer.</returns>
    public bool NoteEscape() => MoveOn(ShortBoostStates.Waiting, ShortBoostStates.OnOffer);

    /// <summary>The way to the next offer begins anew.</summary>
    public void Withdraw() => state = ShortBoostStates.Spent;

    public void Start()
    {
        ExpireDate = Time.UtcNow.AddMinutes(SHORT_MEGA_REWARD_BOOST_LENGTH_MINUTES);
        EnemyRewardMultiplier = Balance.X80RewardMultiplier;
        Withdraw();
    }

    public void End()
    {
        EnemyRewardMultiplier = 1;
        Withdraw();
    }

    public void CutShort()
    {
        ExpireDate = Time.UtcNow;
        End();
    }

    private bool MoveOn(ShortBoostStates from, ShortBoostStates to)
    {
        if (state != from)
            return false;

        state = to;
        return true;
    }
}
