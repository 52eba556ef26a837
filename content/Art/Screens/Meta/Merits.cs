namespace Torvel.Art;

/// <summary>The medals of the achievements, and what the pages of rating and friends show.</summary>
internal static class Merits
{
    /// <summary>By the achievement's number. Some have no row, and some share a medal.</summary>
    public static (int Number, Func<Pic> Thing, uint Ground)[] Medals =>
        [
            (1, Tap, 0x4E62D8),
            (2, CrossedBlades, 0xC2445E),
            (3, Coins, 0x3F9A5B),
            (4, Motifs.Crown, 0x8E52C9),
            (5, Ingredients.Mushroom, 0x5FA84A),
            (6, Hero, 0x4DA8F0),
            (7, Horse.Golden.Whole, 0x7A4FB5),
            (8, Bounce, 0x38B6C9),
            (9, DragonWithOrb, 0x6A55D0),
            (11, Hoard, 0x2F8F9D),
            (12, () => Items.Potion(), 0x3D6FC9),
            (13, () => Motifs.Blade(), 0xC9763F),
            (14, Cast.Monsters[1].Strong, 0xD9803A),
        ];

    /// <summary>160 across.</summary>
    public static Pic Medal(Pic thing, Tone ground) => Panels.Socket(ground).Sized(1.16f).Put(thing.Fitted(116, 4));

    /// <summary>A button with room for a caption below its symbol.</summary>
    public static Pic Tile(uint color, Pic symbol) =>
        Buttons.Button(298, 228, color, 30).Put(symbol.Fitted(126), 0, -36);

    /// <summary>Three steps with a star on the highest.</summary>
    public static Pic Podium() =>
        new Pic()
            .Add(Box(-66, 10, 44, 40, 4), Palette.Steel, 6)
            .Add(Box(22, 22, 44, 28, 4), Palette.Chestnut, 6)
            .Add(Box(-24, -10, 48, 60, 4), Palette.Gold, 6)
            .Flat(Text.Letters("1", 0, 20, 42), Palette.Gold.Deep)
            .Add(Star(0, -42, 5, 27, 14, 3), Palette.Gold, 4);

    /// <summary>A herald's trumpet with its pennant.</summary>
    public static Pic Trumpet() =>
        new Pic().Put(
            new Pic()
                .Add(Poly("-38,0 14,0 14,52 -12,38 -38,52", 3), Palette.Red, 6)
                .Dab(Star(-12, 22, 5, 12, 6), Palette.Bone.Base)
                .Add(Blob("-66,-7! 10,-9 40,-17 60,-34! 60,34! 40,17 10,9 -66,7!"), Palette.Gold, 6)
                .Add(Oval(60, 0, 10, 34), Palette.Orange, 4)
                .Add(Box(-76, -12, 13, 24, 5), Palette.Gold, 3),
            turn: -22
        );

    /// <summary>The red seal behind a bonus.</summary>
    public static Pic Badge() =>
        new Pic().Add(Star(0, 0, 16, 116, 98, 5), Palette.Red, 0, 0).Line(Oval(0, 0, 88), 4, Palette.Red.Light);

    /// <summary>A golden plate, of which a portrait leaves only the rim to see.</summary>
    public static Pic AvatarFrame() =>
        new Pic()
            .Flat(Box(-32, -32, 64, 64, 14), Bits.Dark)
            .Flat(Box(-28, -28, 56, 56, 10), Palette.Gold.Base)
            .Flat(Box(-22, -22, 44, 44, 4), Bits.Dark);

    /// <summary>Head and shoulders, cut round.</summary>
    private static Pic Hero() =>
        new Pic().Paint(
            new(-68, -68, 68, 68),
            canvas =>
            {
                canvas.Save();
                canvas.ClipPath(Oval(0, 0, 68), antialias: true);
                new Pic().Put(Poster.Hero.Seated(), 0, 172, size: .92f).Draw(canvas);
                canvas.Restore();
            }
        );

    private static Pic Tap() => new Pic().Put(Hands.Wave(34, 8), 0, 12).Put(Hands.Pointing(), turn: -12);

    private static Pic CrossedBlades() => new Pic().Put(Motifs.Blade(), turn: -90).Put(Motifs.Blade());

    private static Pic Coins() =>
        new Pic().Put(Items.Coin(), -19, 12).Put(Items.Coin(), 19, 12).Put(Items.Coin(), 0, -16);

    /// <summary>Stands for the golden rains and, by the ball, for the artefacts.</summary>
    private static Pic DragonWithOrb() =>
        new Pic()
            .Put(Dragons.Golden.Head(Dragons.Golden).Fitted(92), -20, -22)
            .Put(Icons.Artefacts().Fitted(78), 24, 24);

    /// <summary>Stands for the treasures, the achievements' stars and the time played.</summary>
    private static Pic Hoard() =>
        new Pic()
            .Put(Motifs.GoldStar().Fitted(70), -26, -30, -14)
            .Put(Motifs.Clock().Fitted(62), 29, -25, 10)
            .Put(Chests.Closed().Fitted(80), 0, 24);

    private static Pic Bounce() =>
        new Pic()
            .Put(Motifs.Horseshoe(Palette.Gold).Fitted(60), -30, 30, 40)
            .Put(Cast.Monsters[1].Ordinary[0]().Fitted(88), 16, -14, 35);
}
