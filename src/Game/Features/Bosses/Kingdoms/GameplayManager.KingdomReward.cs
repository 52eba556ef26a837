/*
 * Pays out nextKingdomReward as a coroutine. Currencies, dragon upgrades and ingredients are all
 * handled before the first wait; what follows only spaces out the ingredient flights, waits until
 * every flight has landed, refreshes the artefact marks and closes the window.
 */
namespace Torvel;

// Paying what a travel or a reborn has earned. All of it is credited at the press; the flights only show it.
public sealed partial class GameplayManager
{
    private const int IngredientsShownOfKingdom = 8;

    private IEnumerator<Wait> HandleGUINewKingdomRewardGetWindowOnGetRewardCoroutine(RewardPositions from)
    {
        // The copy keeps the amounts for the flights, while the field is invalidated at once so
        // that the same reward is not left there to be paid again.
        var reward = nextKingdomReward.Copy();
        nextKingdomReward.Invalidate();

        var flights = new FlightCount();
        foreach (var (currency, amount) in reward.CurrencyDictionary)
            CollectKingdomCurrency(currency, amount, from, flights.Add());
        if (reward.DragonUpgrades > 0)
            CollectDragonUpgradesByParts(from.Coins, useUnscaledTime: true, flights.Add(), reward.DragonUpgrades);

        var ingredients = CreditKingdomIngredients(reward);
        // Only the first 8 fly, with depth offsets from 8 down to 1. The rest are credited without
        // a flight, and the flights must not increment the amounts again.
        foreach (var (index, ingredient) in ingredients.Take(IngredientsShownOfKingdom).Index())
        {
            CollectIngredientWithDynamicUI(
                from.Ingredients,
                useUnscaledTime: true,
                flights.Add(),
                ingredient,
                zOffset: IngredientsShownOfKingdom - index,
                incrementActualIngredients: false
            );
            // Real seconds, to match the flights, which run on unscaled time.
            yield return Wait.RealSeconds(INFREQUENT_UPDATE_STEP);
        }
        yield return flights.AllLanded;

        UpdateArtefactsExclamations(updateAtLeastOneArtefactIsAvailable: true, updateAfterSubtraction: false);
        CloseRewardWindow();
    }

    private void CollectKingdomCurrency(CurrencyTypes currency, BigInteger amount, RewardPositions from, Action landed)
    {
        var slot = currency switch
        {
            CurrencyTypes.Diamonds => from.Diamonds,
            CurrencyTypes.Skulls => from.Skulls,
            _ => from.Coins,
        };
        CollectCurrencyByParts(
            new(currency, amount, "KingdomComplete", slot) { UseUnscaledTime = true, OnComplete = landed }
        );
        // Coins are left out of the report to the offers.
        if (currency != CurrencyTypes.Coins)
            ReportEarningToOffers(currency, amount, "newKingdom");
    }

    /// <summary>Each is the black one held least at that moment. No kingdom gives more than its number.</summary>
    private List<IngredientTypes> CreditKingdomIngredients(NextKingdomRewardData reward)
    {
        // Only the amounts matter, not which ingredients the reward names. Each is held between 0
        // and MAX_MEGABOSSES before the sum, so amounts of 3 and -2 give 3.
        var count = reward.IngredientsDictionary.Values.Sum(amount => Math.Clamp(amount, 0, MAX_MEGABOSSES));
        List<IngredientTypes> credited = [];
        while (credited.Count < count)
        {
            // Chosen afresh in each round from the amounts held, so the credits spread over the
            // group instead of piling up on one ingredient.
            var ingredient = GetMostRareIngredientFromGroup(IngredientGroups.Black, ingredientAmountsDictionary);
            EarnIngredient(ingredient);
            credited.Add(ingredient);
        }
        return credited;
    }
}
