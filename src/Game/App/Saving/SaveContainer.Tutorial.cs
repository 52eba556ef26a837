namespace Torvel;

// What the player has been shown.
public sealed partial class SaveContainer
{
    /// <summary>The next step of each group; its number of steps once it is finished.</summary>
    [Saved(28, "TUIa")]
    public OrderedDictionary<TutorialGroups, int> tutorialIndexesDictionary = [];

    [Saved(78, "SHUd")]
    public bool showUpgrades;

    [Saved(79, "SHAd")]
    public bool showAchievements;

    [Saved(133, "SHDd")]
    public bool showDragons;

    [Saved(97, "TUTCBd")]
    public bool cooldownsRefillDiamondsBonusRecieved;

    [Saved(98, "TUTPBd")]
    public bool potionsRouletteDiamondsBonusRecieved;

    [Saved(101, "INSd")]
    public bool introShown;

    [Saved(109, "BISd")]
    public bool bossIllbebackShown;

    [Saved(120, "MTTSd")]
    public bool multitouchTutorialShown;

    [Saved(121, "BLORTd")]
    public int bossesLeftToShowOptionalRefillTutorial;

    [Saved(122, "ORTWSd")]
    public bool optionalRefillTutorialWasShownOnCurrentBoss;

    [Saved(126, "TTISd")]
    public bool tapTutorialShown;
}
