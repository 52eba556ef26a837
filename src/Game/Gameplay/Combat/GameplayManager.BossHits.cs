namespace Torvel;

// What a hit does to a boss, and what his defeat pays at once.
public sealed partial class GameplayManager
{
    /// <summary>The place in the list of ingredient groups that bosses drop in turn.</summary>
    private int bossIngredientGiveIndex;

    /// <summary>From -1 to 2: how the smallest skull potion paid for the last boss.</summary>
    private int lastSkullForBossPotionReward;

    /// <summary>Hits left until the boss is knocked back or stunned.</summary>
    private int bounceBackHitCounterFromPotion;
    private int bounceBackHitCounterFromArtefact;
    private int bossStunCounter;

    private void LoadBossHits(SaveContainer save)
    {
        bossIngredientGiveIndex = save.bossIngredientGiveIndex;
        lastSkullForBossPotionReward = save.lastSkullForBossPotionReward;
    }

    private void StoreBossHits(SaveContainer save)
    {
        save.bossIngredientGiveIndex = bossIngredientGiveIndex;
        save.lastSkullForBossPotionReward = lastSkullForBossPotionReward;
    }
}
