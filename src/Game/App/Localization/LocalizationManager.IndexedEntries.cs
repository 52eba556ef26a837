namespace Torvel;

public sealed partial class LocalizationManager
{
    /// <summary>Numbered texts: in the key, the number takes the place of "XXX".</summary>
    public enum IndexedEntries
    {
        BossXXXname,
        MegaBossXXXname,
        RingXXX,
        KingdomXXX,
        IntroLadyMessageXXX,
        Intro2LadyMessageXXX,
        Intro3LadyMessageXXX,
        HorseTutorialXXX,
        BossAppearTutorialXXX,
        ArtefactGroupXXX,
    }
}
