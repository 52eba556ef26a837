/*
 * Puts a hero before monsters and bosses at measured gaps and checks how he runs, whom he strikes
 * and how his damage adds up. BuildHero makes him and two bosses anew for each test and sends the
 * attacks of both the hero and his AutoAttackHelper to Record, which fills strikes. Strike makes
 * one attack by the hero himself, while the helper is called directly where its ghost sword is
 * tested. Equip and MonsterAhead build the gear and the monsters that a test needs.
 */
using static Torvel.Constants.Gameplay.EquipmentAffectedPropertyTypes;

namespace Torvel.Tests;

public sealed class HeroTests : StageFixture
{
    private readonly List<(Node[] Targets, BigInteger Damage, bool Critical, bool ByHero)> strikes = [];

    private PlayerController hero = null!;
    private BossController boss = null!;
    private BossController megaBoss = null!;

    /// <summary>
    /// One bit per boost, so that a test case can combine them: Spear | Potion is 5.
    /// </summary>
    [Flags]
    public enum Boosts
    {
        None = 0,
        Spear = 1,
        SuperSpear = 2,
        Potion = 4,
        Rage = 8,
        BoughtTriple = 16,
    }

    [SetUp]
    public void BuildHero()
    {
        // NUnit by default runs the tests of a fixture on one instance, so strikes of the test
        // before would still be in the list.
        strikes.Clear();
        hero = PlayerController.Create(Stage);
        hero.Init();
        hero.ChangeState(PlayerController.States.Run);
        hero.SyncLevel(1);
        hero.OnAttack += Record;
        hero.AutoAttackHelper.OnAttack += Record;
        boss = BossController.Build(Stage);
        boss.InitBoss(1, 100, alreadyRushedAtLeastOnce: false);
        megaBoss = BossController.Build(Stage);
        megaBoss.InitMegaBoss(1, 1, 100, alreadyRushedAtLeastOnce: false);
    }

    [Test]
    public void He_lands_exactly_before_a_monster_and_runs_on_when_it_is_gone()
    {
        var monster = MonsterAhead(0.85f);
        var steps = new List<float>();
        hero.NearestMonster = monster;
        // The hero closes the gap by moving the world, so the handler has to pass his speed on to
        // the monster. From 0.85 the steps of 0.08 and 0.07 leave 0.70: the second is cut short to
        // end exactly at his stopping distance, and a last call reports no movement.
        hero.OnWorldTranslate += () =>
        {
            steps.Add(RoadSpeed.ToStep(hero.Speed.X));
            monster.PlayerTranslate(hero.Speed.X);
        };

        Run(0.5f, () => hero.CustomUpdate(rageModeIsActive: false));
        Assert.That(steps, Is.EqualTo(new[] { 0.08f, 0.07f, 0 }).Within(0.0001f));
        Assert.That(hero.IsIdle);

        hero.NearestMonster = null;
        Run(0.1f, () => hero.CustomUpdate(rageModeIsActive: true));
        Assert.That(hero.Speed.X, Is.EqualTo(16));
    }

    [Test]
    public void The_world_does_not_move_while_time_stands_still()
    {
        var moves = 0;
        hero.OnWorldTranslate += () => moves++;
        // Run counts frames and not game time, so CustomUpdate is still called here and has to
        // hold the world by itself. SetStage puts the scale back to 1 for the next test.
        Time.Scale = 0;
        Run(0.1f, () => hero.CustomUpdate(rageModeIsActive: false));
        Assert.That(moves, Is.Zero);
    }

    /// <summary>
    /// One call moves him by at most one step. That is four boss steps in either direction, but a
    /// single one when he goes back before a living boss.
    /// </summary>
    [TestCase(5, true, 4)]
    [TestCase(-5, true, -1)]
    [TestCase(-5, false, -4)]
    public void He_hurries_unless_a_living_boss_pushes_him_back(float newX, bool bossIsAlive, int bossSteps)
    {
        hero.LerpLocalPositionTo(newX, minX: -5, maxX: 5, bossIsAlive, playerDefaultX: -5);
        Assert.That(hero.Node.X, Is.EqualTo(bossSteps * RoadSpeed.ToStep(Balance.BossSpeed)).Within(0.0001f));
    }

    /// <summary>
    /// The plain reach ends between 1.5 and 1.6. With the spear both monsters at 1.6 and 3 are
    /// struck, but only one of the pair at -1 and 3.2. A strike without targets is reported too,
    /// with an empty list, which is why Single holds for the count of 0.
    /// </summary>
    [TestCase(false, 1.5f, 1.55f, 1)]
    [TestCase(false, 1.6f, 3f, 0)]
    [TestCase(true, 1.6f, 3f, 2)]
    [TestCase(true, -1f, 3.2f, 1)]
    public void The_spear_reaches_twice_as_far_and_a_second_monster(bool spear, float first, float second, int targets)
    {
        hero.SetSpearModeActive(spear);
        hero.NearestMonster = MonsterAhead(first);
        // The second monster is found through this link from the nearest one, so it has to be set
        // by hand.
        hero.NearestMonster.ActiveMonsterToTheRight = MonsterAhead(second);
        Strike();
        Assert.That(strikes.Single().Targets, Has.Length.EqualTo(targets));
    }

