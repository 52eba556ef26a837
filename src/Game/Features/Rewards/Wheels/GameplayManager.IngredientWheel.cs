namespace Torvel;

// The wheel of black ingredients. No button of the game opens it; to offer it, queue its window and prepare it.
public sealed partial class GameplayManager
{
    private const string IngredientWheelSource = "IngredientRoulette";

    private void WireIngredientWheel()
    {
        var window = Overlay.RouletteSpinWindow;
        window.OnClose += Overlay.RemoveActiveParams;
        window.OnSpinStarted += HandlePotionSectionSpinWindowOnSpinStarted;
        window.OnSpinFinished += HandlePotionSectionSpinWindowOnSpinFinished;
    }

    private void HandlePotionSectionSpinWindowOnSpinStarted()
    {
        if (diamonds >= Balance.IngredientSpinPrice)
        {
            Overlay.RouletteSpinWindow.Spin(
                GetMostRareIngredientFromGroup(IngredientGroups.Black, ingredientAmountsDictionary)
            );
            return;
        }

        Overlay.RemoveActiveParams();
        ShowNotEnoughPopup(IngredientWheelSource, Balance.IngredientSpinPrice);
    }

    // Price and prize change hands together, so leaving the game in mid-spin costs nothing.
    private void HandlePotionSectionSpinWindowOnSpinFinished(IngredientTypes targetType)
    {
        Overlay.RemoveActiveParams();
        EarnIngredient(targetType);
        Spend(CurrencyTypes.Diamonds, Balance.IngredientSpinPrice, IngredientWheelSource);
        OnDiamondsChangedUpdateUI(Time.Stamp());
        gui.PotionSection.CreateNewIngredientAndSendItToInventory(targetType, useBuyRouletteButtonPosition: true);
        Track(
            "ingredientPurchased",
            ("ingredientName", targetType.ToString()),
            ("ingredientColor", GetGroupForIngredient(targetType).ToString())
        );
        Root.Adjust.Track(AdjustEvents.ingredientPurchased);
        Sound.PlaySound(Sounds.SwordsRingsAndArmorBuy);
    }
}
