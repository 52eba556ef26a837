namespace Torvel.Engine;

/// <summary>A source that can be heard in this frame.</summary>
/// <param name="Source">The source's id; a source has one voice at most.</param>
/// <param name="Start">Counts the source's starts: another number than last time means that it began again.</param>
/// <param name="Clip">What it plays.</param>
/// <param name="Volume">As heard, above 0 and at most 1.</param>
/// <param name="Pitch">1 is the clip's own speed.</param>
/// <param name="Loop">It starts over at its end.</param>
/// <param name="Position">The sample at the start of this frame: where to begin when the voice is new or back.</param>
public readonly record struct Voice(
    int Source,
    int Start,
    AudioClip Clip,
    float Volume,
    float Pitch,
    bool Loop,
    int Position
);
