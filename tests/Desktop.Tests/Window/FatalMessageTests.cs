/*
 * Feeds BreakLines a short paragraph and then a long run of one repeated piece, with spaces, with
 * slashes or with neither, and checks line lengths and surviving text.
 */
namespace Torvel.Desktop.Tests;

public sealed class FatalMessageTests
{
    [TestCase("word ")]
    [TestCase("/folder")]
    [TestCase("x")]
    public void Long_lines_are_broken_and_nothing_is_lost(string piece)
    {
        var message = $"Short.\n\n{string.Concat(Enumerable.Repeat(piece, 100))}";

        var lines = FatalMessage.BreakLines(message).Split('\n');

        Assert.That(lines[..2], Is.EqualTo(["Short.", ""]));
        Assert.That(lines[2..], Has.All.Length.InRange(1, 70));
        // Spaces are dropped on both sides, because a break may take the place of one.
        Assert.That(string.Concat(lines).Replace(" ", ""), Is.EqualTo(message.Replace("\n", "").Replace(" ", "")));
    }
}
