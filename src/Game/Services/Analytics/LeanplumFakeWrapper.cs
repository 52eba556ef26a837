/*
 * Stands in where no analytics service is used: Init builds the shop's values from the built-in
 * resources and at once reports a failed start, and player attributes are discarded.
 */
namespace Torvel;

/// <summary>Offline: the service never starts, and the shop's values stay the built-in ones.</summary>
public sealed class LeanplumFakeWrapper(GameSettings settings) : Component, ILeanplumWrapper
{
    private MonetizationData? monetizationData;

    public event Action<bool>? OnStarted;

    /// <summary>
    /// Never raised, so handlers needn't be kept.
    /// </summary>
    public event Action? OnVarsChanged
    {
        add { }
        remove { }
    }

    public bool IsSupported => true;

    public MonetizationData MonetizationData =>
        monetizationData ?? throw new InvalidOperationException("The analytics wrapper isn't initialised.");

    public void Init()
    {
        // Built before the event, so that a listener can already read MonetizationData.
        monetizationData = MonetizationData.BuiltIn(Engine.Resources, settings);
        OnStarted?.Invoke(false);
    }

    public void SetUserAttributes(
        string playerID,
        int playerLevel,
        bool treasureHorseTutorialCompleted,
        double totalDollarsSpent,
        int totalSharesMade,
        BigInteger totalTaps
    ) { }
}
