/*
 * Holds the hero's place among worlds and kingdoms, and the health multipliers that follow from
 * it. Loading reads the saved levels first, then derives the overall kingdom number, the kills
 * needed for a reborn and the multipliers. The derived values are not stored, so they must be
 * worked out again whenever the levels change.
 */
namespace Torvel;

// Worlds and their kingdoms.
public sealed partial class GameplayManager
{
    /// <summary>The world, from 1; a reborn raises it.</summary>
    private int worldLevel;

    /// <summary>The kingdom within the world, from 1.</summary>
    private int megaBossLevel;

    /// <summary>The kingdom counted over all worlds.</summary>
    private int actualMegabossLevel;
    private int ghostsAndMegabossesKilledSinceLastReborn;
    private int ghostsAndMegabossesToKillForReborn;
    private bool kingdomLandsCleared;
    private NextKingdomRewardData nextKingdomReward = null!;
    private bool introShown;

    /// <summary>
    /// Derived from actualMegabossLevel; HealthRules receives the two for bosses and mega-bosses
    /// when a foe's full health is worked out.
    /// </summary>
    private float monstersHealthKingdomMultiplier;
    private float bossesHealthKingdomMultiplier;
    private float megaBossesHealthKingdomMultiplier;

    private void LoadKingdoms(SaveContainer save)
    {
        worldLevel = save.worldLevel;
        megaBossLevel = save.megaBossLevel;
        ghostsAndMegabossesKilledSinceLastReborn = save.ghostsAndMegabossesKilledSinceLastReborn;
        kingdomLandsCleared = save.kingdomLandsCleared;
        // Copied here and again on storing, so that invalidating the reward in play does not reach
        // into the save container.
        nextKingdomReward = save.nextKingdomReward.Copy();
        introShown = save.introShown;
        // Needs both levels above, and must itself come before the multipliers, which loop up to
        // it.
        actualMegabossLevel = GetActualMegabossLevel(worldLevel, megaBossLevel);
        // Adds up the starting lives of the first mega-bosses, as many as the balance asks for.
        // Ghosts count like the mega-boss himself: if three kingdoms had 2, 3 and 4 lives, the
        // total would be 9.
        ghostsAndMegabossesToKillForReborn = Enumerable
            .Range(1, Balance.ResetAvailableAfterMegabosses)
            .Sum(GetInitialMegaBossLives);
        UpdateKingdomMultipliers();
    }

    /// <summary>
    /// Call it after each change of actualMegabossLevel, or new foes get their health from the
    /// kingdom before.
    /// </summary>
    private void UpdateKingdomMultipliers()
    {
        monstersHealthKingdomMultiplier = GetKingdomMultiplier(Balance.NextKingdomMonstersHealthCoefficient);
        bossesHealthKingdomMultiplier = GetKingdomMultiplier(Balance.NextKingdomBossesHealthCoefficient);
        megaBossesHealthKingdomMultiplier = GetKingdomMultiplier(Balance.NextKingdomMegaBossesHealthCoefficient);
    }

    private void StoreKingdoms(SaveContainer save)
    {
        save.worldLevel = worldLevel;
        save.megaBossLevel = megaBossLevel;
        save.ghostsAndMegabossesKilledSinceLastReborn = ghostsAndMegabossesKilledSinceLastReborn;
        save.kingdomLandsCleared = kingdomLandsCleared;
        save.nextKingdomReward = nextKingdomReward.Copy();
        save.introShown = introShown;
    }

    private void CountMegaBossLifeForReborn() => Utils.CountUp(ref ghostsAndMegabossesKilledSinceLastReborn);

    /// <summary>Multiplies step by step: a power would round differently, and with it every foe's health.</summary>
    private float GetKingdomMultiplier(float coefficient)
    {
        var multiplier = 1f;
        // The first kingdom runs no step and keeps 1. With a coefficient of 1.5, the third runs
        // two steps and gives 2.25.
        for (var kingdom = 1; kingdom < actualMegabossLevel; kingdom++)
            multiplier *= coefficient;
        return multiplier;
    }
}
