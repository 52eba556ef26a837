namespace Torvel.Playtest;

/// <summary>The figures' clips, moment by moment, before a plain sky. Best seen at the full width.</summary>
internal sealed class ClipsStop : TourStop
{
    private const float BeforeEverything = -390;

    // No player ever sees these sheets, so they come only with the films.
    public override void Visit(Studio studio) { }

    public override void Film(Studio studio)
    {
        var game = studio.Start();
        foreach (var (name, build) in ClipSheets.All)
        {
            var sheet = new Node(game.Engine, name) { LocalZ = BeforeEverything };
            game.Engine.Scenes.Keep(sheet);
            var sky = sheet.AddChild("Sky", z: 1).Add(new Sprite(Root.UIAtlas, "whiteSquare"));
            sky.Scale = Viewport.World.Size / sky.Bounds.Size;
            sky.Color = Color.FromHex("#8CC8F0");
            build(sheet);
            game.Step();
            studio.Shot(name);
            sheet.Destroy();
        }
    }
}
