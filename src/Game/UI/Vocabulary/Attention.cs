namespace Torvel;

/// <summary>The ways in which the bars draw the eye to one of their buttons.</summary>
public static class Attention
{
    private const float MarkInset = 0.24f;

    /// <summary>A pulsing exclamation mark on the upper right corner of a button, switched off.</summary>
    public static Sprite AddMark(this Button button, float inset = MarkInset)
    {
        var mark = button.Content.AddSprite("newMark", button.Bounds.Right - inset, button.Bounds.Top - inset);
        mark.Node.Pulse(1.15f);
        mark.Visible = false;
        return mark;
    }

    /// <summary>A streak of light that crosses the button's face, within its rim, now and then.</summary>
    public static void AddShine(this Button button, bool round = false) =>
        button.Content.AddPart(
            new FlashingObject(0.84f * button.Bounds.Size, roundObject: round),
            y: 0.03f * button.Bounds.Height
        );

    /// <summary>Shows or hides a mark. One that comes on does so with a sound and a collapsing aura.</summary>
    public static void Announce(this Sprite mark, bool shown, Node bar, Sounds sound)
    {
        if (shown && !mark.Visible)
        {
            CreateReverseAura(bar, mark.Node.Position);
            Sound.PlaySound(sound);
        }
        mark.Visible = shown;
    }

    /// <summary>A ring as large as the screen that collapses onto a world point.</summary>
    public static void CreateReverseAura(Node parent, Vector3 position)
    {
        var aura = Root.Pool.GetNextDynamicSprite("auraBW", parent, parent.ToLocal(position - Vector3.UnitZ));
        aura.FitInto(Screen.Height);
        aura.Color = new Color(0, 0.69f, 1, 0);
        Tweens.Fade(aura, 0.75f, 0.25f).Eased(Ease.OutCubic);
        Tweens
            .Scale(aura.Node, Vector2.Zero, 0.75f)
            .Eased(Ease.OutCubic)
            .Completed(() => Root.Pool.FinishUsingSprite(aura));
    }

    /// <summary>Lifts a node in front of another, or with null puts it back at its local depth.</summary>
    public static void LiftOver(this Node node, Node? other, float restDepth)
    {
        if (other is null)
            node.LocalZ = restDepth;
        else
            node.Z = other.Z + restDepth;
    }
}
