namespace Torvel;

// The effects that exist once: a new burst moves its emitter, a new flash or blast takes the place of a running one.
public sealed partial class GameplayMiniPool
{
    private const float FlashSeconds = 2;
    private const float AuraSeconds = 9;
    private const float AuraScale = 100;

    private readonly List<ParticleEmitter> emitters = [];
    private readonly Dictionary<DragonHelperTypes, ParticleEmitter> dragonsParticlesDictionary = [];

    /// <summary>The way from a foe's centre towards the hero, so that the star leaves its face free.</summary>
    private static readonly Vector3 ImpactOffset = new(-.4f, .2f, -.01f);

    private ParticleEmitter greenBloodParticles = null!;
    private ParticleEmitter impactParticles = null!;
    private ParticleEmitter powerupUseParticles = null!;
    private ParticleEmitter playerLevelUpgradeParticles = null!;
    private ParticleEmitter auraParticles = null!;
    private Sprite aura = null!;
    private SlicedSprite flash = null!;

    public void CreateGreenBlood(Vector3 position)
    {
        greenBloodParticles.BurstAt(position);
        impactParticles.BurstAt(position + ImpactOffset);
    }

    public void CreatePowerupUseEffect(Vector3 position) => powerupUseParticles.BurstAt(position);

    public void CreatePlayerUpgradeLevelEffect(Vector3 position) => playerLevelUpgradeParticles.BurstAt(position);

    /// <summary>Nothing for a dragon that has no burst.</summary>
    public void CreateDragonFireballParticles(DragonHelperTypes casterType, Vector3 position) =>
        dragonsParticlesDictionary.GetValueOrDefault(casterType)?.BurstAt(position);

    /// <summary>A steady stream, until it is switched off. The red dragon's is its breath.</summary>
    public void SetDragonFireballParticlesActive(DragonHelperTypes casterType, Vector3 position, bool active)
    {
        var stream = dragonsParticlesDictionary.GetValueOrDefault(casterType);
        if (active)
            stream?.ShowAt(position);
        stream?.Emitting = active;
    }

    /// <summary>Whitens the play field, which then shows through again.</summary>
    public void CreateFlashEffect()
    {
        Tweens.Kill(flash);
        flash.Color = Color.White;
        flash.Node.Active = true;
        Tweens.Fade(flash, 0, FlashSeconds).Eased(Ease.OutCubic).Completed(() => flash.Node.Active = false);
    }

    public void EndFlashEffect() => Tweens.Complete(flash);

    /// <summary>The ring spreads in real time, also while the game stands still.</summary>
    public void CreatePlayerAuraExplosion(Vector3 position)
    {
        Tweens.Kill(aura.Node);
        aura.Node.Position = position;
        aura.Node.Scale = Vector2.Zero;
        aura.Node.Active = true;
        Tweens
            .Scale(aura.Node, new Vector2(AuraScale), AuraSeconds)
            .Eased(Ease.OutCubic)
            .Unscaled()
            .Completed(() => aura.Node.Active = false);
        auraParticles.BurstAt(position);
    }

    public void EverySecondUpdate()
    {
        foreach (var emitter in emitters)
            emitter.HideWhenSpent();
    }

    protected override void OnCreated()
    {
        greenBloodParticles = AddEmitter(Node, "GreenBlood", EnemyParticles.GreenBlood);
        impactParticles = AddEmitter(Node, "Impact", EnemyParticles.Impact);
        powerupUseParticles = AddEmitter(Node, "PowerupUse", HeroParticles.PowerupUse);
        playerLevelUpgradeParticles = AddEmitter(Node, "LevelUp", HeroParticles.LevelUp);
        auraParticles = AddEmitter(Node, "AuraBurst", HeroParticles.AuraBlast);

        var dragons = Node.AddChild("DragonsParticles");
        foreach (var (dragon, look) in DragonParticles.Hits)
            dragonsParticlesDictionary[dragon] = AddEmitter(dragons, dragon.ToString(), look);

        aura = Node.AddChild("Aura").Add(Node.FieldSprite("aura"));
        flash = Node.AddChild("Flash", z: (float)DynamicZDepth.FX1).Add(new SlicedSprite(Root.UIAtlas, "whiteSquare"));
        aura.Node.Active = flash.Node.Active = false;
    }

    private ParticleEmitter AddEmitter(Node parent, string name, ParticleLook look)
    {
        emitters.Add(parent.AddEmitter(name, look));
        return emitters[^1];
    }

    private void FitFlash(Node root, Rect actionArea)
    {
        flash.Node.Position = root.Position with { Z = flash.Node.Z };
        var pixels = new Vector2(Screen.Width, actionArea.Height) * Viewport.PixelsPerUnit;
        flash.Size = new Vector2(MathF.Ceiling(pixels.X), MathF.Ceiling(pixels.Y));
    }
}
