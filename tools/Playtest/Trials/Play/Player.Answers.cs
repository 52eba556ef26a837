/*
 * Deals with whatever interrupts the player, one small action at a time. AnswerInterruption looks
 * at the overlay's active entry and taps, waits, reads, presses a button or follows a tutorial
 * step, and relies on being called again until the interruption is gone. Leave does the same for
 * an open section. Each branch lets game time pass or presses something.
 */
namespace Torvel.Playtest;

// What the game puts in the player's way: tutorials, windows, adverts, and sections that are left open.
internal sealed partial class Player
{
    private const float SecondsToRead = 2;
    private const float SecondsToLookAgain = 0.2f;

    /// <summary>
    /// Compared by reference, so that each window or tutorial step is read once before it is
    /// answered.
    /// </summary>
    private TopGuiOverlayQueueParamsBase? lastRead;

    private bool WouldWatchVideo => habit.IsEager && Root.Ads.RewardedVideoIsReady();

    private void AnswerInterruption()
    {
        // While a card is open the overlay is ignored, and the null entry falls through to the
        // default wait.
        var entry = Root.CardIsOpen ? null : gui.TopGUIOverlay.ActiveParams;
        if (gameplay.RunningTutorial is { } group)
            timeline.NoteTutorial(group);

        switch (entry)
        {
            case TopGuiOverlayQueueParamsBlockScreen when gui.CurrentSection is null:
                Tap();
                break;
            case TopGuiOverlayQueueParamsTutorial { TutorialType: TutorialTypes.Wait }:
                game.Step();
                break;
            // Must stand before the two cases below: the first sight of an entry only costs
            // reading time, and the next call, with the same entry, goes on to answer it.
            case TopGuiOverlayQueueParamsWindow or TopGuiOverlayQueueParamsTutorial when entry != lastRead:
                lastRead = entry;
                game.Run(SecondsToRead);
                break;
            case TopGuiOverlayQueueParamsWindow { Window: var window } when ChooseAnswer(window) is { } answer:
                hand.Press(answer);
                break;
            case TopGuiOverlayQueueParamsTutorial step:
                FollowTutorial(step.TutorialType);
                break;
            default:
                game.Run(SecondsToLookAgain);
                break;
        }
    }

    private void FollowTutorial(TutorialTypes step)
    {
        // When the skip button can't be pressed, the step is obeyed instead.
        if (SkipsTutorials && gui.TopGUIOverlay.Tutorial.SkipButton is { IsOn: true } skip && hand.Press(skip))
            return;

        hand.Diary.Note($"obey {step}");
        game.Obey();
        game.Run(SecondsToLookAgain);
    }

    private TouchBox? ChooseAnswer(UIWindowBase window)
    {
        var boxes = hand.Within(window.Node);
        // A rating is always declined. A message is declined unless the player would watch a video
        // now; other windows get a yes. Without the chosen button, the close button is tried, then
        // the last box within reach.
        var declines = window is UIRatingWindow || (window is UIMessageWindow && !WouldWatchVideo);
        return Named(boxes, declines ? "NoButton" : "YesButton")
            ?? Named(boxes, "CloseButton")
            ?? boxes.LastOrDefault();
    }

    private static TouchBox? Named(List<TouchBox> boxes, string name) => boxes.Find(box => box.Node.Name == name);

    /// <summary>A spin that is on offer is taken first.</summary>
    private void Leave(SectionTypes section)
    {
        var boxes = hand.Within(gui.SectionsDictionary[section].Node);
        var spin = boxes.Find(box => box == gui.RouletteSection.SpinButton.Box);
        if ((spin ?? Named(boxes, "CloseButton") ?? Named(boxes, "BackButton")) is { } button)
            hand.Press(button);
        else
            game.Run(SecondsToLookAgain);
    }
}
