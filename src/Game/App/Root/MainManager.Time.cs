namespace Torvel;

// The pause counter: game time stands still while anybody holds it.
public sealed partial class MainManager
{
    private int timeScalePauseCalls;

    public bool IsTimePaused() => timeScalePauseCalls > 0;

    /// <summary>Takes or gives back one hold on game time. Each caller pairs its calls.</summary>
    public void SetTimeState(bool pauseGame)
    {
        // A reset drops all holds, and their owners may still give them back afterwards.
        timeScalePauseCalls = Math.Max(0, timeScalePauseCalls + (pauseGame ? 1 : -1));
        UpdateTimeState();
    }

    /// <summary>The same together with all sound, for what covers the whole game.</summary>
    public void HoldTimeAndSound(bool hold)
    {
        SetTimeState(hold);
        GlobalSound.MuteAllAudio(hold);
    }

    public void ResetTimeState()
    {
        timeScalePauseCalls = 0;
        UpdateTimeState();
    }

    private void UpdateTimeState() => Time.Scale = IsTimePaused() ? 0 : 1;
}
