/*
 * Checks that native-style dialogs queue up, survive a reset of the game and give each answer to
 * its own callback, in order.
 */
namespace Torvel.Tests;

public class CardTests
{
    [Test]
    public void Dialogs_come_one_after_the_other_and_outlive_a_reset()
    {
        using var game = TestGame.Start();
        List<string> answers = [];

        Root.NativeUI.ShowNativeWindow("First", "", ["a", "b"], answers.Add);
        Root.NativeUI.ShowNativeWindow("Second", "", ["c"], answers.Add);
        Root.ResetGame();
        game.FinishLoading();
        Assert.That((game.Shows("First"), game.Shows("Second")), Is.EqualTo((true, false)));
        // A touch in the corner of the screen must land on the blocker, so nothing behind the card
        // can be pressed.
        Assert.That(game.Engine.Touches.Pick(Screen.Min + Vector2.One)?.Node.Name, Is.EqualTo("CardBlocker"));
        game.AnswerCard(1);
        game.AnswerCard(0);

        Assert.That(answers, Is.EqualTo(new[] { "b", "c" }));
        Assert.That(game.Shows("Second"), Is.False);
    }
}
