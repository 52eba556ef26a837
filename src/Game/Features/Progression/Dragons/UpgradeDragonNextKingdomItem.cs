namespace Torvel;

/// <summary>Shows, below the dragons, the egg that the next reborn brings.</summary>
public sealed class UpgradeDragonNextKingdomItem : NextKingdomRow
{
    public void SetData(
        int ghostsAndMegabossesToKillForReborn,
        bool rebornIsReady,
        UpgradeTypes? dragonUpgradeTypeToUnlockWithPrestige
    )
    {
        if (dragonUpgradeTypeToUnlockWithPrestige is not { } dragon)
            return;

        ShowIcon(DragonBadges.Egg(dragon));
        ShowGoal(Entries.UpgradeDragonNextWorld.Text(ghostsAndMegabossesToKillForReborn), rebornIsReady);
    }
}
