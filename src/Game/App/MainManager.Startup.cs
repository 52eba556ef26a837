namespace Torvel;

// The way from the loading screen to a running scene, gone at the start and again at every reset.
public sealed partial class MainManager
{
    /// <summary>False until a scene is loaded, and again during a reset. Timer and pause handler wait for it.</summary>
    private bool initCompleted;

    public BalanceData DynamicBalanceData { get; private set; } = null!;

    private void DispatchOnSave() => OnSave?.Invoke();

    private void DispatchOnMinuteTick() => Engine.Raise(OnMinuteTick);

    private void DispatchOnAppPaused(bool paused) => Engine.Raise(OnAppPaused, paused);

    private void DispatchOnReset() => Engine.Raise(OnReset);
}
