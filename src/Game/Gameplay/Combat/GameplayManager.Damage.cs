/*
 * Turns upgrade levels, artefacts and equipment into damage figures. A powerup's damage starts
 * from its level's entry in the balance list and then passes through the player's equipment
 * effect. The hero's figure comes from the player object, while a dragon's takes its predictor's
 * figure and adds boosts without equipment. The methods assign no fields here, so each call works
 * from the levels and items of that moment.
 */
using Property = Torvel.Constants.Gameplay.EquipmentAffectedPropertyTypes;

namespace Torvel;

// How hard the hero, his powerups and the dragons hit.
public sealed partial class GameplayManager
{
    /// <summary>
    /// The artefact's bonus is added to the base multiplier, not multiplied with it: a base of 3
    /// and a bonus of 0.5 would give 3.5.
    /// </summary>
    private float CannonBossFactor =>
        CANNON_BOSS_DAMAGE_MULTIPLIER
        + GetCannonBossDamageBonusMultiplier(ArtefactLevel(ArtefactTypes.CannonDealsMoreDamageToBoss));

    /// <summary>
    /// For CriticalChance the result is a chance, not damage. A type without a case gives 0.
    /// </summary>
    public BigInteger GetActualPlayerDamage(Property type) =>
        type switch
        {
            Property.HeroDamage => player.GetActualDamage(PlayerController.FullDamage, includingEquipment: true),
            Property.CannonDamage => GetPowerupDamage(type, UpgradeTypes.Cannon),
            Property.SnowDamage => GetPowerupDamage(type, UpgradeTypes.Snowball),
            Property.LightningDamage => GetPowerupDamage(type, UpgradeTypes.Lightning),
            Property.PoisonDamage => GetPowerupDamage(type, UpgradeTypes.Poison),
            Property.FireDamage => GetPowerupDamage(type, UpgradeTypes.Fire),
            Property.CriticalChance => player.GetCriticalHitChance(),
            _ => 0,
        };

    /// <summary>
    /// The three values are read separately and not worked out from one another, so original plus
    /// bonus need not equal the total. A type without its own case gets the critical multiplier,
    /// with bonus and total at zero.
    /// </summary>
    public void GetEquipmentPropertyInfo(
        EquipmentInfoPropertyTypes type,
        out BigInteger originalValue,
        out BigInteger bonusValue,
        out BigInteger totalValue
    )
    {
        (originalValue, bonusValue, totalValue) = type switch
        {
            EquipmentInfoPropertyTypes.TapDamagePercent => (
                GetUpgradeDamage(UpgradeTypes.Hero),
                Bonus(player.EquippedSwordData, Property.TapDamagePercent),
                GetActualPlayerDamage(Property.HeroDamage)
            ),
            EquipmentInfoPropertyTypes.CriticalChance => (
                Balance.BaseCriticalChance,
                Bonus(player.EquippedRingData, Property.CriticalChance),
                player.GetCriticalHitChance()
            ),
            _ => (player.GetCriticalHitMultiplier(), BigInteger.Zero, BigInteger.Zero),
        };

        // An empty slot and an item without the property both count as 0.
        static BigInteger Bonus(EquipmentData? item, Property property) =>
            item?.AffectedPropertiesDictionary.GetValueOrDefault(property) ?? 0;
    }

    /// <summary>The equipment's share in an upgrade's damage. Dragons have none.</summary>
    private BigInteger GetPlayerDamageBonus(UpgradeTypes type)
    {
        Property? affected = type switch
        {
            UpgradeTypes.Hero => Property.HeroDamage,
            UpgradeTypes.Cannon => Property.CannonDamage,
            UpgradeTypes.Snowball => Property.SnowDamage,
            UpgradeTypes.Lightning => Property.LightningDamage,
            UpgradeTypes.Poison => Property.PoisonDamage,
            UpgradeTypes.Fire => Property.FireDamage,
            _ => null,
        };
        if (affected is not { } property)
            return 0;

        // The hero's bare figure comes from the player with equipment left out, so that the
        // difference below holds the equipment's share alone.
        var bare =
            type == UpgradeTypes.Hero
                ? player.GetActualDamage(PlayerController.FullDamage, includingEquipment: false)
                : GetUpgradeDamage(type);
        // If 200 bare becomes 260 with equipment, the share is 60.
        return player.ApplyEquipmentEffect(property, bare) - bare;
    }

    private BigInteger GetPowerupDamage(Property property, UpgradeTypes upgrade) =>
        player.ApplyEquipmentEffect(property, GetUpgradeDamage(upgrade));

    /// <summary>
    /// Levels count from 1 and the list from 0, so level 1 reads entry 0. An upgrade missing from
    /// the dictionary deals 0.
    /// </summary>
    private BigInteger GetUpgradeDamage(UpgradeTypes upgrade) =>
        upgradeLevelsDictionary.TryGetValue(upgrade, out var level)
            ? Balance.GetDamageList(upgrade).AtClamped(level - 1)
            : 0;

    private BigInteger CalculateDragonDamage(UpgradeTypes dragonUpgradeType)
    {
        var bare = dragonUpgradePredictorsDictionary[dragonUpgradeType].GetDamageForCurrentLevel();
        // Both bonuses are worked out from the same bare figure, so neither compounds the other:
        // bonuses of 20 and 50 on 100 give 170.
        return Utils.Sum(
            bare,
            dragonBoosterHelper.GetDragonDamageBonus(bare),
            player.GetDamageMultipliersBonus(bare, subtractInitialValue: false)
        );
    }
}
