namespace Torvel.Playtest;

/// <summary>Presses buttons at a person's pace, and only those that a person could reach.</summary>
internal sealed class Hand(GameDriver game)
{
    private const float SecondsToAim = 0.4f;
    private const float SecondsToRepeat = 0.15f;

    /// <summary>A bar has slid in and a window has grown within this.</summary>
    private const float SecondsOfPatience = 1;

    private const float SecondsForNotch = 0.05f;
    private const int MostNotches = 60;

    private Node? lastPressed;

    public Diary Diary { get; } = new(game);

    /// <summary>Whether a press on the middle of the box would be taken by it.</summary>
    public bool Reaches(TouchBox box) =>
        box.IsOn
        && box.Node.Get<TouchItem>() is { IsOn: true }
        && Screen.Contains(box.WorldBounds.Center)
        && game.Engine.Touches.Pick(box.WorldBounds.Center) == box;

    /// <summary>The boxes at or below a node that take a press now.</summary>
    public List<TouchBox> Within(Node node) => [.. node.FindAll<TouchBox>().Where(Reaches)];

    /// <summary>Scrolls to the button if need be. False when it is off, or stays covered.</summary>
    public bool Press(Component button)
    {
        game.Run(button.Node == lastPressed ? SecondsToRepeat : SecondsToAim);
        if (button.Node.FindAll<TouchBox>().FirstOrDefault(box => box.IsOn) is not { } box)
            return false;

        ScrollTo(box);
        var givesUp = game.Played + TimeSpan.FromSeconds(SecondsOfPatience);
        while (!Reaches(box))
        {
            if (game.Played > givesUp)
                return false;
            game.Step();
        }

        lastPressed = button.Node;
        Diary.Note($"press {box.Node}");
        game.Press(box.WorldBounds.Center);
        return true;
    }

    private static ScrollList? ListOf(Node? node) =>
        node is null ? null : node.Get<ScrollList>() ?? ListOf(node.Parent);

    private void ScrollTo(TouchBox box)
    {
        if (ListOf(box.Node) is not { } list)
            return;

        for (var notch = 0; notch < MostNotches && box.IsOn; notch++)
        {
            var (view, wanted) = (list.WorldArea, box.WorldBounds.Center.Y);
            if (wanted > view.Bottom + UIScreenOffset && wanted < view.Top - UIScreenOffset)
                break;

            game.Wheel(view.Center, Math.Sign(wanted - view.Center.Y));
            game.Run(SecondsForNotch);
        }
    }
}
