/*
 * Stages fights and captures them: Visit takes one still in each scenery, and Film records four
 * scenes in turn. Each scene calls studio.Start with a callback that shapes the save, drives the
 * game to the moment worth seeing, and only then takes its pictures. As a scene starts a game for
 * itself, its preparation has to be complete in its own callback.
 */
namespace Torvel.Playtest;

/// <summary>A fight in every scenery, and the rarer sights of the battlefield, in the running game.</summary>
internal sealed class BattlesStop : TourStop
{
    /// <summary>
    /// Reaches from y -9 to 7, while FightStop.Field ends at -1, so a body that drops below the
    /// road stays in the picture.
    /// </summary>
    private static readonly Rect RoadAndEarth = new(-6.4f, -9, 12.8f, 16);

    public override void Visit(Studio studio)
    {
        // Sceneries count from 1 and the last is included. The callback captures the loop variable
        // itself, not its value, so it must run before the loop moves on.
        for (var scenery = 1; scenery <= TOTAL_ENVIRONMENTS; scenery++)
        {
            var game = studio.Start(save =>
            {
                Fights.Prepare(save, PowerupTypes.Cannon);
                save.environmentLevel = scenery;
                // Relative to the level that stands after Prepare, so it has to come after that
                // call.
                save.upgradeLevelsDictionary[UpgradeTypes.Hero] -= 20;
            });
            game.RideUpToMonsters();
            game.Run(4);
            game.Tap(times: 2);
            studio.Shot($"battle-{scenery}");
        }
    }

    public override void Film(Studio studio)
    {
        FilmMegaBoss(studio);
        FilmBounce(studio);
        FilmGhostSwordAndAura(studio);
        FilmGoldenDragon(studio);
    }

    private static void FilmMegaBoss(Studio studio)
    {
        var game = studio.Start(save =>
        {
            Fights.BeforeMegaBoss(save, lives: 2);
            // Both values are set alike, so the boss starts with full health.
            save.megaBossInitialHealth = save.megaBossHealth = 30 * Balance.TorvelDamageList[200];
        });
        var boss = game.FightUntil(BossStates.RushingNow);
        game.RunUntil(() => boss.Node.X < 3);
        studio.Film("mega-boss-hits", 8, 0.05f, FightStop.Field, () => game.Tap(secondsEach: 0));
        game.FightUntil(BossStates.Defeated);
        studio.Film("mega-boss-falls", 8, 0.15f, RoadAndEarth);
    }

    /// <summary>The boss falls on the mirror horse and is thrown up again.</summary>
    private static void FilmBounce(Studio studio)
    {
        var game = studio.Start(save =>
        {
            Fights.Prepare(save);
            save.artefactLevelsDictionary[ArtefactTypes.MirrorHorse] = 1;
            save.artefactLevelsDictionary[ArtefactTypes.HorseBounce] = 1;
        });
        var boss = game.RushBoss(Fights.Tough);
        var mirrorHorse = game.FindNode("MirrorHorse");
        game.RunUntil(() => boss.Node.X < 3);
        // The horse is placed only once the boss is near, one unit to his right. With his health
        // at 1, the next blow fells him there rather than further along the road.
        mirrorHorse.X = boss.Node.X + 1;
        boss.Health = 1;
        game.FightUntil(BossStates.Defeated);
        studio.Film("boss-bounces", 12, 0.2f, RoadAndEarth);
    }

    private static void FilmGhostSwordAndAura(Studio studio)
    {
        var game = studio.Start(save =>
        {
            Fights.Prepare(save);
            save.artefactLevelsDictionary[ArtefactTypes.AutoAttackHelperMultiplier] = 1;
            save.autoTapHelperExpireDate = Time.UtcNow.AddHours(1);
        });
        var hero = game.Find<PlayerController>();
        var hasStruck = false;
        game.RideUpToMonsters();
        // The handler only raises a flag that RunUntil polls, so the film starts with the helper's
        // first blow after this line.
        hero.AutoAttackHelper.OnAttack += (_, _, _, _) => hasStruck = true;
        game.RunUntil(() => hasStruck);
        studio.Film("ghost-sword", 8, 0.05f, FightStop.Field);

        game.Find<GameplayMiniPool>().CreatePlayerAuraExplosion(new Vector3(hero.GetCollisionBounds().Center, -7));
        studio.Film("aura", 8, 0.3f, RoadAndEarth);
    }

    private static void FilmGoldenDragon(Studio studio)
    {
        var game = studio.Start(save => Fights.Prepare(save));
        game.Find<CoinGhostController>().StartRush();
        game.Run(3);
        studio.Film("golden-dragon", 8, 0.1f, FightStop.Field);
    }
}
