/*
 * Builds the settings page from both ends towards the middle. LayOut stacks the title, credits,
 * logo and page buttons downwards, each placed by the edge of the one before, while LayOutSwitches
 * ties the board with the three switches to the lower edge of the screen. The language button then
 * goes between the two groups. AddTile makes each captioned button, and SetData gives the switches
 * their faces once they exist.
 */
namespace Torvel;

public sealed partial class UIAdvancedSection
{
    private const float CaptionSize = 38;

    protected override SectionFrame LayOut()
    {
        var frame = new SectionFrame(Node, Entries.GameName.Text(), titleSize: 84);
        var version = $"{MainManager.AppVersion}({MainManager.BUNDLE_VERSION_CODE})[{Balance.BalanceVersionNote}]";
        var credits = Node.AddText(
            Entries.Credits.Text(version),
            Root.GlobalFonts.Legible(36),
            color: Colors.Muted,
            wrap: Screen.Width - 1
        );
        credits.Top = frame.Underlay.Bottom - 2 * UIScreenOffset;

        var logo = Node.AddSprite("makerLogo");
        logo.Top = credits.Bottom - 4 * UIScreenOffset;

        var like = AddTile("LikeButton", "likeBtn", Entries.FacebookPage.Text(), -2.5f);
        like.Top = logo.Bottom - 3 * UIScreenOffset;
        like.Clicked += HandleLikeButtonOnClick;
        var rate = AddTile("RateButton", "rateBtn", Entries.RateUsOnStore.Text(Entries.PlayMarket.Text()), 2.5f);
        rate.Top = like.Top;
        rate.Clicked += HandleRateButtonOnClick;

        // The board has to stand first: the language button is centred between its top and the
        // bottom of the like button.
        var board = LayOutSwitches();
        ChangeLanguageButton = AddTile("ChangeLanguageButton", "languageBtn", Entries.ChangeLanguage.Text(), 0);
        ChangeLanguageButton.CenterY = (like.Bottom + board.Top) / 2;

        DeveloperPanel = Node.AddPart(new DeveloperPanel(frame.Body), z: -2);
        DeveloperPanel.Visible = Root.Settings.DeveloperPanel;
        // Needs the three switch buttons, so it follows LayOutSwitches. Until it runs, each switch
        // shows its "on" picture whatever the setting is.
        SetData();
        return frame;
    }

    private TiledSprite LayOutSwitches()
    {
        var board = Node.AddTiled("board", Screen.Width, 4.4f, y: Screen.Bottom, anchor: Anchor.LowerCenter);
        Node.AddTiled("goldBorder", Screen.Width, 0.24f, y: board.Top);

        const float step = 4;
        soundButton = AddSwitch("SoundButton", "soundOn", Entries.Sounds, -step, HandleSoundButtonOnClick);
        musicButton = AddSwitch("MusicButton", "musicOn", Entries.Music, 0, HandleMusicButtonOnClick);
        notificationsButton = AddSwitch(
            "NotificationsButton",
            "notifOn",
            Entries.Notifications,
            step,
            HandleNotificationsButtonOnClick
        );
        return board;
    }

    private Button AddSwitch(string name, string picture, Entries caption, float x, Action flip)
    {
        // The switches stand 4 units apart, closer than the 5 units between the like and rate
        // buttons, so their captions get 3.3 units instead of 4.3.
        var button = AddTile(name, picture, caption.Text(), x, widestCaption: 3.3f);
        button.Bottom = Screen.Bottom + 0.5f + UIScreenOffset;
        button.Clicked += flip;
        return button;
    }

    private Button AddTile(string name, string picture, string caption, float x, float widestCaption = 4.3f)
    {
        var button = Node.AddButton(name, picture, x);
        button.Content.AddScroll(caption, CaptionSize, y: button.Bounds.Bottom + 0.1f, maxWidth: widestCaption);
        return button;
    }
}