    /// <summary>
    /// The reach is the same on both sides: -1.5 is struck and -1.6 is not. A boss that has not
    /// begun to rush is left alone even at 1.
    /// </summary>
    [TestCase(1.5f, true, true)]
    [TestCase(-1.5f, true, true)]
    [TestCase(-1.6f, true, false)]
    [TestCase(1f, false, false)]
    public void Only_a_rushing_boss_within_reach_is_struck(float gap, bool rushing, bool struck)
    {
        if (rushing)
            megaBoss.Rush();
        PlaceAhead(megaBoss, gap);
        Strike();
        Assert.That(strikes.Single().Targets.Contains(megaBoss.Node), Is.EqualTo(struck));
    }

    [Test]
    public void A_strike_plays_to_its_end_although_he_stops_meanwhile()
    {
        var rider = hero.Node.Find<AnimatorExtension>()!.Node.Get<Animator>()!;
        Strike();
        hero.ChangeState(PlayerController.States.Idle);
        Assert.That(rider.Current, Does.StartWith("Kick"));

        Game.Run(0.5f);
        // Idle is the Walk clip at speed 0, and it may only take over once the kick has played
        // out.
        Assert.That((rider.Current, rider.Speed), Is.EqualTo(("Walk", 0f)));
    }

    /// <summary>
    /// Boosts are summed, not multiplied: Spear | Potion is 2 + 10 = 12. The super spear does
    /// nothing alone but lifts the spear from 2 to 4. The artefact and dragon bonuses are taken
    /// from the base once, (0.25 + 0.5) * 1000 = 750, so that case gives 12750.
    /// </summary>
    [TestCase(Boosts.None, 1)]
    [TestCase(Boosts.Spear, 2)]
    [TestCase(Boosts.SuperSpear, 1)]
    [TestCase(Boosts.Spear | Boosts.SuperSpear, 4)]
    [TestCase(Boosts.Potion | Boosts.Rage, 15)]
    [TestCase(Boosts.BoughtTriple, 3)]
    [TestCase(Boosts.BoughtTriple | Boosts.Potion, 13)]
    [TestCase(Boosts.Spear | Boosts.Potion, 12)]
    public void Factors_add_up(Boosts boosts, int factor)
    {
        hero.SetSpearModeActive(boosts.HasFlag(Boosts.Spear));
        hero.SuperSpearPotionApplied = boosts.HasFlag(Boosts.SuperSpear);
        hero.Damage10XPotionApplied = boosts.HasFlag(Boosts.Potion);
        hero.RageModeApplied = boosts.HasFlag(Boosts.Rage);
        hero.DamageMultiplierFromIAPApplied = boosts.HasFlag(Boosts.BoughtTriple);
        // Set in every case, but it may count only while the flag above is on.
        hero.DamageMultiplierFromIAP = 3;
        hero.DamageBonusMultiplierFromArtefact = 0.25f;
        hero.TapDamageBonusMultiplierFromDragon = 0.5f;
        Assert.That((int)hero.ApplyEquipmentEffect(HeroDamage, 1000), Is.EqualTo(1000 * factor + 750));
    }

    /// <summary>
    /// Percentages of both items are added and taken from the initial value, not from the raised
    /// one: 10 + 20 percent of 1000 is 300, where 1007 would give 302. The tap percentage goes to
    /// hero damage alone. The potion lifts a critical chance of 10 to 50 but leaves 60 as it is,
    /// and the ring's 2 comes on top.
    /// </summary>
    [TestCase(HeroDamage, 1000, 1000 + 7 + 300 + 50)]
    [TestCase(FireDamage, 1000, 1000 + 9 + 300)]
    [TestCase(CriticalChance, 10, 50 + 2)]
    [TestCase(CriticalChance, 60, 60 + 2)]
    public void Equipment_adds_to_what_it_names(EquipmentAffectedPropertyTypes property, int initial, int total)
    {
        hero.Critical50PotionApplied = true;
        Equip(
            EquipmentTypes.Swords,
            new()
            {
                [HeroDamage] = 7,
                [AllDamagePercent] = 10,
                [TapDamagePercent] = 5,
            }
        );
        Equip(
            EquipmentTypes.Rings,
            new()
            {
                [FireDamage] = 9,
                [AllDamagePercent] = 20,
                [CriticalChance] = 2,
            }
        );
        Assert.That((int)hero.ApplyEquipmentEffect(property, initial), Is.EqualTo(total));
    }

