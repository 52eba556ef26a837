namespace Torvel;

/// <summary>A streak of light that crosses a button again and again. The node is the button's middle.</summary>
/// <param name="size">The size of the face that it crosses.</param>
/// <param name="flashInterval">Seconds between two crossings.</param>
/// <param name="roundObject">The streak is tallest in the middle and vanishes at the sides.</param>
public sealed class FlashingObject(Vector2 size, float flashInterval = 3, bool roundObject = false) : Component
{
    private const float CrossingSeconds = 1.5f;

    private Sprite flashSprite = null!;

    /// <summary>The distance from the middle to where the streak is wholly hidden.</summary>
    private float Reach => (size.X + flashSprite.Bounds.Width) / 2;

    private string TweenKey => $"flashingObj{Id}";

    protected override void OnCreated()
    {
        flashSprite = Node.AddSprite(Skin.Shine);
        flashSprite.Scale = new Vector2(size.Y / flashSprite.Height);
        flashSprite.Material = Root.UIAdditiveAtlasMaterial;
        flashSprite.Alpha = 0.45f;
        var maskSize = 2 * flashSprite.Bounds.Size;
        Node.AddPart(
            new Mask
            {
                Target = flashSprite.Node,
                Size = maskSize,
                Anchor = Anchor.MiddleRight,
            },
            -size.X / 2
        );
        Node.AddPart(
            new Mask
            {
                Target = flashSprite.Node,
                Size = maskSize,
                Anchor = Anchor.MiddleLeft,
            },
            size.X / 2
        );
    }

    protected override void OnEnabled()
    {
        flashSprite.Node.LocalX = -Reach;
        Tweens
            .Sequence(this)
            .AppendWait(flashInterval)
            .Append(
                Tweens.MoveLocal(flashSprite.Node, Reach * Vector3.UnitX, CrossingSeconds, Axes.X).Eased(Ease.InOutQuad)
            )
            .Named(TweenKey)
            .Loop(Tween.Endless, Loops.Restart);
    }

    protected override void OnUpdate()
    {
        if (roundObject)
            flashSprite.Node.Scale = new Vector2(1, Math.Clamp(1 - MathF.Abs(flashSprite.Node.LocalX / Reach), 0, 1));
    }

    protected override void OnDisabled() => Tweens.Kill(TweenKey);
}
