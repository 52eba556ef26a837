namespace Torvel;

// Showing the amounts that the player owns. A flight shows less than the balance until its last part has landed; a
// caller that has changed a balance passes a new stamp and no amount, and so overrules what is still in the air.
public sealed partial class GameplayManager
{
    /// <summary>The stamp of the amount shown last; an update with an older one is dropped.</summary>
    private DateTime coinsGUIUpdateDate;
    private DateTime diamondsGUIUpdateDate;
    private DateTime skullsGUIUpdateDate;
    private DateTime treasuresGUIUpdateDate;

    /// <summary>Takes the stamp as the latest, unless it is older than that.</summary>
    private static bool AcceptStamp(ref DateTime latest, DateTime stamp)
    {
        if (stamp < latest)
            return false;

        latest = stamp;
        return true;
    }

    private void HandleOnNeedToUpdateCurrency(
        CurrencyTypes type,
        BigInteger currentCurrencyAmount,
        DateTime currencyUpdateDate
    )
    {
        if (type == CurrencyTypes.Coins)
            OnCoinsChangedUpdateUI(currencyUpdateDate, currentCurrencyAmount);
        else if (type == CurrencyTypes.Diamonds)
            OnDiamondsChangedUpdateUI(currencyUpdateDate, currentCurrencyAmount);
        else
            OnSkullsChangedUpdateUI(currencyUpdateDate, currentCurrencyAmount);
    }

    private void OnCoinsChangedUpdateUI(DateTime updateDate, BigInteger? amount = null)
    {
        if (!AcceptStamp(ref coinsGUIUpdateDate, updateDate))
            return;

        var shown = amount ?? coins;
        var text = Root.WrapBigInteger(shown);
        gui.TopBar.SetCoinsData(text);
        ShowInOpenSections(CurrencyTypes.Coins, text);
        GiveCoinsToUpgradePredictors(shown);
    }

    private void OnDiamondsChangedUpdateUI(DateTime updateDate, BigInteger? amount = null)
    {
        if (!AcceptStamp(ref diamondsGUIUpdateDate, updateDate))
            return;

        var text = Root.WrapBigInteger(amount ?? diamonds);
        gui.TopBar.SetDiamondData(text);
        ShowInOpenSections(CurrencyTypes.Diamonds, text);
    }

    private void OnSkullsChangedUpdateUI(DateTime updateDate, BigInteger? amount = null)
    {
        if (!AcceptStamp(ref skullsGUIUpdateDate, updateDate))
            return;

        var shown = amount ?? skulls;
        ShowInOpenSections(CurrencyTypes.Skulls, Root.WrapBigInteger(shown));
        if (IsOpen(SectionTypes.Artefacts))
            ShowSkullsInArtefactsSection(shown);
    }

    private void ShowInOpenSections(CurrencyTypes currency, string amount)
    {
        gui.ShowOnOpenPads(currency, amount);
        if (IsOpen(SectionTypes.Equipment))
            UpdateGUIEquipmentBarCurrentSection(preActivateCall: false, forceSetEquipment: false, newPurchase: false);
    }

    /// <summary>Only the counter shows the amount; its marks and the chest section go by the balance.</summary>
    private void OnTreasuresChangedUpdateUI(DateTime updateDate, int? amount = null)
    {
        if (!AcceptStamp(ref treasuresGUIUpdateDate, updateDate))
            return;

        var minimum = GetMinimumTreasuresToConvert();
        gui.TopBar.SetTreasuresData($"{amount ?? treasures}", chestExchangeAlreadyMade, minimum);
        gui.TopBar.SetTreasuresMode(horseUnlocked, treasures >= maxTreasures, treasures >= minimum);
        if (IsOpen(SectionTypes.Chest))
            gui.ChestSection.SetDataWithEffects(GetChestContents());
        RefreshChestSpeedUp();
    }
}
