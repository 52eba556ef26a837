namespace Torvel;

/// <summary>The game's view of the analytics service's start, remote values and player attributes.</summary>
public interface ILeanplumWrapper
{
    /// <summary>Carries whether the start succeeded. It may be raised inside <see cref="Init"/>.</summary>
    event Action<bool>? OnStarted;
    event Action? OnVarsChanged;

    /// <summary>Nothing reads it.</summary>
    bool IsSupported { get; }

    /// <summary>Exists from <see cref="Init"/> on and is only ever updated in place.</summary>
    MonetizationData MonetizationData { get; }

    void Init();

    void SetUserAttributes(
        string playerID,
        int playerLevel,
        bool treasureHorseTutorialCompleted,
        double totalDollarsSpent,
        int totalSharesMade,
        BigInteger totalTaps
    );
}
