/*
 * Calls the advert, the store and the native dialog through Root and photographs what they put on
 * the screen. Two more games are prepared but not launched at once, so that a faulty settings file
 * or save can be written into their data folder first.
 */
namespace Torvel.Playtest;

/// <summary>What the desktop's own services show: the house advert, the sandbox store and the dialogs.</summary>
internal sealed class CardStop : TourStop
{
    public override void Visit(Studio studio)
    {
        var game = StartAdvert(studio);
        game.Run(seconds: 2);
        studio.Shot("card-advert");
        // Lets the advert run on to 5.5 seconds in total before the store is opened.
        game.Run(seconds: 3.5f);

        // Works on the sandbox store that StartAdvert switched on. The question is answered with
        // No afterwards, so that it is gone before the next dialog.
        Root.Billing.BuyProduct(BillingConstants.INAPPS_IDS[BillingConstants.IAPTypes.StarterPack]);
        game.Run(seconds: 0.5f);
        studio.Shot("card-sandbox");
        game.PressText(Entries.No);

        Root.NativeUI.ShowNativeWindow(
            Entries.CloudTitle.Text(),
            Entries.CloudMessageUpdateSaveMsg.Text(),
            [Entries.CloudMessageUseCloud.Text(), Entries.CloudMessageUseLocal.Text()],
            _ => { }
        );
        game.Run(seconds: 0.5f);
        studio.Shot("card-cloud");

        game = studio.Prepare();
        // Has to happen between Prepare and Launch, so that the file is there when the game
        // starts.
        File.WriteAllLines(
            Path.Combine(game.DataFolder, SettingsFile.Name),
            ["sandboxStore = maybe", "salt =", "cloudFolder = ~/Sync"]
        );
        game.Launch();
        studio.Shot("card-settings");

        game = studio.Prepare();
        // Plain text takes the place of the saved preferences, so the launch meets a file it
        // cannot read.
        File.WriteAllText(Path.Combine(game.DataFolder, GameStart.PreferencesFileName), "damaged");
        game.Launch();
        studio.Shot("card-unreadable-save");
    }

    public override void Film(Studio studio)
    {
        // Films at once, where Visit waits two seconds for the advert to be fully open.
        StartAdvert(studio);
        studio.Film("card-advert-opens", pictures: 8, seconds: 0.07f);
    }

    private static GameDriver StartAdvert(Studio studio)
    {
        var game = studio.Start(setup: setup =>
            setup with
            {
                Settings = settings => settings with { SandboxStore = true },
            }
        );
        game.RunUntil(Root.Ads.RewardedVideoIsReady);
        Root.Ads.ShowRewardedVideo();
        return game;
    }
}
