/*
 * Builds the sign's button and a hand that swings up and down beside it, hidden until Show. Show
 * and Hide switch the whole node and start or stop the hand's endless tween with it.
 */
namespace Torvel;

/// <summary>The sign at the map's right edge that tells of the reborn while its line still lies in the fog.</summary>
public sealed class MapPrestigeSignController : Component
{
    private const float TextSize = 36;
    private const float TextMargins = 0.4f;
    private const float SignY = -3.4f;

    private Sprite fingerSprite = null!;

    public Button Button { get; private set; } = null!;
    public bool IsActive => Node.Active;

    public void Show()
    {
        // A repeated call would add a second tween to the moving hand.
        if (IsActive)
            return;

        Node.Active = true;
        // Hide can stop the hand in mid-swing, and MoveBy is relative, so it goes back to its
        // starting place first.
        fingerSprite.Node.PlaceAt(Button.Left - UIScreenOffset, SignY + 0.2f);
        Tweens
            .MoveBy(fingerSprite.Node, -0.25f * Vector3.UnitY, 0.5f)
            .Eased(Ease.InOutQuad)
            .Loop(Tween.Endless, Loops.Back);
    }

    public void Hide()
    {
        Tweens.Kill(fingerSprite.Node);
        Node.Active = false;
    }

    protected override void OnCreated()
    {
        var text = Node.AddText(Entries.Prestige, TextSize, y: 0.06f);
        // The text is made first because its width sets the button's: 4.3 plus the margins is 4.7,
        // rounded up to 5.
        var size = new Vector2(MathF.Ceiling(text.Width + TextMargins), 1);
        Button = Node.AddPart(new Button("hubBtnViolet") { Size = size }, y: SignY, name: "PrestigeSignButton");
        Button.Right = Screen.Right - UIScreenOffset;
        text.Node.SetParent(Button.Content, keepWorld: false);

        fingerSprite = Node.AddSprite("tutorHand", scale: 0.75f);
        fingerSprite.Node.LocalRotation = -90;
        // Comes last, as it needs the finger sprite.
        Hide();
    }
}
