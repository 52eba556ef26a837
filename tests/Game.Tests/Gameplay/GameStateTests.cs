/*
 * Checks that the game's state survives saving, loading and restarting, and that a reset lets go
 * of the old game. Two tests walk over the fields of SaveContainer by reflection: they give them
 * telling values through MakeEveryValueTell or Changed and compare JSON, so that a lost or shared
 * value shows as a difference. The others set a few values by hand, or none, and look at the game
 * after a start, a restart or a reset. Save() writes the running game's state anew, so its result
 * speaks for the game and not for what Root.SaveFile held before.
 */
using System.Reflection;

namespace Torvel.Tests;

public sealed class GameStateTests
{
    /// <summary>The application root's own values, and those of old versions.</summary>
    private static readonly string[] NotTheGames =
    [
        "appVersion",
        "originalAppVersion",
        "playerID",
        "firstLaunchDate",
        "totalPlayTime",
        "currentSessionID",
        "currentSessionPlayTime",
        "lastSessionSuspendDate",
        "demoShown",
        "newKingdomSkullsReward_deprecated",
        "newKingdomIngredientReward_deprecated",
    ];

    /// <summary>
    /// A new public field joins both reflection tests by itself unless NotTheGames lists it. It
    /// must carry SavedAttribute, whose key the load test reads without a null check. If Changed
    /// does not know its type, MakeEveryValueTell has to set it by hand.
    /// </summary>
    private static IEnumerable<FieldInfo> Fields =>
        typeof(SaveContainer)
            .GetFields(BindingFlags.Public | BindingFlags.Instance)
            .Where(saved => !NotTheGames.Contains(saved.Name));

    [Test]
    public void A_save_stores_every_value_anew_and_shares_nothing_with_the_game()
    {
        using var game = TestGame.Start();
        var expected = Json.Write(game.Save().GetJSON());

        foreach (var saved in Fields)
        {
            // Lists are emptied in place, which would reach the game if it held the same list.
            // This needs a step of its own because Changed hands a list back as it is.
            if (saved.GetValue(Root.SaveFile) is System.Collections.IList collection)
                collection.Clear();
            saved.SetValue(Root.SaveFile, Changed(saved.GetValue(Root.SaveFile)));
        }

        // The second save has to replace every spoiled value from the running game; one left over
        // would differ from the JSON taken before.
        Assert.That(Json.Write(game.Save().GetJSON()), Is.EqualTo(expected));
    }

    /// <summary>
    /// Both values of flags are run, because a flag that is not loaded could match one of them by
    /// chance.
    /// </summary>
    [Test]
    public void A_start_loads_every_stored_value([Values] bool flags)
    {
        SaveContainer before = null!;
        using var game = TestGame.Start(save =>
        {
            MakeEveryValueTell(save, flags);
            // The copy goes through JSON, so nothing the game later does to its save can change
            // it.
            before = new SaveContainer(save.GetJSON());
        });

        var after = game.Save();

        // The first moments of play have moved these on from 100.
        Assert.That(after.rageModeTimeLeft, Is.InRange(98, 100));
        Assert.That(after.distanceCounter, Is.InRange(100, 120));
        Assert.That(after.monstersLeftToSpawnBeforeStrongMonsterSpawn, Is.InRange(80, 100));
        // Single also demands that exactly one potion is running, the one that MakeEveryValueTell
        // adds.
        Assert.That(after.potionTimeoutsDictionary.Values.Single(), Is.InRange(98, 100));
        // The values that play has moved were checked by range above; taking them over keeps them
        // out of the exact comparison below.
        before.potionTimeoutsDictionary = after.potionTimeoutsDictionary;
        (before.rageModeTimeLeft, before.distanceCounter) = (after.rageModeTimeLeft, after.distanceCounter);
        before.monstersLeftToSpawnBeforeStrongMonsterSpawn = after.monstersLeftToSpawnBeforeStrongMonsterSpawn;

        // Each entry begins with its field's name, so a failure lists the fields that did not come
        // back as stored.
        Assert.That(Entries(after).Except(Entries(before)), Is.Empty);

        static IEnumerable<string> Entries(SaveContainer save)
        {
            var json = save.GetJSON();
            return Fields.Select(saved =>
                $"{saved.Name}: {json[saved.GetCustomAttribute<SavedAttribute>()!.Key]?.ToJsonString()}"
            );
        }
    }

