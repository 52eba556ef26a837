/*
 * Checks a balance table against limits that loading it doesn't enforce, and returns a text for
 * each one that is broken. BrokenBy wraps the table in an instance, whose constructor also derives
 * the record tables from it. The Check methods then run in turn and hand their conditions to
 * Require, which adds to one shared list and lets the run go on. Later checks can therefore meet
 * values that earlier ones have already reported. The helpers at the end count bosses, scale
 * health by kingdom and world, and test sequences.
 */
using System.Runtime.CompilerServices;

namespace Torvel.Tests;

/// <summary>The limits that content/Tables/README.md sets. A table beyond them loads, and then fails in play.</summary>
public sealed partial class BalanceLimits
{
    /// <summary>
    /// Utils multiplies a BigInteger by a factor counted in thousandths, and that count stops at
    /// int.MaxValue: 2,147,483,647 / 1000 is 2,147,483.647. A factor beyond it would have no
    /// further effect, so health would stop growing.
    /// </summary>
    private const int LargestFactor = 2_147_483;

    private static readonly ArtefactTypes[] Switches =
    [
        ArtefactTypes.RageModeAdrenaline,
        ArtefactTypes.CannonSplash,
        ArtefactTypes.FreezeDealsDamage,
        ArtefactTypes.MirrorHorse,
        ArtefactTypes.HorseBounce,
        ArtefactTypes.Alchemy,
        ArtefactTypes.SecondDragonReverseSpikes,
        ArtefactTypes.ControlledSkeletonHeads,
    ];

    private readonly List<string> broken = [];
    private readonly BalanceData table;
    /// <summary>
    /// Made from the same table in the constructor, so the checks of equipment, artefacts and
    /// potions judge what this table yields and not the catalogues of a running game.
    /// </summary>
    private readonly RecordTables records;

    private BalanceLimits(BalanceData table)
    {
        this.table = table;
        records = new RecordTables(table);
    }

    /// <summary>
    /// Helper dragons are left out, as their curves come from DragonHelperDamageDictionary. The
    /// query runs anew at each use.
    /// </summary>
    private IEnumerable<UpgradeTypes> DamageUpgrades => UPGRADE_TYPES.Where(type => !GetIfUpgradeIsHelperDragon(type));

    /// <summary>A line for each limit that the table breaks.</summary>
    public static List<string> BrokenBy(BalanceData table)
    {
        // An empty result means that all these checks passed. The order of the calls is the order
        // of the lines in it.
        var limits = new BalanceLimits(table);
        limits.CheckCurves();
        limits.CheckRoad();
        limits.CheckUnlocks();
        limits.CheckHero();
        limits.CheckDragons();
        limits.CheckEquipment();
        limits.CheckArtefacts();
        limits.CheckPotions();
        limits.CheckIncome();
        limits.CheckWheel();
        limits.CheckGoals();
        limits.CheckRelease();
        return limits.broken;
    }

