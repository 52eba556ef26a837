/*
 * Follows purchases from the shop button to the stored save, including refused, restored and
 * interrupted ones. ShopGame.Start opens a game with known funds; a sandbox store then asks
 * through a card that AnswerCard answers, while a PlayedStore leaves the purchase pending until
 * the test calls EndPurchase. The tests compare the save with the product's own figures, which
 * change with offers and purchases, so the moment at which a figure is read matters. Owned and
 * AssertRefused hold the checks that several tests share.
 */
using static Torvel.BillingConstants;

namespace Torvel.Tests;

public sealed class PurchaseTests
{
    /// <summary>
    /// Owned pairs these by position with the flags of the save, so the order must match the list
    /// there.
    /// </summary>
    private static readonly IAPTypes[] Lasting = [IAPTypes.Permanent3x, IAPTypes.StarterPack, IAPTypes.RemoveAds];

    [Test]
    public void A_product_is_granted_as_shown_and_saved_at_once([Values] IAPTypes type)
    {
        using var game = ShopGame.Start(sandbox: true);
        var before = game.Save();
        // A copy keeps the figures as they were on sale, because a purchase can move the product
        // on to its next values.
        var shown = Root.Product<InAppBasePurchaseData>(type).Copy();

        game.Buy(type);
        game.AnswerCard(0);
        // The stored save is read after two frames with the window still open, so payment cannot
        // depend on closing it.
        game.Step(frames: 2);

        var saved = game.ReadStoredSave();
        var pack = shown as InAppPackPurchaseData;
        var booster = shown as InAppDamageMultiplierPurchaseData;
        var diamonds = pack?.Diamonds ?? (shown as InAppDiamondsPurchaseData)?.Diamonds ?? 0;
        // Coins and skulls start at zero, so the pack's amounts are the whole balance; diamonds
        // come on top of the starting sum.
        Assert.That(saved.Purse(), Is.EqualTo((pack?.Coins ?? 0, before.diamonds + diamonds, pack?.Skulls ?? 0)));
        // A unit in the pack's list stands for four in the save: amounts of 1, 2, 3 and 4 would
        // add 40. Other products must add none.
        Assert.That(
            saved.ingredientAmountsDictionary.Values.Sum() - before.ingredientAmountsDictionary.Values.Sum(),
            Is.EqualTo(4 * (pack?.Ingredients.Values.Sum() ?? 0))
        );
        // For a product that does not last, the expected list is empty.
        Assert.That(Owned(saved), Is.EqualTo(Lasting.Where(lasting => lasting == type)));
        Assert.That(saved.totalDollarsSpent, Is.EqualTo(shown.USDPriceHardcoded));

        game.CloseWindow();
        game.Restart();
        Assert.That(game.Save().Purse(), Is.EqualTo(saved.Purse()), "The window only shows what was paid.");
        Assert.That(Owned(game.Save()), Is.EqualTo(Owned(saved)));
        // The method returns the bonus above the normal damage, so 1 is added to get the factor.
        // Reading it after the restart also proves that a booster was stored.
        Assert.That(
            game.Find<PlayerController>().GetDamageMultipliersBonus(1, false) + 1,
            Is.EqualTo((BigInteger)(booster?.Multiplier ?? 1))
        );
    }

    /// <summary>
    /// Each case spoils just one of the two conditions, so neither a good state nor a good
    /// verification is enough alone.
    /// </summary>
    [TestCase(TransactionState.FAILED, VerificationState.SUCCESS)]
    [TestCase(TransactionState.REFUNDED, VerificationState.SUCCESS)]
    [TestCase(TransactionState.PURCHASED, VerificationState.FAILED)]
    public void An_unpaid_purchase_grants_nothing(TransactionState state, VerificationState verification)
    {
        var store = new PlayedStore();
        using var game = ShopGame.Start(services: services => services with { Store = store });

        game.Buy(IAPTypes.MegaPack);
        // The purchase stays pending here until the store is told how it ended.
        Assert.That(game.Shows(Entries.PreparingPurchase));
        store.EndPurchase(new StoreTransaction(INAPPS_IDS[IAPTypes.MegaPack], state, verification));
        game.Run(seconds: 1);

        AssertRefused(game, Entries.PurchaseNotAvailable);
    }

    [TestCase("Diamonds01/BuyButton", Entries.PurchaseNotAvailable)]
    [TestCase("RestoreButton", Entries.RestoreNotAvailable)]
    public void Without_a_store_there_is_only_a_message(string button, Entries message)
    {
        using var game = ShopGame.Start();

        game.PressInShop(button);

        AssertRefused(game, message);
    }

