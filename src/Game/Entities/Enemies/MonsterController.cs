namespace Torvel;

/// <summary>
/// An ordinary or strong monster. It walks up to the hero or queues behind its neighbour, and is used again for a
/// later spawn once the callback of its last hit has run.
/// </summary>
public sealed partial class MonsterController : EnemyController
{
    private const float GapToHero = .7f;
    private const float SpeechSeconds = 3;
    private const int Variants = 6;

    private static readonly Sounds[] SpeechSounds =
    [
        Sounds.MonsterSpeech1,
        Sounds.MonsterSpeech2,
        Sounds.MonsterSpeech3,
        Sounds.MonsterSpeech4,
        Sounds.MonsterSpeech5,
    ];

    private SpeechBubble bubble = null!;
    private IRoadHero? player;
    private float speakCounter;

    public MonsterTypes Type { get; private set; }

    /// <summary>The neighbour nearer to the hero. The gameplay controller keeps the chain.</summary>
    public MonsterController? ActiveMonsterToTheLeft { get; set; }

    /// <summary>A dead monster keeps this link: the hypnotized run goes along it.</summary>
    public MonsterController? ActiveMonsterToTheRight { get; set; }

    public bool IsSpeaking { get; private set; }

    /// <summary>A new monster on a node of its own, for the pool.</summary>
    public static MonsterController Build(GameEngine engine) =>
        new Node(engine, "Monster") { Tag = Constants.Tags.MONSTER }.Add(new MonsterController());

    /// <summary>The factor on a level's health. The grouping is part of the rule, since it decides the rounding.</summary>
    public static float HealthFactor(float kingdomHealthMultiplier, int bossLevel, int hardenOverTimeBossCounter)
    {
        var hardening = HealthRules.HardeningFactor(Balance, hardenOverTimeBossCounter);
        var stretch = Balance.MonstersHealthIncrementMultiplier * ((bossLevel - 1) % Balance.MegaBossRushInterval) + 1;
        return Balance.GlobalMonstersHealthMultiplier * (hardening * (stretch * kingdomHealthMultiplier));
    }

    /// <summary>Sets it up for a spawn, without neighbours: link it afterwards.</summary>
    public void Init(
        float xPosition,
        float monsterZCounter,
        IRoadHero player,
        MonsterTypes newType,
        int monstersLevel,
        int environmentType,
        bool spawnDamagedPotionApplied,
        BigInteger strongMonsterHealthMultiplier,
        float kingdomHealthMultiplier,
        int bossLevel,
        int hardenOverTimeBossCounter
    )
    {
        this.player = player;
        Type = newType;
        ActiveMonsterToTheLeft = ActiveMonsterToTheRight = null;
        ResetBody(xPosition, monsterZCounter);
        Node.Layer = Constants.Layers.ENEMIES;

        var levelHealth = Balance.GetMonsterHealth(monstersLevel);
        SetHealth(
            newType == MonsterTypes.Strong ? levelHealth * strongMonsterHealthMultiplier : levelHealth,
            HealthFactor(kingdomHealthMultiplier, bossLevel, hardenOverTimeBossCounter),
            spawnDamagedPotionApplied
        );

        SetEnvironmentType(environmentType);
        var visualScale = Chance.Range(.9f, 1);
        Sprite.Scale = new Vector2(visualScale);
        FitToPicture(Sprite.FullBounds.Center.X, visualScale);
        ClearPoisonAndFire();
        StopSpeaking(immediate: true);
    }

    public void SetEnvironmentType(int environmentType) =>
        Sprite.Set(
            Engine.Resources.Sprites("MonstersAtlas"),
            Type == MonsterTypes.Strong
                ? $"fat_{environmentType:00}"
                : $"monster_{environmentType:00}_{Chance.Range(1, Variants + 1):00}"
        );

    public override EnemyTypes GetEnemyType() =>
        Type == MonsterTypes.Strong ? EnemyTypes.StrongMonster : EnemyTypes.Monster;

    /// <summary>Nothing calls it.</summary>
    public Rect GetUntrimmedBounds() => Sprite.FullBounds;

    public void CustomUpdate()
    {
        if (Time.Delta == 0 || player is null)
            return;

        Speed = new Vector2(WalkingSpeed(player), StepHop());
        Move(Speed);
    }

    public void InfrequentUpdate()
    {
        MatchWalkToSpeed();
        StepSpeech();
        StepPoison();
        HideSpentPoison();
        FireComponent.InfrequentUpdate();
    }

    /// <summary>Moves it left with the world while the hero runs.</summary>
    public void PlayerTranslate(float playerSpeedX) => Node.LocalX -= RoadSpeed.ToStep(playerSpeedX);

    public void Speak(string text)
    {
        IsSpeaking = true;
        speakCounter = SpeechSeconds;
        bubble.Show(text);
        Sound.PlaySound(SpeechSounds.AnyOne());
    }

    public void StopSpeaking(bool immediate)
    {
        IsSpeaking = false;
        speakCounter = 0;
        bubble.Hide(immediate);
    }

    protected override void OnCreated()
    {
        BuildBody(boss: false, () => OnHorseContactedWhenDead?.Invoke(this));
        bubble = new SpeechBubble(Node);
    }

    // A monster born without health could be neither hit nor removed, and would block the road for ever.
    private void SetHealth(BigInteger baseHealth, float factor, bool damaged)
    {
        InitialHealth = BigInteger.Max(Utils.MultiplyBigIntegerByFloat(baseHealth, factor), 1);
        Health = damaged
            ? BigInteger.Max(Utils.MultiplyBigIntegerByFloat(InitialHealth, Chance.Range(.25f, .75f)), 1)
            : InitialHealth;
    }

    private float WalkingSpeed(IRoadHero hero)
    {
        var room = ActiveMonsterToTheLeft is { } neighbour
            ? Node.X - neighbour.Node.X - neighbour.GetCollider().Size.X
            : Node.X - GetCollider().Size.X / 2 - hero.GetFirstCollidingPoint(false).X - GapToHero;
        if (RoadSpeed.Compare(room, 0) == 0)
            return 0;

        // While the hero runs, the scrolling of the world makes up the other half.
        var pace = Balance.MonsterSpeed * (hero.IsIdle ? 2 : 1);
        var hasRoomForStep = room > 0 && RoadSpeed.Compare(room - RoadSpeed.ToStep(pace), 0) >= 0;
        return hasRoomForStep ? -pace : RoadSpeed.FromStep(-room);
    }

    private void StepSpeech()
    {
        if (!IsSpeaking)
            return;

        if (speakCounter <= 0)
            StopSpeaking(immediate: false);
        else
            speakCounter -= INFREQUENT_UPDATE_STEP;
    }
}
