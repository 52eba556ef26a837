namespace Torvel.Audio;

/// <summary>How loud a clip's loudest tenth of a second is, in LUFS. The game plays nearly all sounds at full volume.</summary>
public enum Level
{
    /// <summary>Plays many times a second.</summary>
    Constant = -27,
    Distant = -30,
    Small = -23,
    Normal = -20,

    /// <summary>Rare and meant to impress.</summary>
    Big = -16,
}
