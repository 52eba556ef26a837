namespace Torvel.Engine;

// Tweens of sprites and texts.
public sealed partial class TweenRunner
{
    /// <summary>Changes the alpha; red, green and blue stay free for others to change.</summary>
    public Tween Fade(Drawable drawable, float alpha, float seconds) =>
        Value(drawable, () => drawable.Alpha, value => drawable.Alpha = value, alpha, seconds);

    /// <summary>Changes a sprite's own scale.</summary>
    public Tween Scale(Sprite sprite, Vector2 to, float seconds)
    {
        var from = Vector2.Zero;
        return Drive(sprite, seconds, () => from = sprite.Scale, share => sprite.Scale = Vector2.Lerp(from, to, share));
    }
}
