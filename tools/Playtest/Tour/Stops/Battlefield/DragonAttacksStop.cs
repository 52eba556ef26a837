namespace Torvel.Playtest;

/// <summary>Each dragon's attack by itself, from the shot to what it leaves behind.</summary>
internal sealed class DragonAttacksStop : TourStop
{
    // A still picture tells nothing about an attack.
    public override void Visit(Studio studio) { }

    public override void Film(Studio studio)
    {
        foreach (var dragon in DRAGON_HELPER_TYPES_UPGRADABLE_ONLY)
        {
            var game = studio.Start(save =>
            {
                Fights.Prepare(save);
                Fights.AddDragon(save, dragon);
            });
            game.RideUpToMonsters();
            game.AwaitAttack(dragon);
            studio.Film($"attack-{dragon}", 8, SecondsOf(dragon) / 8, FightStop.Field);
        }
    }

    private static float SecondsOf(DragonHelperTypes dragon) =>
        dragon switch
        {
            DragonHelperTypes.GreenDino11 => 0.4f,
            DragonHelperTypes.WhiteSkeleton15 or DragonHelperTypes.GreySpike6 => 4,
            DragonHelperTypes.RedFire3 or DragonHelperTypes.OrangePhoenix13 or DragonHelperTypes.BlueCrystal10 => 2,
            _ => 1.6f,
        };
}
