/*
 * Checks which hit shapes the circle and rectangle queries of Engine.Overlaps report. Enemy places
 * a shape on the Enemies layer, and Query runs both kinds of query around the origin with that
 * layer's mask. Both write into the shared buffer found, which has room for two shapes, so a test
 * must read it before the next query.
 */
namespace Torvel.Engine.Tests;

public sealed class OverlapsTests : EngineFixture
{
    private static readonly int Enemies = Layers.Mask("Enemies");

    private readonly HitShape[] found = new HitShape[2];

    // The shape and the query both reach 1 from their centres; the query lies at the origin.
    [TestCase(0, 0, 1, 1, 1, 1)] // inside
    [TestCase(2, 0, 1, 1, 1, 1)] // touching
    [TestCase(0, -2.1f, 0, 0, 0, 0)]
    [TestCase(1.6f, 1.6f, 0, 1, 1, 1)] // only a corner reaches so far
    [TestCase(-1.9f, 1.9f, 0, 0, 0, 1)] // only two corners do
    public void Circles_and_rectangles_find_what_they_reach(
        float x,
        float y,
        int circleFindsCircle,
        int circleFindsBox,
        int rectangleFindsCircle,
        int rectangleFindsBox
    )
    {
        var circle = Enemy(x, y, new HitCircle { Radius = 1 });
        Assert.That(Query(), Is.EqualTo((circleFindsCircle, rectangleFindsCircle)));

        circle.Enabled = false;
        // The scale doubles the offset to 2, which puts the box's centre back at x, and makes it 2
        // by 2. The negative height must not matter.
        Enemy(x - 2, y, new HitBox { Size = Vector2.One, Offset = Vector2.UnitX }).Node.Scale = new Vector2(2, -2);
        Assert.That(Query(), Is.EqualTo((circleFindsBox, rectangleFindsBox)));
    }

    [Test]
    public void A_small_buffer_gets_the_nearest()
    {
        foreach (var x in new[] { 3, 5, -2, 1, 4 })
            Enemy(x, 0, new HitCircle());

        // All five are in reach, but the result is the number written, not the number in reach.
        Assert.That(Engine.Overlaps.Circle(Vector2.Zero, 9, Enemies, found), Is.EqualTo(2));
        Assert.That(found.Select(shape => shape.Node.X), Is.EqualTo(new[] { 1, -2 }));
    }

    [Test]
    public void A_change_counts_for_the_very_next_query([Values("moved", "off", "layer")] string change)
    {
        var node = Enemy(0, 0, new HitCircle()).Node;
        Assert.That(Query(), Is.EqualTo((1, 1)));

        if (change == "moved")
            Root.X = 5;
        else if (change == "off")
            Root.Active = false;
        else
            node.Layer = Layers.Number("Default");
        Assert.That(Query(), Is.EqualTo((0, 0)));
    }

    /// <summary>
    /// The rectangle's corners are given right to left, so their order must not matter.
    /// </summary>
    private (int Circle, int Rectangle) Query() =>
        (
            Engine.Overlaps.Circle(Vector2.Zero, 1, Enemies, found),
            Engine.Overlaps.Rectangle(new(1, -1), new(-1, 1), Enemies, found)
        );

    private HitShape Enemy(float x, float y, HitShape shape)
    {
        var node = Root.AddChild("enemy", x, y);
        node.Layer = Layers.Number("Enemies");
        return node.Add(shape);
    }
}
