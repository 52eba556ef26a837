namespace Torvel;

/// <summary>Where the next rewarded video is.</summary>
public enum EStates
{
    /// <summary>Nothing is requested; only passed through on the way to a new request.</summary>
    Null = 0,
    Caching = 1,
    Ready = 2,
    Showing = 3,
}