    private void CheckCurves()
    {
        var health = table.MonstersHealthList;
        var costs = DamageUpgrades.Select(table.GetUpgradeCostList).ToList();
        // Both values are upper ends for the limit on factors below: 200 healths at 0.01 harden to
        // 1 + 200 * 0.01 = 3.
        var hardening = 1 + health.Count * table.MonstersHealthIncrementMultiplierOverTime;
        var rank = 1 + table.MegaBossRushInterval * table.BossHealthIncrementMultiplier;

        // The sum runs over kingdoms 1 to MAX_MEGABOSSES. The list must be longer than it, so an
        // equal length is refused.
        Require(health.Count > BossesBefore(MAX_MEGABOSSES + 1), "enemyHealth covers the bosses of all kingdoms");
        Require(health.Min() >= 4, "the smallest health is 4");
        Require(table.CurrencyList.Count >= health.Count, "currency is as long as enemyHealth");
        // Takes the worst case: the last kingdom in the last world, fully hardened and at the
        // highest rank. There are as many worlds as armors.
        Require(
            KingdomFactor(MAX_MEGABOSSES, records.Armors.Count) * hardening * rank < LargestFactor,
            "health factors stay below 2,147,483"
        );
        // KingdomFactor reads the coefficient of bosses alone, so its result stands for monsters
        // and megabosses only while the three are equal.
        Require(
            table.NextKingdomMonstersHealthCoefficient == table.NextKingdomBossesHealthCoefficient
                && table.NextKingdomMegaBossesHealthCoefficient == table.NextKingdomBossesHealthCoefficient,
            "the three nextKingdom factors on health are turned together"
        );
        Require(table.MonstersHealthIncrementMultiplierOverTime <= 0.01f, "hardening is at most 0.01");
        // Small whole numbers may repeat at the start of a curve, so the leading values under 20
        // are skipped: 1, 1, 2, 20, 23 passes, but 20, 20 fails. A curve that never reaches 20
        // leaves nothing to compare and passes.
        Require(
            DamageUpgrades
                .Select(table.GetDamageList)
                .Concat(costs)
                .Append(health)
                .Append(table.CurrencyList)
                .All(curve => Rises(curve.SkipWhile(value => value < 20))),
            "every curve grows to its end"
        );
        // Each suffix covers three digits. Two suffixes give 1000^3, so the last cost must stay
        // under 1,000,000,000, from where the display would run on as 1000M.
        Require(
            costs.All(curve => curve[^1] < BigInteger.Pow(1000, table.LargeDoubleSuffixesList.Count + 1)),
            "wrappedSuffixes reaches the dearest level"
        );
    }

    private void CheckRoad()
    {
        Require(table.MegaBossRushInterval >= 2, "megabossRushInterval is 2 or more");
        Require(
            table.StrongMonstersSpawnIntervalsList.Count > 0 && table.StrongMonstersSpawnCountList.Count > 0,
            "fatGen and fatCnt aren't empty"
        );
        AboveZero(table.MonsterSpeed);
        AboveZero(table.BossSpeed);
        AboveZero(table.FramesBetweenMonsterSpawn);
        AboveZero(table.MonstersSpawnFillX);
        AboveZero(table.MonstersSpawnFillXFrequent);
        AboveZero(table.KillBossesForEnvironmentChange);
        Require(
            0 < table.MonsterSpawnRowMin && table.MonsterSpawnRowMin <= table.MonsterSpawnRowMax,
            "0 < monsterSpawnRowMin <= Max"
        );
        Require(
            0 < table.MonsterSpeakIntervalMin && table.MonsterSpeakIntervalMin <= table.MonsterSpeakIntervalMax,
            "0 < monsterSpeakIntervalMin <= Max"
        );
    }

    private void CheckUnlocks()
    {
        var gifts = (
            from kingdom in Enumerable.Range(1, TOTAL_MEGABOSSES)
            from gift in table.GetBossUnlocksDictionary(kingdom)
            select (Kingdom: kingdom, Boss: gift.Key, Type: gift.Value)
        ).ToList();
        // OfType drops the gifts that convert to no powerup.
        var beforeReborn = gifts
            .Where(gift => gift.Kingdom <= table.ResetAvailableAfterMegabosses)
            .Select(gift => ConvertUnlockableToPowerup(gift.Type))
            .OfType<PowerupTypes>();

        Require(
            table.ResetAvailableAfterMegabosses is >= 1 and <= TOTAL_MEGABOSSES,
            "the reborn opens after kingdom 1 to 10"
        );
        // The lists have to repeat in step with the ten kingdoms, so that kingdom 11 gets the one
        // of kingdom 1. Three lists would fail, as 10 isn't a multiple of 3.
        Require(
            table.GetBossUnlocksDictionary(1) == table.GetBossUnlocksDictionary(TOTAL_MEGABOSSES + 1),
            "bossUnlocks has 1, 2, 5 or 10 kingdoms"
        );
        Require(
            gifts.All(gift => gift.Boss >= 1 && gift.Boss <= BossesIn(gift.Kingdom)),
            "bossUnlocks names bosses that exist"
        );
        // Comparing the sorted gifts finds a missing powerup and a double one alike. It relies on
        // POWERUP_TYPES being in ascending order.
        Require(beforeReborn.Order().SequenceEqual(POWERUP_TYPES), "each powerup is given once, before the reborn");
        // An interval of 5 refuses the levels 1, 6, 11 and so on. Math.Max prevents a division by
        // zero when the interval is 0, which CheckRoad reports without ending the run.
        Require(
            table.UpgradesReminderBossLevel % Math.Max(table.MegaBossRushInterval, 1) != 1,
            "the reminder of upgrades doesn't come with a ghost"
        );
        foreach (var (kingdom, boss, type) in gifts)
        {
            // Gifts are matched to upgrades by name, and those without a match have no first level
            // to check.
            if (Enum.TryParse(type.ToString(), out UpgradeTypes upgrade))
                CheckFirstLevel(upgrade, kingdom, boss);
        }
    }

