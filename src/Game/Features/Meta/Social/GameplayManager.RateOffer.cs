namespace Torvel;

// The window that asks the player to rate the game.
public sealed partial class GameplayManager
{
    /// <summary>The third star: they count from 0.</summary>
    private const int LeastRatingForStore = 2;

    private void HandleTheTopGUIOverlayRatingWindowOnClose(bool accepted, int rating)
    {
        Overlay.RemoveActiveParams();
        if (!accepted)
            return;

        Root.RateOfferAccepted = true;
        if (rating >= LeastRatingForStore)
            Root.OpenStoreLink();
    }
}
