namespace Torvel;

/// <summary>Powerup buttons side by side round x 0, in the order in which they joined.</summary>
/// <param name="y">The local height of their middles.</param>
internal sealed class PowerupRow(float y)
{
    private const float JoinSeconds = 1;

    private readonly List<CooldownButton> buttons = [];

    public float Y => y;

    public void Clear() => buttons.Clear();

    /// <summary>Puts a button at the right end, unless it is in the row.</summary>
    /// <param name="button">The newcomer.</param>
    /// <param name="animated">It grows from nothing while the others make room.</param>
    public void Add(CooldownButton button, bool animated)
    {
        if (buttons.Contains(button))
            return;

        buttons.Add(button);
        Tweens.Kill(this);
        foreach (var (index, member) in buttons.Index())
        {
            if (animated && member != button)
                Tweens.MoveLocal(member.Node, XOf(index) * Vector3.UnitX, JoinSeconds, Axes.X).Named(this);
            else
                member.Node.PlaceAt(XOf(index), y);
        }
        if (!animated)
            return;

        button.Node.Scale = Vector2.Zero;
        button.Node.ScaleTo(1, JoinSeconds).Unscaled(false);
    }

    // Spread over the screen, but between one and one and a half buttons apart.
    private float XOf(int index)
    {
        var size = buttons[0].Bounds.Width;
        var room = Screen.Width - 2 * UIScreenOffset - size;
        return Placing.Spread(
            index,
            buttons.Count,
            Math.Clamp(room / Math.Max(buttons.Count - 1, 1), size, 1.5f * size)
        );
    }
}
