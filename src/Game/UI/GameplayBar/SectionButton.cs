namespace Torvel;

/// <summary>A button along the lower edge, or the padlock that stands in its place, with its flare and its mark.</summary>
internal sealed class SectionButton(string name, string picture, string lockedPicture) : Component, IHasBounds
{
    public const float Depth = -2.5f;

    private Sprite lockedSprite = null!;

    public Button Button { get; private set; } = null!;
    public Sprite Mark { get; private set; } = null!;
    public Sprite Flare { get; private set; } = null!;
    public Rect Bounds => Button.Bounds;

    public void SetUnlocked(bool unlocked)
    {
        Button.Visible = unlocked;
        lockedSprite.Visible = !unlocked;
    }

    /// <summary>Lifts the button in front of a node, where it takes no presses, or puts it back.</summary>
    public void SetTutorialMode(bool tutorialMode, Node? overrideParent)
    {
        Button.Touchable = !tutorialMode;
        Button.Node.LiftOver(tutorialMode ? overrideParent : null, Depth);
    }

    /// <summary>A dial on the upper left corner, switched off.</summary>
    public CooldownBar AddDial(string face, float diameter = 0.76f)
    {
        var dial = Button.Content.AddPart(new CooldownBar(diameter, face), Bounds.Left + 0.3f, Bounds.Top - 0.22f);
        dial.Visible = false;
        return dial;
    }

    protected override void OnCreated()
    {
        lockedSprite = Node.AddSprite(lockedPicture, z: Depth);
        Button = Node.AddButton(name, picture, z: Depth);
        Mark = Button.AddMark();
        Flare = Button.Node.AddFlare(1.9f, z: 0.1f);
        Flare.Visible = false;
        SetUnlocked(false);
    }
}
