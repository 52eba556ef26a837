/*
 * Builds the shop's eight stalls with the parts that hang on them, and sets their heights.
 * OnCreated adds them through AddStall, which puts a stall in the first row and ties its buy
 * button to one of the class's events; the add methods then set what does not change later.
 * Arrange gives the lower rows their places, at creation and again when the starter pack comes or
 * goes. The Set methods write to the fields filled here, so they need OnCreated to have run.
 */
namespace Torvel;

public sealed partial class InAppPurchaseBestItems
{
    private const string VideoButton = "btnTeal";
    /// <summary>
    /// The two columns stand at minus and plus this x, and the wide packs at 0.
    /// </summary>
    private const float ColumnX = 3.13f;
    private const float FirstRowY = -4.08f;

    private Stall goldenRain = null!;
    private Stall freeDiamonds = null!;
    private Sprite videoIcon = null!;
    private Ribbon freeLabel = null!;
    private PackStall starterPack = null!;
    private DiscountBadge starterBadge = null!;
    private SlicedSprite starterCross = null!;
    private PackStall megaPack = null!;
    private Stall permanent3x = null!;
    private Stall refill = null!;
    private TextMesh refillCaption = null!;
    private BoosterStall damageSmall = null!;
    private BoosterStall damageLarge = null!;
    private Ribbon daysLabel = null!;
    private Node timer = null!;
    private TextMesh preTimerText = null!;
    private TextMesh timerText = null!;

    protected override void OnCreated()
    {
        AddGoldenRain();
        AddFreeDiamonds();
        AddPacks();
        AddPermanent3x();
        AddRefill();
        AddBoosters();
        // Reads and moves nodes that the calls above create, so it comes last.
        Arrange();
    }

    /// <summary>All below the starter pack moves up when that has gone.</summary>
    private void Arrange()
    {
        // With the starter pack the rows stand at -20, -29.4 and -37.6; without it at -11.7, -21.1
        // and -29.3. The starter pack itself stays at -11.8.
        megaPack.Node.LocalY = starterPack.Visible ? -20 : -11.7f;
        permanent3x.Node.LocalY = refill.Node.LocalY = megaPack.Node.LocalY - 9.4f;
        damageSmall.Node.LocalY = damageLarge.Node.LocalY = refill.Node.LocalY - 8.2f;
    }

    private T AddStall<T>(string name, T stall, float x, Action bought)
        where T : Stall
    {
        // AddPart comes first, because Display and Button need what the stall makes in OnCreated.
        // The name also picks the picture: Refill shows goodsRefill.
        Node.AddPart(stall, x, FirstRowY, name: name).Display("goods" + name);
        stall.Button.Clicked += bought;
        return stall;
    }

    private void AddGoldenRain()
    {
        var stall = new Stall(Entries.GoldenRainName, "awningOrange");
        // The lambda reads the event at the click, so subscribers may join after the stall is
        // built.
        goldenRain = AddStall("GoldenRain", stall, -ColumnX, () => OnGoldenRainBuy?.Invoke());
        goldenRain.Button.SetAvailable(true);
    }

    private void AddFreeDiamonds()
    {
        var stall = new Stall(Entries.FreeDiamondsName, "awningTeal");
        freeDiamonds = AddStall("FreeDiamonds", stall, ColumnX, () => OnFreeDiamondsBuy?.Invoke());
        var button = freeDiamonds.Button;
        videoIcon = button.Content.AddSprite("videoIcon", y: 0.08f, scale: 1.2f);
        freeLabel = button.Content.AddPart(new Ribbon(34, maxWidth: 1.7f), 1.6f).WithText(Entries.Free.Text());
    }

    private void AddPacks()
    {
        var starter = new PackStall(Entries.StarterPackName, "awningWideViolet");
        starterPack = AddStall("StarterPack", starter, 0, () => OnStarterPackBuy?.Invoke());
        starterPack.Node.LocalY = -11.8f;
        // ShowStarterDiscount shows or hides this cross and the badge together.
        starterCross = starterPack.Button.Content.AddCross();
        starterBadge = starterPack.Node.AddPart(new DiscountBadge(), 4.95f, -2.35f, -0.5f);

        var mega = new PackStall(Entries.MegaPackName, "awningWideRed");
        megaPack = AddStall("MegaPack", mega, 0, () => OnMegaPackBuy?.Invoke());
        // The footnote for the asterisk that PackStall sets after the skulls.
        var note = Entries.MegaPackDescription.Text(Balance.StarterPackMegaPackBoughtSkullsIncrement);
        megaPack.Node.AddScroll(note, Root.GlobalFonts.Legible(34), y: -4.5f, maxWidth: 11.6f);
    }

    private void AddPermanent3x()
    {
        var stall = new Stall(Entries.Permanent3xName, "awningOrange");
        permanent3x = AddStall("Permanent3x", stall, -ColumnX, () => OnPermanent3xBuy?.Invoke());
        permanent3x.Description.Text = Entries.Permanent3xDescription.Text(GameplayManager.PermanentInAppFactor);
    }

    private void AddRefill()
    {
        var stall = new Stall(Entries.RefreshName, "awningTeal");
        refill = AddStall("Refill", stall, ColumnX, () => OnRefillCooldowns?.Invoke());
        refill.Description.Text = Entries.RefreshDescription.Text();
        // Makes room for the caption below. ShowPriceInDiamonds takes the diamond's height from
        // this label, so the diamond moves up with it.
        refill.Button.Label.Node.LocalY = 0.35f;
        refillCaption = refill.Button.Content.AddText("", 34, y: -0.25f, maxWidth: 2.8f);
    }

    private void AddBoosters()
    {
        var small = new BoosterStall(Entries.MagicSteel, "awningViolet");
        var large = new BoosterStall(Entries.MagicSteel, "awningRed");
        damageSmall = AddStall("DmgMultiplierHour", small, -ColumnX, () => OnSmallDamageMultiplierBuy?.Invoke());
        damageLarge = AddStall("DmgMultiplierWeek", large, ColumnX, () => OnLargeDamageMultiplierBuy?.Invoke());
        daysLabel = damageLarge.Node.AddPart(new Ribbon(34, maxWidth: 1.5f), -1.75f, 1.5f, -0.1f);
        daysLabel.Node.Rotation = 8;

        // Both boosters run on the one timer, so it stands between them.
        timer = damageLarge.Node.AddChild("Timer", -ColumnX, -4.75f);
        timer.AddSliced("recess", 8, 1.6f);
        preTimerText = timer.AddText("", 38, y: 0.3f, maxWidth: 7.4f);
        timerText = timer.AddText("", 46, y: -0.28f, color: Colors.Green, maxWidth: 7.4f);
        // Stays hidden until SetIapDamageMultiplierMode reports a running booster; GetLowerPoint
        // reads this flag.
        timer.Active = false;
    }
}
