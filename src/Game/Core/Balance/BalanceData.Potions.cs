/*
 * Holds the numbers for potions, their research and ingredients, read from the balance JSON at
 * construction. Most of the keys have a fallback, so a table without them still loads, with zero
 * prices and times. GetPotionResearchInterval combines the starting number of potions with the
 * four research lengths.
 */
using System.Text.Json.Nodes;

namespace Torvel;

// Potions, their research and their ingredients.
public sealed partial class BalanceData
{
    public JsonObject? PotionsJSON { get; } = inputJSON["potions"].ObjectOrNull();
    /// <summary>
    /// Subtracted from the unlocked count to find which research comes next, so raising it shifts
    /// the special first three lengths to later potions.
    /// </summary>
    public int StartPotionsUnlocked { get; } = inputJSON["startPotionsUnlocked"].IntOr(0);

    /// <summary>Hits until the boss bounces back.</summary>
    public int BossBounceBackFromHitPotionMin { get; } = inputJSON["bossBounceBackFromHitPotionMin"].IntOr(0);
    public int BossBounceBackFromHitPotionMax { get; } = inputJSON["bossBounceBackFromHitPotionMax"].IntOr(0);

    // Lengths of research, in minutes.
    public int FirstPotionResearchInterval { get; } = inputJSON["firstPotionResearchInterval"].IntOr(0);
    public int SecondPotionResearchInterval { get; } = inputJSON["secondPotionResearchInterval"].IntOr(0);
    public int ThirdPotionResearchInterval { get; } = inputJSON["thirdPotionResearchInterval"].IntOr(0);
    /// <summary>
    /// Serves the fourth research and later ones. With 2 potions at the start, counts 2, 3 and 4
    /// use the three special lengths and 5 uses this one; a count of 1 gives -1 and lands here too.
    /// </summary>
    public int PotionResearchInterval { get; } = inputJSON["potionResearchInterval"].IntOr(0);

    /// <summary>For a whole research; the charge shrinks with the time left.</summary>
    public BigInteger PotionResearchSkipPrice { get; } = inputJSON["potionResearchSkipPrice"].IntOr(0);
    /// <summary>
    /// Off unless the table turns it on.
    /// </summary>
    public bool SecondPotionResearchSkipAvailable { get; } =
        inputJSON["secondPotionResearchSkipAvailable"].FlagOr(false);
    public int FirstPotionResearchAvailableAfterMonstersKill { get; } =
        inputJSON["firstPotionResearchAvailableAfterMonstersKill"].IntOr(0);
    public int NextPotionResearchAvailableIntervalAfterMonstersKill { get; } =
        inputJSON["nextPotionsResearchAvailableInterval"].IntOr(0);

    /// <summary>What bosses drop, in turn.</summary>
    public IReadOnlyList<IngredientGroups> BossIngredientGiveList { get; } =
        inputJSON["bossIngredientGive"].AsList(item => item.AsNamed<IngredientGroups>());
    public int IngredientCraftRedPrice { get; } = inputJSON["ingredientCraftRedPrice"].IntOr(0);
    public int IngredientCraftYellowPrice { get; } = inputJSON["ingredientCraftYellowPrice"].IntOr(0);
    public int IngredientCraftBlackPrice { get; } = inputJSON["ingredientCraftBlackPrice"].IntOr(0);
    /// <summary>
    /// Its key speaks of buying black ingredients, so look for that name in the table when changing
    /// the spin price.
    /// </summary>
    public int IngredientSpinPrice { get; } = inputJSON["ingredientBlackBuyPrice"].IntOr(0);

    /// <summary>The minutes that the next research takes: the first three have times of their own.</summary>
    public int GetPotionResearchInterval(int potionsUnlocked) =>
        (potionsUnlocked - StartPotionsUnlocked) switch
        {
            0 => FirstPotionResearchInterval,
            1 => SecondPotionResearchInterval,
            2 => ThirdPotionResearchInterval,
            _ => PotionResearchInterval,
        };
}
