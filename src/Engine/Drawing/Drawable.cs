namespace Torvel.Engine;

/// <summary>Something that is drawn at its node: by world z from far to near, on equal z in tree order.</summary>
public abstract class Drawable : Component
{
    private protected Drawable() { }

    /// <summary>Multiplies what is drawn.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>The alpha of <see cref="Color"/>.</summary>
    public float Alpha
    {
        get => Color.A;
        set => Color = Color with { A = value };
    }

    /// <summary>The textures that this may show without being given other content.</summary>
    internal abstract IReadOnlyList<Texture> HeldTextures { get; }

    /// <summary>False saves sorting it in.</summary>
    internal virtual bool HasSomethingToDraw => Color.A > 0;

    internal abstract void Draw(Painter painter);
}
