/*
 * Checks the map section on its own, without a running fight. Open builds the section, gives it
 * the player's progress and shows it; it must run first in a test, since the other helpers read
 * the map field it sets. The tests then change progress, scroll or play the stamp, and look at
 * node positions, drawn pictures, freed textures and pooled objects.
 */
namespace Torvel.Tests;

public sealed class MapSectionTests : GuiFixture
{
    private UIMapSection map = null!;

    private MapScroller Scroller => map.Node.Get<MapScroller>()!;
    /// <summary>
    /// Asked anew at each use, so it gives the lands drawn at that moment.
    /// </summary>
    private IEnumerable<string> Lands =>
        Game.Pictures.Where(name => name.StartsWith("mapKingdom", StringComparison.Ordinal));

    /// <summary>
    /// The point is boss number plus lost lives: boss 6 after one lost life stands at 7 of 24, made
    /// up of 20 bosses and 4 lives. When a life is due he waits below its marker, and with all four
    /// lost he stays at the last one.
    /// </summary>
    [TestCase(5, 0, 5, 0)]
    [TestCase(6, 0, null, 0)] // the first life is due
    [TestCase(6, 1, 7, 0)]
    [TestCase(21, 3, null, 3)]
    [TestCase(21, 4, null, 3)]
    public void The_hero_stands_at_his_point_of_the_path_or_before_the_due_marker(
        int boss,
        int lost,
        int? point,
        int marker
    )
    {
        Open(kingdom: 1, boss, lost);

        var kingdom = Kingdom(1);
        var expected = point is { } dot
            ? kingdom.RoadAt(dot / 24f) + 0.2f * Vector3.UnitY
            : kingdom.Markers[marker].Node.Position - 0.55f * Vector3.UnitY;
        // Depth is left out of the comparison; only the place on the screen counts.
        Assert.That((Game.FindNode("PlayerIcon").Position - expected).AsVector2().Length(), Is.LessThan(0.01f));
        Assert.That(kingdom.Markers.Count(each => each.BossSprite.Picture == "rip"), Is.EqualTo(lost));
    }

    [Test]
    public void Repeated_lands_carry_nothing_over_from_their_first_kingdoms()
    {
        Open(kingdom: 2);

        var withMarkers = map.Node.FindAll<MapKingdom>().Where(each => each.Node.FindAll<MegaBossMapItem>().Any());
        Assert.That(withMarkers.Select(each => each.Number), Is.EqualTo([2, 3]));
    }

    [Test]
    public void Clearing_frees_the_land_and_takes_dots_and_markers_away()
    {
        // The pictures repeat every ten kingdoms, so the twentieth shows land 10 and the one
        // before it land 09.
        Open(kingdom: 20);
        Assert.That(Lands, Is.EquivalentTo(["mapKingdom09", "mapKingdomInvaded10"]));
        Assert.That(Game.Pictures, Does.Contain("mapDot").And.Contain("tokillBgr"));

        // Eight lives with five bosses each are behind him, hence boss 41 and no life left.
        map.SetPlayerProgress(41, 20, 8, 0, kingdomLandsCleared: true, clearingKingdomLandsNow: true, 1, 0);

        Assert.That(Lands, Is.EquivalentTo(["mapKingdom09", "mapKingdom10"]));
        Assert.That(Game.Pictures, Has.None.AnyOf("mapDot", "tokillBgr", "rippedBgr"));
    }

    [Test]
    public void The_wheel_leads_back_to_the_first_kingdom_and_never_into_the_fog()
    {
        Open(kingdom: 8);
        var atTheHero = Scroller.Position;

        Game.Wheel(Vector2.Zero, notches: 10);
        Game.Run(2);
        // The map may move a little when pushed towards the fog, but by no more than one unit.
        Assert.That(Scroller.Position, Is.InRange(atTheHero - 1, atTheHero));

        Game.Wheel(Vector2.Zero, notches: -80);
        Game.Run(2);
        Assert.That(Lands, Is.EquivalentTo(["mapKingdom01", "mapKingdom02"]));
    }

