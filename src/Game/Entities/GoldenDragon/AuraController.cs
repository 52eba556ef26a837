namespace Torvel;

/// <summary>Makes the sprite of its node grow from nothing and fade, over and over, while the node is on.</summary>
public sealed class AuraController : Component
{
    private const float PulseSeconds = 0.5f;
    private const float FullScale = 5;

    private Sprite sprite = null!;

    protected override void OnCreated() =>
        sprite = Node.Get<Sprite>() ?? throw new InvalidOperationException($"\"{Node}\" has no sprite.");

    protected override void OnEnabled()
    {
        Node.Scale = Vector2.Zero;
        sprite.Alpha = 1;
        Repeat(Tweens.Scale(Node, new Vector2(FullScale), PulseSeconds));
        Repeat(Tweens.Fade(sprite, 0, PulseSeconds));
    }

    protected override void OnDisabled() => Engine.Tweens.Kill(sprite);

    private void Repeat(Tween tween) => tween.Named(sprite).Eased(Ease.InOutQuad).Loop(Tween.Endless, Loops.Restart);
}
