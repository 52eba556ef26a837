/*
 * Shows monsters, bosses and projectiles on a ProvingGround, where ailments, hits and shots are
 * set off by direct calls instead of by play. Start builds the ground with its backgrounds, and
 * Queue adds four monsters to one and lets them settle. Visit takes a single still of such a
 * queue, while the film methods each begin on a new ground, so that nothing from one film stands
 * in the next.
 */
namespace Torvel.Playtest;

/// <summary>What can happen to monsters and bosses, and every projectile, each by itself.</summary>
internal sealed class EnemiesStop : TourStop
{
    private static readonly Rect Field = new(-6.4f, -.4f, 12.8f, 7);
    /// <summary>
    /// Projectiles start around this point, each with a random offset so that they don't lie on top
    /// of one another.
    /// </summary>
    private static readonly Vector2 Dragon = new(-4, 4.5f);

    public override void Visit(Studio studio)
    {
        var (_, queue) = Queue(studio);
        // Each of the first three monsters shows another effect in the one still: a hit, poison
        // and fire. The second speaks as well.
        queue[0].Hit(60, 1, DamageTypes.Sword, critical: false, null);
        queue[1].PoisonDamageAbsorbed = 1;
        queue[2].FireComponent.SetOnFireExclusive(1, 5);
        queue[1].Speak(Localization.GetComplexEntryByIndex(ComplexEntries.MonsterSpeech5, 2));
        studio.Game.Run(1);
        studio.Shot("enemies");
    }

    public override void Film(Studio studio)
    {
        FilmMonsters(studio);
        FilmBoss(studio);
        FilmProjectiles(studio);
    }

    private static ProvingGround Start(Studio studio)
    {
        var ground = ProvingGround.In(studio.Start());
        // Hangs every background layer on the ground's own node, all in environment 1.
        foreach (var layer in Enum.GetValues<BackgroundTypes>())
            Background.Build(ground.Node, layer).SetEnvironment(1);
        return ground;
    }

    private static (ProvingGround, MonsterController[]) Queue(Studio studio)
    {
        var ground = Start(studio);
        MonsterController[] queue =
        [
            ground.Spawn(-1),
            ground.Spawn(1),
            ground.Spawn(3),
            ground.Spawn(5, MonsterTypes.Strong),
        ];
        studio.Game.Run(1.5f);
        return (ground, queue);
    }

    private static void FilmMonsters(Studio studio)
    {
        var (_, queue) = Queue(studio);
        queue[0].Speak(Localization.GetComplexEntryByIndex(ComplexEntries.MonsterSpeech1, 9));
        // The hit is the action between pictures, so the monster is struck again and again, with
        // 30 each time, until it falls in view.
        studio.Film("monster-falls", 12, .085f, Field, () => queue[0].Hit(30, 1, DamageTypes.Sword, true, null));
        queue[1].Hit(0, 1, DamageTypes.Hypnotize, critical: false, null);
        queue[3].Hit(1, 1, DamageTypes.SpikeHurricane, critical: false, null);
        studio.Film("monster-hypnotized", 9, .15f, Field);
    }

    private static void FilmBoss(Studio studio)
    {
        var ground = Start(studio);
        var boss = ground.RushBoss(x: 1);
        Action[] ailments =
        [
            () => boss.StunTimeout = 1,
            () => boss.FrozenManuallyTimeout = .8f,
            () => boss.PoisonDamageAbsorbed = 1,
            () => boss.FireComponent.SetOnFireExclusive(1, 3),
            () => boss.Hit(40, 1, DamageTypes.Sword, true, bounceHit: true, null, null),
        ];
        // AsEnumerable gives the generic enumerator, whose Current is an Action. An array's own
        // GetEnumerator would yield plain objects.
        var remaining = ailments.AsEnumerable().GetEnumerator();
        // Each call sets off the next ailment. When the five are used up, MoveNext returns false
        // and the call does nothing.
        studio.Film("boss-ailments", 6, .6f, Field, () => (remaining.MoveNext() ? remaining.Current : null)?.Invoke());

        var button = ground.Node.AddChild("Button", x: 2.6f, y: -9.3f);
        boss.Hit(100, 1, DamageTypes.Sword, false, false, button, null);
        // Called outright, so the fall does not depend on how much health the hit above has left.
        boss.Defeat();
        studio.Film("boss-falls", 9, .17f, new Rect(-6.4f, -7, 12.8f, 14));
    }

    private static void FilmProjectiles(Studio studio)
    {
        var ground = Start(studio);
        // The dragon fireball is left out because it needs a dragon and a target, and it has its
        // own film below. The others start at x -5.5 to -2.5 and y 2.5 to 6.5.
        foreach (var type in Enum.GetValues<ProjectileTypes>().Except([ProjectileTypes.DragonFireball]))
            ground.Launch(type, Dragon + new Vector2(Chance.Range(-1.5f, 1.5f), Chance.Range(-2f, 2f)));
        studio.Film("projectiles", 12, .2f, Field);

        ground = Start(studio);
        // Only dragons for which HasShot is true are launched. Each aims at a random x from 1 to
        // 6, one unit above the ground.
        foreach (var dragon in Enum.GetValues<DragonHelperTypes>().Where(ProjectileController.HasShot))
        {
            var target = new Vector2(Chance.Range(1f, 6f), ground.Ground + 1);
            ground.Launch(
                ProjectileTypes.DragonFireball,
                Dragon + Vector2.UnitY * Chance.Range(-1f, 2f),
                dragon,
                target
            );
        }
        studio.Film("dragon-shots", 6, .2f, Field);
    }
}
