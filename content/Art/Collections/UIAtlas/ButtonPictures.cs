/*
 * Registers the buttons on which a player buys, switches tabs or changes settings. Define passes
 * names and colours to small helpers: AddBuy for the stretchable buttons, AddSetting for the large
 * square ones, and AddSwitch, which makes an on and an off picture through AddSetting.
 */
namespace Torvel.Art;

/// <summary>Buy buttons, tabs and the buttons of the settings page.</summary>
internal sealed class ButtonPictures() : PictureSet("UIAtlas")
{
    private const uint Green = 0x5FBF3F;
    private const uint Grey = 0x7E7A90;
    private const uint Red = 0xE2413F;
    private const uint Teal = 0x38B6C9;
    private const uint Orange = 0xFF9A3D;

    protected override void Define()
    {
        AddBuy("btn", Green);
        AddBuy("btnUnavailable", Grey);
        AddBuy("btnRed", Red);
        AddBuy("btnHelper", Orange);
        AddBuy("btnTeal", Teal);
        AddBuy("btnWood", 0xE3A25A);
        AddBuy("btnGreen", Faces.Gilded);
        AddBuy("btnOnYou", Faces.Sunken);
        Add("closeBtn", () => Faces.Square(150, 150, Red, Icons.Cross().Fitted(84))).Size(150, 154);
        Add("potResetBtn", () => Faces.Square(150, 150, 0xE3A25A, Kitchen.TakeBack().Fitted(96))).Size(150, 154);

        // Side borders of 52 leave 56 of the 160 units to stretch. tabClose has no borders, as its
        // cross would be stretched too.
        Add("tab", () => Buttons.Tab()).Size(160, 118).Borders(52, 52, 0, 0);
        Add("tabClose", () => Buttons.Tab(color: Red).Put(Icons.Cross())).Size(160, 118);
        Add("tabWheel", () => Buttons.Tab(color: 0x8E62D9)).Size(160, 118).Borders(52, 52, 0, 0);
        Add("tabShop", () => Buttons.Tab(230, Teal, 42)).Size(230, 118).Borders(74, 74, 0, 0);
        Add("toggleTab", () => Panels.Toggle(560, 420, 146)).Size(560, 146);
        Add("groupTab", () => Panels.Toggle(362, 306, 128)).Size(362, 128);

        AddSwitch("sound", SettingsSymbols.Speaker);
        AddSwitch("music", SettingsSymbols.Notes);
        AddSwitch("notif", SettingsSymbols.Bell);
        AddSetting("likeBtn", 0x4E62D8, SettingsSymbols.Like);
        AddSetting("rateBtn", Orange, Motifs.GoldStar);
        AddSetting("languageBtn", Teal, SettingsSymbols.Globe);
        Add("makerLogo", SettingsSymbols.MakerSign).Centred();
    }

    private void AddBuy(string name, uint color) => AddBuy(name, () => Buttons.Button(270, 146, color, 24));

    /// <summary>
    /// Borders of 44 keep the corners whole and leave a middle of 182 by 62 to stretch. The plain
    /// button is drawn 146 high, 4 less than this frame.
    /// </summary>
    private void AddBuy(string name, Func<Pic> draw) => Add(name, draw).Size(270, 150).Borders(44).WithGrey();

    /// <summary>
    /// Builds two names from one: "sound" gives "soundOn" and "soundOff".
    /// </summary>
    private void AddSwitch(string name, Func<Pic> symbol)
    {
        AddSetting($"{name}On", Green, symbol);
        // The stroke is put on before AddSetting fits the symbol, so both are scaled as one.
        AddSetting($"{name}Off", Grey, () => symbol().Put(Motifs.StrikeOut()));
    }

    private void AddSetting(string name, uint color, Func<Pic> symbol) =>
        Add(name, () => Faces.Square(330, 316, color, symbol().Fitted(216, 7))).Size(330, 320);
}
