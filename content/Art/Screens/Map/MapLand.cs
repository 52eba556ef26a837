using static Torvel.Art.Land;

namespace Torvel.Art;

/// <summary>
/// One land of the map, about (0, 0). Both ends have half a river and half a bridge, so that any two fit together.
/// What stands on it finds its own place beside the road.
/// </summary>
/// <param name="Number">From 1; it picks the road.</param>
/// <param name="Ground">The land itself.</param>
/// <param name="Road">The way through it.</param>
internal sealed record MapLand(int Number, Tone Ground, Tone Road)
{
    public const float Side = KingdomRoads.Side * Pic.PixelsPerUnit;
    public const float Half = Side / 2;
    private const float RoadWidth = 70;

    /// <summary>The sights, the most important first: it gets the most room.</summary>
    public required Pic[] Landmarks { get; init; }

    /// <summary>What grows in clumps.</summary>
    public required Pic[] Woods { get; init; }

    /// <summary>Small things that lie about.</summary>
    public required Pic[] Litter { get; init; }

    /// <summary>How much of the free ground is wooded, from 0 to 1.</summary>
    public float Cover { get; init; } = .55f;

    /// <summary>Stands where the invaders had their camp.</summary>
    public required Pic Village { get; init; }

    public Pic Freed() => Terrain(0x4DB8EC).Put(Standing(Plan(), Village));

    /// <summary>The same land in the invaders' gloom, its rivers poisoned and their camp lit.</summary>
    public Pic Invaded()
    {
        var plan = Plan();
        return Gloomy(Terrain(0xB060E8).Put(Standing(plan, new Pic()))).Put(Sights.WarCamp(), plan.Camp.X, plan.Camp.Y);
    }

    private static Pic Gloomy(Pic land) =>
        new Pic().Paint(
            land.Bounds,
            canvas =>
            {
                // Enough of each colour stays for the land to be recognised.
                // csharpier-ignore
                using var dusk = SKColorFilter.CreateColorMatrix(
                [
                    .60f, .05f, .02f, 0, .035f,
                    .02f, .60f, .02f, 0, -.01f,
                    .05f, .08f, .54f, 0, .12f,
                    0, 0, 0, 1, 0,
                ]);
                using var paint = new SKPaint { ColorFilter = dusk };
                canvas.SaveLayer(paint);
                land.Draw(canvas);
                canvas.Restore();
            }
        );

    private static Pic Standing(LandPlan plan, Pic atCamp)
    {
        var pic = new Pic();
        foreach (var (thing, at, size) in plan.Things.Append((atCamp, plan.Camp, 1)).OrderBy(each => each.Item2.Y))
            pic.Put(thing, at.X, at.Y, size: size);
        return pic;
    }

    private LandPlan Plan()
    {
        var plan = new LandPlan(Number, Course());
        plan.Settle(Landmarks[0]);
        plan.SettleCamp();
        foreach (var landmark in Landmarks.Skip(1))
            plan.Settle(landmark);
        plan.Plant(Woods, Cover);
        plan.Scatter(Litter);
        return plan;
    }

    /// <summary>From bridge to bridge.</summary>
    private SKPath Course()
    {
        var way = KingdomRoads.Waypoints(Number).Select(point => (X: point.X * 100, Y: point.Y * -100)).ToList();
        var middle = string.Join(' ', way.Select(point => $"{point.X},{point.Y}"));
        return Line($"0,{Half} 0,{Half - 70} {middle} {way[^1].X * .2f},-505 0,{60 - Half} 0,{-Half}");
    }

    private Pic Terrain(Tone water)
    {
        var chance = new Chance(Number * 17);
        var land = new Pic().Flat(Box(-Half - 8, -Half - 8, Side + 16, Side + 16), Ground.Base);
        for (var i = 0; i < 16; i++)
        {
            var (x, y) = (chance.Between(-Half, Half), -520 + 70 * i);
            var rise = Sights.Patch(chance.Between(130, 260), chance.Between(55, 95), chance).Move(x, y);
            land.Flat(rise.Move(3, 12), Ground.Shade.WithAlpha(70))
                .Flat(
                    rise,
                    Tone.Mix(Ground.Base, i % 3 == 0 ? Ground.Shade : Ground.Light, chance.Between(.12f, .34f))
                );
        }

        AddRoad(land, chance);
        foreach (var edge in (float[])[-Half, Half])
            land.Put(River(water), 0, edge);
        return land;
    }

    private void AddRoad(Pic land, Chance chance)
    {
        using var course = Course();
        land.Flat(course.Stroked(RoadWidth + 34), Ground.Shade.WithAlpha(60))
            .Flat(course.Stroked(RoadWidth + 10), Road.Shade)
            .Flat(course.Stroked(RoadWidth).Move(0, 2), Road.Base)
            .Flat(course.Stroked(RoadWidth / 2).Move(0, 3), Road.Light.WithAlpha(80));
        using var measure = new SKPathMeasure(course);
        for (var along = 0f; along < measure.Length; along += chance.Between(25, 70))
        {
            var at = measure.GetPosition(along) + new SKPoint(chance.Between(-26, 26), chance.Between(-26, 26));
            land.Flat(Oval(at.X, at.Y, chance.Between(4, 9), 3.5f), Road.Shade.WithAlpha(110));
        }
    }

    private Pic River(Tone water)
    {
        var bed = Ridge(-42, 12, 4).Without(Ridge(42, 12, 5)).Move(-Half, 0);
        var river = new Pic()
            .Flat(bed.Move(0, -16).And(bed.Move(0, 7)), Ground.Shade)
            .Flat(bed, water.Calm.Shade)
            .Flat(bed.Only(bed.Move(0, 12)), water.Base);
        for (var i = 0; i < 10; i++)
            river.Put(Coast.Ripple(), -580 + 130 * i, i % 2 == 0 ? -14 : 18, size: .7f);
        return river.Put(Sights.Bridge());
    }
}