    [Test]
    public void An_offer_that_ends_during_the_purchase_still_pays()
    {
        var (store, offers, analytics) = (new PlayedStore(), new PlayedOffers(), new PlayedAnalytics());
        using var game = ShopGame.Start(services: services =>
            services with
            {
                Store = store,
                Offers = offers,
                Analytics = analytics,
            }
        );
        var pack = Root.Product<InAppDiamondsPurchaseData>(IAPTypes.Diamonds04);
        game.OpenShop();
        var offer = offers.Offer(pack.Type, countFactor: 2);

        game.Buy(IAPTypes.Diamonds04);
        // The offer is already in force, so the doubled amount is worked out from the figure
        // without it; doubling Diamonds would count the offer twice.
        Assert.That(game.Shows(Entries.BuyXDiamonds.Text(Root.WrapBigInteger(2 * pack.DiamondsWithoutOffer))));
        offers.Withdraw(offer);
        store.EndPurchase(new StoreTransaction(pack.Type, TransactionState.PURCHASED, VerificationState.SUCCESS));
        game.CloseWindow();

        // The offer has been withdrawn by now, so Diamonds is the plain amount again and the
        // factor 2 is what the buyer was promised.
        Assert.That(game.Save().diamonds, Is.EqualTo(ShopGame.Diamonds + 2 * pack.Diamonds));
        // The first letter is left out of the filter so that it matches both "purchase" and
        // "firstPurchase".
        Assert.That(
            analytics.Events.Select(sent => sent.Name).Where(name => name.Contains("urchase")),
            Is.EqualTo(["purchase_04_pressed", "purchase_04_bought", "firstPurchase", "purchaseIAP"])
        );
    }

    [Test]
    public void A_pack_is_reported_as_bought_before_its_window_closes_the_shop()
    {
        var analytics = new PlayedAnalytics();
        using var game = ShopGame.Start(services: services => services with { Analytics = analytics }, sandbox: true);
        game.Buy(IAPTypes.MegaPack);
        // Drops what was sent up to the open card, leaving only the events that follow the answer.
        analytics.Events.Clear();

        game.AnswerCard(0);
        game.Run(1);

        Assert.That(
            analytics.Events.Select(sent => sent.Name).Where(name => name is "purchaseIAP" or "showMainMenu"),
            Is.EqualTo(["purchaseIAP", "showMainMenu"])
        );
    }

    [Test]
    public void The_week_booster_has_one_name_on_its_stall_and_in_its_window()
    {
        using var game = ShopGame.Start(sandbox: true);
        game.Buy(IAPTypes.DmgMultiplierWeek);
        game.AnswerCard(0);
        game.Run(1);

        // An empty text on both sides would also be shared, so the common text must not be empty.
        Assert.That(
            TextsOf(game.FindNode("DmgMultiplierWeek")).Intersect(TextsOf(game.Find<UIMessageWindow>().Node)),
            Has.Some.Not.Empty
        );

        static IEnumerable<string> TextsOf(Node node) => node.FindAll<TextMesh>().Select(text => text.Text);
    }

    [Test]
    public void The_boosters_timer_names_the_running_factor_and_not_that_of_an_offer()
    {
        var offers = new PlayedOffers();
        using var game = ShopGame.Start(
            save =>
            {
                (save.iapDamageBoosterIsActive, save.iapDamageBoosterMultiplier) = (true, 7);
                save.iapDamageBoosterExpireDate = Time.UtcNow.AddHours(1);
            },
            services => services with { Offers = offers }
        );
        // The shop is open before the offer arrives, so the offer meets a timer that is already on
        // show.
        game.OpenShop();

        // The offer doubles what the stall sells, but the timer has to go on naming the 7 that is
        // running.
        offers.Offer(INAPPS_IDS[IAPTypes.DmgMultiplierWeek], countFactor: 2);

        Assert.That(
            game.FindNode("DmgMultiplierWeek/Timer").FindAll<TextMesh>().Select(text => text.Text),
            Does.Contain(Entries.MagicSteelTimerText.Text(7))
        );
    }

