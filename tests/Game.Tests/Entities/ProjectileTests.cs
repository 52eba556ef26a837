/*
 * Launches projectiles of the various kinds and counts what they report. The Launch helper
 * subscribes to each shot and gathers its reports in two shared fields: contacts for what was hit
 * and ends for how often a shot was destroyed. Tests then run the game, or call InfrequentUpdate
 * themselves, and compare both.
 */
using static Torvel.Constants.OtherObjects.ProjectileTypes;

namespace Torvel.Tests;

public sealed class ProjectileTests : ProvingGroundFixture
{
    private static readonly Vector2 Dragon = new(-4, 4);

    /// <summary>
    /// An entry is null when a shot reports a contact without an enemy, as a bomb does on an empty
    /// road.
    /// </summary>
    private readonly List<Node?> contacts = [];
    private int ends;

    /// <summary>
    /// NUnit keeps one instance for the whole class by default, so counts would otherwise carry
    /// over to the next test.
    /// </summary>
    [SetUp]
    public void Forget()
    {
        contacts.Clear();
        ends = 0;
    }

    [Test]
    public void Every_kind_but_the_cannonball_ends_once_on_an_empty_road([Values] ProjectileTypes type)
    {
        var shot = Launch(type, Dragon, type == DragonFireball ? DragonHelperTypes.PurpleInitial1 : default, new(3, 1));
        Assert.That(shot.GetBounds().Width, Is.Positive);
        Game.Run(15);
        Assert.That(ends, Is.EqualTo(type == Cannonball ? 0 : 1));
        // The array holds one null for the bomb and the asteroid, which go off without an enemy,
        // and is empty for the other kinds.
        Assert.That(contacts, Is.EqualTo(new Node?[type is SkeletonBomb or PhoenixAsteroid ? 1 : 0]));
    }

    [Test]
    public void Every_dragons_shot_hits_what_it_was_aimed_at()
    {
        var target = Field.Spawn(2, MonsterTypes.Strong, stepped: false);
        var dragons = Enum.GetValues<DragonHelperTypes>().Where(ProjectileController.HasShot).ToList();
        foreach (var dragon in dragons)
            Launch(DragonFireball, Dragon, dragon, target.GetCenterPosition().AsVector2());
        Game.Run(3);
        // Thirteen dragons have a shot. The number is fixed, so a dragon that gains or loses its
        // shot must be counted here as well.
        Assert.That(contacts, Has.Count.EqualTo(13).And.All.EqualTo(target.Node));
        Assert.That(ends, Is.EqualTo(13));
    }

    [TestCase(false, 0f)] // level with the start
    [TestCase(false, .5f)]
    [TestCase(false, -.05f)] // reached within a frame
    [TestCase(true, 9f)]
    public void A_target_out_of_reach_gets_a_plain_throw(bool lobbed, float height)
    {
        var flight = DragonProjectileTrajectoryData.CalculateBasedOnY(0, 0, 4, height, lobbed);
        // All four cases fall back to the same flight, with a sideways speed of 8 and a T of 0.
        Assert.That((flight.Velocity0.X, flight.T), Is.EqualTo((8f, 0f)));
    }

    [Test]
    public void A_shot_aimed_straight_down_ends_too()
    {
        // Start and target share their X, so the sideways distance is 0 and can't be used to work
        // out a flight time.
        Launch(DragonFireball, Dragon, DragonHelperTypes.RedFire3, Dragon with { Y = 1 });
        Game.Run(3);
        Assert.That(ends, Is.EqualTo(1));
    }

