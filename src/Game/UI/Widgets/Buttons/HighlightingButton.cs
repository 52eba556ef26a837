namespace Torvel;

/// <summary>Lays a brightening copy of a button's face over it while the touch item of its node is held.</summary>
/// <param name="buttonSprite">The face; by default the first sprite on or below the node.</param>
public sealed class HighlightingButton(Sprite? buttonSprite = null) : Component
{
    /// <summary>The z of the glowing copy, counted from the face.</summary>
    public const float Depth = -0.01f;

    private const float FadeSeconds = 0.25f;

    /// <summary>At full strength the copy would burn pale faces out to white.</summary>
    private const float Strength = 0.45f;

    private Sprite? additionalButtonSprite;

    private Sprite Face => buttonSprite ??= Node.Find<Sprite>()!;

    protected override void OnCreated()
    {
        var button = Node.Get<TouchItem>()!;
        button.Down += LightUp;
        button.Up += FadeOut;
        Face.PictureChanged += CopyPicture;
    }

    // Not at once: the tree is in the middle of being switched off.
    protected override void OnDisabled()
    {
        if (additionalButtonSprite != null)
            Root.FrameDelayedCall($"hb{Id}", GiveCopyBack);
    }

    private void LightUp()
    {
        // An earlier handler of the press may have closed the screen.
        if (!IsOn)
            return;

        var copy = additionalButtonSprite ?? BorrowCopy();
        Tweens.Kill(copy);
        Tweens.Fade(copy, 1, FadeSeconds).Unscaled();
    }

    private void FadeOut()
    {
        if (additionalButtonSprite is not { } copy)
            return;

        Tweens.Kill(copy);
        Tweens.Fade(copy, 0, FadeSeconds).Unscaled().Completed(GiveCopyBack);
    }

    private Sprite BorrowCopy()
    {
        var copy = additionalButtonSprite = Root.Pool.GetNextDynamicSprite();
        copy.Node.SetParent(Face.Node, keepWorld: false);
        copy.Node.LocalPosition = new Vector3(0, 0, Depth);
        copy.Scale = Face.Scale;
        copy.FlipX = Face.FlipX;
        copy.Color = Face.Color * Colors.Grey(Strength, alpha: 0);
        CopyPicture();
        return copy;
    }

    private void CopyPicture()
    {
        additionalButtonSprite?.Set(Face.Collection, Face.Picture);
        additionalButtonSprite?.Material = Root.UIAdditiveAtlasMaterial;
    }

    private void GiveCopyBack()
    {
        if (additionalButtonSprite is not { } copy)
            return;

        additionalButtonSprite = null;
        Root.Pool.FinishUsingSprite(copy);
    }
}
