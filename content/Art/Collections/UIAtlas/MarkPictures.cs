/*
 * Registers currencies, small marks and lights. Marks go through AddMark, which centres them and
 * states no frame; the lights after them mostly state a fixed frame, since their reach is known
 * beforehand.
 */
namespace Torvel.Art;

/// <summary>Currencies, small marks and flares.</summary>
internal sealed class MarkPictures() : PictureSet("UIAtlas")
{
    /// <summary>
    /// Scales the fits of the three large currencies: 58, 66 and 60 become 145, 165 and 150.
    /// </summary>
    private const float Big = 2.5f;
    private const uint Dull = 0xA8A4B5;

    protected override void Define()
    {
        AddMark("coin", () => Items.Coin()).WithGrey();
        // Drawn anew in a dull tone under a name of its own, apart from the grey that WithGrey
        // asks for on the coin above.
        AddMark("coinUnavailable", () => Items.Coin(Dull));
        AddMark("diamonds", () => Items.Diamond()).WithGrey();
        AddMark("skulls", () => Items.Skull()).WithGrey();
        AddMark("treasure", Items.Treasure);
        AddMark("mana", () => Items.DragonBottle().Fitted(70, 4));
        AddMark("manaUnavailable", () => Items.DragonBottle(Dull, 0xD5D2DE).Fitted(70, 4));
        AddMark("manaBottle", () => Items.DragonBottle().Fitted(145));
        AddMark("coinBig", () => Items.Coin().Fitted(58 * Big, 7));
        AddMark("diamondBig", () => Items.Diamond().Fitted(66 * Big, 7));
        AddMark("skullBig", () => Items.Skull().Fitted(60 * Big, 7));

        AddMark("bossTally", () => Tallies.Boss().Fitted(96));
        AddMark("monsterTally", () => Tallies.Monster().Fitted(70, 4));

        AddMark("newMark", Icons.New);
        AddMark("lock", Icons.Lock);
        AddMark("cross", Icons.Cross);
        AddMark("tick", () => Motifs.Tick().Fitted(80));
        AddMark("upArrow", () => Motifs.Arrow(0x8BE04F).Fitted(64));
        AddMark("maxedMark", Faces.Rosette);
        AddMark("star", () => Motifs.GoldStar().Fitted(170, 7)).Density(1.5f);
        // An alpha of 150 out of 255 lets about two fifths of the ground show through the empty
        // slot.
        AddMark("starSlot", () => new Pic().Flat(Star(0, 0, 5, 100, 54, 12), Palette.Night.Light.WithAlpha(150)));
        AddMark("videoIcon", () => Motifs.Video().Fitted(80));
        AddMark("hourglass", () => Icons.Refill().Fitted(230, 7));
        AddMark("wheelIcon", () => Icons.Wheel().Fitted(84, 4));
        AddMark("shopIcon", () => Icons.Shop().Fitted(80, 4));
        AddMark("sp_00", () => Motifs.Question().Fitted(130));
        AddMark("swordsTabIcon", () => Motifs.Blade().Fitted(104));
        AddMark("ringsTabIcon", () => Rings.Ruby().Fitted(104));
        AddMark("perkIcon_01", () => Motifs.Blade(0xFFFFFF).Fitted(70, 4));

        // The frame is twice the number given to Flare: 150 needs 300, and 90 needs 180. The
        // twinkles get 4 units more than that.
        Add("flare", () => Buttons.Flare(150)).Size(300, 300);
        Add("selectedFlare", () => Buttons.Flare(90, 0xFFFFFF)).Size(180, 180);
        Add("flareNoRetina", () => Lights.Twinkle(62)).Size(128, 128).Density(2);
        Add("crit", () => Lights.Twinkle(128)).Size(260, 260);
        Add("softGlow", Lights.Glow).Size(128, 128);
        Add("auraBW", Lights.Ring).Size(128, 128).Density(2);
        Add("shine", Lights.Shine).Centred();
    }

    /// <summary>
    /// Returns the picture so that a caller can go on with WithGrey or Density. A drawing method
    /// with optional parameters needs a lambda here, because C# does not fill in defaults when a
    /// method is passed by name.
    /// </summary>
    private Picture AddMark(string name, Func<Pic> draw) => Add(name, draw).Centred();
}
