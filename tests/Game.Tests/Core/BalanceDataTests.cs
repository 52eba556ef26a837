/*
 * Tests how the balance table is loaded, which limits it must keep, and how curves, prices and the
 * unlock schedule follow from it. Most tests take the shipped table through ShippedBalance.With
 * and replace a few keys by JSON text, where null removes the key. The values a test doesn't set
 * are the shipped ones, so it should set those its expected numbers depend on. A malformed value
 * must raise a FormatException at load, while a well-formed but unsuitable one is named by
 * BalanceLimits.
 */
using System.Text.Json.Nodes;

namespace Torvel.Tests;

public sealed class BalanceDataTests
{
    /// <summary>
    /// The broken limits are joined to one text, so that a failure shows them all and an empty text
    /// means none.
    /// </summary>
    [Test]
    public void The_shipped_table_keeps_its_limits() =>
        Assert.That(
            string.Join('\n', BalanceLimits.BrokenBy(ShippedBalance.With())),
            Is.Empty,
            "These limits are broken"
        );

    /// <summary>
    /// One key is changed per case, but it may break several limits, so one match is enough. In the
    /// last case 20 * 1.01 is 20.2, which is cut to 20, so the curve's second entry doesn't rise.
    /// </summary>
    [TestCase("megabossRushInterval", "1", "megabossRushInterval")]
    [TestCase("monsterSpeed", null, "MonsterSpeed")]
    [TestCase("skullsForIllusion", "1", "first artefact")]
    [TestCase("upgradesReminderBossLevel", "6", "reminder")]
    [TestCase("ratingStarsAppearCoefs", "{}", "ratingStarsAppearCoefs")]
    [TestCase("currency", """{"startValue": "20", "multiplier": 1.01, "steps": 720}""", "grows")]
    public void A_broken_limit_is_named(string key, string? value, string named) =>
        Assert.That(BalanceLimits.BrokenBy(ShippedBalance.With((key, value))), Has.Some.Contains(named));

    // A key that nothing reads could be spoilt unnoticed, so this also proves that none of the 195 is misspelt.
    [Test]
    public void The_shipped_table_has_all_195_keys_and_an_error_names_the_spoilt_one()
    {
        var json = ShippedBalance.Json();
        Assert.That(json, Has.Count.EqualTo(195));
        // The loop runs over a copy because the object itself is changed inside it.
        foreach (var (key, value) in json.ToList())
        {
            // The value is swapped for one of the wrong kind: a plain value for an array, and an
            // array or object for true.
            json[key] = value is JsonValue ? new JsonArray() : true;
            Assert.That(() => new BalanceData(json), Throws.TypeOf<FormatException>().With.Message.Contains(key));
            // The value is put back before the next round, as otherwise two keys would be spoilt
            // and the error could name the earlier one.
            json[key] = value;
        }
    }

    /// <summary>
    /// The table is built inside the asserted lambda, so the exception may come from BalanceData or
    /// from RecordTables. Among the cases, "5" and "05" name the same boss twice, and artefact
    /// groups count from 1, so group 0 is refused.
    /// </summary>
    [TestCase("fatGen", null)]
    [TestCase("demoMode", null)]
    [TestCase("bossUnlocks", """[{"5": "Bow", "05": "Fire"}]""")]
    [TestCase("bossUnlocks", """[{"five": "Bow"}]""")]
    [TestCase("bossIngredientGive", """["green"]""")]
    [TestCase("bossIngredientGive", """["0"]""")]
    [TestCase("coinsBonusBossAmount", "\"1.5\"")]
    [TestCase("potions", null)]
    [TestCase("potions", """{"item3x": {"id": "Crit50", "duration": 1, "ingredients": []}}""")]
    [TestCase("potions", """{"item3": {"id": "Crit50", "duration": 1, "ingredients": ["Frog"]}}""")]
    [TestCase("artefacts", """{"Alchemy": {"spriteID": 1, "group": 0, "prices": [1]}}""")]
    [TestCase("artefacts", """{"Alchemy": {"spriteID": 1, "group": 1, "prices": []}}""")]
    public void A_malformed_table_fails_at_load(string key, string? value) =>
        Assert.That(() => new RecordTables(ShippedBalance.With((key, value))), Throws.TypeOf<FormatException>());

