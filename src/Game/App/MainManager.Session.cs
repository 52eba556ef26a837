namespace Torvel;

// Play time and sessions.
public sealed partial class MainManager
{
    public string PlayerID { get; private set; } = "";

    /// <summary>UTC.</summary>
    public DateTime FirstLaunchDate { get; private set; }

    /// <summary>Seconds played in all sessions.</summary>
    public double TotalPlayTime { get; private set; }

    public double CurrentSessionID { get; private set; }

    /// <summary>Seconds played in this session.</summary>
    public double CurrentSessionPlayTime { get; private set; }

    /// <summary>When the game was last minimised or closed, in UTC. Resuming doesn't clear it.</summary>
    public DateTime LastSessionSuspendDate { get; private set; }
}
