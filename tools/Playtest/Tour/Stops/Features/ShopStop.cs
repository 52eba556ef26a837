/*
 * Walks one game through the shop, first with plain prices and then with offers laid on, and on to
 * the banner and the video offer. ShowOtherOffers and ShowPurchases follow with games of their
 * own, because they need other saves or the sandbox store. OpenShop waits for a rewarded video
 * before it opens the section. Scrolled and several later steps reach the running game through the
 * studio or the static Root, so they act on the game started last.
 */
using static Torvel.BillingConstants;

namespace Torvel.Playtest;

/// <summary>The shop from top to bottom, its offers and answers, the banner and the offers of a video.</summary>
internal sealed class ShopStop : TourStop
{
    public override void Visit(Studio studio)
    {
        var game = OpenShop(studio);
        studio.Shot("shop");
        Scrolled(studio, 15.9f, "shop-middle");
        Scrolled(studio, 35.2f, "shop-rows");

        // Comes after the first three pictures, which show the shop without offers.
        ShowOffers(game);
        Scrolled(studio, 0, "shop-offers");
        Scrolled(studio, 28, "shop-boosters");
        Scrolled(studio, 99, "shop-end");
        // This game was opened with the sandbox store off, so the press leads to the answer given
        // without a store. That message is closed with OK before the shop is left.
        game.PressAndWait(game.FindNode("Diamonds06/BuyButton"));
        studio.Shot("shop-no-store");
        game.PressText(Entries.OK);
        game.Run(seconds: 1);
        game.Press(game.Gui!.InAppPurchasesSection.CloseButton);

        var overlay = game.Gui.TopGUIOverlay;
        overlay.EnqueueWindow(overlay.BannerWindow, overlay.BannerWindow.SetData);
        game.Run(seconds: 1);
        studio.Shot("starter-banner");
        // Takes the banner away and gives it a second to go, so that it does not cover the button
        // pressed next.
        overlay.RemoveActiveParams();
        game.Run(seconds: 1);

        game.PressAndWait(game.Gui.TopBar.RageModeButton);
        studio.Shot("shop-video-offer");
        game.PressText(Entries.YesSure);
        game.Run(seconds: 3);
        studio.Shot("shop-video");

        ShowOtherOffers(studio);
        ShowPurchases(studio);
    }

    public override void Film(Studio studio)
    {
        var game = OpenShop(studio);
        // Pressed without waiting, so that the film begins with the effect.
        game.Press(game.FindNode("GoldenRain/BuyButton"));
        studio.Film("golden-rain", pictures: 8, seconds: 0.55f);

        game.PressAndWait(game.Gui!.GameplayBar.UpgradesButton);
        game.Press(game.Gui.UpgradesBar.InAppsTabButton);
        studio.Film("golden-rain-flash", pictures: 6, seconds: 0.2f);
    }

    private static void ShowOtherOffers(Studio studio)
    {
        var game = studio.Start(save =>
        {
            StartingSaves.Middle(save);
            save.artefactLevelsDictionary[ArtefactTypes.AutoAttackHelperMultiplier] = 1;
            save.shortMegaRewardBoostState = ShortBoostStates.OnOffer;
        });
        // The offers below are answered with a video, so the game runs until one is ready.
        game.RunUntil(Root.Ads.RewardedVideoIsReady);
        game.Run(seconds: 1);
        game.PressAndWait(game.Gui!.GameplayBar.AutoTapHelperButton);
        studio.Shot("shop-ghost-sword-offer");
        game.PressText(Entries.NoThanks);
        game.Run(seconds: 1);
        game.PressAndWait(game.Gui.TopBar.ShortMegaRewardBoostButton);
        studio.Shot("shop-coins-offer");
    }

    private static void ShowPurchases(Studio studio)
    {
        foreach (var type in new[] { IAPTypes.Diamonds02, IAPTypes.DmgMultiplierHour, IAPTypes.StarterPack })
        {
            // A new game for each product keeps one purchase from showing in the picture of the
            // next.
            var game = OpenShop(studio, sandbox: true);
            Root.Billing.BuyProduct(INAPPS_IDS[type]);
            game.Run(seconds: 0.5f);
            // The sandbox store asks before it sells, and Yes completes the purchase.
            game.PressText(Entries.Yes);
            game.Run(seconds: 1.5f);
            studio.Shot($"shop-bought-{type}");
        }
    }

    private static GameDriver OpenShop(Studio studio, bool sandbox = false)
    {
        var game = studio.Start(
            save =>
            {
                StartingSaves.Middle(save);
                save.diamonds = 340;
                save.rageModeTreasuresAlreadyExchanged = true;
            },
            setup => setup with { Settings = settings => settings with { SandboxStore = sandbox } }
        );
        game.RunUntil(Root.Ads.RewardedVideoIsReady);
        game.PressAndWait(game.Gui!.TopBar.InAppsButton, seconds: 0.5f);
        return game;
    }

    /// <summary>
    /// Takes the distance from the top in units and turns it into a fraction of the scrollable
    /// length. With a content of 60 and a view of 20, 15.9 units give 15.9 / 40, about 0.4. A fixed
    /// fraction would show other rows once the shop grew. The content must be longer than the view,
    /// or the divisor is not positive.
    /// </summary>
    private static void Scrolled(Studio studio, float units, string shot)
    {
        var scroll = studio.Game.Gui!.InAppPurchasesSection.Node.FindAll<ScrollArea>()[0];
        scroll.Value = units / (scroll.ContentLength - scroll.VisibleLength);
        // One step lets the game take in the new scroll value before the picture.
        studio.Game.Step();
        studio.Shot(shot);
    }

    /// <summary>The desktop has no service that makes offers, so they are laid on the records by hand.</summary>
    private static void ShowOffers(GameDriver game)
    {
        // One offer object is shared by the products below, so they show the same factors and the
        // same end, five and a half hours from now.
        var offer = new IAPSpecialOffer(
            ID: "tour",
            Product: "",
            CountFactor: 1.5f,
            PriceFactor: 0.8f,
            Time.UtcNow.AddHours(5.5),
            Payload: "",
            Redeemable: false,
            new Dictionary<string, object>()
        );
        Root.GoldenRain.SetSpecialOffer(offer);
        Root.FreeDiamonds.SetSpecialOffer(offer);
        foreach (var type in new[] { IAPTypes.MegaPack, IAPTypes.DmgMultiplierWeek, IAPTypes.Diamonds04 })
            Root.Product<InAppBasePurchaseData>(type).SetSpecialOffer(offer);
        Root.Product<InAppBasePurchaseData>(IAPTypes.MegaPack).Price = 9.99;
        Root.Product<InAppBasePurchaseData>(IAPTypes.MegaPack).PriceString = "$9.99";
        // Must follow the changes above, as it tells the listeners to read the records again.
        Root.DispatchOnInAppsChanged();
        game.Find<InAppPurchaseBestItems>()
            .SetIapDamageMultiplierMode(isActive: true, offer.FinishedAt, multiplier: 25);
    }
}
