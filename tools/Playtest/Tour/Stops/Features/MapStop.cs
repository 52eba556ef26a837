/*
 * Captures the map at several points of progress, the armor section behind it, the last world and
 * the intro. Open turns world, kingdom, boss and lost lives into a save and opens the map.
 * VisitArmors goes on in the game it is given, while VisitLastWorld and VisitIntro start their
 * own, with other saves and settings.
 */
namespace Torvel.Playtest;

/// <summary>The map at several points of the way, its intro, and the armor section behind it.</summary>
internal sealed class MapStop : TourStop
{
    public override void Visit(Studio studio)
    {
        Open(studio, world: 1, kingdom: 1, boss: 1);
        studio.Shot("map-start");
        Open(studio, world: 6, kingdom: 3, boss: 13, livesLost: 2);
        studio.Shot("map");
        Open(studio, world: 12, kingdom: 20, boss: 41, livesLost: 7);
        studio.Shot("map-end");

        var game = Open(studio, world: 6, kingdom: 6, boss: 2);
        studio.Shot("map-prestige");
        // Scrolls the map of the same game, then gives it a second before the shot.
        game.Wheel(Vector2.Zero, notches: -11);
        game.Run(1);
        studio.Shot("map-freed");
        VisitArmors(studio, game);

        game = Open(studio, world: Root.ArmorDataList.Count - 1, kingdom: 6, boss: 2);
        game.PressAndWait(game.Find<UIMapSection>().ArmorButton);
        studio.Shot("armor-ranked");
        VisitLastWorld(studio);
        VisitIntro(studio);
    }

    public override void Film(Studio studio)
    {
        var game = Open(studio, world: 1, kingdom: 2, boss: 6, livesLost: 1);
        // The 2 here and in the next call is the kingdom given to Open, and all three must agree.
        var lives = GetInitialMegaBossLives(2);
        game.Find<UIMapSection>().OnMegaBossKilledEffects(2, lives, lives, forceCompleteAnimations: false);
        studio.Film("map-stamp", pictures: 8, seconds: 0.12f);
    }

    private static GameDriver Open(Studio studio, int world, int kingdom, int boss, int livesLost = 0)
    {
        var game = studio.Start(save =>
        {
            StartingSaves.Middle(save);
            (save.worldLevel, save.equippedArmorIndex) = (world, world - 1);
            Fights.BeforeBoss(save, boss, kingdom);
            save.activeObjectiveTargetValue = 100;
            // Subtracts from the lives in the save, so it has to come after BeforeBoss has
            // prepared it.
            save.megaBossLives -= livesLost;
        });
        game.PressAndWait(game.Find<UITopBar>().MapButton);
        return game;
    }

    private static void VisitArmors(Studio studio, GameDriver game)
    {
        game.PressAndWait(game.Find<UIMapSection>().ArmorButton);
        studio.Shot("armor");
        game.PressAndWait(game.FindNode("BuyArmorButton"));
        studio.Shot("armor-question");
        // The question must be answered before the armors behind it can be paged through.
        game.PressText(Entries.PlayOn);
        game.Run(0.5f);
        // Each press goes one armor back from the last, so the order of the names counts.
        foreach (var shot in (string[])["armor-worn", "armor-owned"])
        {
            game.PressAndWait(game.FindNode("PreviousArmorButton"));
            studio.Shot(shot);
        }
    }

    private static void VisitLastWorld(Studio studio)
    {
        // One game serves all three shots, going from the upgrades to the map and from there to
        // the armor.
        var game = studio.Start(StartingSaves.Late);
        var gui = game.Gui!;
        game.PressAndWait(gui.GameplayBar.UpgradesButton);
        studio.Shot("last-world-upgrades");
        game.PressAndWait(gui.TopBar.MapButton);
        studio.Shot("last-world-map");
        game.PressAndWait(gui.MapSection.ArmorButton);
        studio.Shot("last-world-armor");
    }

    private static void VisitIntro(Studio studio)
    {
        // The second callback returns a changed copy of the setup, whose own Settings function in
        // turn sets DemoMode. The intro therefore depends on the save and on the settings
        // together.
        var game = studio.Start(
            save => save.demoShown = true,
            setup => setup with { Settings = settings => settings with { DemoMode = 1 } }
        );
        game.Run(5);
        studio.Shot("map-intro");
    }
}
