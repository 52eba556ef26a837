/*
 * Checks what the shop section shows and how its stalls for diamonds behave: discount claims, list
 * layout, the flash on arrival, and payment for the golden rain and the refill. The tests open the
 * shop through ShopGame, change a price, an offer or ownership, then read texts, pictures and
 * positions from the scene. Where something is paid, they compare the save, which changes first,
 * with the display that catches up as the game runs.
 */
using static Torvel.BillingConstants;

namespace Torvel.Tests;

public sealed class ShopSectionTests
{
    /// <summary>
    /// A 50% claim against 9.99 puts the starter pack at about 5, so 2.99 is cheaper than it and
    /// 4.99 leaves no saving worth a badge.
    /// </summary>
    [TestCase(2.99, false)]
    [TestCase(4.99, false)]
    [TestCase(9.99, true)]
    public void The_starter_pack_claims_a_discount_only_when_it_is_cheaper(double megaPrice, bool claims)
    {
        using var game = ShopGame.Start();
        Root.Product<InAppPackPurchaseData>(IAPTypes.MegaPack).Price = megaPrice;

        game.OpenShop();

        Assert.That(game.Pictures.Contains("discountBadge"), Is.EqualTo(claims));
        Assert.That(game.Shows("50%"), Is.EqualTo(claims));
    }

    [Test]
    public void The_list_closes_up_over_an_owned_starter_pack()
    {
        using var game = ShopGame.Start();
        game.OpenShop();
        var scroll = game.Gui!.InAppPurchasesSection.Node.Find<ScrollArea>()!;
        // Measured before the purchase, because the test checks movement and not absolute
        // positions.
        var (length, lastY) = (scroll.ContentLength, game.FindNode("RestoreButton").Y);

        Root.PurchaseStarterInApp();

        Assert.That(game.Shows(Entries.StarterPackName), Is.False);
        // The content shrinks by the same 8.3 by which the button below moves up, so no gap is
        // left and nothing overlaps. No frame is stepped in between: the layout must follow at
        // once.
        Assert.That(length - scroll.ContentLength, Is.EqualTo(8.3).Within(0.01));
        Assert.That(game.FindNode("RestoreButton").Y - lastY, Is.EqualTo(8.3).Within(0.01));
    }

    [Test]
    public void The_smallest_pack_boasts_of_more_diamonds_only_on_offer()
    {
        var offers = new PlayedOffers();
        using var game = ShopGame.Start(services: services => services with { Offers = offers });
        game.OpenShop();
        // Without an offer there is no gain to name, so a label saying 0 would be wrong.
        Assert.That(RowTexts(), Has.None.EqualTo(Entries.XMoreDiamonds.Text(0)));

        offers.Offer(INAPPS_IDS[IAPTypes.Diamonds01], countFactor: 2);

        // Twice the diamonds is 100 percent more.
        Assert.That(RowTexts(), Has.One.EqualTo(Entries.XMoreDiamonds.Text(100)));

        // Counts only labels that are switched on, since a hidden one may hold the text as well.
        IEnumerable<string> RowTexts() =>
            game.FindNode("Diamonds01").FindAll<TextMesh>().Where(text => text.IsOn).Select(text => text.Text);
    }

    [Test]
    public void The_upgrades_tab_leads_back_to_the_top_and_flashes_the_golden_rain()
    {
        using var game = ShopGame.Start();
        var shop = game.Gui!.InAppPurchasesSection;
        game.OpenShop();
        var scroll = shop.Node.Find<ScrollArea>()!;
        // Scrolls away from the top first; otherwise the zero below would prove nothing.
        scroll.Value = 1;
        game.PressAndWait(shop.CloseButton.Node);
        game.PressAndWait(game.Gui.GameplayBar.UpgradesButton.Node);

        game.Press(game.Gui.UpgradesBar.InAppsTabButton);

        Assert.That(scroll.Value, Is.Zero);
        Assert.That(Brightness("GoldenRain"), Is.GreaterThan(2));
        // A neighbouring stall at normal brightness shows that the flash is not applied to the
        // whole list.
        Assert.That(Brightness("FreeDiamonds"), Is.EqualTo(1));
        game.Run(seconds: 1.1f);
        Assert.That(Brightness("GoldenRain"), Is.EqualTo(1));

        float Brightness(string stall) => game.FindNode($"{stall}/stall").Get<SlicedSprite>()!.Material.Value;
    }

    [TestCase(false)]
    [TestCase(true)]
    public void The_golden_rain_pays_at_once_and_the_counter_follows(bool interrupted)
    {
        using var game = ShopGame.Start(save =>
            (save.diamonds, save.hardenOverTimeBossCounter) = (Balance.GoldenDragonSummonCost, 3)
        );
        game.OpenShop();
        // Read before buying, to compare the promise with the coins that really arrive in the
        // save.
        var promise = game.FindNode("GoldenRain").Get<Stall>()!.Description.Text;

        game.Buy("GoldenRain");

        var save = game.Save();
        var reward = Root.WrapBigInteger(save.coins);
        Assert.That(promise, Is.EqualTo(Entries.GoldenRainDescription.Text(reward)));
        Assert.That((save.diamonds, save.hardenOverTimeBossCounter), Is.EqualTo((BigInteger.Zero, 0)));
        // The save already holds the reward while the counter still waits for the flying coins.
        Assert.That(Readings.Counter(game.Gui!.TopBar.CoinsSprite), Is.EqualTo("0"));

        if (interrupted)
            game.OpenShop();
        game.Run(seconds: 6);
        Assert.That(Readings.Counter(game.Gui.TopBar.CoinsSprite), Is.EqualTo(reward));
        // A flying coin is labelled with a fiftieth of the reward, so that text must be gone once
        // the last has landed.
        Assert.That(game.Shows(Root.WrapBigInteger(save.coins / 50)), Is.False, "Every coin has landed.");
    }

    [Test]
    public void A_refill_is_paid_when_it_lands_and_then_costs_more()
    {
        using var game = ShopGame.Start(ReloadSpear);

        game.Buy("Refill");
        game.Run(seconds: 2);
        // The first refill has landed, so nothing is left to refresh: this press is answered with
        // a message and only one cost is taken.
        game.Buy("Refill");

        var cost = Balance.CooldownRefillCostBase;
        Assert.That(game.Shows(Entries.AllRefreshed));
        Assert.That(game.Texts, Does.Contain($"{cost * Balance.CooldownRefillCostCoefficient}"));
        Assert.That(game.Save().diamonds, Is.EqualTo(ShopGame.Diamonds - cost));
    }

    [Test]
    public void Too_few_diamonds_buy_nothing([Values("GoldenRain", "Refill")] string stall)
    {
        using var game = ShopGame.Start(save =>
        {
            // Gives the refill something to do, so that it is refused for its price and not for
            // lack of need.
            ReloadSpear(save);
            save.diamonds = 1;
        });

        game.Buy(stall);
        Assert.That(game.Shows(Entries.NotEnoughDiamondsWndTitle));
        game.CloseWindow();

        Assert.That(game.Gui!.CurrentSection, Is.EqualTo(SectionTypes.InAppPurchases));
        Assert.That(game.Save().Purse(), Is.EqualTo((BigInteger.Zero, BigInteger.One, BigInteger.Zero)));
    }

    /// <summary>
    /// Two minutes is far longer than these tests run, so the spear cannot become ready by itself.
    /// </summary>
    private static void ReloadSpear(SaveContainer save) =>
        save.powerupManagerDataDictionary[PowerupTypes.Spear].AvailableDate = Time.UtcNow.AddMinutes(2);
}
