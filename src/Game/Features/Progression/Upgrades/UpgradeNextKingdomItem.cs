/*
 * Writes the goal and, on a second, muted line, how many of the needed kills are done.
 * NextKingdomRow.ShowGoal colors the first line and sets the button's mark.
 */
namespace Torvel;

/// <summary>Tells, below the upgrades, how far the reborn is.</summary>
public sealed class UpgradeNextKingdomItem : NextKingdomRow
{
    public void SetData(
        int ghostsAndMegabossesKilledSinceLastReborn,
        int ghostsAndMegabossesToKillForReborn,
        bool rebornIsReady
    )
    {
        var goal = Entries.UpgradeNextWorld.Text(ghostsAndMegabossesToKillForReborn);
        var progress = Entries.XOfXSlain.Text(
            ghostsAndMegabossesKilledSinceLastReborn,
            ghostsAndMegabossesToKillForReborn
        );
        ShowGoal($"{goal}\n{Colors.Muted.Code()}{progress}", rebornIsReady);
    }
}
