namespace Torvel;

// What all flows share that wait for an outside service behind the wait window.
public sealed partial class GameplayManager
{
    /// <summary>On real time, since the wait window stops the game's.</summary>
    private static Wait ServicePoll => Wait.RealSeconds(INFREQUENT_UPDATE_STEP);

    /// <summary>The message follows as soon as the wait window has closed.</summary>
    private void QueueServiceFailure(Entries message)
    {
        Overlay.EnqueueWindow(Overlay.MiniMessageWindow, Fill, critical: true);

        void Fill()
        {
            Sound.PlaySound(Sounds.Error);
            Overlay.MiniMessageWindow.SetData(
                UIMiniMessageWindow.Types.VariousWarnings,
                message.Text(),
                Entries.OK.Text()
            );
        }
    }
}
