namespace Torvel;

/// <summary>Tells, below the upgrades, how far the reborn is.</summary>
public sealed class UpgradeNextKingdomItem : NextKingdomRow
{
    public void SetData(
        int ghostsAndMegabossesKilledSinceLastReborn,
        int ghostsAndMegabossesToKillForReborn,
        int megabossLevel,
        int megabossLives
    )
    {
        // A mega-boss that has fallen for good is counted only when the hero travels on.
        var slain = ghostsAndMegabossesKilledSinceLastReborn + (megabossLives == 0 ? 1 : 0);
        var goal = Entries.UpgradeNextWorld.Text(ghostsAndMegabossesToKillForReborn);
        var progress = Entries.XOfXSlain.Text(slain, ghostsAndMegabossesToKillForReborn);
        ShowGoal($"{goal}\n{UpgradeItem.DescriptionColor.Code()}{progress}", megabossLevel, megabossLives);
    }
}
