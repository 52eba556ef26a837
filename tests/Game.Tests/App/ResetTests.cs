/*
 * Checks what a reset throws away and what it carries over, by calling Root.ResetGame in a running
 * TestGame. The call only sets the reset going; the later Run, Step and FinishLoading calls carry
 * it through the loading screen to a new scene. Whatever is to be compared by identity is
 * therefore fetched before the call, and state is read from Root again once loading is over.
 */
namespace Torvel.Tests;

public sealed class ResetTests
{
    [Test]
    public void A_reset_builds_a_new_scene_from_the_stored_save_but_keeps_purchases_and_services()
    {
        using var game = TestGame.Start(save => save.totalPlayTime = 500);
        var (oldScene, billing) = (game.Engine.Scenes.Roots[0], Root.Billing);
        game.Run(seconds: 10);
        Root.PermanentInAppPurchased = true;
        Root.SetTimeState(pauseGame: true);
        List<string> order = [];
        Root.OnReset += () => order.Add("event");

        Root.ResetGame(specialCallback: () => order.Add("callback"));
        // Stops partway through the reset, while the loading picture is still up; after
        // FinishLoading it would be gone.
        game.Run(seconds: 0.3f);
        Assert.That(game.Pictures, Does.Contain("loading2"));
        game.FinishLoading();

        Assert.That(order, Is.EqualTo(new[] { "event", "callback" }));
        Assert.That(game.Engine.Scenes.Roots, Is.Not.Empty.And.Not.Contains(oldScene));
        // The ten seconds played before the reset would make 510, so this range shows that the
        // time came from the stored save and not from memory.
        Assert.That(Root.TotalPlayTime, Is.InRange(500, 501));
        Assert.That(Root.PermanentInAppPurchased);
        Assert.That(Root.Billing, Is.SameAs(billing));
        Assert.That(Root.IsTimePaused(), Is.False);
    }

    [Test]
    public void Deleting_the_save_starts_a_new_game()
    {
        using var game = TestGame.Start(save => save.diamonds = 777);

        Root.ResetGame(specialCallback: () => Root.SpecialCallbackNukeSaves(nukeCloud: false));
        game.FinishLoading();

        Assert.That(game.ReadStoredSave().diamonds, Is.EqualTo(new BigInteger(20)));
        Assert.That(game.Engine.Preferences.Has("sdaBad1"), Is.False);
    }

    [Test]
    public void A_reset_drops_pending_calls_but_lets_a_ducked_listener_recover()
    {
        using var game = TestGame.Start();
        var called = false;
        Tweens.Call(1, () => called = true).Unscaled();
        Sound.PlaySoundExclusively(Sounds.MegabossDieFanfare);

        Root.ResetGame();
        // Outlasts the one-second call scheduled above, so a call that survived the reset would
        // have fired by now.
        game.Run(seconds: 15);

        Assert.That(called, Is.False);
        Assert.That(game.Engine.Audio.Volume, Is.EqualTo(1));
    }

    [Test]
    public void A_second_reset_at_any_moment_of_the_first_still_ends_in_the_game()
    {
        using var game = TestGame.Start();
        // Tries twenty offsets, 0 to 76 frames, in the same game, so each round starts from the
        // state that the previous double reset left behind.
        for (var frames = 0; frames < 80; frames += 4)
        {
            Root.ResetGame(changeLanguage: true);
            game.Step(frames);

            Root.ResetGame();
            game.RunUntil(() => game.Scene == SceneNumber.Empty);
            Assert.That(
                game.Find<LoadingScreen>().Node.Get<Sprite>(),
                Has.Property("IsOn").True.And.Property("Alpha").EqualTo(1)
            );
            game.FinishLoading();

            Assert.That(game.Scene, Is.EqualTo(SceneNumber.Game));
            Assert.That(game.Pictures, Does.Not.Contain("loading2"));
        }
    }
}