    [Test]
    public void A_second_booster_adds_its_time_and_the_larger_factor_lasts_to_the_end()
    {
        // Filled in while the save is prepared, since the later check needs the exact end that was
        // stored.
        var firstEnd = default(DateTime);
        using var game = ShopGame.Start(
            save =>
            {
                (save.iapDamageBoosterIsActive, save.iapDamageBoosterMultiplier) = (true, 50);
                save.iapDamageBoosterExpireDate = firstEnd = Time.UtcNow.AddMinutes(20);
            },
            sandbox: true
        );

        game.Buy(IAPTypes.DmgMultiplierHour);
        game.AnswerCard(0);
        game.CloseWindow();

        var hero = game.Find<PlayerController>();
        Assert.That(game.Save().iapDamageBoosterExpireDate, Is.EqualTo(firstEnd.AddHours(1)).Within(1).Seconds);
        Assert.That((hero.DamageMultiplierFromIAPApplied, hero.DamageMultiplierFromIAP), Is.EqualTo((true, 50)));
        // The 20 minutes left and the hour bought make 80, so after 81 the factor must be back to
        // 1.
        game.Minimise(TimeSpan.FromMinutes(81));
        Assert.That((hero.DamageMultiplierFromIAPApplied, hero.DamageMultiplierFromIAP), Is.EqualTo((false, 1)));
    }

    [Test]
    public void A_new_game_gets_the_lasting_products_back_once()
    {
        using var game = ShopGame.Start(sandbox: true);
        // Diamonds01 is bought as a counterexample: it is used up, so its diamonds must not come
        // back with the lasting products.
        foreach (var type in Lasting.Append(IAPTypes.Diamonds01))
        {
            game.Buy(type);
            game.AnswerCard(0);
            game.CloseWindow();
        }
        // Wipes ownership and funds from the save while the sandbox store still remembers the
        // purchases.
        game.Restart(prepare: save =>
        {
            save.permanentInAppPurchased = save.starterInAppPurchased = save.removeAdsPurchased = false;
            (save.coins, save.diamonds, save.skulls) = (0, 0, 0);
        });
        // Copied before the restore pays, because the pack moves on once it is granted.
        var pack = (InAppPackPurchaseData)Root.Product<InAppPackPurchaseData>(IAPTypes.StarterPack).Copy();

        game.Buy(IAPTypes.Permanent3x);
        Assert.That(game.Shows(Entries.RestorePurchasesOffer));
        game.Answer(Entries.RestorePurchases);
        Assert.That(game.Shows(Entries.RestoreOK));
        game.Answer(Entries.OK);
        game.Answer(Entries.Great);
        Assert.That(game.Shows(Root.WrapBigInteger(pack.Skulls)), "The window shows what was paid, not the next pack.");
        game.Press(game.Gui!.TopGUIOverlay.AdvancedRewardGetWindow.OkButton);
        game.RunUntil(() => game.Shows(Entries.Permanent3xName));
        game.CloseWindow();
        // A second restore must add nothing, so the purse below still equals a single starter
        // pack.
        game.PressInShop("RestoreButton");
        game.CloseWindow();

        Assert.That(Owned(game.Save()), Is.EqualTo(Lasting));
        Assert.That(game.Save().Purse(), Is.EqualTo((pack.Coins, pack.Diamonds, pack.Skulls)));
    }

    [Test]
    public void The_banner_buys_before_any_window_that_waits()
    {
        using var game = ShopGame.Start(services: services => services with { Store = new PlayedStore() });
        var overlay = game.Gui!.TopGUIOverlay;
        overlay.EnqueueWindow(overlay.BannerWindow, overlay.BannerWindow.SetData);
        // This message waits behind the banner; the purchase window has to come up ahead of it.
        overlay.EnqueueMiniMessage(UIMiniMessageWindow.Types.VariousWarnings, "Later", "OK");
        game.Run(seconds: 1);

        game.PressAndWait(game.FindNode("UIBannerWindow/Container/stall/BuyButton"));

        Assert.That(game.Shows(Entries.PreparingPurchase));
    }

    /// <summary>
    /// Products come out in the order of Lasting, which lets the tests compare sequences directly.
    /// </summary>
    private static IEnumerable<IAPTypes> Owned(SaveContainer save) =>
        Lasting
            .Zip([save.permanentInAppPurchased, save.starterInAppPurchased, save.removeAdsPurchased])
            .Where(product => product.Second)
            .Select(product => product.First);

    /// <summary>
    /// Expects the refusal window to be open and closes it itself. Unchanged funds are not enough:
    /// time must be running again too.
    /// </summary>
    private static void AssertRefused(TestGame game, Entries message)
    {
        Assert.That(game.Shows(message));
        game.CloseWindow();
        var save = game.Save();
        Assert.That((save.diamonds, save.totalDollarsSpent), Is.EqualTo(((BigInteger)ShopGame.Diamonds, 0.0)));
        Assert.That(Root.IsTimePaused(), Is.False);
    }
}