    private void CheckFirstLevel(UpgradeTypes upgrade, int kingdom, int boss)
    {
        // A missing offset is reported and then counts as 0, since TryGetValue leaves the default.
        Require(table.UpgradeStartOffsets.TryGetValue(upgrade, out var offset), $"upgradeOffsets has {upgrade}");
        var curve = table.GetDamageList(upgrade);
        // One list holds the healths of all kingdoms, counted from 0: with 15 bosses before this
        // kingdom, its boss 3 is at 15 + 3 - 1 = 17.
        var health = table.MonstersHealthList.AtClamped(BossesBefore(kingdom) + boss - 1) * table.BossHealthMultiplier;
        // The first and the last world are the two ends of the range of boss health.
        foreach (var world in new[] { 1, records.Armors.Count })
        {
            var bossHealth = Utils.MultiplyBigIntegerByDouble(health, KingdomFactor(kingdom, world));
            // Each damage up to the boss's health counts as a level: 40 such values and an offset
            // of -5 give level 35. A curve of 300 values accepts levels 2 to 199.
            var level = curve.Count(damage => damage <= bossHealth) + offset;
            Require(
                level > 1 && level < curve.Count - 100,
                $"{upgrade} starts above level 1 and 100 below its last in world {world}"
            );
        }
    }

    private void CheckHero()
    {
        Require(table.TorvelDamageList[0] >= 2, "the hero's first damage is 2 or more");
        Require(
            POWERUP_TYPES.All(type => table.GetPowerupCooldown(type) > 0 && table.GetPowerupUseTime(type) > 0),
            "spCooldown and spUseTime are above 0"
        );
        Require(
            0 < table.TapsFor2xDamage && table.TapsFor2xDamage < table.TapsFor3xDamage,
            "0 < tapsFor2xDamage < tapsFor3xDamage"
        );
        AboveZero(table.PoisonDropsPerUse);
        AboveZero(table.ArrowDamageMultiplier);
        AboveZero(table.ArtefactFreezeDealsDamageMultiplier);
        // BigInteger has no implicit conversion to float. The conversion to int clamps large
        // values but keeps the sign, which is what matters here.
        AboveZero(Utils.ConvertBigIntegerToInt(table.CooldownRefillCostBase));
        AboveZero(table.CooldownRefillCostCoefficient);
        AboveZero(table.BaseCriticalChance);
        AboveZero(table.BaseCriticalMultiplier);
        AboveZero(table.AutoAttackHelperBaseHitsPerSecond);
        AboveZero(table.AuraExplosionInterval);
    }

