/*
 * Captures bosses and what follows their defeat or escape. Visit takes stills of an escape, of a
 * knight's boss and of two chests, while Film records chest, unlock, ghost reward, freed kingdom
 * and rebirth. The save decides which of these the game reaches, and the taps between captures
 * lead from one screen to the next.
 */
namespace Torvel.Playtest;

/// <summary>A boss's rush and escape, and the chests of a boss and of a ghost.</summary>
internal sealed class BossesStop : TourStop
{
    public override void Visit(Studio studio)
    {
        var game = studio.Start(save =>
        {
            Fights.BeforeBoss(save, bossLevel: 4);
            // So much health that the four taps below can't fell him, and he gets away.
            save.bossInitialHealth = save.bossHealth = 1000 * Balance.GetDamageList(UpgradeTypes.Hero)[200];
            save.bossIllbebackShown = false;
        });
        var boss = game.FightUntil(BossStates.RushingNow);
        game.RunUntil(() => boss.Node.X < 2);
        game.Tap(times: 4);
        studio.Shot("boss-early");
        // The shot needs the escape to be over, so it waits for the Hidden state and not for a
        // fixed time.
        game.RunUntil(() => boss.State == BossStates.Hidden);
        game.Run(0.5f);
        studio.Shot("boss-escaped");

        ShowKnightsBoss(studio);
        ShowChest(studio, "reward-boss", save => Fights.BeforeBoss(save, bossLevel: 12));
        ShowChest(studio, "reward-ghost", save => Fights.BeforeMegaBoss(save, lives: 3));
    }

    public override void Film(Studio studio)
    {
        var game = studio.Start(save => Fights.BeforeBoss(save, bossLevel: 3));
        game.FightUntil(BossStates.Defeated);
        studio.Film("boss-chest", pictures: 12, seconds: 0.3f, area: Screen);
        // The tap leads on from the chest, so it must follow the first film.
        game.Tap();
        studio.Film("boss-unlock", pictures: 12, seconds: 0.25f, area: Screen);

        game = studio.Start(save => Fights.BeforeMegaBoss(save, lives: 3));
        game.WinChest();
        game.Tap();
        studio.Film("ghost-reward", pictures: 12, seconds: 0.2f, area: Screen);

        // With one life left, this defeat is the mega boss's last.
        studio.Start(save => Fights.BeforeMegaBoss(save, lives: 1)).FightUntil(BossStates.Defeated);
        studio.Film("kingdom-freed", pictures: 18, seconds: 0.5f, area: Screen);

        studio
            .Start(save =>
            {
                StartingSaves.Middle(save);
                save.megaBossLevel++;
            })
            .ConfirmReborn();
        studio.Film("reborn", pictures: 12, seconds: 0.5f, area: Screen);
    }

    private static void ShowKnightsBoss(Studio studio)
    {
        var game = studio.Start(save => Fights.Knight(save, scenery: 4));
        // The health is far above what the single tap takes, so he still stands in the shot.
        var boss = game.RushBoss(20_000 * Balance.TorvelDamageList[200]);
        game.RunUntil(() => boss.Node.X < 2);
        game.Tap();
        studio.Shot("boss");
    }

    private static void ShowChest(Studio studio, string name, Action<SaveContainer> prepare)
    {
        var game = studio.Start(prepare);
        game.WinChest();
        game.Run(0.5f);
        studio.Shot(name);
    }
}
