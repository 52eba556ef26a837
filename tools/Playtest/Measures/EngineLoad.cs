/*
 * Fills a bare engine, with no game in it, with sprites, tweens and routines, and adds the times,
 * draw calls and allocations to the caller's figures. Measure times the drawing first and adds the
 * particle emitters only afterwards, so the drawing rows are free of particles while the step rows
 * include them. The canvas and window are the caller's; the engine is disposed on return.
 */
namespace Torvel.Playtest;

/// <summary>The engine alone, under more load than the game ever gives it.</summary>
internal static class EngineLoad
{
    private const int SpriteCount = 2000;
    private const int TweenCount = 300;
    private const int RoutineCount = 100;
    private const int EmitterCount = 50;

    /// <summary>A picture from each of eight pages.</summary>
    private static readonly (string Collection, string Picture)[] Pictures =
    [
        ("UIAtlas", "coin"),
        ("UIAtlas2", "ring_01"),
        ("UIAtlas4", "removeAdsIcon"),
        ("GameplayAtlas", "sword_01"),
        ("MonstersAtlas", "monster_01_01"),
        ("BossesAtlas", "boss_01"),
        ("BossesAtlas2", "boss_31"),
        ("MegaBossesAtlas", "megaboss_01"),
    ];

    public static void Measure(Figures figures, OffscreenCanvas canvas, NoWindow window)
    {
        using var engine = new GameEngine(
            window,
            new EngineOptions(new GameSetup().ContentFolder, null, 1, TimeProvider.System)
        );
        var root = engine.Scenes.Add(new Node(engine, "Load"));
        var sprites = Enumerable.Range(0, SpriteCount).Select(index => AddSprite(root, index)).ToList();
        // Tweens go to the first 300 sprites and routines to the last 100, so with 2,000 sprites
        // none has both.
        foreach (var sprite in sprites.Take(TweenCount))
            engine.Tweens.MoveBy(sprite.Node, Vector3.UnitY / 2, 1).Loop(-1, Loops.Back);
        foreach (var sprite in sprites.TakeLast(RoutineCount))
            sprite.StartRoutine(Turn(sprite.Node));

        // Only Draw is timed. Finishing the canvas and stepping the engine happen between the
        // runs, so neither adds to the time or the bytes of drawing.
        var drawing = Timing.Of(
            300,
            () => canvas.Renderer.Draw(engine.Draw()),
            between: () =>
            {
                canvas.Finish();
                engine.Step();
            }
        );
        figures.Add("engine: drawing 2,000 sprites, median", drawing.MedianMs, "ms", atMost: 1);
        // The sprites lie in 32 layers of one page each, so the limit leaves eight calls above one
        // for each layer.
        figures.Add("engine: draw calls", canvas.Renderer.DrawCalls, "", atMost: 40);
        figures.Add("engine: allocated for a picture", drawing.MeanBytes, "bytes", atMost: 0);

        var sparks = new ParticleLook(Pictures[0].Collection, Pictures[0].Picture)
        {
            Rate = 30,
            Speed = 2,
            Spread = 180,
        };
        for (var i = 0; i < EmitterCount; i++)
            root.AddChild("Emitter").Add(new ParticleEmitter(sparks) { Emitting = true });

        var step = Timing.Of(5000, engine.Step);
        figures.Add("engine: step, median", step.MedianMs, "ms", atMost: 0.5);
        figures.Add("engine: allocated in a step", step.MeanBytes, "bytes", atMost: 0);
        // The caller hands the same canvas to the next measurement, which brings another engine
        // and its own textures.
        canvas.Renderer.ForgetTextures();
    }

    /// <summary>The pages change 32 times from far to near, as the layers of a screen do.</summary>
    private static Sprite AddSprite(Node root, int index)
    {
        // Whole-number division gives layers 0 to 31: index 62 is still in layer 0, index 63
        // starts layer 1 and index 1999 is in layer 31. Neighbouring layers take different pages,
        // and layer 9 is back at the second.
        var (engine, layer) = (root.Engine, index * 32 / SpriteCount);
        var (collection, picture) = Pictures[layer % Pictures.Length];
        var node = root.AddChild("Sprite", engine.Chance.Range(-6f, 6f), engine.Chance.Range(-10f, 10f), -layer);
        return node.Add(new Sprite(engine.Resources.Sprites(collection), picture) { Scale = new Vector2(0.2f) });
    }

    private static IEnumerator<Wait> Turn(Node node)
    {
        while (true)
        {
            // Twenty turns of 5 make 100 a second. The loop has no end of its own; each yield
            // hands control back.
            node.Rotation += 5;
            yield return Wait.Seconds(0.05f);
        }
    }
}
