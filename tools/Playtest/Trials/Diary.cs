namespace Torvel.Playtest;

/// <summary>The last things that a simulated player did, for the report of a failure.</summary>
internal sealed class Diary(GameDriver game)
{
    private const int LinesKept = 14;

    private readonly Queue<string> lines = new();

    public void Note(string action)
    {
        lines.Enqueue($"{game.Played:hh\\:mm\\:ss\\.ff} {action}");
        if (lines.Count > LinesKept)
            lines.Dequeue();
    }

    public override string ToString() => $"The last actions:\n  {string.Join("\n  ", lines)}";
}
