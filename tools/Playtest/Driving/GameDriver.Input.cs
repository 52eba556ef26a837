namespace Torvel.Driving;

// The player's hand. Places are world units; every touch goes the way of a real one, through whatever lies in front.
public partial class GameDriver
{
    /// <summary>A spot on the battlefield that no button covers.</summary>
    private static readonly Vector2 AttackSpot = new(1, 1.5f);

    /// <summary>Attacks: taps the battlefield, ten times a second unless told otherwise.</summary>
    public void Tap(int times = 1, float secondsEach = 0.1f)
    {
        for (var i = 0; i < times; i++)
        {
            Press(AttackSpot);
            Step(FramesIn(secondsEach) - 2);
        }
    }

    /// <summary>An attack for the next frame to take. Makes no frame itself.</summary>
    public void QueueTap()
    {
        platform.Send(new PlatformEvent(PlatformEventKind.Pressed, Pixel: ToPixel(AttackSpot)));
        platform.Send(new PlatformEvent(PlatformEventKind.Released, Pixel: ToPixel(AttackSpot)));
    }

    /// <summary>Presses and releases, which takes two frames.</summary>
    public void Press(Vector2 point)
    {
        Hold(point);
        Release(point);
    }

    public void Press(float x, float y) => Press(new Vector2(x, y));

    /// <summary>
    /// Presses the middle of the node's touch box, or of the first one below it, or else the node's place.
    /// </summary>
    public void Press(Node node) => Press(SpotOf(node));

    public void Press(Component component) => Press(component.Node);

    /// <summary>Gives what the press opens or sets off its time to appear.</summary>
    public void PressAndWait(Node node, float seconds = 1)
    {
        Press(node);
        Run(seconds);
    }

    public void PressAndWait(Component component, float seconds = 1) => PressAndWait(component.Node, seconds);

    /// <summary>Presses where the given text is shown, the nearest one if there are several.</summary>
    public void PressText(string text) =>
        Press(
            ShownTexts().LastOrDefault(shown => shown.Text == text) is { Text: not null } found
                ? found.Area.Center
                : throw new InvalidOperationException(
                    $"\"{text}\" isn't among the texts shown: {string.Join(" | ", Texts)}"
                )
        );

    public void PressText(Entries entry) => PressText(Localization.GetEntry(entry));

    public void Hold(Vector2 point, int finger = 0) => SendAt(PlatformEventKind.Pressed, point, finger);

    public void Move(Vector2 point, int finger = 0) => SendAt(PlatformEventKind.Moved, point, finger);

    public void Release(Vector2 point, int finger = 0) => SendAt(PlatformEventKind.Released, point, finger);

    public void Drag(Vector2 from, Vector2 to, float seconds = 0.3f)
    {
        Hold(from);
        var frames = Math.Max(1, FramesIn(seconds));
        for (var frame = 1; frame <= frames; frame++)
            Move(Vector2.Lerp(from, to, (float)frame / frames));
        Release(to);
    }

    /// <summary>Turns the mouse wheel over a place; up is positive.</summary>
    public void Wheel(Vector2 point, float notches) =>
        Send(new PlatformEvent(PlatformEventKind.Wheel, Pixel: ToPixel(point), Notches: notches));

    /// <summary>Presses the back key.</summary>
    public void Back() => Send(PlatformEventKind.Back);

    public void Send(PlatformEventKind kind) => Send(new PlatformEvent(kind));

    /// <summary>Hands the game an event and makes the frame that takes it.</summary>
    public void Send(PlatformEvent next)
    {
        platform.Send(next);
        Step();
    }

    private static Vector2 SpotOf(Node node)
    {
        if (!node.IsOn)
            throw new InvalidOperationException($"{node} can't be pressed: it is switched off.");

        var box = node.FindAll<TouchBox>().FirstOrDefault(box => box.IsOn);
        return box?.WorldBounds.Center ?? node.Position.AsVector2();
    }

    private void SendAt(PlatformEventKind kind, Vector2 point, int finger) =>
        Send(new PlatformEvent(kind, finger, ToPixel(point)));

    private Vector2 ToPixel(Vector2 point) => Engine.Viewport.ToPixel(point);
}
