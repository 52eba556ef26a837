namespace Torvel;

/// <summary>
/// The window through which the desktop's services ask the player something. It stands in front of everything, takes
/// every touch, and shows one page at a time while the others wait.
/// </summary>
/// <remarks>It opens and counts by its own clock: game time may stand still, and a reset kills all tweens.</remarks>
public sealed partial class Card : Component
{
    public const float IllustrationHeight = 4.6f;

    private const float OpeningSeconds = 0.25f;

    /// <summary>Cutting a countdown short loses its reward, and the button lies where the offer's answers were.</summary>
    private const float CountdownGuardSeconds = 1;

    private readonly Queue<CardPage> waiting = new();
    private double openedAt;

    /// <summary>Null while the card is hidden.</summary>
    public CardPage? Page { get; private set; }

    private float SecondsOpen => (float)(Engine.Time.Real - openedAt);

    // A card may come up under a player who is tapping away.
    private bool TakesAnswers => SecondsOpen >= (Page is { Countdown: > 0 } ? CountdownGuardSeconds : OpeningSeconds);

    public void Show(CardPage page)
    {
        waiting.Enqueue(page);
        OpenNext();
    }

    protected override void OnUpdate()
    {
        if (Page is null)
            return;

        if (Page.Countdown > 0 && SecondsOpen >= Page.Countdown)
            Close(answer: null);
        else
            Animate(Page);
    }

    private void OpenNext()
    {
        if (Page is not null || !waiting.TryDequeue(out var page))
            return;

        Page = page;
        openedAt = Engine.Time.Real;
        Build(page);
        Animate(page);
        Engine.Raise(page.Opened);
    }

    private void Answer(int button)
    {
        if (TakesAnswers)
            Close(button);
    }

    private void Close(int? answer)
    {
        if (Page is not { } page)
            return;

        Page = null;
        TakeDown();
        Engine.Raise(page.Answered, answer);
        OpenNext();
    }
}