    private void CheckDragons()
    {
        var dragons = table.DragonHelpersDictionary;
        // Adds up a booster over all dragons at their last level. A dragon with 2 per level and 11
        // damage values adds 2 * 10 = 20, as the first level adds nothing; one without the booster
        // adds 0.
        int AtLastLevels(DragonBoosterTypes booster) =>
            dragons.Values.Sum(dragon =>
                dragon.BoostersDictionary.GetValueOrDefault(booster)
                * (table.DragonHelperDamageDictionary[dragon.Type].Count - 1)
            );

        Require(
            table.DragonHelpersUnlockList.Order().SequenceEqual(DRAGON_HELPER_TYPES_UPGRADABLE_ONLY),
            "helperUnlockOrder has each of the 20 dragons once"
        );
        Require(
            dragons.Keys.Order().SequenceEqual(DRAGON_HELPER_TYPES_UPGRADABLE_ONLY),
            "dragonProperties has the 20 dragons"
        );
        Require(dragons[DragonHelperTypes.RedFire3].ShootInterval >= 3, "RedFire3 has 3 s for a shot");
        Require(dragons[DragonHelperTypes.BlueCrystal10].ShootInterval >= 6.5f, "BlueCrystal10 has 6.5 s for a shot");
        // Compares with the smallest count of monsters at any boss level: if that is 5, the
        // dragons may remove 4 at most.
        Require(
            AtLastLevels(DragonBoosterTypes.MonstersToKillForBossRemove)
                < Enumerable.Range(0, table.MonstersHealthList.Count).Min(table.GetMonstersToKillToMakeBossAppear),
            "dragons leave a monster to kill"
        );
        foreach (
            var booster in new[]
            {
                DragonBoosterTypes.BossHPPercentRemove,
                DragonBoosterTypes.BossSpeedPercentRemove,
                DragonBoosterTypes.AbilitiesCooldownPercentRemove,
            }
        )
            Require(AtLastLevels(booster) < 90, $"{booster} of all dragons stays below 90");
    }

    private void CheckEquipment()
    {
        Require(records.Rings.Count > 0, "there is a first ring");
        // A missing sword gives null, which isn't equal to Diamonds, so it is reported too.
        Require(
            records.Swords.GetValueOrDefault("SW_2")?.PriceType == CurrencyTypes.Diamonds,
            "sword 2 costs diamonds"
        );
        Require(
            Rises(
                records.Armors.Select(armor =>
                    armor.AffectedPropertiesDictionary[EquipmentAffectedPropertyTypes.AllDamagePercent]
                )
            ),
            "each armor is better than the last"
        );
    }

    private void CheckArtefacts()
    {
        // Caps on levels follow. PoisonSupport, for one, needs 31 - level taps, so its 29 levels
        // end at 2 taps. StunBoss and BossBounceBackFromHit take their caps from the table itself.
        var artefacts = records.Artefacts;
        (ArtefactTypes, int)[] mostLevels =
        [
            (ArtefactTypes.DoubleCannonCooldown, 9),
            (ArtefactTypes.PoisonSlowsDownBosses, 9),
            (ArtefactTypes.GoldenDragonFrequency, 19),
            (ArtefactTypes.PoisonSupport, 29),
            (ArtefactTypes.StunBoss, table.BossStunArtefactBasic),
            (ArtefactTypes.BossBounceBackFromHit, table.BossBounceBackFromHitArtefactBasic),
            .. Switches.Select(type => (type, 1)),
        ];

        // An artefact without a record gives null, and null > 0 is false, so it is reported as
        // well.
        Require(
            ARTEFACT_TYPES.All(type => artefacts.GetValueOrDefault(type)?.TotalLevels > 0),
            "every artefact has a price"
        );
        Require(records.ArtefactGroups.All(group => group.Count > 0), "the groups of artefacts have no gap");
        Require(
            artefacts[ArtefactTypes.AutoAttackHelperMultiplier].UpgradePriceList[0] <= table.SkullsForIllusion,
            "the first ghost pays the first artefact"
        );
        Require(table.BossStunArtefactDuration.Count > 0, "bossStunArtefactDuration isn't empty");
        foreach (var (type, most) in mostLevels)
            Require(artefacts[type].TotalLevels <= most, $"{type} has {most} levels at most");
    }

