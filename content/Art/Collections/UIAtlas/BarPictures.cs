/*
 * Registers the pictures of the top bar and the gameplay bar by name, each with a function that
 * draws it and the frame it is drawn in. Define hands the work to six steps that share no state,
 * so no step depends on what an earlier one registered. The section buttons go through AddWide and
 * AddNarrow, which fix one face and frame per width; the other pictures state their own frame.
 */
namespace Torvel.Art;

/// <summary>The top bar and the gameplay bar.</summary>
internal sealed class BarPictures() : PictureSet("UIAtlas")
{
    private const uint Wood = 0xE3A25A;
    private const uint Locked = 0x6A6280;

    protected override void Define()
    {
        AddCounters();
        AddObjective();
        AddHangingButtons();
        AddSectionButtons();
        AddPowerupFaces();
    }

    private void AddCounters()
    {
        // The planks start at the origin and run right and down, so the frame is cut from (0, 0)
        // with the width and height of the drawing.
        Add("topBar", () => Panels.Planks(1280, 280)).Cut(0, 0, 1280, 280).Centred();
        Add("miniCoin", () => Items.Coin().Fitted(41, 4)).Size(42, 42);
        Add("miniCoinSlot", () => new Pic().Flat(Oval(0, 0, 19), Bits.Dark).Flat(Oval(0, 2, 15), Palette.Night.Base))
            .Size(38, 38);

        // The amounts begin at the icon's edge, so each picture holds its gap.
        Add("coinCounter", () => Items.Coin()).Size(76, 58);
        Add("diamondCounter", () => Items.Diamond().Centred()).Size(82, 58);
        Add("treasureCounter", () => Items.Treasure().Centred()).Size(98, 74);
    }

    private void AddObjective()
    {
        // The dark disc of radius 95 fills the frame of 190, and the lighter one of 90 leaves a
        // rim of 5 showing round it.
        Add("objectiveDisc", () => new Pic().Flat(Oval(0, 0, 95), Bits.Dark).Flat(Oval(0, 0, 90), Palette.Night.Base))
            .Size(190, 190);
        // It has the radius of the inner disc, 90, and the frame of objectiveDisc, so laid over
        // that picture it covers the middle and leaves the dark rim free.
        Add("objectiveFill", () => new Pic().Add(Oval(0, 0, 90), 0x7BE04A, 6, line: 0)).Size(190, 190);
        Add("bossMedal", () => Buttons.Medal()).Size(134, 134);
        // The same blade is put on twice, the second turned by -90 degrees, which makes a pair of
        // crossed blades on the medal.
        Add(
                "objectiveMedal",
                () => Buttons.Medal().Put(Motifs.Blade().Fitted(84)).Put(Motifs.Blade().Fitted(84), turn: -90)
            )
            .Size(134, 134);
        Add("megabossFrame", Faces.SpikedFrame).Size(162, 162);
        Add("bossCounter", () => new Pic().Add(Oval(0, 0, 27), Palette.Red, 6)).Size(64, 64);
        Add("mebaBossCounter", () => new Pic().Add(Star(0, 0, 10, 33, 26, 2), Palette.Violet, 6)).Size(76, 76);
        // The filling below is 298 by 34 against 310 by 46 here, which leaves a margin of 6 on
        // every side. Change both sizes together.
        Add("bossBar", () => Panels.Trough(310)).Size(310, 46).Borders(22);
        Add("bossBarFill", () => Panels.Filling(298, Palette.Red)).Size(298, 34);
    }

    private void AddHangingButtons()
    {
        Add("mapBtn", () => Faces.Shadowed(Icons.Map())).Size(192, 168);
        Add("achievementsBtn", () => Faces.Shadowed(Icons.Trophy())).Size(192, 168);
        Add("missionBtn", () => Faces.Round(Palette.Blue, Icons.Mission())).Size(108, 120);
        Add("boostBtn", () => Faces.Round(Palette.Violet, Icons.Boost())).Size(108, 120);
        Add("rageBtn", () => Faces.Round(Palette.Night, Icons.Rage())).Size(108, 120);
        Add("refillBtn", () => Faces.Round(Palette.Teal, Icons.Refill())).Size(108, 120).WithGrey();
        Add("ghostSwordBtn", Icons.GhostSword).Centred();
    }

    private void AddSectionButtons()
    {
        Add("bottomBoard", Panels.Footer).Cut(0, 0, 1280, 296).Centred();
        AddWide("upgradeBtn", Wood, () => Icons.Upgrades().Fitted(204));
        AddWide("upgradeBtnNew", 0x5FBF3F, () => Icons.Upgrades().Fitted(204));
        // Head is a property that holds a drawing function, so the first helper has to be passed
        // to its own head to give it its colours.
        AddWide("dragonsBtn", 0xFFA53D, () => Dragons.Helpers[0].Head(Dragons.Helpers[0]).Fitted(170, 6));
        AddWide("wideBtnLocked", Locked, () => Icons.Lock().Fitted(110));
        AddNarrow("shopBtn", 0x38B6C9, Icons.Shop);
        AddNarrow("wearRoom", Wood, Icons.Equipment);
        AddNarrow("potionsRoomBtn", Wood, () => Items.Potion().Fitted(132));
        AddNarrow("artefactsBtn", Wood, Icons.Artefacts);
        AddNarrow("roomBtnLocked", Locked, () => Icons.Lock().Fitted(92));
    }

    private void AddPowerupFaces()
    {
        // The four faces share one frame of 196 by 208, so one can take another's place without a
        // shift. The rapid one is the face in use with a progress ring put on top.
        Add("spBtn_available", () => Faces.Powerup(Buttons.Face.Available)).Size(196, 208);
        Add("spBtn_unavailable", () => Faces.Powerup(Buttons.Face.Unavailable)).Size(196, 208);
        Add("spBtn_inuseLeft", () => Faces.Powerup(Buttons.Face.Using)).Size(196, 208);
        Add("spBtn_inuseLeftRapid", () => Faces.Powerup(Buttons.Face.Using).Put(Faces.Progress(0xFFA8B8)))
            .Size(196, 208);
        Add("spProgress", () => Faces.Progress(Palette.Blue)).Size(134, 134);
        Add("spUseProgress", () => Faces.Progress(0xFF7A2E)).Size(134, 134);
        Add("spUseProgressRapid", () => Faces.Progress(Palette.Red)).Size(134, 134);
    }

    /// <summary>
    /// Draws a face 252 by 222 in a frame 4 units higher. The symbol is put on at the size it
    /// arrives in, so the caller fits it, and it is drawn inside the lambda, not when the picture
    /// is registered.
    /// </summary>
    private void AddWide(string name, uint color, Func<Pic> symbol) =>
        Add(name, () => Faces.Square(252, 222, color, symbol())).Size(252, 226);

    /// <summary>
    /// Works as AddWide does, with a face of 178 by 188 and the same 4 extra units of height.
    /// Symbols need a smaller fit here: the lock has 92 instead of 110.
    /// </summary>
    private void AddNarrow(string name, uint color, Func<Pic> symbol) =>
        Add(name, () => Faces.Square(178, 188, color, symbol())).Size(178, 192);
}