    [TestCase(Cannonball, 20f, 1)]
    [TestCase(Arrow, 0f, 0)]
    public void At_rest_a_cannonball_is_a_trap_and_an_arrow_harmless(ProjectileTypes type, float wait, int hits)
    {
        var shot = Launch(type, new(-5, 1));
        // Waits until the shot is nearly down, then a little longer for it to settle, before a
        // monster appears on top of it. The cannonball still strikes after 20 seconds; the arrow
        // ends without a contact.
        Game.RunUntil(() => shot.Node.Y <= Field.Ground + .3f, seconds: 3);
        Game.Run(wait + .15f);
        Field.Spawn(shot.Node.X, stepped: false);
        Game.Run(1.2f);
        Assert.That((contacts.Count, ends), Is.EqualTo((hits, 1)));
    }

    [Test]
    public void A_bomb_at_rest_still_goes_off([Values] bool tapped)
    {
        var bomb = Launch(SkeletonBomb, new(Screen.Right, Field.Ground));
        bomb.LinkedInvisibleButton = Field.Pool.GetInvisibleButtonFromPool();
        bomb.LinkedInvisibleButton.SetData(Vector2.One, bomb.Node);
        Game.Run(1);
        Assert.That(ends, Is.Zero);
        if (tapped)
            Game.Press(bomb.Node.Position.AsVector2());
        // A tap sets the bomb off almost at once. Left alone it goes off by itself, within 4.05
        // seconds of its launch.
        Game.Run(tapped ? .05f : 3.05f);
        Assert.That((contacts.Count, ends), Is.EqualTo((1, 1)));
    }

    [TestCase(VikingAxe, 3)]
    [TestCase(GreyHurricane, 3)]
    [TestCase(RoyalRuby, 1)]
    [TestCase(HydraDagger, 1)]
    public void What_flies_through_an_enemy_spares_it_for_a_while(ProjectileTypes type, int hitsInSixChecks)
    {
        // The shot starts inside the enemy and is checked by hand, so it touches it in all six
        // checks. Axe and hurricane may strike again after a pause, the ruby strikes once, and the
        // dagger ends with its first hit.
        var shot = Launch(type, Field.Spawn(0, stepped: false).GetCenterPosition().AsVector2());
        for (var check = 0; check < 6; check++)
            shot.InfrequentUpdate();
        Assert.That((contacts.Count, ends), Is.EqualTo((hitsInSixChecks, type == HydraDagger ? 1 : 0)));
    }

    [Test]
    public void The_horse_throws_poison_back_to_the_top_of_the_screen()
    {
        AddHorse();
        var drop = Launch(PoisonDrop, new(0, 1));
        var top = 0f;
        for (var frame = 0; frame < 90; frame++, Game.Step())
            top = MathF.Max(top, drop.Node.Y);
        // Starting at a height of 1, the drop can get near the top only by being thrown back.
        Assert.That(top, Is.EqualTo(Screen.Top).Within(.5f));
    }

    [Test]
    public void A_projectile_that_is_used_again_shows_nothing_of_its_last_flight()
    {
        var shot = Launch(DragonFireball, Dragon, DragonHelperTypes.YellowFat2, new(3, 1));
        var sprite = shot.Node.FindAll<Sprite>().Single(part => part.Picture == "dragon02_attack");
        shot.SetType(Arrow);
        // Spoils the sprite while the projectile is an arrow; turning it into a fireball again
        // must make the picture fully visible.
        sprite.Alpha = 0;
        shot.SetType(DragonFireball);
        shot.SetDragonFireballData(default, DragonHelperTypes.YellowFat2);
        Assert.That((sprite.Picture, sprite.Alpha), Is.EqualTo(("dragon02_attack", 1f)));
    }

    /// <summary>
    /// Subscribes after the launch, so contacts and ends count only what happens from then on.
    /// Several shots add to the same counts.
    /// </summary>
    private ProjectileController Launch(
        ProjectileTypes type,
        Vector2 from,
        DragonHelperTypes caster = default,
        Vector2 target = default
    )
    {
        var shot = Field.Launch(type, from, caster, target);
        shot.OnEnemyContacted += (_, enemy) => contacts.Add(enemy);
        shot.OnDestroy += _ => ends++;
        return shot;
    }
}
