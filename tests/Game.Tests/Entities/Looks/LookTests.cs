/*
 * Builds the looks of hero, foes, dragons and props on a bare stage and plays their clips, without
 * a window or the rest of the game. SetUp makes a fresh engine with one scene for each test, and
 * the tests add looks to its stage. Pose takes a snapshot of the sprites, which lets two moments
 * be compared.
 */
namespace Torvel.Tests;

public sealed class LookTests
{
    private GameEngine engine = null!;
    private Node stage = null!;

    [SetUp]
    public void SetUp()
    {
        var content = Path.Combine(AppContext.BaseDirectory, "Content");
        engine = new GameEngine(new NoWindow(), new EngineOptions(content, null, 1, TimeProvider.System));
        stage = new Node(engine, "Stage");
        engine.Scenes.Define(0, _ => [stage]);
        engine.Scenes.Load(0);
        engine.Step();
    }

    [TearDown]
    public void TearDown() => engine.Dispose();

    [Test]
    public void Every_look_finds_its_pictures_and_every_clip_its_joints()
    {
        _ = new HeroLook(stage.AddChild("Hero"));
        _ = new HeroLook(stage.AddChild("Preview"), mounted: false);
        _ = new GhostSwordLook(stage.AddChild("Ghost"));
        _ = new CannonLook(stage.AddChild("Cannon"));
        _ = new GoldenDragonLook(stage.AddChild("Golden"));
        _ = new TreasureHorseLook(stage.AddChild("Horse"), mirror: false);
        _ = new TreasureHorseLook(stage.AddChild("Mirror"), mirror: true);
        _ = new FoeLook(stage.AddChild("Foe"), boss: false);
        // Dragons that can't be upgraded aren't in the list, so the first spider is added to it.
        foreach (var type in DRAGON_HELPER_TYPES_UPGRADABLE_ONLY.Append(DragonHelperTypes.SpiderInitial))
            _ = new DragonLook(stage.AddChild("Dragon"), type);

        // The looks must all be built before this search, as it finds only animators already under
        // the stage. Each clip is stepped once, so that its joints are really moved.
        foreach (var animator in stage.FindAll<Animator>())
        foreach (var clip in animator.ClipNames)
        {
            animator.Play(clip);
            engine.Step();
            Assert.That(animator.IsPlaying, $"{clip} of {animator.Node}");
        }
    }

    [Test]
    public void A_clip_cut_short_leaves_no_limb_or_slash_behind(
        [Values("Kick01", "Kick02", "Kick03", "NewSword")] string clip
    )
    {
        var hero = new HeroLook(stage);
        hero.Animator.Play("Walk");
        var walking = Pose();

        hero.Animator.Play(clip, at: .25f);
        Assert.That(Pose(), Is.Not.EqualTo(walking));
        // Walk starts from its beginning again, so whatever differs from the first snapshot was
        // left by the clip that was cut short.
        hero.Animator.Play("Walk");

        Assert.That(Pose(), Is.EqualTo(walking));
    }

    [Test]
    public void The_horse_gallops_on_while_the_hero_strikes()
    {
        var hero = new HeroLook(stage);
        var leg = hero.Container.Child($"Horse/{HorseClips.FrontLeg.Path}")!;
        var turns = new HashSet<float>();
        for (var frame = 0; frame < 10; frame++)
        {
            hero.SetPace(1);
            // The strike is started anew in each frame, yet the horse's leg must go on. The set
            // reaches ten only if no angle comes twice.
            hero.Animator.Play("Kick01");
            engine.Step();
            turns.Add(leg.LocalRotation);
        }

        Assert.That(turns, Has.Count.EqualTo(10));
    }

    [TestCase(false, 2.3f)]
    [TestCase(true, 4.6f)]
    public void Every_fall_starts_at_rest_and_ends_below_the_screen(bool boss, float tallestBody)
    {
        const float road = .54f;
        var falls = new FoeLook(stage.AddChild("Foe", y: road), boss).FallAnimator;
        for (var number = 1; number <= FoeClips.FallCount; number++)
        {
            falls.Play(FoeClips.Fall(number));
            // Play itself must already set the first pose, before any step: the joint lies exactly
            // on its parent, so a body doesn't jump when it starts to fall.
            Assert.That(falls.Node.WorldMatrix, Is.EqualTo(falls.Node.Parent!.WorldMatrix), falls.Current);
            // The limit of 92 frames turns a clip that never ends into a failure instead of an
            // endless loop.
            for (var frame = 0; frame < 92 && falls.IsPlaying; frame++)
                engine.Step();

            Assert.That(falls.IsPlaying, Is.False, falls.Current);
            // The joint must end lower than the screen's edge by a whole body height, or the top
            // of the tallest foe would still show.
            Assert.That(falls.Node.Y, Is.LessThan(Viewport.World.Y - tallestBody), falls.Current);
        }
    }

    /// <summary>
    /// Alpha is part of the pose because a slash left visible may not have moved at all. Values are
    /// copied into a list, so a later frame can't change an earlier snapshot.
    /// </summary>
    private List<(Matrix3x2, float)> Pose() =>
        [.. stage.FindAll<Sprite>().Select(sprite => (sprite.Node.WorldMatrix, sprite.Alpha))];
}
