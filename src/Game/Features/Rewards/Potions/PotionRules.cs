namespace Torvel;

/// <summary>What the pot makes, and what converting and hurrying cost.</summary>
public static class PotionRules
{
    private const int LowestSkipPrice = 20;

    /// <summary>The group that fills the whole pot. Black doesn't count: there is nothing rarer to make of it.</summary>
    public static IngredientGroups? MatchingGroup(IReadOnlyCollection<IngredientTypes> pot) =>
        pot.Count >= INGREDIENTS_TO_CREATE_POTION
        && pot.Select(GetGroupForIngredient).Distinct().ToArray() is [var group and not IngredientGroups.Black]
            ? group
            : null;

    /// <summary>The first of the recipes that a full pot follows.</summary>
    public static PotionTypes? MatchingRecipe(
        IReadOnlyCollection<IngredientTypes> pot,
        IEnumerable<PotionData> recipes
    ) =>
        pot.Count >= INGREDIENTS_TO_CREATE_POTION
            ? recipes.FirstOrDefault(recipe => pot.All(recipe.NeededIngredientsList.Contains))?.Type
            : null;

    /// <summary>The group of what three ingredients of this one become, and the price in diamonds.</summary>
    public static (IngredientGroups Result, int Price) Conversion(IngredientGroups group) =>
        group switch
        {
            IngredientGroups.Green => (IngredientGroups.Red, Balance.IngredientCraftRedPrice),
            IngredientGroups.Red => (IngredientGroups.Yellow, Balance.IngredientCraftYellowPrice),
            IngredientGroups.Yellow => (IngredientGroups.Black, Balance.IngredientCraftBlackPrice),
            _ => throw new ArgumentOutOfRangeException(nameof(group), group, "Nothing is rarer than this group."),
        };

    /// <summary>Falls with the time left. The full price holds for a research of <paramref name="fullMinutes"/>.</summary>
    public static BigInteger SkipPrice(TimeSpan timeLeft, int fullMinutes, BigInteger fullPrice)
    {
        var share = (float)(timeLeft.TotalMinutes / Math.Max(fullMinutes, 1));
        return Utils.Clamp(Utils.MultiplyBigIntegerByFloat(fullPrice, share), LowestSkipPrice, fullPrice);
    }
}