    [Test]
    public void Lenient_keys_may_be_missing()
    {
        var table = ShippedBalance.With(("crowdAmount", null), ("bossCurrencyCoef", null), ("balanceNote", null));
        // The missing coefficient becomes NaN and not 0. NaN fails every comparison such as >= 1,
        // so the limits can still report it.
        Assert.That(
            (table.MonstersToSpawnDuringEnvironmentChange, table.BossCurrencyCoefficient, table.BalanceVersionNote),
            Is.EqualTo((0, float.NaN, ""))
        );
    }

    /// <summary>
    /// The steps come on top of the start: 3 steps give four entries, 0 gives the start alone and
    /// -1 gives none. In the third case 1 * 2.5 is cut to 2 and 2 * 2.5 is 5, where the plain power
    /// 6.25 would give 6.
    /// </summary>
    [TestCase("1", 1.5, 3, "1 1 2 3")] // chaining from entry to entry would stay at 1
    [TestCase("15", 1.5, 3, "15 22 33 49")] // start times power would end at 50
    [TestCase("1", 2.5, 2, "1 2 5")] // above 2 every entry chains
    [TestCase("7", 2, 0, "7")]
    [TestCase("7", 2, -1, "")]
    public void A_curve_truncates_every_step(string start, double multiplier, int steps, string entries)
    {
        var curve = new JsonObject
        {
            ["startValue"] = start,
            ["multiplier"] = multiplier,
            ["steps"] = steps,
        };
        Assert.That(string.Join(' ', BalanceCurves.GetBalanceBigIntegerList(curve)), Is.EqualTo(entries));
    }

    /// <summary>
    /// The damage curve is 1, 1.5, 2, and the doubled start makes four entries. The costs are cut
    /// to four as well, although their own 9 steps would give more.
    /// </summary>
    [Test]
    public void Dragon_lists_hold_their_start_twice_and_costs_follow_the_damages_length()
    {
        var table = ShippedBalance.With(
            ("helper02Dmg", """{"startValue": 1, "step": 0.5, "steps": 2}"""),
            ("helper02DmgCost", """{"startValue": "100", "multiplier": "3", "steps": 9}""")
        );
        Assert.That(table.DragonHelperDamageDictionary[DragonHelperTypes.YellowFat2], Is.EqualTo([1, 1, 1.5f, 2]));
        Assert.That(string.Join(' ', table.GetUpgradeCostList(UpgradeTypes.Dragon2)), Is.EqualTo("100 100 300 900"));
    }

    [Test]
    public void Only_a_plain_zero_keeps_the_curves_health()
    {
        // The curve is 100, 200, 400, 800. "0" keeps the 100, "500" replaces the 200, "00" really
        // sets 0, and the 800 has no overwrite. With the shipped overwrite list, which is longer
        // than these four entries, loading must fail.
        var curve = ("enemyHealth", """{"startValue": "100", "multiplier": 2, "steps": 3}""");
        var table = ShippedBalance.With(curve, ("enemyHealthOverwrite", """["0", "500", "00"]"""));
        Assert.That(string.Join(' ', table.MonstersHealthList), Is.EqualTo("100 500 0 800"));
        Assert.That(
            () => ShippedBalance.With(curve),
            Throws.TypeOf<FormatException>(),
            "an overwrite longer than the curve"
        );
    }

