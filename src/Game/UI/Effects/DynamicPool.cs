namespace Torvel;

/// <summary>
/// Lends out sprites, texts and emitters for short effects. The borrower may move, re-parent, colour and animate them;
/// giving one back ends its tweens and restores its defaults.
/// </summary>
public sealed partial class DynamicPool : Component
{
    private const int RingSize = 10;

    /// <summary>
    /// Real seconds for which an emitter that was given back stays busy, so that its trail can die out.
    /// </summary>
    private const float TrailSeconds = 7.5f;

    private readonly HashSet<Component> activePoolItems = [];
    private readonly Dictionary<ParticlesTypes, EffectRing<ParticleEmitter>> particles = [];
    private readonly List<Routine> flights = [];
    private EffectRing<Sprite> sprites = null!;
    private EffectRing<TiledSprite> tiledSprites = null!;
    private EffectRing<CustomTextMesh> texts = null!;

    public enum ParticlesTypes
    {
        /// <summary>The trail of a flying coin, diamond, skull or ingredient.</summary>
        Currency,

        /// <summary>The burst on a buy button.</summary>
        UpgradeButton,
    }

    /// <summary>How many objects are lent out.</summary>
    public int InUse => activePoolItems.Count;

    public Sprite GetNextDynamicSprite() => Lend(sprites);

    /// <summary>A sprite that shows a picture at a local place below a parent.</summary>
    public Sprite GetNextDynamicSprite(string picture, Node parent, Vector3 localPosition = default)
    {
        var sprite = Lend(sprites);
        sprite.Show(picture);
        Hang(sprite, parent, localPosition);
        return sprite;
    }

    public TiledSprite GetNextDynamicTiledSprite() => Lend(tiledSprites);

    public CustomTextMesh GetNextDynamicText() => Lend(texts);

    public ParticleEmitter GetNextDynamicParticles(ParticlesTypes type)
    {
        var emitter = Lend(particles[type]);
        emitter.Clear();
        emitter.Emitting = true;
        return emitter;
    }

    /// <summary>
    /// Shows the burst of a purchase at a local place below a parent. Its emitter comes back by itself.
    /// </summary>
    public void PlayUpgradeBurst(Node parent, Vector3 localPosition = default)
    {
        var emitter = GetNextDynamicParticles(ParticlesTypes.UpgradeButton);
        Hang(emitter, parent, localPosition);
        emitter.Emit();
        TakeBackAfter(emitter, EffectLooks.BurstSeconds);
    }

    public void FinishUsingSprite(Sprite sprite)
    {
        TakeBack(sprite);
        sprite.Scale = Vector2.One;
        sprite.FlipX = false;
        sprite.Color = Color.White;
    }

    public void FinishUsingTiledSprite(TiledSprite tiledSprite) => FinishUsingSprite(tiledSprite);

    public void FinishUsingText(CustomTextMesh text)
    {
        TakeBack(text);
        text.SetBig(false);
        text.SetShadow(true);
        text.FontSize = CustomTextMesh.NormalSize;
        var mesh = text.TextMeshComponent;
        mesh.Color = Color.White;
        mesh.Anchor = Anchor.MiddleCenter;
        mesh.MaxWidth = mesh.WrapWidth = 0;
    }

    /// <summary>Stops the emitter, and takes it back when its particles have had time to die out.</summary>
    public void FinishUsingParticles(ParticleEmitter emitter, bool forceFinishNow = false)
    {
        emitter.Emitting = false;
        if (forceFinishNow)
        {
            Tweens.Kill(StopKey(emitter));
            TakeBack(emitter);
        }
        else if (!Tweens.Exists(StopKey(emitter)))
        {
            TakeBackAfter(emitter, TrailSeconds);
        }
    }

    /// <summary>Takes everything back at once, before the scene that it hangs in is destroyed.</summary>
    public void CleanUp()
    {
        flights.ForEach(flight => flight.Stop());
        foreach (var item in activePoolItems.ToArray())
        {
            if (item is Sprite sprite)
                FinishUsingSprite(sprite);
            else if (item is CustomTextMesh text)
                FinishUsingText(text);
            else
                FinishUsingParticles((ParticleEmitter)item, forceFinishNow: true);
        }
    }

    /// <summary>Runs a routine that lasts until its own end or the next <see cref="CleanUp"/>.</summary>
    internal Routine RunFlight(IEnumerator<Wait> steps)
    {
        var flight = StartRoutine(steps);
        flights.RemoveAll(other => !other.IsRunning);
        flights.Add(flight);
        return flight;
    }

    internal static void Hang(Component item, Node parent, Vector3 localPosition)
    {
        item.Node.SetParent(parent, keepWorld: false);
        item.Node.LocalPosition = localPosition;
    }

    protected override void OnCreated()
    {
        sprites = new(RingSize, () => Create("DynamicSprite", new Sprite()));
        tiledSprites = new(RingSize, () => Create("DynamicTSprite", new TiledSprite()));
        texts = new(RingSize, () => Create("DynamicText", new CustomTextMesh()));
        particles[ParticlesTypes.Currency] = new(
            RingSize,
            () => Create("DynamicParticles", new ParticleEmitter(EffectLooks.Trail))
        );
        particles[ParticlesTypes.UpgradeButton] = new(2, CreateBurst);
    }

    /// <summary>A purchase may be a step of a lesson, which stops game time.</summary>
    private ParticleEmitter CreateBurst()
    {
        var emitter = Create("DynamicParticles", new ParticleEmitter(EffectLooks.Burst));
        emitter.Node.Add(new ParticlesExtension(emitter));
        return emitter;
    }

    private static string StopKey(ParticleEmitter emitter) => $"{emitter.Id}particlesStop";

    private T Create<T>(string kind, T item)
        where T : Component
    {
        var node = Node.AddChild($"{kind}{item.Id}");
        node.Active = false;
        return node.Add(item);
    }

    private T Lend<T>(EffectRing<T> ring)
        where T : Component
    {
        var item = ring.Next(activePoolItems);
        activePoolItems.Add(item);
        item.Node.Active = true;
        return item;
    }

    private void TakeBackAfter(ParticleEmitter emitter, float seconds) =>
        Tweens
            .Call(seconds, () => FinishUsingParticles(emitter, forceFinishNow: true))
            .Named(StopKey(emitter))
            .Unscaled();

    private void TakeBack(Component item)
    {
        var node = item.Node;
        Tweens.Kill(node);
        node.Active = false;
        node.SetParent(Node, keepWorld: false);
        node.LocalRotation = 0;
        node.Scale = Vector2.One;
        activePoolItems.Remove(item);
    }
}
