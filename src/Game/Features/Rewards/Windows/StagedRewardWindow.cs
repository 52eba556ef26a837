namespace Torvel;

/// <summary>
/// A reward that is staged over the whole screen, on game time. Its scenery fades in and out in place of the usual zoom,
/// and a tap anywhere takes the reward.
/// </summary>
public abstract class StagedRewardWindow : UIWindowBase
{
    protected const float FadeSeconds = 0.25f;

    private const float SceneryDepth = 5;
    private const float RaysSecondsPerTurn = 60;

    private readonly List<Sprite> background = [];
    private readonly List<ParticleEmitter> bursts = [];
    private TouchItem okButton = null!;

    /// <summary>The reward is shown and hasn't been taken. At other times the window swallows all taps.</summary>
    public bool AwaitsTap
    {
        get => Node.Active && okButton.Enabled;
        protected set => okButton.Enabled = value;
    }

    public override void Init(float containerLocalPositionY)
    {
        base.Init(containerLocalPositionY);
        Container.Scale = Vector2.One;
    }

    /// <summary>The scene has faded by then.</summary>
    public override void HideContainer(Action? callback) => callback?.Invoke();

    protected abstract void HandleOkButtonOnClick();

    /// <summary>The two farthest layers: one that fills the screen, and rays that turn before it.</summary>
    protected void AddBackdrop(SpriteCollection pictures, string fill, string rays, float raysY)
    {
        var farthest = AddLayer(pictures, fill, 0, 0);
        farthest.Scale = Screen.Size / farthest.Bounds.Size;
        AddLayer(pictures, rays, 0, raysY).Node.Spin(RaysSecondsPerTurn);
    }

    protected Sprite AddLayer(SpriteCollection pictures, string picture, float x, float y)
    {
        background.Add(Container.AddSprite(pictures, picture, x, y, SceneryDepth));
        return background[^1];
    }

    protected void AddBursts(float y, params ParticleLook[] looks) =>
        bursts.AddRange(looks.Select(look => Container.AddPart(new ParticleEmitter(look), y: y, z: 2)));

    protected void AddOkButton(float z)
    {
        okButton = Container.AddTouchArea("OkButton", Screen, z);
        okButton.Clicked += HandleOkButtonOnClick;
    }

    /// <summary>The particles burst out, and trickle on until the scene is struck.</summary>
    protected void Burst()
    {
        foreach (var burst in bursts)
        {
            burst.Emitting = true;
            burst.Emit();
        }
    }

    /// <summary>Takes no more taps, lets the particles die out and fades the scenery; the caller adds its own exits.</summary>
    protected Sequence StrikeScene()
    {
        AwaitsTap = false;
        foreach (var burst in bursts)
        {
            burst.ScaleLife(0.1f);
            burst.Emitting = false;
        }
        return Tweens.Sequence(this).Insert(0, FadeBackground(from: 1, to: 0));
    }

    protected Tween FadeBackground(float from, float to) =>
        Tweens.Value(null, () => from, SetBackgroundAlpha, to, FadeSeconds).Eased(Ease.InQuad);

    protected void SetBackgroundAlpha(float alpha) => background.ForEach(layer => layer.Alpha = alpha);
}
