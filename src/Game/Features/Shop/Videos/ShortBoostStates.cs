namespace Torvel;

/// <summary>The way to the offer of the short coin boost. Saves hold the numbers.</summary>
public enum ShortBoostStates
{
    /// <summary>Until a rage has ended.</summary>
    Spent = 0,

    /// <summary>Until a boss escapes.</summary>
    Waiting = 1,
    OnOffer = 2,
}