    // Kingdoms of 20, 25 and 25 bosses; the player owns the lightning.
    [TestCase(1, 3, true, PowerupTypes.Cannon, 4)]
    [TestCase(1, 7, true, PowerupTypes.Cannon, 0)]
    [TestCase(1, 7, false, PowerupTypes.Bow, 13 + 25 + 2)]
    [TestCase(3, 5, true, null, 20)] // the search never wraps round
    public void The_next_powerup_is_counted_in_bosses(
        int kingdom,
        int boss,
        bool fighting,
        PowerupTypes? powerup,
        int bosses
    )
    {
        // In kingdom 1 the Cannon comes at boss 7: from boss 3 that is 4 away, past the Horse,
        // which is no powerup. With boss 7 no longer being fought, the search goes on: 13 bosses
        // are left of 20, then 25 in kingdom 2, then 2 up to the Bow. From boss 5 of kingdom 3
        // nothing follows, and the 20 bosses left of 25 are returned.
        PowerupTypes? next = null;
        WithShortSchedule()
            .GetNextPowerupData(
                kingdom,
                kingdom,
                boss,
                fighting,
                type => type == PowerupTypes.Lightning,
                ref next,
                out var left
            );
        Assert.That((next, left), Is.EqualTo((powerup, bosses)));
    }

    [Test]
    public void Each_list_from_the_schedule_wraps_by_its_own_length()
    {
        var table = WithShortSchedule();
        Assert.That(table.GetBossUnlocksDictionary(4), Is.SameAs(table.GetBossUnlocksDictionary(1)));
        // The schedule has three kingdoms but only two with a powerup, so the third request is
        // back at the Lightning. Only the first kingdom has a second powerup, at boss 7, so a
        // request for 2 gives 7 as well.
        Assert.That(
            Enumerable.Range(1, 3).Select(table.GetFirstUnlockablePowerup),
            Is.EqualTo([PowerupTypes.Lightning, PowerupTypes.Bow, PowerupTypes.Lightning])
        );
        Assert.That(table.GetSecondUnlockBossNumber(2), Is.EqualTo(7));
    }

    [Test]
    public void Artefacts_are_sorted_grouped_and_priced_from_their_base()
    {
        const string artefacts = """
            {"Alchemy": {"spriteID": 1, "group": 3, "prices": [101]},
             "StunBoss": {"spriteID": 2, "group": 3, "prices": [10, 20]},
             "AutoAttackHelperMultiplier": {"spriteID": 3, "group": 1, "prices": [500, 600]}}
            """;
        var records = new RecordTables(ShippedBalance.With(("artefacts", artefacts)));
        // The multiplier is set twice to show that it works on the base price: 10 becomes 15, not
        // 60. Results are cut, so 101 * 1.5 gives 151. The first price in group 1 stays at 500,
        // while its second rises from 600 to 900.
        foreach (var artefact in records.Artefacts.Values)
        {
            artefact.SetPriceMultiplier(4);
            artefact.SetPriceMultiplier(1.5f);
        }

        Assert.That(
            records.Artefacts.Values.Select(artefact => string.Join(' ', artefact.UpgradePriceList)),
            Is.EqualTo(["500 900", "15 30", "151"])
        );
        // Group 2 has no artefact but keeps an empty place, so that a group's position still
        // matches its number.
        Assert.That(
            records.ArtefactGroups.Select(group => string.Join(' ', group)),
            Is.EqualTo(["AutoAttackHelperMultiplier", "", "StunBoss Alchemy"])
        );
    }

    /// <summary>
    /// A kingdom is given by its place in the array and a boss by the key. Changing an entry
    /// changes the expected numbers of both schedule tests.
    /// </summary>
    private static BalanceData WithShortSchedule() =>
        ShippedBalance.With(
            ("megabossRushInterval", "5"),
            (
                "bossUnlocks",
                """[{"3": "Lightning", "5": "Horse", "7": "Cannon"}, {"1": "EquipmentSection"}, {"2": "Bow"}]"""
            )
        );
}
