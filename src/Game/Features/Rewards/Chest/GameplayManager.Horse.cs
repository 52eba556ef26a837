/*
 * Answers the two events of the treasure horse, and ignores both until it is unlocked. A tap gives
 * sounds and achievement progress. An arrival credits the treasure at once, while the counter
 * waits for the thrown picture to land, so treasures can be ahead of what the player sees.
 */
namespace Torvel;

// The treasure horse: taps spur it on, and each return throws a treasure to its counter.
public sealed partial class GameplayManager
{
    private const float ThrownTreasureScale = 0.786f;

    private void HandleGUITreasureHorseOnTapHandler(bool firstTapPerTurn)
    {
        if (!horseUnlocked)
            return;

        // The whip and the horse's own achievement count once per turn; the general tap
        // achievement below counts every tap.
        if (firstTapPerTurn)
        {
            Sound.PlaySound(Sounds.Whip);
            Sound.PlaySound(Sounds.HorseRun);
            IncrementAchievement(AchievementTypes.TapHorseXTimes, 1);
        }
        else
        {
            Sound.PlaySound(Sounds.NormalHit);
        }
        IncrementAchievement(AchievementTypes.TapXTimes, 1);
        HideTutorial(TutorialGroups.TreasureHorseUnlock, TutorialTypes.TreasureHorseUnlockTap);
    }

    private void HandleGUITreasureHorseOnHorseArrived(bool isLoadedWithDiamond)
    {
        if (!horseUnlocked)
            return;

        // The throw starts a quarter of the horse's width in from the left screen edge: with the
        // edge at -10 and a width of 4, x is -9.
        var caveMouth = treasureHorse.HorseTransform.Position with
        {
            X = Screen.Left + treasureHorse.GetBounds().Width / 4,
        };
        // The highlight must be shown before the flight starts, because the landing hides it.
        ShowTutorialGroup(TutorialGroups.TreasureHorseHighlight);
        EarnTreasures(1, "Horse");
        PerformThrowTreasureFlight(caveMouth);
        IncrementAchievement(AchievementTypes.CollectXTreasures, 1);
        ShowTutorialGroup(TutorialGroups.TreasureChest);
        if (isLoadedWithDiamond)
            CollectCurrencyByParts(
                new(CurrencyTypes.Diamonds, ArtefactLevel(ArtefactTypes.DiamondHorse), "Horse", caveMouth) { Steps = 1 }
            );
    }

    /// <summary>It rises as high as the coins' counter and drops on its own, which changes only then.</summary>
    private void PerformThrowTreasureFlight(Vector3 startPosition)
    {
        // Stamped at departure, not at landing: if the counter has shown something newer
        // meanwhile, such as an emptied chest, this late update is dropped.
        var stamp = Time.Stamp();
        var icon = gui.TopBar.TreasuresSprite.Node;
        var target = PoolFlight.InFrontOf(icon.Position);
        Sound.PlaySound(Sounds.CoinCollect);
        // Starting at the target's depth keeps the whole flight in one plane in front of the icon.
        new PoolFlight("treasure", startPosition with { Z = target.Z })
        {
            Parent = Node,
            Scale = ThrownTreasureScale,
            Unscaled = true,
        }.Throw(gui.TopBar.CoinsSprite.Node.Y, target, Land);

        void Land()
        {
            OnTreasuresChangedUpdateUI(stamp);
            icon.Pop();
            HideTutorial(TutorialGroups.TreasureHorseHighlight, TutorialTypes.TreasureHorseHighlight);
        }
    }
}
