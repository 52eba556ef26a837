/*
 * Fills the row from its predictor and reports touches on its button. SetData picks the egg or the
 * dragon face first, then writes that face's texts and price, and last sets the button and its
 * marks from the same two answers. It keeps no dragon state of its own, so it has to be called
 * again after a change.
 */
namespace Torvel;

/// <summary>The row of a helper dragon: first its egg, then its level, damage and bonuses.</summary>
public sealed partial class UpgradeDragonItem(UpgradeTypes associatedType) : BarRow
{
    /// <summary>Comes when the finger touches the button, which is touchable only while the purchase can be made.</summary>
    public event Action<UpgradeTypes, DragonHelperTypes>? OnBuyButtonClicked;

    public UpgradeTypes AssociatedType { get; } = associatedType;
    public DragonHelperTypes AssociatedDragonHelperType { get; } = GetHelperTypeForUpgrade(associatedType);
    public Button BuyButton => price.Button;

    /// <summary>
    /// The abilities callback is asked only for a hatched dragon, since an egg has no place to show
    /// its answer.
    /// </summary>
    public void SetData(DragonUpgradePredictor predictor, Func<DragonHelperTypes, string?> getAbilitiesStringCallback)
    {
        var isLocked = predictor.GetIfNotUnlocked();
        var isReady = predictor.GetIfTargetBuysAreAvailable();
        SetUnlocked(notUnlocked: isLocked);
        if (isLocked)
            ShowEgg(predictor, isReady);
        else
            ShowDragon(predictor, isReady, getAbilitiesStringCallback(AssociatedDragonHelperType));

        BuyButton.SetAvailable(isReady, isLocked ? "btnGreen" : "btnHelper");
        buyButtonFXController.Enabled = isReady;
        // The two marks exclude each other: a ready egg shows the first, a payable level the
        // second, and a row that isn't ready shows neither.
        newSprite.Visible = isLocked && isReady;
        upgradeAvailableSprite.Visible = !isLocked && isReady;
    }

    public void PlayBuyFX() => BuyButton.PlayBuyFX();

    /// <summary>Where a dragon that hatches in the row sets off, in the row's space.</summary>
    public Vector3 GetIconInitialCenterLocalPosition() => price.Node.LocalPosition;

    /// <summary>
    /// Gives 4.8 for an egg and 3.2 for a dragon, so read it after SetData.
    /// </summary>
    public float GetHeight() => Bounds.Height;

    private void ShowEgg(DragonUpgradePredictor predictor, bool isReady)
    {
        // Until the egg is ready, the text counts the kills left that ShowMonstersLeftForDragon
        // passed to the predictor.
        unlockInstructionsText.Text = isReady
            ? Entries.ReadyToSummon.Text()
            : Entries.AchKillXMonsters.Text(predictor.GetMonstersLeftToUnlock());
        price.ShowCaption(Entries.Unlock.Text());
    }

    private void ShowDragon(DragonUpgradePredictor predictor, bool isReady, string? abilities)
    {
        nameAndLevelText.Text = Entries.UpgNameLvl.Text(
            DragonBadges.Name(AssociatedType).Text(),
            predictor.GetVisualLevel()
        );
        dpmText.Text = Entries.DragonDamage.Text(
            $"{predictor.GetDamageMultiplierForCurrentLevel():0.00}",
            Root.WrapBigInteger(predictor.GetDamageForCurrentLevel())
        );
        // A dragon without abilities gives null, which clears the text so that no older one
        // remains.
        abilitiesText.Text = abilities ?? "";
        // The caption replaces the price here, so no cost is shown in this case.
        if (predictor.GetIfWillReachMaxLevelOnBuy())
            price.ShowCaption(Entries.UpgMAXLVL.Text());
        else
            price.ShowPrice(
                isReady ? "mana" : "manaUnavailable",
                $"{predictor.GetTargetCostDragonUpgrades()}",
                Color.White,
                Entries.Upgrade.Text()
            );
    }
}
