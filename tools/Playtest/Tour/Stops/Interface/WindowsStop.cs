/*
 * Fills the overlay's queue with four windows and photographs them one by one, removing the front
 * one to let the next appear. CloseAll empties the queue beforehand, so that nothing the game
 * opened at its start gets into the pictures. Visit ends with the floating texts, and Film records
 * a window opening and a coin in flight.
 */
namespace Torvel.Playtest;

/// <summary>The shared windows, and the texts that float over the play screen.</summary>
internal sealed class WindowsStop : TourStop
{
    public override void Visit(Studio studio)
    {
        var game = studio.Start();
        var gui = game.Find<UIGui>();
        var overlay = gui.TopGUIOverlay;
        CloseAll(overlay);
        OfferRage(overlay);
        overlay.EnqueueMiniMessage(
            UIMiniMessageWindow.Types.ChangeLanguage,
            Entries.ChangeLanguageConfirm.Text(),
            Entries.YesSure.Text(),
            Entries.NoThanks.Text()
        );
        overlay.EnqueueWindow(overlay.RatingWindow, () => overlay.RatingWindow.SetRating(3));
        overlay.EnqueueWindow(overlay.WaitWindow, () => overlay.WaitWindow.SetData(Entries.PreparingVideo.Text()));
        // The names must stand in the order in which the windows were queued above, since a
        // picture is tied to its window by position alone.
        foreach (var name in new[] { "window-offer", "window-mini", "window-rating", "window-wait" })
        {
            game.Run(0.5f);
            studio.Shot(name);
            overlay.RemoveActiveParams();
        }

        gui.ShowWarning(Entries.BossIsComing.Text());
        gui.ShowNotification(Entries.LightningNoOneToStrike.Text());
        game.Run(0.5f);
        studio.Shot("notifications");
    }

    public override void Film(Studio studio)
    {
        var overlay = studio.Start().Find<UIGui>().TopGUIOverlay;
        CloseAll(overlay);
        OfferRage(overlay);
        // No time is run after queueing, so the film has the opening from its beginning.
        studio.Film("window-opens", pictures: 6, seconds: 0.034f, area: Screen);

        // The flight goes from the lower right to the upper left, across the window that is still
        // open.
        new PoolFlight("coin", new Vector3(3, -6, Depths.Tutorial))
        {
            Text = "+25",
            TextColor = Colors.Gold,
            Unscaled = true,
        }.To(new Vector3(-5, 9, 0));
        studio.Film("coin-flies", pictures: 8, seconds: 0.18f, area: Screen);
    }

    private static void CloseAll(UITopGUIOverlay overlay)
    {
        // Ends when the overlay reports itself idle, so it relies on each removal bringing the
        // queue nearer to its end. An idle overlay is left as it is.
        while (!overlay.IsIdle)
            overlay.RemoveActiveParams();
    }

    /// <summary>
    /// Shared by Visit and Film; the text is filled with 60 and the player's real rage factor, so
    /// it follows the balance.
    /// </summary>
    private static void OfferRage(UITopGUIOverlay overlay) =>
        overlay.EnqueueMessage(
            UIMessageWindow.Types.RageMode,
            Entries.RageModeVideoConfirm.Text(60, PlayerController.RageFactor),
            Entries.RageMode.Text(),
            ["RageModeWindowIcon"],
            Entries.YesSure.Text(),
            Entries.NoThanks.Text()
        );
}
