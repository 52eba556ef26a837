/*
 * Sells the golden rain and the powerup refill for diamonds. Both handlers first ask
 * RefuseIfTooDear, which queues a message and leaves the shop open if the balance is too small.
 * The rain's coins are credited and its price is taken at once; the RainCoins routine then only
 * raises the displayed number as coins land. Nothing that matters to the balance may depend on
 * that routine.
 */
namespace Torvel;

// The shop's two purchases for diamonds: the golden rain and the refill of the powerups.
public sealed partial class GameplayManager
{
    private const string GoldenRainSource = "GoldenRain";
    private const int MaxRainCoins = 50;

    /// <summary>The share of the screen's width that the rain covers.</summary>
    private const float RainWidth = 0.75f;

    /// <summary>Units a second, on average.</summary>
    private const float RainSpeed = 12.5f;

    /// <summary>The coins bounce this far below the controller's node.</summary>
    private const float RainFloor = 3.56f;

    /// <summary>
    /// A count and not a flag, because a second rain may start while the first still falls; the end
    /// of one must not hide the other.
    /// </summary>
    private int goldenRainsFalling;

    private bool GoldenRainIsSummoned => goldenRainsFalling > 0;

    private void HandleInAppPurchasesGoldenRainSummonButtonOnClick()
    {
        var rain = Root.GoldenRain;
        if (RefuseIfTooDear(GoldenRainSource, rain.Price))
            return;

        CloseAllSections();
        EndHardening();
        // At least one coin, even when the product comes out as 0.
        var reward = BigInteger.Max(miniCoinsReward * rain.Profit, 1);
        // Taken before Earn, so the display can climb from the old balance to the new one.
        var before = coins;
        Earn(CurrencyTypes.Coins, reward, GoldenRainSource);
        Spend(CurrencyTypes.Diamonds, rain.Price, GoldenRainSource);
        OnDiamondsChangedUpdateUI(Time.Stamp());
        IncrementAchievement(AchievementTypes.LaunchXGoldenDragons, 1);
        Track("goldenRainSummoned");
        Root.Adjust.Track(AdjustEvents.goldenRainSummoned);
        ReportSpendingToOffers(CurrencyTypes.Diamonds, rain.Price, rain.Name);
        coinGhost.Hide();
        StartRoutine(RainCoins(reward, before));
    }

    /// <summary>Only shows the reward arriving; it has been credited.</summary>
    private IEnumerator<Wait> RainCoins(BigInteger reward, BigInteger before)
    {
        goldenRainsFalling++;
        var stamp = Time.Stamp();
        var (steps, part) = CurrencyPayout.Split(reward, MaxRainCoins);
        var flights = new FlightCount();
        // Stops dropping coins once the top bar is off, as they would have no counter to fly to.
        for (var step = 0; step < steps && gui.TopBar.IsOn; step++)
        {
            // The number shown belongs to the coin, not to the moment: with 100 before and parts
            // of 10, the first coin shows 110 and the second 120. Each coin's stamp is one tick
            // later than the one before.
            var (landed, shown, shownAt) = (flights.Add(), before + (step + 1) * part, stamp.AddTicks(step));
            // Joins two actions for the landing: the flight is counted, then the number is
            // updated.
            DropRainCoin(part, landed + (() => OnCoinsChangedUpdateUI(shownAt, shown)));
            yield return WAIT_FOR_INFREQUENT_UPDATE;
        }
        if (gui.TopBar.IsOn)
            yield return flights.AllLanded;
        // Sets the exact end value with the latest stamp of this rain. This covers a rain cut
        // short and whatever the equal parts leave over.
        OnCoinsChangedUpdateUI(stamp.AddTicks(steps), before + reward);
        goldenRainsFalling--;
    }

    private void DropRainCoin(BigInteger amount, Action landed)
    {
        var target = PoolFlight.InFrontOf(gui.TopBar.CoinsSprite.Node.Position);
        // With the screen's middle at 0, scaling the range narrows it evenly: edges of -4 and 4
        // give -3 to 3.
        var x = RainWidth * Chance.Range(Screen.Left, Screen.Right);
        var start = new Vector3(x, Screen.Top + gui.TopBar.CoinsSprite.Height / 2, 0);
        var coin = CurrencyLook.Of(CurrencyTypes.Coins).Part(amount, start, target) with { Parent = Node };
        Sound.PlaySound(Sounds.CoinCollect);
        coin.Bounce(Node.Y - RainFloor, RainSpeed, target, UITopBar.CoinsCollectKey, landed);
    }

    private void HandleInAppPurchasesRefillCooldownsButtonOnClick()
    {
        if (RefuseIfTooDear(RefillSource, cooldownsRefillCost))
            return;

        // Comes after the check, so a refused refill leaves the shop as it was.
        CloseAllSections();
        BuyRefill(player.Node.Position, "refreshAbilitiesFromInApps", sink: "shop");
        HideTutorial(TutorialGroups.ResetCooldowns, TutorialTypes.ResetCooldownsFinal);
    }

    /// <returns>Whether diamonds are lacking. The message offers no way to the shop, which is open already.</returns>
    private bool RefuseIfTooDear(string source, BigInteger price)
    {
        // A balance equal to the price is enough: 50 diamonds buy what costs 50.
        if (price <= diamonds)
            return false;

        Overlay.EnqueueWindow(Overlay.MessageWindow, Fill);
        ReportLackOfDiamonds(source, price);
        return true;

        // Runs when the queued window is filled, so the error sound comes with the message and not
        // at the press.
        void Fill()
        {
            Sound.PlaySound(Sounds.Error);
            Overlay.MessageWindow.SetData(
                UIMessageWindow.Types.NotEnoughDiamonds,
                Entries.NotEnoughDiamondsWndMessageB.Text(),
                Entries.NotEnoughDiamondsWndTitle.Text(),
                ["iap_06"],
                Entries.OK.Text()
            );
        }
    }
}
