namespace Torvel.Playtest;

/// <summary>
/// Plays as a person with a habit would. It reads the game's state to decide, but changes it by touches alone.
/// </summary>
internal sealed partial class Player(GameDriver game, Hand hand, Timeline timeline, Habit habit, Random chance)
{
    private static readonly TimeSpan LongestDetour = TimeSpan.FromMinutes(3);
    private static readonly TimeSpan LongestStandstill = TimeSpan.FromMinutes(45);

    /// <summary>The time between two looks at what can be bought or collected.</summary>
    private static readonly TimeSpan ErrandInterval = TimeSpan.FromSeconds(6);

    private static readonly TimeSpan GlanceInterval = TimeSpan.FromSeconds(1);

    private GameplayManager gameplay = null!;
    private UIGui gui = null!;
    private CoinGhostController goldenDragon = null!;
    private TreasureHorse horse = null!;

    private TimeSpan sessionEnds = TimeSpan.FromMinutes(habit.SessionMinutes);
    private TimeSpan lastOnRoad;
    private TimeSpan nextErrands;
    private TimeSpan nextGlance;

    public bool SkipsTutorials { get; init; }

    /// <summary>What the player had at the last <see cref="Glance"/>.</summary>
    private SaveContainer State => field ??= new SaveContainer(null);

    private bool IsInterrupted => Root.IsLoading || Root.CardIsOpen || !gui.TopGUIOverlay.IsIdle;

    /// <summary>Does the next thing.</summary>
    /// <exception cref="InvalidOperationException">There is no way on.</exception>
    public void Act()
    {
        FindGame();
        if (game.Played >= nextGlance)
            Glance();
        WatchFight();
        CheckForDeadEnd();

        if (IsInterrupted)
            AnswerInterruption();
        else if (gui.CurrentSection is { } section)
            Leave(section);
        else if (gui.CurrentGameplayBarType != GameplayBarTypes.Gameplay)
            hand.Press(IsShown(GameplayBarTypes.Upgrades) ? gui.UpgradesBar.CloseButton : gui.DragonsBar.CloseButton);
        else
            ActOnRoad();
    }

    private void ActOnRoad()
    {
        lastOnRoad = game.Played;
        if (gameplay.FoughtBoss is { } boss)
            Fight(boss);
        else if (game.Played >= sessionEnds)
            Rest();
        else if (game.Played >= nextErrands)
            RunErrands();
        else
            Ride();
    }

    /// <summary>Each start, travel and reborn builds the game anew.</summary>
    private void FindGame()
    {
        game.FinishLoading();
        if (gameplay is { IsOn: true })
            return;

        (gameplay, gui) = (game.Find<GameplayManager>(), game.Find<UIGui>());
        (goldenDragon, horse) = (game.Find<CoinGhostController>(), game.Find<TreasureHorse>());
        gameplay.OnBossHit += (boss, hit) => timeline.Fights.NoteHit(boss, hit);
    }

    private void Glance()
    {
        gameplay.CopyStateTo(State);
        timeline.Watch(State);
        nextGlance = game.Played + GlanceInterval;
    }

    private void CheckForDeadEnd()
    {
        if (game.Played - lastOnRoad > LongestDetour)
            throw new InvalidOperationException(
                $"There is no way back to the road from {gui.CurrentSection} {gui.TopGUIOverlay.ActiveParams}"
            );
        if (game.Played - timeline.LastAdvance > LongestStandstill)
            throw new InvalidOperationException($"No boss has fallen for {LongestStandstill.TotalMinutes} minutes");
    }

    private void Rest()
    {
        var away = habit.NextSessionAfter(game.Clock.UtcNow) - game.Clock.UtcNow;
        hand.Diary.Note($"close the game for {away:hh\\:mm}");
        game.Restart(away);
        sessionEnds = game.Played + TimeSpan.FromMinutes(habit.SessionMinutes);
        wheelIsDue = exchangeIsDue = true;
    }

    private bool IsShown(GameplayBarTypes bar) => gui.CurrentGameplayBarType == bar;

    /// <summary>Presses one after the other, and gives up when something comes in between.</summary>
    private bool Press(params ReadOnlySpan<Component> buttons)
    {
        foreach (var button in buttons)
        {
            if (IsInterrupted || !hand.Press(button))
                return false;
        }

        return true;
    }
}
