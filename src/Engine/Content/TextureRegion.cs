namespace Torvel.Engine;

/// <summary>A part of a texture.</summary>
/// <param name="Texture">The page.</param>
/// <param name="Uv">Shares of the page, from its upper left corner.</param>
internal sealed record TextureRegion(Texture Texture, Rect Uv)
{
    /// <summary>The size in pixels.</summary>
    public Vector2 Size => Uv.Size * new Vector2(Texture.Width, Texture.Height);
}
