namespace Torvel.Art;

/// <summary>The eyes and mouths that all foes share. Faces look left, so the left eye is the smaller one.</summary>
internal static class Grimaces
{
    /// <summary>The inside of a mouth.</summary>
    public static readonly Tone Throat = 0x6E1F3F;

    /// <summary>Tongues, snouts and the inside of ears.</summary>
    public static readonly Tone Flesh = 0xF58BA0;

    /// <summary>Two eyes about (x, y). Lids with a positive slant are angry, level ones bored, negative ones sad.</summary>
    public static Pic Eyes(
        this Pic pic,
        float x,
        float y,
        float radius,
        Tone lid,
        float slant = 18,
        uint white = 0xFFFFFF
    ) =>
        pic.Glare(x - radius * 1.15f, y + 1, radius * .86f, lid, slant, white)
            .Glare(x + radius * 1.1f, y, radius, lid, -slant, white);

    /// <summary>One wide-open eye with a small pupil.</summary>
    public static Pic Stare(this Pic pic, float x, float y, float radius, uint white = 0xFFFFFF) =>
        pic.Add(Oval(x, y, radius), white, 0, 0, line: 4)
            .Dab(Oval(x - radius * .25f, y + radius * .1f, radius * .4f), Bits.Dark);

    /// <summary>Two slanted holes with a light in each, for things that have no eyeballs.</summary>
    public static Pic Embers(this Pic pic, float x, float y, float radius, Tone light)
    {
        var holes = SlantedHoles(x, y, radius);
        return pic.Flat(holes.Stroked(8), Bits.Dark).Flat(holes, light.Base).Flat(Pupils(x, y, radius), Bits.White);
    }

    /// <summary>A skull's dark eye holes, with a spark in each.</summary>
    public static Pic Sockets(this Pic pic, float x, float y, float radius, Tone spark) =>
        pic.Flat(SlantedHoles(x, y, radius * 1.1f), Bits.Dark).Flat(Pupils(x, y, radius * 1.1f), spark.Base);

    /// <summary>An open mouth whose upper lip has its middle at (x, y).</summary>
    public static Pic Mouth(this Pic pic, float x, float y, float width, float depth, Bite bite = Bite.Fangs)
    {
        var half = width / 2;
        var lips = Blob(
            $"{x - half},{y - 3}! {x},{y + 2} {x + half},{y - 6}! {x + half * .72f},{y + depth * .7f} {x},{y + depth} {x - half * .74f},{y + depth * .7f}"
        );
        pic.Add(lips, Throat, 0, 0, line: 4)
            .Dab(Oval(x + half * .2f, y + depth, half * .55f, depth * .36f), Flesh.Shade);
        var tooth = Math.Min(half * .3f, 12);
        return bite switch
        {
            Bite.Fangs => pic.Dab(Teeth(x, y - 4, half * 1.05f, 2, tooth, depth * .55f + 5), Bits.White),
            Bite.Saw => pic.Dab(Teeth(x, y - 5, half * .42f, 5, half * .22f, depth * .4f + 7), Bits.White)
                .Dab(Teeth(x, y + depth + 1, half * .42f, 4, half * .2f, -depth * .42f), Bits.White),
            Bite.Grin => pic.Dab(Box(x - half, y - 8, width, depth * .42f + 8), Bits.White)
                .Line(Teeth(x, y - 8, half * .55f, 3, .1f, depth * .42f + 8), 3.5f),
            Bite.Tusks => pic.Add(
                Teeth(x, y + depth * .74f, half * 1.2f, 2, tooth * .9f, -depth * 1.05f),
                Palette.Bone,
                3,
                0,
                line: 3.5f
            ),
            Bite.Buck => pic.Add(Box(x - tooth * 1.4f, y + 1, tooth * 2.8f, depth * .6f, 3), 0xFFFFFF, 0, 0, line: 3)
                .Crease($"{x},{y} {x},{y + depth}", width: 3),
            _ => pic,
        };
    }

    /// <summary>A shut mouth with two fangs: a smirk if its middle sags, a sulk if the sag is negative.</summary>
    public static Pic Smirk(this Pic pic, float x, float y, float width, float sag = 6) =>
        pic.Add(Teeth(x, y + sag * .7f, width * .52f, 2, 4 + width * .04f, 11 + width * .07f), 0xFFFFFF, 0, 0, line: 3)
            .Mark($"{x - width / 2},{y} {x},{y + sag} {x + width / 2},{y - 2}");

    /// <summary>A row of pointed teeth about x; a negative length points up.</summary>
    public static SKPath Teeth(float x, float y, float gap, int count, float halfWidth, float length) =>
        Build(path =>
        {
            for (var index = 0; index < count; index++)
            {
                var middle = x + (index - (count - 1) / 2f) * gap;
                path.AddPoly([new(middle - halfWidth, y), new(middle + halfWidth, y), new(middle, y + length)], true);
            }
        });

    private static SKPath SlantedHoles(float x, float y, float radius)
    {
        var lid = Box(-2 * radius, -2.5f * radius, 4 * radius, 2 * radius).Turn(-20);
        return Oval(0, 0, radius).Without(lid).Move(x + radius * 1.25f, y).Twice(x);
    }

    private static SKPath Pupils(float x, float y, float radius) =>
        Oval(x + radius * 1.25f, y + radius * .25f, radius * .42f).Twice(x).Move(-2, 0);
}
