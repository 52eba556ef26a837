namespace Torvel.Art;

/// <summary>Whole buttons, each with its symbol.</summary>
internal static class Faces
{
    /// <summary>A rounded square with a symbol on its face.</summary>
    public static Pic Square(float width, float height, uint color, Pic symbol) =>
        Buttons.Button(width, height, color, Math.Max(30, height * .15f)).Put(symbol.Centred(), 0, -9);

    /// <summary>A small medal that hangs under the top bar.</summary>
    public static Pic Round(Tone face, Pic symbol) =>
        new Pic()
            .Flat(Oval(0, 6, 54), Bits.Dark.WithAlpha(90))
            .Add(Oval(0, 0, 49), Palette.Gold, 6)
            .Add(Oval(0, 0, 40), face, 6, 0, line: 4)
            .Put(symbol.Fitted(72, 3.5f));

    /// <summary>A green buy button with a golden rim.</summary>
    public static Pic Gilded() => Buttons.Buy(true).Line(Box(-128, -66, 256, 114, 22), 8, Palette.Gold.Base);

    /// <summary>A sunken plate in the place of a buy button.</summary>
    public static Pic Sunken() => Panels.Card(270, 140, 0x6F3F24, Palette.Gold.Shade);

    /// <summary>A powerup's face with the middle of its disc at (0, 0).</summary>
    public static Pic Powerup(Buttons.Face face) => new Pic().Put(Buttons.Powerup(face), 0, 4);

    /// <summary>The disc that a powerup's progress uncovers.</summary>
    public static Pic Progress(Tone tone) =>
        new Pic().Glow(0, 0, 67, Tone.Mix(tone.Base, tone.Light, .4f), tone.Base, tone.Base);

    /// <summary>The ring of spikes round a mega-boss's portrait.</summary>
    public static Pic SpikedFrame() =>
        new Pic()
            .Add(Fuzz(0, 0, 62, 12, 14).Without(Oval(0, 0, 58)), Palette.Red, 4)
            .Add(Oval(0, 0, 64).Without(Oval(0, 0, 56)), Palette.Gold, 2, 2, line: 3);

    /// <summary>The picture with a soft shadow all round.</summary>
    public static Pic Shadowed(Pic pic) =>
        new Pic()
            .Paint(
                SKRect.Inflate(pic.Drawn, 24, 24),
                canvas =>
                {
                    using var shadow = SKImageFilter.CreateDropShadow(0, 2, 5, 5, Bits.Dark.WithAlpha(170));
                    using var paint = new SKPaint { ImageFilter = shadow };
                    canvas.SaveLayer(paint);
                    pic.Draw(canvas);
                    canvas.Restore();
                }
            )
            .Centred();

    /// <summary>A golden rosette for what has reached its last level.</summary>
    public static Pic Rosette()
    {
        var ribbon = Poly("2,20 32,14 50,76 30,68 18,86", 3);
        return new Pic()
            .Add(ribbon, Palette.Red, 6)
            .Add(ribbon.Flip(), Palette.Red, 6)
            .Add(Star(0, -12, 12, 64, 52, 5), Palette.Gold, 8)
            .On(Oval(0, -12, 42), Palette.Orange)
            .Add(Star(0, -11, 5, 32, 16, 3), Palette.Bone, 4);
    }
}