    [Test]
    public void A_game_under_way_comes_back_as_it_was()
    {
        using var game = TestGame.Start(save =>
        {
            (save.worldLevel, save.megaBossLevel, save.bossLevel, save.monstersLevel) = (2, 3, 7, 40);
            (save.coins, save.diamonds, save.skulls, save.miniCoins) = (BigInteger.Pow(10, 40), 77, 5, 9);
            (save.useDefaultBossAndMegabossData, save.bossAlreadyRushed) = (false, true);
            (save.bossInitialHealth, save.bossHealth, save.megaBossLives) = (9000, 1234, 2);
            (save.activeObjectiveTargetValue, save.activeObjectiveCurrentValue) = (30, 12);
            // This upgrade puts one dragon into play, PurpleInitial1, and the last check expects
            // it and no other after the restart.
            save.upgradeLevelsDictionary[UpgradeTypes.Dragon1] = 2;
            save.artefactLevelsDictionary[ArtefactTypes.HorseBounce] = 1;
        });
        var before = game.Save();

        game.Restart();

        var after = game.Save();
        Assert.That(
            (after.worldLevel, after.megaBossLevel, after.bossLevel, after.monstersLevel),
            Is.EqualTo((2, 3, 7, 40))
        );
        Assert.That(after.coins, Is.EqualTo(BigInteger.Pow(10, 40)));
        Assert.That((after.diamonds, after.skulls, after.miniCoins), Is.EqualTo(((BigInteger)77, (BigInteger)5, 9)));
        Assert.That(
            (after.bossInitialHealth, after.bossHealth, after.megaBossLives),
            Is.EqualTo(((BigInteger)9000, (BigInteger)1234, 2))
        );
        Assert.That(after.activeObjectiveCurrentValue, Is.EqualTo((BigInteger)12));
        // The order must be the same as before the restart and also complete, with each number
        // from 1 to TOTAL_BOSS_TYPES exactly once.
        Assert.That(
            after.bossTypesOrderList,
            Is.EqualTo(before.bossTypesOrderList).And.EquivalentTo(Enumerable.Range(1, TOTAL_BOSS_TYPES))
        );
        Assert.That(after.artefactLevelsDictionary, Is.EqualTo(before.artefactLevelsDictionary));
        Assert.That(
            game.FindAll<DragonHelperController>().Where(dragon => dragon.IsActive).Select(dragon => dragon.DragonType),
            Is.EqualTo(new[] { DragonHelperTypes.PurpleInitial1 })
        );
    }

    [Test]
    public void An_objective_always_needs_a_kill()
    {
        // A target of 0 would be met without a kill, so the start has to raise it to 1.
        using var game = TestGame.Start(save => save.activeObjectiveTargetValue = 0);
        Assert.That(game.Save().activeObjectiveTargetValue, Is.EqualTo(BigInteger.One));
    }

    [Test]
    public void A_reset_leaves_no_handler_of_the_old_game_on_what_outlives_it()
    {
        using var game = TestGame.Start();
        var old = game.Find<GameplayManager>();
        // Without this check the test would also pass if Subscribers found nothing at all.
        Assert.That(Subscribers(), Does.Contain(old));

        Root.ResetGame();
        // Loading has to end first, so that Find below gives the new manager and not the old one.
        game.FinishLoading();

        Assert.That(Subscribers(), Does.Not.Contain(old).And.Contain(game.Find<GameplayManager>()));

        // An event declared like a field keeps its delegate in a private field, so reading the
        // private fields finds the handlers. A field that is no delegate, or an event without
        // handlers, gives null and so adds nothing. Target is the object that a handler is bound
        // to.
        static List<object?> Subscribers() =>
            [
                .. from source in new object[] { Root, Root.Ads, Root.Billing, Root.Facebook, Root.Dov }
                from member in source.GetType().GetFields(BindingFlags.NonPublic | BindingFlags.Instance)
                from handler in (member.GetValue(source) as Delegate)?.GetInvocationList() ?? []
                select handler.Target,
            ];
    }

