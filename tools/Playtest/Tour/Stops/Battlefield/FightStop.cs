/*
 * Captures taps, powerups and artefacts in a fight. Film runs through plain tapping, then one new
 * game for each entry of POWERUP_TYPES, then the artefacts. The films that need taps pass Film an
 * action made by TapEvery, which counts its own calls and taps on some of them.
 */
namespace Torvel.Playtest;

/// <summary>Taps and powerups at work.</summary>
internal sealed class FightStop : TourStop
{
    /// <summary>
    /// BattlesStop and DragonAttacksStop frame their films with this too, so a change here shows
    /// there.
    /// </summary>
    public static readonly Rect Field = new(-6.4f, -1, 12.8f, 9.6f);

    public override void Visit(Studio studio)
    {
        var game = studio.Start(StartingSaves.Outmatched);
        game.Run(3);
        game.Tap(times: 20);
        studio.Shot("fight");
    }

    public override void Film(Studio studio)
    {
        var game = studio.Start(save => Fights.Prepare(save));
        game.RideUpToMonsters();
        // Twelve pictures with a tap on every twelfth call make a single tap.
        studio.Film("fight-one-tap", 12, 0.03f, Field, between: TapEvery(game, 12));
        game.Tap(times: 30);
        // A tap on every third call, at 0.03 seconds a picture, comes about every 0.09 seconds.
        studio.Film("fight-ten-taps", 12, 0.03f, Field, between: TapEvery(game, 3));

        foreach (var powerup in POWERUP_TYPES)
            FilmPowerup(studio, powerup);
        FilmArtefacts(studio);
    }

    /// <summary>The ghost sword in rage mode, and then a boss who is knocked back and stunned.</summary>
    private static void FilmArtefacts(Studio studio)
    {
        var game = studio.Start(save =>
        {
            Fights.Prepare(save, PowerupTypes.Cannon);
            save.artefactLevelsDictionary.ChangeValues((_, _) => 1);
            save.autoTapHelperExpireDate = Time.UtcNow.AddHours(1);
            (save.rageModeIsActive, save.rageModeTimeLeft) = (true, 4);
        });
        game.Run(2);
        studio.Film("fight-rage", 8, 0.1f, Field);
        // By the end of this run 2 + 0.8 + 2 = 4.8 seconds have gone by, more than the 4 of rage,
        // so the boss comes after it.
        game.Run(2);
        game.RushBoss(Fights.Tough);
        studio.Film("fight-boss", 12, 0.2f, Field, TapEvery(game, 1));
    }

    private static void FilmPowerup(Studio studio, PowerupTypes powerup)
    {
        var game = studio.Start(save => Fights.Prepare(save, powerup));
        if (powerup is PowerupTypes.Snowball or PowerupTypes.Freeze)
            game.RushBoss(Fights.Tough);
        else
            game.RideUpToMonsters();

        game.Press(game.ButtonOf(powerup));
        var followsTaps = powerup is PowerupTypes.Spear or PowerupTypes.Bow;
        var seconds = powerup is PowerupTypes.Lightning or PowerupTypes.RapidSlash ? 0.05f : 0.2f;
        studio.Film($"powerup-{powerup}", 8, seconds, Field, followsTaps ? TapEvery(game, 1) : null);
    }

    private static Action TapEvery(GameDriver game, int pictures)
    {
        // The counter lives in the returned action, so each film counts from zero. With 3, the
        // calls that tap are the first, fourth, seventh and tenth.
        var picture = 0;
        return () =>
        {
            if (picture++ % pictures == 0)
                game.Tap(secondsEach: 0);
        };
    }
}
