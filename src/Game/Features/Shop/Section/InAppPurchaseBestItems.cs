/*
 * Fills the stalls with prices, rewards and offers, and reports clicks on their buttons through
 * events without carrying out a purchase itself. The methods that show products read the records
 * from Root when called, so a changed record shows after the next call. Two things alter the
 * height: the starter pack's visibility and the booster timer's. Both are put in place before
 * OnSizeChanged is raised, since a listener may ask GetLowerPoint for the new edge. The refill
 * button depends on two flags that ShowRefillButton joins.
 */
using static Torvel.BillingConstants;

namespace Torvel;

/// <summary>The eight stalls at the top of the shop. They hang from the node, and show the catalogue's records.</summary>
public sealed partial class InAppPurchaseBestItems : Component
{
    /// <summary>A refill is under way.</summary>
    private bool refillIsBlocked;

    /// <summary>A powerup reloads.</summary>
    private bool refillIsAvailable;

    public event Action? OnGoldenRainBuy;
    public event Action? OnFreeDiamondsBuy;
    public event Action? OnStarterPackBuy;
    public event Action? OnMegaPackBuy;
    public event Action? OnPermanent3xBuy;
    public event Action? OnRefillCooldowns;
    public event Action? OnSmallDamageMultiplierBuy;
    public event Action? OnLargeDamageMultiplierBuy;

    /// <summary>The starter pack or the booster's timer has come or gone.</summary>
    public event Action? OnSizeChanged;

    /// <summary>
    /// Places the label at once, without waiting for the next OnUpdate.
    /// </summary>
    public void SetDataOnOpen() => BobFreeLabel();

    public void SetGoldenRainData(BigInteger miniCoinsReward)
    {
        var rain = Root.GoldenRain;
        var reward = Root.WrapBigInteger(miniCoinsReward * rain.Profit);
        goldenRain.Description.Text = Entries.GoldenRainDescription.Text(GoldOnOffer(rain, reward));
        goldenRain.ShowPriceInDiamonds(GoldOnOffer(rain, Root.WrapBigInteger(rain.Price)));
        goldenRain.OfferMark.ShowOffer(rain.SpecialOffer);
    }

    public void SetFreeDiamondsData()
    {
        var video = Root.FreeDiamonds;
        freeDiamonds.Description.Text = Entries.FreeDiamondsDescription.Text(GoldOnOffer(video, $"{video.Profit}"));
        freeDiamonds.OfferMark.ShowOffer(video.SpecialOffer);
    }

    public void SetVideoAdsAvailable(bool videoAdsAvailable)
    {
        freeDiamonds.Button.SetAvailable(videoAdsAvailable, VideoButton);
        videoIcon.Alpha = videoAdsAvailable ? 1 : 0.4f;
        freeLabel.Visible = videoAdsAvailable;
    }

    public void SetStarterPackData()
    {
        // Equal values mean that the stall is out of step: still visible though purchased, or
        // hidden though not. Flipping it mends either case, and a repeated call with nothing
        // changed raises no event.
        if (starterPack.Visible == Root.StarterInAppPurchased)
        {
            starterPack.Visible = !starterPack.Visible;
            Arrange();
            OnSizeChanged?.Invoke();
        }
        if (!starterPack.Visible)
            return;

        var pack = Root.Product<InAppPackPurchaseData>(IAPTypes.StarterPack);
        // Writes the plain price, which ShowStarterDiscount then replaces, so the order matters.
        starterPack.Show(pack);
        ShowStarterDiscount(pack, Root.Product<InAppPackPurchaseData>(IAPTypes.MegaPack));
    }

    public void SetMegaPackData() => megaPack.Show(Root.Product<InAppPackPurchaseData>(IAPTypes.MegaPack));

    public void SetPermanent3xData() =>
        permanent3x.ShowPriceUnlessOwned(
            Root.Product<InAppBasePurchaseData>(IAPTypes.Permanent3x),
            Root.PermanentInAppPurchased
        );