    private void CheckPotions()
    {
        var recipes = records.PotionsInOrder.Select(potion => potion.NeededIngredientsList).ToList();
        var firstIngredients = recipes.Take(table.StartPotionsUnlocked).SelectMany(recipe => recipe).ToList();
        int[] researches =
        [
            table.FirstPotionResearchInterval,
            table.SecondPotionResearchInterval,
            table.ThirdPotionResearchInterval,
            table.PotionResearchInterval,
        ];

        Require(Enum.GetValues<PotionTypes>().All(records.Potions.ContainsKey), "every potion has a recipe");
        Require(
            recipes.All(recipe => recipe.Count == INGREDIENTS_TO_CREATE_POTION && AllDifferent(recipe)),
            "a recipe has three different ingredients"
        );
        // Sorting first makes the order of ingredients irrelevant: A B C and C A B give the same
        // text.
        Require(AllDifferent(recipes.Select(recipe => string.Join(' ', recipe.Order()))), "no recipe comes twice");
        // The pattern matches a recipe whose ingredients all belong to one group other than Black.
        // A recipe of Black alone is allowed.
        Require(
            !recipes.Any(recipe =>
                recipe.Select(GetGroupForIngredient).Distinct().ToList() is [not IngredientGroups.Black]
            ),
            "no recipe is a conversion"
        );
        Require(AllDifferent(firstIngredients), "the first recipes share no ingredient");
        // A day has 24 * 60 = 1440 minutes, so a research has to stay under one day.
        Require(researches.All(minutes => minutes is >= 1 and <= 1439), "a research takes 1 to 1439 minutes");
        Require(table.BossIngredientGiveList.Count > 0, "bossIngredientGive isn't empty");
    }

    private void CheckRelease()
    {
        Require(table.DemoMode == 0, "demoMode is 0");
        Require(table is { FBShareRedirectLink: "", FBSharePromoImgLink: "" }, "the links for sharing are empty");
    }

    /// <summary>
    /// Each life of the megaboss takes one interval of bosses: 3 lives at an interval of 5 make 15.
    /// </summary>
    private int BossesIn(int kingdom) => table.GetInitialMegaBossLives(kingdom) * table.MegaBossRushInterval;

    /// <summary>
    /// Kingdom 1 gives an empty range and so 0. Kingdoms count from 1, and 0 would make
    /// Enumerable.Range throw.
    /// </summary>
    private int BossesBefore(int kingdom) => Enumerable.Range(1, kingdom - 1).Sum(BossesIn);

    /// <summary>
    /// The power is one less than the actual level, so level 1 leaves health as it is and level 3
    /// multiplies it by the coefficient twice.
    /// </summary>
    private double KingdomFactor(int kingdom, int world) =>
        Math.Pow(table.NextKingdomBossesHealthCoefficient, GetActualMegabossLevel(world, kingdom) - 1);

    /// <summary>
    /// Equal neighbours fail, and a sequence of one value or none passes. The values are enumerated
    /// twice, so they must give the same result each time.
    /// </summary>
    private static bool Rises(IEnumerable<BigInteger> values) =>
        values.Zip(values.Skip(1)).All(pair => pair.First < pair.Second);

    /// <summary>
    /// The set is created once for the whole call. Add returns false for a value it already holds,
    /// and that ends All.
    /// </summary>
    private static bool AllDifferent<T>(IEnumerable<T> values) => values.All(new HashSet<T>().Add);

    /// <summary>
    /// The compiler fills in the argument's source text as the name, so a line reads
    /// "table.BossSpeed is above 0". NaN fails too.
    /// </summary>
    private void AboveZero(float value, [CallerArgumentExpression(nameof(value))] string name = "") =>
        Require(value > 0, $"{name} is above 0");

    private void Require(bool kept, string limit)
    {
        if (!kept)
            broken.Add(limit);
    }
}