    [Test]
    public void A_land_gives_its_memory_back_when_it_leaves_the_view()
    {
        Open(kingdom: 8);
        // The list is made before the jump, as a lazy query would look at the lands in view
        // afterwards.
        var pages = Game.Draw().Where(item => Lands.Contains(item.Picture)).Select(item => item.Texture).ToList();

        Scroller.JumpTo(Scroller.Max);

        // Each land has a texture of its own, and there is at least one; otherwise the next check
        // could pass with nothing to free.
        Assert.That(pages, Is.Unique.And.Not.Empty);
        Assert.That(Window.FreedTextures, Is.SupersetOf(pages));
    }

    [Test]
    public void Pulled_past_its_end_the_map_gives_a_little_and_springs_back()
    {
        Open(kingdom: 1);
        Scroller.JumpTo(Scroller.Max);

        Game.Hold(new Vector2(0, -5));
        Game.Step();
        Game.Move(new Vector2(0, 5));
        Game.Step();
        // Ten units of pull move the map only two units past its end, a fifth of the way.
        Assert.That(Scroller.Position, Is.EqualTo(Scroller.Max + 2).Within(0.02f));

        Game.Release(new Vector2(0, 5));
        Game.Run(1);
        Assert.That(Scroller.Position, Is.EqualTo(Scroller.Max).Within(0.002f));
    }

    [Test]
    public void Closing_the_map_ends_the_stamp_and_is_reported_once()
    {
        Open(kingdom: 1, boss: 6, lost: 1);
        map.OnDisableCalled += () => Log.Add("hidden");
        var emblem = Kingdom(1).Markers[0].BossSprite;
        // Four of four lives before the hit means the first marker is stamped. Its emblem is
        // hidden until the stamp has landed.
        map.OnMegaBossKilledEffects(1, 4, 4, forceCompleteAnimations: false);
        Assert.That(emblem.Visible, Is.False);

        // Three changes without a frame between them must lead to a single report.
        foreach (var shown in (bool[])[false, true, false])
            map.Visible = shown;
        Game.Step(frames: 3);

        Assert.That((emblem.Visible, Root.Pool.InUse), Is.EqualTo((true, 0)));
        Assert.That(Log, Is.EqualTo(["hidden"]));
    }

    /// <summary>
    /// The marker's index is the initial lives minus the lives before the hit: 4 - 0 = 4 lies
    /// behind the last marker, index 3.
    /// </summary>
    [TestCase(1, 0)] // no life is left to stamp
    [TestCase(7, 7)] // a kingdom without a path
    public void Without_its_marker_there_is_no_stamp(int kingdom, int lives)
    {
        Open(kingdom: 1);

        map.OnMegaBossKilledEffects(kingdom, GetInitialMegaBossLives(kingdom), lives, forceCompleteAnimations: false);

        Assert.That(Root.Pool.InUse, Is.Zero);
    }

    [TestCase(4, true)]
    [TestCase(5, false)]
    public void The_sign_shows_only_before_the_kingdom_of_the_reborn(int kingdom, bool shown)
    {
        Open(kingdom);

        Assert.That(Game.Shows(Entries.Prestige), Is.EqualTo(shown));
    }

    private MapKingdom Kingdom(int number) => map.Node.FindAll<MapKingdom>().Single(each => each.Number == number);

    private void Open(int kingdom, int boss = 1, int lost = 0)
    {
        var lives = GetInitialMegaBossLives(kingdom);
        map = Gui.AddSection(SectionTypes.Map, new UIMapSection());
        map.PostInit(kingdom);
        map.SetPlayerProgress(boss, kingdom, lives, lives - lost, false, false, worldLevel: 1, skullsBonus: 0);
        map.Visible = true;
        Game.Step(frames: 3);
    }
}
