namespace Torvel;

// What tutorial steps do before they show: gifts that make them possible, and screens that they open.
public sealed partial class GameplayManager
{
    private void OfferUpgradesButton()
    {
        CloseAllSections();
        ShowUpgradesAndDragonsButtons();
    }

    private void ShowUpgradesAndDragonsButtons()
    {
        gui.GameplayBar.SetUpgradesEnabled(showUpgrades);
        gui.GameplayBar.SetDragonsEnabled(showDragons);
    }

    /// <summary>He walks too slowly to have reached his place at the screen's edge by the time he is pointed at.</summary>
    private void HurryBossIntoView()
    {
        if (boss.Node.LocalX > Screen.Right)
            Tweens.MoveLocal(boss.Node, Screen.Right * Vector3.UnitX, 0.3f, Axes.X).Unscaled();
    }

    /// <summary>He has waited for his step; from now on it is time that holds him.</summary>
    private void FreeGoldenDragon()
    {
        coinGhost.IsPausedByTutorial = false;
        CloseAllSections();
    }

    private void TurnToTaughtArtefact() =>
        gui.ArtefactsSection.SetIndex(Root.ArtefactsDataDictionary[TaughtArtefact].Group - 1);

    private void GiveAlchemySupplies()
    {
        StockAtLeastOneOfEach(GetIngredientGroupArray(IngredientGroups.Green));
        if (diamonds < Balance.IngredientCraftRedPrice)
            AddDiamondsQuietly(Balance.IngredientCraftRedPrice);
    }

    private void OpenKitchenForAlchemy()
    {
        CloseAllSections();
        gui.PotionSection.SetLadyEnabled(false);
        HandleGUIGameplayBarPotionButtonOnClick();
    }
}
