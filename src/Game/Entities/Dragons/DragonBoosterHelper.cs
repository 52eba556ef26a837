using static Torvel.Constants.Gameplay.DragonBoosterTypes;

namespace Torvel;

/// <summary>Adds up the bonuses that the player's dragons grant. Its multipliers are fractions: 25 points give 0.25.</summary>
public sealed class DragonBoosterHelper
{
    /// <summary>At level 1 a dragon is listed, but not yet won.</summary>
    private const int FirstActiveLevel = 2;

    private readonly HashSet<DragonHelperTypes> activeDragonsHashset = [];
    private readonly OrderedDictionary<DragonHelperTypes, int> upgradeMultipliersDictionary = [];
    private readonly Dictionary<DragonBoosterTypes, int> totalBoostersDictionary = [];

    /// <summary>Comes for each dragon's share while the totals are being added up; the last of a kind sees its total.</summary>
    public event Action<DragonBoosterTypes>? OnBoosterChanged;

    /// <summary>The totals follow with <see cref="UpdateBoosters"/>.</summary>
    public void SetData(DragonHelperTypes helperType, int upgradeLevel)
    {
        if (upgradeLevel < FirstActiveLevel)
            return;

        activeDragonsHashset.Add(helperType);
        var lastLevel = Balance.DragonHelperDamageDictionary[helperType].Count;
        upgradeMultipliersDictionary[helperType] = Math.Min(upgradeLevel, lastLevel) - 1;
    }

    public void UpdateBoosters()
    {
        totalBoostersDictionary.Clear();
        foreach (var (dragon, multiplier) in upgradeMultipliersDictionary)
        {
            foreach (var (kind, points) in BoostersOf(dragon))
            {
                totalBoostersDictionary[kind] = Total(kind) + points * multiplier;
                OnBoosterChanged?.Invoke(kind);
            }
        }
    }

    public IReadOnlySet<DragonHelperTypes> GetActiveDragonsHashset() => activeDragonsHashset;

    /// <summary>A line for each of the dragon's bonuses; null for a dragon that isn't won yet.</summary>
    public string? GetAbilitiesString(DragonHelperTypes type)
    {
        if (!upgradeMultipliersDictionary.TryGetValue(type, out var multiplier))
            return null;

        var lines = BoostersOf(type).Select(booster => Describe(booster.Key, booster.Value * multiplier));
        return string.Join('\n', lines);
    }

    public float GetTapDamageBonusMultiplier() => Fraction(TapDamagePercentAdd);

    public float GetCoinsFromMonstersBonusMultiplier() => Fraction(CoinsFromMonstersPercentAdd);

    public float GetBossSpeedPenaltyMultiplier() => Fraction(BossSpeedPercentRemove);

    public float GetAbilitiesCooldownPenaltyMultiplier() => Fraction(AbilitiesCooldownPercentRemove);

    public float GetAbilitiesDurationBonusMultiplier() => Fraction(AbilitiesDurationPercentAdd);

    public int GetMonstersToKillForBossPenalty() => Total(MonstersToKillForBossRemove);

    public int GetGhostSwordSecondsBonus() => Total(GhostSwordSecondsAdd);

    public int GetCriticalStrikeMultiplierBonus() => Total(CriticalStrikeMultiplierAdd);

    public BigInteger GetDragonDamageBonus(BigInteger baseValue) =>
        Utils.MultiplyBigIntegerByFloat(baseValue, Fraction(DragonDamagePercentAdd));

    public BigInteger GetBossHPRemoveBonus(BigInteger baseValue) =>
        Utils.MultiplyBigIntegerByFloat(baseValue, Fraction(BossHPPercentRemove));

    /// <summary>What the dragons leave of a boss's health: at least 1, since a boss born dead can't be defeated.</summary>
    public BigInteger WeakenBoss(BigInteger health) => BigInteger.Max(health - GetBossHPRemoveBonus(health), 1);

    private static IReadOnlyDictionary<DragonBoosterTypes, int> BoostersOf(DragonHelperTypes dragon) =>
        Balance.DragonHelpersDictionary[dragon].BoostersDictionary;

    private static string Describe(DragonBoosterTypes kind, int points) =>
        Localization.GetStringEntry($"DrgnBstr{kind}").Replace("#0#", $"{points}");

    private int Total(DragonBoosterTypes kind) => totalBoostersDictionary.GetValueOrDefault(kind);

    private float Fraction(DragonBoosterTypes kind) => Total(kind) / 100f;
}
