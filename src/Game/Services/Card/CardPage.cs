namespace Torvel;

/// <summary>One question for the <see cref="Card"/>.</summary>
/// <param name="Title">The line on top.</param>
/// <param name="Message">Wrapped to the card's width.</param>
/// <param name="Captions">The buttons, top to bottom.</param>
/// <param name="Answered">Gets the index of the pressed button, or null when the countdown has run out.</param>
public sealed record CardPage(string Title, string Message, string[] Captions, Action<int?> Answered)
{
    /// <summary>
    /// Fills a node in the middle of a place of <see cref="Card.IllustrationHeight"/> above the message.
    /// </summary>
    public Action<Node>? Illustrate { get; init; }

    /// <summary>A backdrop of its own; otherwise the game shows through, darkened.</summary>
    public bool HidesGame { get; init; }

    /// <summary>Seconds of real time after which the page closes by itself; 0 is never.</summary>
    public int Countdown { get; init; }

    /// <summary>Runs when the page's turn has come.</summary>
    public Action? Opened { get; init; }
}
