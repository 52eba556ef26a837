namespace Torvel;

/// <summary>The hero's rage: each exchange of the chest puts one on offer, and a video starts it.</summary>
internal sealed class RageMode(SaveContainer save)
{
    public bool IsOnOffer { get; private set; } = save.rageModeTreasuresAlreadyExchanged;
    public bool IsActive { get; private set; } = save.rageModeIsActive;

    /// <summary>Seconds of play.</summary>
    public int TimeLeft { get; private set; } = save.rageModeTimeLeft;

    public void Store(SaveContainer save)
    {
        save.rageModeTreasuresAlreadyExchanged = IsOnOffer;
        save.rageModeIsActive = IsActive;
        save.rageModeTimeLeft = TimeLeft;
    }

    public void Offer() => IsOnOffer = true;

    public void Decline() => IsOnOffer = false;

    public void Start(int seconds) => (IsOnOffer, IsActive, TimeLeft) = (false, true, seconds);

    public void RestartClock(int seconds) => TimeLeft = seconds;

    /// <returns>Whether that was its last second.</returns>
    public bool CountSecond() => --TimeLeft <= 0;

    /// <summary>An offer that came while it ran goes with it.</summary>
    public void End() => (IsOnOffer, IsActive, TimeLeft) = (false, false, 0);
}