    /// <summary>No value stays 0, empty or that of a new game, and nothing runs out at the start.</summary>
    private static void MakeEveryValueTell(SaveContainer save, bool flags)
    {
        var later = Time.UtcNow.AddSeconds(10);
        StartingSaves.Middle(save);
        // The loop sets flags, ints and dates itself and leaves the rest to Changed, which does
        // not alter lists, dictionaries or other objects. The lines after it fill those and give
        // some fields values that suit a running game; they must stay behind the loop, which would
        // otherwise change their values again.
        foreach (var saved in Fields)
        {
            saved.SetValue(
                save,
                saved.GetValue(save) switch
                {
                    bool => flags,
                    int number => number + 2,
                    DateTime => later,
                    var other => Changed(other),
                }
            );
        }

        (save.useDefaultBossAndMegabossData, save.introShown) = (false, true);
        save.activeObjectiveType = ObjectiveData.Types.KillMonstersToMakeMegaBossAppear;
        // The load test expects these values at or near 100, so its ranges must change together
        // with this number.
        save.distanceCounter = save.rageModeTimeLeft = save.monstersLeftToSpawnBeforeStrongMonsterSpawn = 100;
        save.potionTimeoutsDictionary[PotionTypes.SkullForBoss1] = 100;
        (save.upgradesMultiplier, save.monstersLeftForNextDragonUnlock) = (10, 5);
        save.bossTypesOrderList = [.. Enumerable.Range(1, TOTAL_BOSS_TYPES)];
        save.megabossTypesOrderList = [.. Enumerable.Range(1, TOTAL_MEGABOSSES)];
        save.nextKingdomReward = new(isValid: false, NextKingdomRewardData.Types.Reborn, dragonUpgrades: 1, [], []);
        save.artefactLevelsDictionary[ArtefactTypes.HorseBounce] = 1;
        save.SetAchievement(AchievementTypes.TapXTimes, 7);
        // The two statistics get different numbers, 7 and 3, so that a mix-up between them would
        // show.
        save.actualStatsDictionary[StatTypes.MonstersKilled] = 7;
        save.displayedStatsDictionary[StatTypes.MonstersKilled] = 3;
        save.usedPotionsList = [PotionTypes.SkullForBoss1, PotionTypes.SkullForBoss2];
        save.facebookFriendRewardsDictionary["-1"] = new FBFriendRewardData("-1", 2, Time.UtcNow);
        foreach (var powerup in save.powerupManagerDataDictionary.Values)
            powerup.AvailableDate = later;
        // The same sword is entered as owned and as equipped, so that the two dictionaries agree.
        var sword = Root.SwordsDataDictionary.Values.Last();
        save.ownedEquipmentDictionary[sword.ID] = new OwnedEquipmentData(later, sword);
        save.equippedEquipmentIDsDictionary[EquipmentTypes.Swords] = sword.ID;
    }

    /// <summary>
    /// Flipping the lowest bit swaps enum values in pairs, 0 with 1 and 2 with 3; ToObject does not
    /// check that the result has a name. Null and types not listed come back unchanged, so a caller
    /// has to treat those itself.
    /// </summary>
    private static object? Changed(object? value) =>
        value switch
        {
            bool flag => !flag,
            int number => number + 1,
            float number => number + 1,
            double number => number + 1,
            BigInteger number => number + 1,
            DateTime date => date.AddDays(1),
            Enum member => Enum.ToObject(member.GetType(), Convert.ToInt32(member) ^ 1),
            _ => value,
        };
}
