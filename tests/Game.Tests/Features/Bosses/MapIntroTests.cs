/*
 * Plays the story told on the map before a new game and checks both ways out of it: reading to the
 * end and skipping. Both leave the map hidden.
 */
namespace Torvel.Tests;

public sealed class MapIntroTests
{
    [Test]
    public void A_press_ends_one_text_and_the_game_begins_after_the_last()
    {
        using var game = StartWithIntro();
        game.RunUntil(() => game.Shows(Text(1)));
        game.Run(1);

        game.Press(0, -4);
        game.Run(2);
        Assert.That(game.Shows(Text(2)));

        // No further press follows, so the remaining texts must pass by themselves.
        game.RunUntil(() => !game.Find<UIMapSection>().Visible, seconds: 10);
        Assert.That(game.Save().introShown);
    }

    [TestCase(0)] // while the map glides
    [TestCase(5)] // while she speaks
    public void Skipping_ends_it_and_leaves_the_map_with_its_buttons(float seconds)
    {
        using var game = StartWithIntro();
        game.Run(seconds);

        game.PressText(Entries.Skip);
        game.Run(0.6f);

        var map = game.Find<UIMapSection>();
        Assert.That(map.Visible, Is.False);
        // The map is shown again to see what skipping left on it: its buttons, but no narrator.
        map.Visible = true;
        Assert.That(game.Pictures, Does.Contain("hubBack").And.Not.Contain("narrator"));
    }

    private static string Text(int number) => Localization.GetIndexedEntry(IndexedEntries.IntroLadyMessageXXX, number);

    private static TestGame StartWithIntro() =>
        TestGame.Start(save => save.demoShown = true, new GameSetup { Settings = s => s with { DemoMode = 1 } });
}
