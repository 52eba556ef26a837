/*
 * Builds the social page from top to bottom. LayOut makes the frame with its diamonds pad, the
 * camp scene and the player panel, then stacks header, hint and friends list. The fields filled
 * here are what the setters of the class write to, so LayOut has to run before any of them.
 */
namespace Torvel;

public sealed partial class UISocialSection
{
    private const float CampDepth = 9;

    private UICurrencyPad diamondsPad = null!;
    private AvatarHolderItem playerAvatar = null!;
    private Node loginBonusContainer = null!;
    private ScrollList friendsList = null!;

    protected override SectionFrame LayOut()
    {
        var frame = new SectionFrame(Node, Entries.YourAlly.Text());
        diamondsPad = frame.AddPad(CurrencyTypes.Diamonds);
        AddCamp(Node.AddChild("Camp", y: Screen.Bottom, z: CampDepth));
        AddPlayerPanel(Node.AddChild("Player", y: 7.4f));

        var header = Node.AddScroll(Entries.WhoArePlayingWithYou.Text(), 44, y: 4.7f, maxWidth: 11);
        var hint = Node.AddText(
            Entries.FBFriendsInfo,
            Root.GlobalFonts.Legible(34),
            y: 3.9f,
            color: Colors.Muted,
            maxWidth: 12
        );
        // Replaces the y given above: the hint hangs from the header's real lower edge and the
        // list in turn from the hint's, so the three must be made in this order.
        hint.Top = header.Bottom - 0.1f;
        // Reaches from the screen's bottom to UIScreenOffset below the hint; a taller hint leaves
        // a shorter list.
        friendsList = Node.AddList(Screen with { Height = hint.Bottom - UIScreenOffset - Screen.Bottom });
        return frame;
    }

    private void AddCamp(Node camp)
    {
        var pictures = Engine.Resources.Sprites("CampAtlas");
        camp.AddSprite(pictures, "campSky");
        camp.AddSprite(pictures, "campMoon", 3.3f, 11.2f);
        camp.AddSprite(pictures, "campGround");
        camp.AddSprite(pictures, "campGlow", y: 2.5f).Node.Pulse(1.08f, 0.7f);
        var flame = camp.AddSprite(pictures, "campFlame", y: 2.1f).Node;
        // The flame narrows to 0.93 while it grows to 1.13 in height, then swings back.
        Tweens
            .Scale(flame, new Vector2(0.93f, 1.13f), 0.23f)
            .Eased(Ease.InOutSine)
            .Loop(Tween.Endless, Loops.Back)
            .Unscaled();
    }

    private void AddPlayerPanel(Node panel)
    {
        panel.AddSliced("parchment", 12.4f, 3.7f);
        playerAvatar = panel.AddPart(new AvatarHolderItem(scale: 1.8f, nameSize: 36), -4.2f, 0.2f);
        LoginButton = panel
            .AddPart(new Button("btnTeal") { Size = new Vector2(4.3f, 1.6f) }, x: 0.5f, name: "LoginButton")
            .WithLabel("", 52);

        // Placed from the button's right edge, so the button must exist first. One container lets
        // SetLoginData switch badge and gain together.
        loginBonusContainer = panel.AddChild("LoginBonus", x: LoginButton.Right + 1.45f);
        loginBonusContainer.AddSprite("bonusBadge").Node.Spin(secondsPerTurn: 30);
        loginBonusContainer.AddPart(new DiamondGain()).Show(FACEBOOK_LOGIN_BONUS);
        loginBonusContainer.Pulse(1.06f, 0.8f);
    }
}
