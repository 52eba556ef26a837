namespace Torvel;

// The first start: the view glides down to the first kingdom and the narrator tells what has happened.
public sealed partial class UIMapSection
{
    private const int IntroStartKingdom = 3;
    private const int IntroTexts = 3;

    private MapIntro? intro;

    /// <summary>The map stays as the intro leaves it until <see cref="CleanUpIntro"/>.</summary>
    public IEnumerator<Wait> ShowIntroCoroutine()
    {
        (scroller.Min, scroller.Max) = (PositionOfLastKingdom, Screen.Bottom + HalfKingdom);
        scroller.JumpTo(-MiddleOf(IntroStartKingdom));
        fogSprite.Visible = fogSprite2.Visible = gameplayContainer.Active = false;

        var script = Balance.DemoMode == 2 ? IndexedEntries.Intro3LadyMessageXXX : IndexedEntries.IntroLadyMessageXXX;
        intro = Node.AddPart(new MapIntro(), z: -12);
        return intro.Play(
            scroller,
            Enumerable.Range(1, IntroTexts).Select(number => Localization.GetIndexedEntry(script, number))
        );
    }

    /// <summary>Does nothing when no intro was shown.</summary>
    public void CleanUpIntro()
    {
        if (intro is null)
            return;

        intro.Node.Destroy();
        intro = null;
        ResetScrollLimits();
        fogSprite.Visible = fogSprite2.Visible = gameplayContainer.Active = true;
    }
}