    [Test]
    public void A_level_beyond_the_curve_counts_as_its_last()
    {
        hero.SyncLevel(Balance.TorvelDamageList.Count + 5);
        Assert.That(hero.GetActualDamage(PlayerController.FullDamage, false), Is.EqualTo(Balance.TorvelDamageList[^1]));
    }

    /// <summary>
    /// Split leaves the runs of misses. At 5 percent a hit is due after 100 / 5 = 20 misses, and in
    /// 5000 rolls a run of that length is all but certain to occur, so the longest is exactly 20.
    /// </summary>
    [TestCase(5, 20, 20)]
    [TestCase(0, 101, 5000)] // nothing is ever due
    public void Bad_luck_ends_when_a_critical_hit_is_due(int chance, int least, int most)
    {
        var roll = new CriticalHitRoll();
        var rolls = string.Concat(Enumerable.Range(0, 5000).Select(_ => roll.Next(chance) ? '!' : '.'));
        Assert.That(rolls.Split('!').Max(run => run.Length), Is.InRange(least, most));
    }

    [Test]
    public void The_ghost_sword_has_his_damage_but_not_his_critical_bonuses()
    {
        // The ring would make all 100 strikes critical, and the dragon's bonus would push a
        // critical one far beyond the upper bound below. Only the potion's factor of ten may show
        // in the damage.
        Equip(EquipmentTypes.Rings, new() { [CriticalChance] = 100 });
        hero.CriticalStrikeMultiplierBonusFromDragon = 1000;
        hero.Damage10XPotionApplied = true;
        hero.AutoAttackHelper.NearestMonster = MonsterAhead(3);
        Repeat(100, () => hero.AutoAttackHelper.Attack(hero, boss, megaBoss, playCriticalHitSound: false));

        var level = Balance.TorvelDamageList[0];
        Assert.That(strikes.Count(strike => strike.Critical), Is.InRange(4, 25));
        Assert.That(
            strikes.Select(strike => strike.Damage),
            Has.All.InRange(9 * level, 10 * level * Balance.BaseCriticalMultiplier)
        );
        Assert.That(strikes.Select(strike => strike.ByHero), Has.All.False);
    }

    /// <summary>
    /// The new sword must not replace the spear at once, so hero and ghost both show the spear
    /// until the mode ends. The "07" that Equip passes then turns up in the picture's name;
    /// saturation 1 is the hero's sword and 0 the ghost's.
    /// </summary>
    [Test]
    public void A_sword_equipped_in_spear_mode_shows_afterwards_and_the_ghost_stays_grey()
    {
        hero.AutoAttackHelper.SetActive(true);
        hero.SetSpearModeActive(true);
        Equip(EquipmentTypes.Swords, []);
        Assert.That(Game.Pictures.Count(picture => picture == HeroLook.Spear), Is.EqualTo(2));

        hero.SetSpearModeActive(false);
        var swords = hero.Node.FindAll<Sprite>().Where(sprite => sprite.Picture == "sword_07");
        Assert.That(swords.Select(sword => sword.Material.Saturation), Is.EqualTo(new[] { 1, 0 }));
    }

    /// <summary>
    /// The gap runs from edge to edge, with the hero at X 0. For colliders 1 and 2 wide and a gap
    /// of 1.5 the enemy stands at 0.5 + 1.5 + 1 = 3; a negative gap makes them overlap.
    /// </summary>
    private static void PlaceAhead(EnemyController enemy, float gap) =>
        enemy.Node.X = HeroLook.ColliderSize.X / 2 + gap + enemy.GetCollider().Size.X / 2;

    /// <summary>
    /// The targets are copied, so a later change to the list handed over cannot alter a noted
    /// strike.
    /// </summary>
    private void Record(List<Node> targets, BigInteger damage, bool critical, bool byHero) =>
        strikes.Add(([.. targets], damage, critical, byHero));

    private void Strike() => hero.Attack(boss, megaBoss, playCriticalHitSound: true);

    private void Equip(EquipmentTypes type, Dictionary<EquipmentAffectedPropertyTypes, BigInteger> bonuses) =>
        hero.EquipNewItem(type, new EquipmentData("id", "07", type, new NoNameData(), CurrencyTypes.Coins, 0, bonuses));

    private MonsterController MonsterAhead(float gap)
    {
        var monster = MonsterController.Build(Game.Engine);
        Stage.AddChild(monster.Node);
        monster.Init(0, 0, hero, MonsterTypes.Normal, 1, 1, false, 1, 1, 1, 0);
        PlaceAhead(monster, gap);
        return monster;
    }
}