    public void SetDamageMultiplierSmallData()
    {
        var booster = Root.Product<InAppDamageMultiplierPurchaseData>(IAPTypes.DmgMultiplierHour);
        // An hour is passed as 60 here, while the large booster's duration is passed in days.
        damageSmall.Show(booster, Entries.MagicSteelDescriptionS, booster.Duration.TotalMinutes);
    }

    public void SetDamageMultiplierLargeData()
    {
        var booster = Root.Product<InAppDamageMultiplierPurchaseData>(IAPTypes.DmgMultiplierWeek);
        damageLarge.Show(booster, Entries.MagicSteelDescriptionL, booster.Duration.TotalDays);
        daysLabel.WithText(Entries.XDays.Text($"{booster.Duration.TotalDays:0}"));
    }

    public void SetIapDamageMultiplierMode(bool isActive, DateTime expireDate, int multiplier)
    {
        // The texts are written on each active call, so the countdown moves on as often as the
        // caller repeats it; the layout is touched only when the timer comes or goes.
        if (isActive)
        {
            preTimerText.Text = Entries.MagicSteelTimerText.Text(multiplier);
            timerText.Text = Root.GetTimerString(expireDate - Time.UtcNow);
        }
        if (timer.Active == isActive)
            return;

        timer.Active = isActive;
        OnSizeChanged?.Invoke();
    }

    public void SetRefillActive(bool atLeastOnePowerupIsReloading)
    {
        refillIsAvailable = atLeastOnePowerupIsReloading;
        ShowRefillButton();
    }

    public void BlockCooldownsRefillButtonDuringReload()
    {
        // SetRefillActive(false) also clears the availability, so unblocking alone leaves the
        // button off. It takes a SetRefillActive(true), which may come during the block and is
        // then remembered.
        refillIsBlocked = true;
        SetRefillActive(false);
    }

    public void UnblockCooldownsRefillButtonAfterReload()
    {
        refillIsBlocked = false;
        ShowRefillButton();
    }

    public void SetRefillPrice(BigInteger cooldownsRefillCost) =>
        refill.ShowPriceInDiamonds(Root.WrapBigInteger(cooldownsRefillCost));

    public void HighlightGoldenRain(bool highlight) => goldenRain.Highlight(highlight);

    /// <summary>The local y of the lower edge.</summary>
    public float GetLowerPoint() => damageLarge.Node.LocalY - (timer.Active ? 5.7f : 4.5f);

    protected override void OnUpdate() => BobFreeLabel();

    private static string GoldOnOffer(InternalPurchaseData purchase, string value) =>
        purchase.SpecialOffer is null ? value : Colors.Gold.Paint(value);

    /// <summary>The starter pack is compared with the mega pack only while it is the cheaper one.</summary>
    private void ShowStarterDiscount(InAppPackPurchaseData starter, InAppPackPurchaseData mega)
    {
        // A starter price of 3 against 10 gives 70. A saving that rounds to 0 counts as none, and
        // a mega price of 0 yields NaN or minus infinity, which also fails the test below.
        var percent = Math.Round((mega.Price - starter.Price) / mega.Price * 100);
        var isCheaper = starterBadge.Visible = starterCross.Visible = percent > 0;
        var price = isCheaper ? ShopLook.Over(starter.PriceString, mega.PriceString) : starter.PriceString;
        // Two lines need the smaller size.
        starterPack.Button.WithLabel(price, isCheaper ? 48 : 62);
        if (!isCheaper)
            return;

        starterBadge.Show(percent);
        // Measures the label's last line, so the text and its size must be set first.
        starterCross.StrikeSecondLine(starterPack.Button.Label);
    }

    private void ShowRefillButton()
    {
        var canRefill = refillIsAvailable && !refillIsBlocked;
        refill.Button.SetAvailable(canRefill);
        refillCaption.Text = (canRefill ? Entries.Refresh : Entries.AllRefreshed).Text();
    }

    /// <summary>
    /// The absolute sine runs from 0 to 1, so the label bounces between 0.5 and 0.75 and turns
    /// sharply at the bottom.
    /// </summary>
    private void BobFreeLabel() =>
        freeLabel.Node.LocalY = (float)Math.Abs(Math.Sin(Time.SinceSceneLoad)) * 0.25f + 0.5f;
}
