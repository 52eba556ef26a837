/*
 * Lays out figures in rows and columns, each stopped at one share of a clip, from 0 at its start
 * towards 1 at its end. All pairs the name of a sheet with the method that builds it. Strip makes
 * the places and calls back with a place and a share; the callback builds a look there and passes
 * its animator to Freeze. Helpers and Falls also reckon some places themselves.
 */
namespace Torvel.Playtest;

/// <summary>Screens full of figures, each frozen at another moment of a clip, so that a whole movement is seen at once.</summary>
internal static class ClipSheets
{
    private const float Left = -6.4f;
    private const float Width = 12.8f;

    /// <summary>The sheets by name; each builds its figures below a node in the middle of the screen.</summary>
    public static IEnumerable<(string Name, Action<Node> Build)> All =>
        [
            ("clips-strikes", Strikes),
            ("clips-hero", Hero),
            ("clips-helpers", Helpers),
            ("clips-walks", Walks),
            ("clips-falls", Falls),
        ];

    private static void Strikes(Node sheet)
    {
        float[] moments = [0, .09f, .18f, .3f, .5f, .64f, .78f, .92f];
        // The row picks the outfit as well as the height, so a fourth clip would need a fourth
        // outfit. Eight moments fill two rows 3.6 apart, which the 7.4 between clips leaves room
        // for.
        foreach (var (row, clip) in new[] { "Kick01", "Kick02", "Kick03" }.Index())
            Strip(sheet, 8 - row * 7.4f, moments, (place, share) => Freeze(Dressed(place, row).Animator, clip, share));
    }

    private static void Hero(Node sheet)
    {
        Strip(
            sheet,
            8,
            Evenly(8),
            (place, share) =>
            {
                var hero = Dressed(place, 0);
                hero.SetPace(1);
                Freeze(hero.Animator, "Walk", share);
                // The figure is moved by two animators, and both get the same share so that their
                // movements stay matched.
                Freeze(hero.Container.Find<Animator>()!, "Gallop", share);
            }
        );
        // Twelve moments take three rows, at 0.6, -3 and -6.6, which leaves -10.5 free for the
        // next strip.
        Strip(sheet, .6f, Evenly(12), (place, share) => Freeze(Dressed(place, 2).Animator, "NewSword", share));
        Strip(
            sheet,
            -10.5f,
            Evenly(4),
            (place, share) =>
            {
                // Shares 0 and .25 are mounted, .5 and .75 on foot.
                var hero = new HeroLook(place, mounted: share < .5f);
                hero.Weapon.Picture = HeroLook.Spear;
                Freeze(hero.Animator, "Idle", share);
            }
        );
    }

    private static void Helpers(Node sheet)
    {
        // Two types stand side by side in a row, four moments each. Index 3 is the right half of
        // the second row: it starts at x 0.9 and y 9.05. The division by 2 is in whole numbers,
        // which keeps a pair on one height.
        foreach (var (index, type) in DRAGON_HELPER_TYPES_UPGRADABLE_ONLY.Index())
        foreach (var (column, share) in Evenly(4).Index())
        {
            var place = sheet.AddChild(
                "Place",
                Left + .9f + index % 2 * 6.4f + column * 1.5f,
                10.5f - index / 2 * 1.45f
            );
            Freeze(new DragonLook(place, type).Animator, "Fly", share * .8f);
        }

        Strip(
            sheet,
            -4.2f,
            Evenly(8),
            (place, share) => Freeze(new TreasureHorseLook(place, mirror: share >= .5f).Animator, "Gallop", share),
            columns: 8
        );
        Strip(
            sheet,
            -6.2f,
            Evenly(8),
            (place, share) => Freeze(new CannonLook(place).Animator, CannonLook.Go, share),
            columns: 8
        );
        Freeze(new GoldenDragonLook(sheet.AddChild("Place", -5, -8.6f)).Animator, "Fly", 0);
        foreach (var (column, clip) in new[] { "Walk", "Kick01", "Kick02", "Kick03" }.Index())
        {
            var ghost = new GhostSwordLook(sheet.AddChild("Place", -3 + column * 2.3f, -10.4f));
            ghost.Weapon.Picture = "sword_05";
            // The copy keeps the change of saturation to this one ghost.
            ghost.Weapon.Material = Material.HsvAdditive.Copy();
            ghost.Weapon.Material.Saturation = 0;
            Freeze(ghost.Animator, clip, .2f);
        }
    }

    private static void Walks(Node sheet)
    {
        Strip(sheet, 8, Evenly(8), (place, share) => Freeze(Foe(place, boss: false).Animator, FoeClips.Walk, share));
        Strip(sheet, .6f, Evenly(8), (place, share) => Freeze(Foe(place, boss: true).Animator, FoeClips.Walk, share));
        Strip(
            sheet,
            -6.8f,
            Evenly(8),
            (place, share) => Freeze(Dressed(place, 1).Container.Find<Animator>()!, "Stand", share)
        );
    }

    // Each moment stands a little further right than the last, or they would hide each other.
    private static void Falls(Node sheet)
    {
        const float scale = .27f;
        for (var fall = 1; fall <= FoeClips.FallCount; fall++)
            foreach (var share in Evenly(24))
            {
                // Neighbours are 13 / 24, about 0.54, apart, and each fall has a row of its own,
                // the first at 9.4.
                var place = sheet.AddChild("Place", Left + .4f + share * 13, 11.6f - fall * 2.2f);
                place.Scale = new Vector2(scale);
                var foe = Foe(place, boss: false);
                // The figure is hung below the node of the fall's animator, so that the frozen
                // fall moves the whole of it.
                foe.Animator.Node.SetParent(foe.FallAnimator.Node, keepWorld: false);
                Freeze(foe.FallAnimator, FoeClips.Fall(fall), share);
            }
    }

    /// <summary>A horse stands in for the foe: it shows best which way is up and which is forward.</summary>
    private static FoeLook Foe(Node place, bool boss)
    {
        var foe = new FoeLook(place, boss);
        foe.Sprite.Set(Root.PlayerBodyAtlas, "hero_horse");
        return foe;
    }

    /// <summary>
    /// The outfit is an index from 0 to 2; any other throws.
    /// </summary>
    private static HeroLook Dressed(Node place, int outfit)
    {
        var (armor, sword) = new[] { ("steel", "sword_05"), ("leather", "sword_01"), ("dragon", "sword_20") }[outfit];
        var hero = new HeroLook(place);
        hero.Dress(armor);
        hero.Weapon.Picture = sword;
        return hero;
    }

    private static void Strip(Node sheet, float y, float[] moments, Action<Node, float> build, int columns = 4)
    {
        const float rowHeight = 3.6f;
        foreach (var (index, share) in moments.Index())
        {
            // With four columns, index 5 is column 1 of row 1: x is -6.4 + 1.48 * 3.2 = -1.664,
            // and y is 3.6 below the first row.
            var x = Left + (index % columns + .48f) * Width / columns;
            build(sheet.AddChild("Place", x, y - index / columns * rowHeight), share);
        }
    }

    /// <summary>
    /// The end is left out: 4 gives 0, .25, .5 and .75. In a clip that loops, 1 would only repeat
    /// the first figure.
    /// </summary>
    private static float[] Evenly(int count) => [.. Enumerable.Range(0, count).Select(i => (float)i / count)];

    private static void Freeze(Animator animator, string clip, float share)
    {
        // With no speed, later steps of the engine leave the figure at the share it is given.
        animator.Speed = 0;
        animator.Play(clip, share);
    }
}
