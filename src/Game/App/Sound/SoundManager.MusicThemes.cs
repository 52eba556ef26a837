namespace Torvel;

public sealed partial class SoundManager
{
    /// <summary>The themes take turns from kingdom to kingdom.</summary>
    public enum MusicThemes
    {
        MainTheme1,
        MainTheme2,
    }
}
