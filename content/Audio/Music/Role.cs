namespace Torvel.Audio;

/// <summary>What a player does in a piece; the score check treats each differently.</summary>
public enum Role
{
    Tune,
    Bass,
    Chords,
    Beat,
}
