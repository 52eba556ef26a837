/*
 * Checks that Json writes and parses whole objects, and that its typed readers never throw on a
 * wrong member. Parse gives null for text it does not accept. The readers answer with NaN, an
 * empty text or null, so a caller can read without checking the kind first.
 */
using System.Text.Json.Nodes;

namespace Torvel.Engine.Tests;

public sealed class JsonTests
{
    [Test]
    public void Values_and_their_order_survive_a_round_trip()
    {
        var written = new JsonObject
        {
            ["z"] = 0.1 + 0.2,
            ["huge"] = 1e300,
            ["text"] = "^C00FE00FF龙 \"\n",
            ["broken"] = new JsonArray(double.NaN, float.PositiveInfinity, 7),
            ["a"] = new JsonObject { ["flag"] = true },
        };
        var read = Json.Parse(Json.Write(written))!;

        Assert.That(read.Select(member => member.Key), Is.EqualTo(new[] { "z", "huge", "text", "broken", "a" }));
        Assert.That((read.Number("z"), read.Number("huge")), Is.EqualTo((0.1 + 0.2, 1e300)));
        Assert.That(read.Text("text"), Is.EqualTo("^C00FE00FF龙 \"\n"));
        // JSON has no NaN or infinity, so both come back as 0.
        Assert.That(read.Array("broken")!.Select(Json.AsNumber), Is.EqualTo(new[] { 0, 0, 7 }));
        Assert.That(read.Object("a")!["flag"]!.GetValue<bool>());
    }

    /// <summary>
    /// Cut-off text, trailing text and repeated names are refused, also deep inside. JsonNode
    /// builds its children lazily, so a nested fault could otherwise surface only when someone
    /// reads that member.
    /// </summary>
    [TestCase(null)]
    [TestCase("")]
    [TestCase("[]")]
    [TestCase("null")]
    [TestCase("""{"a":1""")]
    [TestCase("""{"a":1} x""")]
    [TestCase("""{"a":1,"a":2}""")]
    [TestCase("""{"in":[{"a":1,"a":2}]}""")]
    [TestCase("""{"half a letter":["\ud800"]}""")]
    public void Anything_but_one_whole_object_parses_to_null(string? text) => Assert.That(Json.Parse(text), Is.Null);

    [Test]
    public void A_member_that_is_missing_or_of_another_kind_reads_as_nothing()
    {
        var json = new JsonObject
        {
            ["text"] = "1",
            ["int"] = 1,
            ["null"] = null,
        };

        Assert.That(new[] { json.Number("text"), json.Number("null"), json.Number("missing") }, Is.All.NaN);
        Assert.That((json.Number("int"), json.Text("int")), Is.EqualTo((1.0, "")));
        Assert.That(json.Object("text") is null && json.Array("text") is null);
    }
}
