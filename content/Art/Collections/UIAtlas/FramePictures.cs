/*
 * Registers the frames, grounds and rows that screens stretch or repeat behind their contents.
 * Define adds the single pieces itself and leaves scrolls, grounds and rows to three helpers. Most
 * pieces are drawn small and carry borders that keep their corners and edges whole, so a border
 * must stay clear of the part that is meant to stretch.
 */
namespace Torvel.Art;

/// <summary>Windows, scrolls, boards, rows and bars that many screens share.</summary>
internal sealed class FramePictures() : PictureSet("UIAtlas")
{
    // Scrolls are drawn this wide and then cut into an end and a middle.
    private const float ScrollWidth = 200;

    protected override void Define()
    {
        // The square is drawn 24 wide but framed at 16, so 4 units are lost on every side and no
        // softened edge gets into the picture.
        Add("whiteSquare", () => new Pic().Flat(Box(-12, -12, 24, 24), Bits.White)).Size(16, 16);
        Add("window", Panels.Window).Size(200, 200).Borders(72);
        Add("recess", () => Panels.Recess(96, 96)).Cut(0, 0, 96, 96).Centred().Borders(32);
        Add("card", () => Panels.Card(96, 96, 0x5B3A72, Palette.Night.Light)).Size(96, 96).Borders(32);
        Add("parchment", Panels.Parchment).Size(116, 120).Borders(44);
        Add("woodPlate", Panels.Plate).Size(80, 56).Borders(24);
        Add("iconSocket", () => Panels.Socket(Palette.Night)).Size(140, 140);
        Add("barFrame", () => Panels.Trough(64)).Size(64, 46).Borders(22);
        // At 34 high it leaves 6 units above and below inside barFrame, which is 46 high.
        Add("barFill", () => Panels.Filling(40, 0xF4F4F4)).Size(40, 34).Anchor(0, .5f).Borders(16, 16, 0, 0);
        Add("waitDisc", () => Panels.Socket(0x5B3A8E).Sized(2.4f)).Size(330, 330);
        Add("coinsPad", () => Panels.Pad(340)).Size(340, 84).Pivot(0, -10);
        Add("diamondsPad", () => Panels.Pad(270)).Size(270, 84);
        Add("skullsPad", () => Panels.Pad(250)).Size(250, 84);
        AddScrolls();
        AddGrounds();
        AddRows();
    }

    private void AddScrolls()
    {
        // The scroll runs from x = -100 to 100. This cut takes its left end, from -106 to -84; the
        // next picture takes 16 units round the origin as the middle. The anchors lie on the edges
        // where the two meet, at half height.
        Add("scroll_a", () => Panels.Scroll(ScrollWidth, 50)).Cut(-106, -30, 22, 60).Anchor(1, .5f);
        Add("scroll_b", () => Panels.Scroll(ScrollWidth, 50)).Size(16, 60).Anchor(0, .5f).Borders(2, 2, 0, 0);
        foreach (var (name, red) in new[] { ("chapter", false), ("chapterRed", true) })
        {
            // The end is 112 high and the middle 96, yet both are framed about y = 0 and anchored
            // at half height, so they stay in line.
            Add($"{name}_a", () => Panels.Banner(ScrollWidth, 82, red)).Cut(-150, -56, 76, 112).Anchor(1, .5f);
            Add($"{name}_b", () => Panels.Banner(ScrollWidth, 82, red)).Size(16, 96).Anchor(0, .5f).Borders(2, 2, 0, 0);
        }
    }

    private void AddGrounds()
    {
        Add("backdrop", () => Panels.Quilt(0x5A448A)).Cut(0, 0, 320, 320).Centred();
        Add("backdropTeal", () => Panels.Quilt(0x2C6478)).Cut(0, 0, 320, 320).Centred();
        Add("backdropWine", () => Panels.Quilt(0x7A4558)).Cut(0, 0, 320, 320).Centred();
        Add("sectionHeader", Panels.Header).Cut(0, 0, 1280, 212).Centred();
        Add("board", () => Panels.Planks(640, 232)).Cut(0, 0, 640, 232).Centred();
        Add("awning", () => Panels.Awning(160)).Cut(0, 0, 160, 44).Centred();
        Add("goldBorder", () => Panels.Rail(32, 24)).Cut(0, 0, 32, 24).Centred();
    }

    private void AddRows()
    {
        AddRow("row", 162, Palette.Night);
        AddRow("rowTall", 230, Palette.Night);
        AddRow("rowGold", 230, Palette.Leather, Palette.Gold.Base);
        AddRow("potionSlotBgr", 170, Palette.Night);
        AddRow("potionSlotSelectedBgr", 170, 0x7448B0, Palette.Gold.Base);
        // The place in this list gives the number in the name, from itemArBgr1 to itemArBgr4.
        foreach (var (index, tone) in new Tone[] { 0x68449C, 0x34589C, 0x8A4A38, 0x286E68 }.Index())
            AddRow($"itemArBgr{index + 1}", 238, tone);
        // Passes 104 where AddRow would work out 320 * .45 = 144, and the border of 106 keeps that
        // part from being stretched.
        Add("dragonRow", () => Panels.Row(320, Palette.Night, 104)).Size(16, 320).Borders(2, 2, 8, 106);
        // Both cards have the same frame and borders, so selecting an item changes colours and not
        // the layout.
        Add("itemWearBgr", () => Panels.Card(160, 256, 0x54346A, Tone.Of(0x7A5A94).Base)).Size(160, 268).Borders(48);
        Add("itemWearBgrSelected", () => Panels.Card(160, 256, 0x82426A, Palette.Gold.Base)).Size(160, 268).Borders(48);
    }

    /// <summary>
    /// A slice 4 units wide is enough, as a row is stretched sideways. The third argument of Row
    /// grows with the height: 162 gives 72.9 and 230 gives 103.5. Without an edge colour, null is
    /// passed on.
    /// </summary>
    private void AddRow(string name, float height, Tone tone, SKColor? edge = null) =>
        Add(name, () => Panels.Row(height, tone, height * .45f, edge)).Size(4, height);
}
