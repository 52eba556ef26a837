namespace Torvel;

// Winning ingredients. They are credited before they fly, so that an interrupted flight loses nothing.
public sealed partial class GameplayManager
{
    private const float FlyingIngredientScale = 1.5f;
    private const float VideoIngredientInterval = 0.05f;

    private static readonly (IngredientGroups Group, int Count)[] VideoIngredients =
    [
        (IngredientGroups.Black, 1),
        (IngredientGroups.Yellow, 2),
        (IngredientGroups.Red, 3),
        (IngredientGroups.Green, 4),
    ];

    private void EarnIngredient(IngredientTypes ingredient, int count = 1)
    {
        ingredientAmountsDictionary[ingredient] += count;
        IncrementAchievement(AchievementTypes.CollectXIngredients, count);
    }

    private void StockAtLeastOneOfEach(IEnumerable<IngredientTypes> ingredients)
    {
        foreach (var ingredient in ingredients)
            ingredientAmountsDictionary[ingredient] = Math.Max(ingredientAmountsDictionary[ingredient], 1);
    }

    private void TakeIngredients(IEnumerable<IngredientTypes> ingredients)
    {
        foreach (var ingredient in ingredients)
            ingredientAmountsDictionary[ingredient] = Math.Max(ingredientAmountsDictionary[ingredient] - 1, 0);
    }

    /// <summary>Flies one ingredient to the potions button.</summary>
    /// <param name="startPosition">In the world; its depth doesn't count.</param>
    /// <param name="useUnscaledTime">It flies on while game time stands still.</param>
    /// <param name="onComplete">Runs at the landing.</param>
    /// <param name="ingredientType">What flies.</param>
    /// <param name="zOffset">The higher number lies in front when several fly together.</param>
    /// <param name="incrementActualIngredients">False when the caller has credited it.</param>
    /// <param name="overrideTarget">Another place to fly to.</param>
    /// <param name="overrideParent">The flight hangs below it, and lands at once when it goes off.</param>
    private void CollectIngredientWithDynamicUI(
        Vector3 startPosition,
        bool useUnscaledTime,
        Action? onComplete,
        IngredientTypes ingredientType,
        int zOffset = 0,
        bool incrementActualIngredients = true,
        Node? overrideTarget = null,
        Component? overrideParent = null
    )
    {
        if (incrementActualIngredients)
            EarnIngredient(ingredientType);

        var target = overrideTarget ?? gui.GameplayBar.PotionButton.Node;
        var parent = overrideParent ?? this;
        var depth = PoolFlight.InFrontOf(target.Position).Z - 0.2f * zOffset;
        Sound.PlaySound(Sounds.IngredientCollect);
        new PoolFlight(GetIngredientSpriteName(ingredientType)!, startPosition with { Z = depth })
        {
            Parent = parent.Node,
            Underlay = "ingredientFlyBgr",
            Scale = FlyingIngredientScale,
            Unscaled = useUnscaledTime,
            Shrinks = true,
        }.Follow(target, parent, onComplete);
    }

    /// <summary>The reward for a video: ten ingredients, each the rarest of its group when its turn comes.</summary>
    private IEnumerator<Wait> CollectGetIngredientsCoroutine()
    {
        Tweens.Complete(UIPotionSection.RewardFlightKey);
        List<IngredientTypes> won = [];
        foreach (var group in VideoIngredients.SelectMany(share => Enumerable.Repeat(share.Group, share.Count)))
        {
            won.Add(GetMostRareIngredientFromGroup(group, ingredientAmountsDictionary));
            EarnIngredient(won[^1]);
        }

        Utils.ShuffleList(won);
        foreach (var ingredient in won.TakeWhile(_ => gui.PotionSection.Visible))
        {
            gui.PotionSection.SendRewardToShelf(ingredient, () => UpdateGUIPotionSectionIngredient(ingredient));
            yield return Wait.RealSeconds(VideoIngredientInterval);
        }
    }
}
