using static Torvel.MissionData;

namespace Torvel;

/// <summary>Which missions there are, and which kills count for them.</summary>
public static class MissionRules
{
    /// <summary>The balance table's entry for a day of the strip, from 1.</summary>
    public static JsonField RewardOf(int day) => Table["rewards"].Items().ElementAt(day - 1);

    /// <summary>One of the missions that the player has the weapon for.</summary>
    public static MissionData Draw(int day, Func<PowerupTypes, bool> isUnlocked)
    {
        var candidates = Table["objectives"]
            .Items()
            .Select(objective => new MissionData(RewardOf(day), objective))
            .Where(mission => PowerupFor(mission.TargetWeaponType) is not { } powerup || isUnlocked(powerup))
            .ToList();
        return candidates[Chance.Range(0, candidates.Count)];
    }

    public static bool IsTarget(TargetTypes target, EnemyTypes enemy) =>
        (target, enemy)
            is
                (TargetTypes.Monsters, EnemyTypes.Monster or EnemyTypes.StrongMonster)
                or
                (TargetTypes.Bosses, EnemyTypes.Boss or EnemyTypes.MegaBoss);

    /// <summary>Poison, fire and frost count also when something else dealt the last blow.</summary>
    public static bool IsWeapon(
        TargetWeaponTypes weapon,
        DamageTypes damage,
        bool poisoned,
        bool frozen,
        bool onFire
    ) =>
        weapon switch
        {
            TargetWeaponTypes.Spear => damage == DamageTypes.Spear,
            TargetWeaponTypes.Lightning => damage is DamageTypes.Lightning or DamageTypes.DinoLightning,
            TargetWeaponTypes.Cannon => damage == DamageTypes.Cannon,
            TargetWeaponTypes.Poison => damage == DamageTypes.Poison || poisoned,
            TargetWeaponTypes.Bow => damage == DamageTypes.Bow,
            TargetWeaponTypes.Fire => damage == DamageTypes.Fire || onFire,
            TargetWeaponTypes.Snowball => damage == DamageTypes.Snowball,
            TargetWeaponTypes.Freeze => damage == DamageTypes.Freeze || frozen,
            _ => true,
        };

    private static JsonField Table => Balance.MissionJSON;

    private static PowerupTypes? PowerupFor(TargetWeaponTypes weapon) =>
        weapon == TargetWeaponTypes.AnyWeapon ? null : Enum.Parse<PowerupTypes>(weapon.ToString());
}
