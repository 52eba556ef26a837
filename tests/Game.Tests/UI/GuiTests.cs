/*
 * Exercises the root of the interface: the stack of sections, the sliding bars, attacks by touch,
 * floating texts and the settings. Presses that get through to the play field appear in Log as
 * attacks, so an empty Log also proves that something blocked them. Page and Bar are the smallest
 * section and bar that the interface accepts, and Bar lets a test pretend that an animation is
 * running.
 */
namespace Torvel.Tests;

public sealed class GuiTests : GuiFixture
{
    [Test]
    public void Only_the_top_section_shows_and_the_game_is_locked_until_the_stack_is_empty()
    {
        var shop = Gui.AddSection(SectionTypes.InAppPurchases, new Page());
        var settings = Gui.AdvancedSection;
        (SectionTypes? Target, bool Clear, bool Settings, bool Shop)[] steps =
        [
            (null, false, false, false),
            (SectionTypes.Advanced, false, true, false),
            (SectionTypes.InAppPurchases, false, false, true),
            (SectionTypes.InAppPurchases, false, false, true),
            (null, false, false, true),
            (null, false, true, false),
            (SectionTypes.InAppPurchases, false, false, true),
            (null, true, false, false),
        ];

        foreach (var step in steps)
        {
            Log.Clear();
            Gui.ChangeSection(step.Target, step.Clear, playerLevel: 1);
            // This press lands on the play field and logs an attack unless a section is open. Log
            // is cleared before each step so that an earlier attack is not counted.
            Game.Press(-6, 0);
            var open = step.Settings || step.Shop;
            Assert.That(
                (settings.IsOn, shop.IsOn, Gui.GUILocksGameplay, Log.Count == 0),
                Is.EqualTo((step.Settings, step.Shop, open, open))
            );
        }
    }

    [Test]
    public void A_change_of_bars_that_overtakes_another_ends_with_one_bar_in_the_middle()
    {
        var bars = Enum.GetValues<GameplayBarTypes>().Select(type => Gui.AddBar(type, new Bar())).ToArray();
        Gui.ChangeGameplayBarType(GameplayBarTypes.Gameplay, instant: true);
        // Subscribed after the instant change, so that the first bar is not in the log.
        Gui.OnCurrentGameplayBarTypeChanged += type => Log.Add($"{type}");
        // Only the bar's clean-up resets this flag, so finding it false later proves that the
        // change cleaned up the bar that was leaving.
        bars[0].IsAnimating = true;

        Gui.ChangeGameplayBarType(GameplayBarTypes.Upgrades, instant: false);
        // Three frames are too few for the slide to end, so the next change starts in the middle
        // of it.
        Game.Step(3);
        Gui.ChangeGameplayBarType(GameplayBarTypes.Dragons, instant: false);
        Game.Run(0.2f);

        Assert.That(Log, Is.EqualTo(["Upgrades", "Dragons"]));
        Assert.That(bars[0].IsAnimating, Is.False);
        Assert.That(bars.Select(bar => bar.IsOn), Is.EqualTo([false, false, true]));
        // Positions are in screen widths: the last bar is in the middle and the other two are
        // parked one and two widths to the left.
        Assert.That(bars.Select(bar => bar.Node.X / Screen.Width), Is.EqualTo([-1f, -2, 0]).Within(0.001f));
    }

    [Test]
    public void A_second_finger_attacks_while_the_first_is_still_down()
    {
        Game.Hold(new Vector2(-2, 0), finger: 0);
        Game.Hold(new Vector2(2, 0), finger: 1);
        Game.Step();

        // Neither finger has been lifted. The one at x -2 gives -1 and the one at x 2 gives 1.
        Assert.That(Log, Is.EqualTo(["attack -1", "attack 1"]));
    }

    [Test]
    public void A_fourth_notification_takes_the_place_of_the_oldest_and_all_floating_texts_go_by_themselves()
    {
        foreach (var text in new[] { "one", "two", "three", "four" })
            Gui.ShowNotification(text);
        Gui.CreateHitText("hit", critical: true, DamageTypes.Snowball, new Vector3(0, 5, 0));
        Gui.ShowWarning("boss");
        Game.Run(0.5f);

        // Sorting by height turns the drawn texts into a list from top to bottom. Distinct folds a
        // text that is drawn more than once into one entry, and "one" is missing because three
        // notifications are the limit.
        var fromTop = Game.Draw()
            .Where(item => item.Node.Get<TextMesh>() != null)
            .OrderByDescending(item => item.Node.Y);
        Assert.That(
            fromTop.Select(item => item.Picture).Distinct(),
            Is.EqualTo(["hit", "boss", "two", "three", "four"])
        );

        Game.Run(4);
        Assert.That(Game.Draw(), Is.Empty);
        Assert.That(Root.Pool.InUse, Is.Zero);
    }

    [TestCase(DamageTypes.Poison)]
    [TestCase(DamageTypes.Fire)]
    [TestCase(DamageTypes.OtherDamage)]
    public void The_number_of_a_tick_or_a_dragon_is_smaller_than_a_strikes_and_goes_sooner(DamageTypes minor)
    {
        Gui.CreateHitText("minor", critical: false, minor, new Vector3(3, 2, 0));
        Gui.CreateHitText("strike", critical: false, DamageTypes.Sword, new Vector3(-3, 2, 0));
        Game.Run(0.3f);
        Assert.That(SizeOf("minor"), Is.LessThan(0.7f * SizeOf("strike")));

        // At 0.7 seconds in all, the minor number has gone and the strike is still there.
        Game.Run(0.4f);
        Assert.That(Game.Texts, Is.EqualTo(["strike"]));

        // First throws once a text has gone, so sizes can be compared only while both are drawn.
        float SizeOf(string text) => Game.Draw().First(item => item.Picture == text).Node.Scale.X;
    }

    [Test]
    public void The_settings_switch_what_they_show_and_rating_ends_the_offer()
    {
        Gui.ChangeSection(SectionTypes.Advanced, clearStackForNullSection: false, playerLevel: 1);

        Game.PressText(Entries.Sounds);
        Game.PressText(Entries.Notifications);
        Game.Press(Gui.Node.Child("UIAdvancedSection/RateButton")!);

        // Music was not pressed and must stay on, which shows that each switch changes only its
        // own setting.
        Assert.That(
            (Sound.SoundsEnabled, Sound.MusicEnabled, Root.LocalNotificationsEnabled),
            Is.EqualTo((false, true, false))
        );
        Assert.That(Game.Pictures, Is.SupersetOf(["soundOff", "musicOn", "notifOff"]));
        Assert.That(Root.RateOfferAccepted);
        Assert.That(Gui.AdvancedSection.DeveloperPanel.IsOn, Is.False);
    }

    private sealed class Page : UISection
    {
        protected override SectionFrame LayOut() => new(Node, "Page");
    }

    private sealed class Bar : UIBottomBar
    {
        public bool IsAnimating { get; set; }

        public override bool CleanUpAndGetIfSequencesWereRunning()
        {
            // Read before the reset, or the method would return false even when it had ended an
            // animation.
            var wasAnimating = IsAnimating;
            IsAnimating = false;
            return wasAnimating;
        }
    }
}
