namespace Torvel;

// The way of a tap, from the press to the hero's strike.
public sealed partial class GameplayManager
{
    private bool multitouchTutorialShown;
    private bool tapTutorialIsShown;

    /// <summary>Taps on the left and on the right half of the screen.</summary>
    private readonly int[] multitouchScreenSidesTapped = [0, 0];

    /// <summary>The player's taps left until the next super tap.</summary>
    private int superTapDamageCounter;

    /// <summary>The player's taps left until the artefact drops poison.</summary>
    private int poisonSupportTapCounter;

    /// <summary>Idle seconds left until the hero strikes by himself.</summary>
    private float heroAutoAttackInterval = HERO_AUTO_ATTACK_INTERVAL;

    /// <summary>On the process clock, which nobody can set back.</summary>
    private double nextTapsPerSecondEffectsMinimumDateToCreate;

    private void LoadTaps(SaveContainer save)
    {
        multitouchTutorialShown = save.multitouchTutorialShown;
        tapTutorialIsShown = save.tapTutorialShown;
        poisonSupportTapCounter = GetPoisonSupportTaps(ArtefactLevel(ArtefactTypes.PoisonSupport));
    }

    private void StoreTaps(SaveContainer save)
    {
        save.multitouchTutorialShown = multitouchTutorialShown;
        save.tapTutorialShown = tapTutorialIsShown;
    }
}
