namespace Torvel.Engine.Tests;

/// <summary>For tests of what is seen, heard and touched: the engine loads from <see cref="TestContent"/>.</summary>
public abstract class StageFixture : EngineFixture
{
    protected const float Rounding = 1e-3f;

    protected override EngineOptions Options => base.Options with { ContentFolder = TestContent.Folder };

    protected SpriteCollection Things => Engine.Resources.Sprites("Things");

    protected static void AssertRect(Rect actual, float x, float y, float width, float height) =>
        Assert.That(
            new[] { actual.X, actual.Y, actual.Width, actual.Height },
            Is.EqualTo(new[] { x, y, width, height }).Within(Rounding)
        );

    protected void Restart(Vector2 surface)
    {
        EndEngine();
        StartEngine(new NoWindow { SurfaceSize = surface });
    }

    /// <summary>Adds a sprite of one unit each way.</summary>
    protected Sprite Square(Node node) => node.Add(new Sprite(Things, "square"));

    /// <summary>Queues a pointer event at a world point.</summary>
    protected void Send(PlatformEventKind kind, float x = 0, float y = 0, int finger = 0, float notches = 0) =>
        Window.Send(new PlatformEvent(kind, finger, Engine.Viewport.ToPixel(new Vector2(x, y)), notches));

    protected void Click(float x = 0, float y = 0)
    {
        Send(PlatformEventKind.Pressed, x, y);
        Send(PlatformEventKind.Released, x, y);
    }

    /// <summary>Draws, and gives each quad's upright rectangle in the world and in its texture.</summary>
    protected List<(Rect World, Rect Uv)> DrawQuads() =>
        [
            .. DrawCorners()
                .Select(quad =>
                    (Around(quad.Select(corner => corner.Position)), Around(quad.Select(corner => corner.Uv)))
                ),
        ];

    /// <summary>Draws, and adds up the square units that the quads cover.</summary>
    protected float DrawnArea() =>
        DrawCorners()
            .Sum(quad =>
                MathF.Abs(Vector2.Cross(quad[2].Position - quad[0].Position, quad[3].Position - quad[1].Position)) / 2
            );

    private static Rect Around(IEnumerable<Vector2> points) =>
        Rect.Between(points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max));

    private IEnumerable<Vertex[]> DrawCorners() =>
        Engine
            .Draw()
            .Vertices.ToArray()
            .Select(vertex => vertex with { Position = Engine.Viewport.ToWorld(vertex.Position) })
            .Chunk(4);
}
