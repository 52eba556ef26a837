namespace Torvel;

// Showing the amounts that the player owns.
public sealed partial class GameplayManager
{
    /// <summary>The stamp of the amount shown last; an update with an older one is dropped.</summary>
    private DateTime coinsGUIUpdateDate;
    private DateTime diamondsGUIUpdateDate;
    private DateTime skullsGUIUpdateDate;
    private DateTime treasuresGUIUpdateDate;
    private DateTime undistributedDragonUpgradesGUIUpdateDate;

    /// <summary>All that multiplies the coins from foes.</summary>
    private float totalRewardMultiplier = 1;
}
