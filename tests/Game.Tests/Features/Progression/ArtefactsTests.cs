/*
 * Checks the artefact section through touches: what purchases cost and report, when tabs carry
 * marks, what the texts say, and what a purchase or an early exit leaves behind. Most tests call
 * the fixture's Start and then work on its Game, so Start must come first. The analytics test
 * starts a game of its own, because it needs a replaced service.
 */
using static Torvel.Constants.Gameplay.ArtefactTypes;

namespace Torvel.Tests;

public sealed class ArtefactsTests : FightFixture
{
    /// <summary>
    /// The first level costs 10, so with 9 skulls nothing is bought and nothing is spent.
    /// </summary>
    [TestCase(AllDamageBonus, 9, 0, 9)]
    [TestCase(AllDamageBonus, 30, 2, 0)] // 10 and 20
    [TestCase(MirrorHorse, 1000, 1, 900)] // has one level
    public void Presses_buy_levels_until_skulls_or_levels_run_out(ArtefactTypes type, int skulls, int level, int left)
    {
        Start(save => save.skulls = skulls);
        Game.OpenArtefacts();

        // More presses than any case can pay for or has levels for, so the surplus ones must
        // change nothing.
        for (var press = 0; press < 20; press++)
            Game.PressArtefact(type);
        Game.Run(3);

        var save = Game.Save();
        Assert.That(
            (save.artefactLevelsDictionary[type], (int)save.skulls, (int)save.skullsSpentOnArtifact),
            Is.EqualTo((level, left, skulls - left))
        );
        Assert.That(Game.Texts, Does.Contain($"{left}"));
        Assert.That(Game.Pictures.Contains("maxedMark"), Is.EqualTo(type == MirrorHorse));
    }

    [Test]
    public void The_first_level_is_reported_as_unlocked_and_the_amount_as_the_running_total()
    {
        var analytics = new PlayedAnalytics();
        using var game = TestGame.Start(
            save => Fights.Prepare(save),
            new GameSetup { Services = services => services with { Analytics = analytics } }
        );
        game.OpenArtefacts();

        game.PressArtefact(AllDamageBonus);
        game.PressArtefact(AllDamageBonus);

        // The cut-off word matches both a small and a capital first letter. Each event is told by
        // its amount if it has one, else by its level. The second amount is 30 because 10 and 20
        // have been spent by then.
        var reported = analytics
            .Events.Where(sent =>
                sent.Name.Contains("rtifact") && !sent.Name.StartsWith("show", StringComparison.Ordinal)
            )
            .Select(sent =>
                $"{sent.Name} {sent.Parameters.GetValueOrDefault("amount") ?? sent.Parameters["artifactLevel"]}"
            );
        Assert.That(
            reported,
            Is.EqualTo([
                "skullsSpentOnArtifact 10",
                "artifactUnlocked 1",
                "skullsSpentOnArtifact 30",
                "artifactUpgraded 2",
            ])
        );
    }

    [Test]
    public void A_tab_loses_its_mark_when_it_is_seen_or_out_of_reach_and_spending_gives_none_back()
    {
        Start(save => save.skulls = 30);
        var section = Game.OpenArtefacts();
        int Marks() => section.Node.FindAll<Sprite>().Count(sprite => sprite.IsOn && sprite.Node.Name == "newMark");
        Assert.That(Marks(), Is.EqualTo(3));

        // Seeing this tab takes one mark away. The purchases after it leave too few skulls for the
        // rest, and the count must never rise again.
        Game.ShowGroup(2);
        Game.PressArtefact(AutoAttackHelperMultiplier);
        Assert.That(Marks(), Is.EqualTo(2));

        Game.PressArtefact(AllDamageBonus);
        Assert.That(Marks(), Is.Zero);
    }

    [Test]
    public void Texts_have_all_their_values_and_tell_of_a_next_level_only_between_the_first_and_the_last()
    {
        Start();
        static string Text(ArtefactTypes type, int level) =>
            ArtefactTexts.GetArtefactText(Root.ArtefactsDataDictionary[type], level, new ArtefactTotals(777, 60));

        foreach (var (type, data) in Root.ArtefactsDataDictionary)
        {
            // Runs from 0, not yet bought, up to and including the last level. An artefact with a
            // single level thus never speaks of a next one.
            for (var level = 0; level <= data.TotalLevels; level++)
            {
                Assert.That(Text(type, level), Does.Not.Contain("#"));
                Assert.That(
                    Text(type, level).Contains("Next level"),
                    Is.EqualTo(level > 0 && level < data.TotalLevels)
                );
            }
        }
        Assert.That(Text(AllDamageBonus, 0), Does.Contain("+20%"));
        // The option (?s) lets the dot cross line breaks, so the present value and the next may
        // stand on different lines.
        Assert.That(Text(CannonMultiShot, 2), Does.Match("(?s) 3 .* 4"));
        Assert.That(Text(IncreaseMaxTreasures, 1), Does.Match(@"(?s)777.*\+500.*\+1000"));
        Assert.That(Text(StunBoss, 1), Does.Match(@"(?s)for\s0\.6\ss.*for 0\.8\ss"));
        Assert.That(Text(DiamondHorse, 2), Does.Match("(?s)2 at a time.*3 at a time"));
    }

    [Test]
    public void The_whistle_never_puts_the_golden_dragon_off()
    {
        Start(save => save.coinGhostNextAppearanceDate = Time.UtcNow.AddSeconds(25));
        // Read back from the running game, so the comparison is with the date as it stood just
        // before the purchase.
        var due = Game.Save().coinGhostNextAppearanceDate;
        Game.OpenArtefacts();

        Game.PressArtefact(GoldenDragonFrequency);

        var save = Game.Save();
        Assert.That(
            (save.artefactLevelsDictionary[GoldenDragonFrequency], save.coinGhostNextAppearanceDate),
            Is.EqualTo((1, due))
        );
    }

    [Test]
    public void Leaving_in_the_middle_of_the_buy_effect_gives_everything_back_to_the_pool()
    {
        Start();
        var section = Game.OpenArtefacts();
        Game.PressArtefact(AllDamageBonus);
        var effect = Game.FindNode("AllDamageBonusRow/BuyEffect");
        // Proves that the effect is still playing. Without this check the last one would also pass
        // if nothing had ever been shown.
        Assert.That(effect.Children, Is.Not.Empty);

        Game.PressAndWait(section.CloseButton);

        Assert.That(effect.Children, Is.Empty);
    }
}
