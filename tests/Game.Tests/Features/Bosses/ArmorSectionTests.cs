/*
 * Opens the armor section of the GUI on a chosen page and checks its buttons, bonuses, paging and
 * carousel. Open plays the part of the game's logic: it answers OnArmorSelected with the data of
 * that page and writes purchases to Log. The armors below World are owned, World itself is the
 * next to buy, and Worn is the one in use.
 */
namespace Torvel.Tests;

public sealed class ArmorSectionTests : GuiFixture
{
    private const int World = 3;
    private const int Worn = 1;

    private UIArmorSection section = null!;

    [TestCase(0, 6, "EquipButton", true)]
    [TestCase(0, 6, "BuyArmorButton", false)]
    [TestCase(Worn, 6, "BuyArmorButton", false)]
    [TestCase(World, 6, "BuyArmorButton", true)]
    [TestCase(World, 5, "BuyArmorButton", false)] // the mega-boss still lives
    public void Only_an_armor_that_can_be_had_answers_its_button(int armor, int kingdom, string button, bool answers)
    {
        Open(armor, kingdom);

        Game.Press(Game.FindNode(button));

        // Only a purchase writes to the log, so a button that is hidden or disabled leaves it
        // empty.
        Assert.That(Log, answers ? Is.EqualTo([$"buy {armor}"]) : Is.Empty);
    }

    /// <summary>
    /// Owned armor 0 shows the bonus of armor 2, the best one owned. Armor 3, not yet bought, shows
    /// its own.
    /// </summary>
    [TestCase(0, World - 1)] // any owned armor has the bonuses of the best
    [TestCase(World, World)]
    public void A_page_shows_the_bonuses_that_the_hero_would_have(int armor, int source)
    {
        Open(armor);

        var bonus = $"Coins from enemies +{Root.ArmorDataList[source].RewardMultiplierBonus}%";
        Assert.That(Game.Texts, Has.Some.Contains(bonus));
    }

    [Test]
    public void Paging_stops_at_the_next_armor_beside_which_stands_a_shadow()
    {
        Open(armor: 0);
        Assert.That(Game.Pictures, Does.Not.Contain("hero_silhouette"));

        // Five presses from page 0 are two more than needed; the surplus must not lead past page
        // 3.
        for (var i = 0; i < World + 2; i++)
            Game.Press(Game.FindNode("NextArmorButton"));
        Game.Run(0.3f);

        Assert.That(Game.Shows(Root.ArmorDataList[World].NameData.GetName()));
        Assert.That(Game.Pictures, Does.Contain("hero_silhouette"));
    }

    [Test]
    public void The_hero_shows_off_a_new_armor_although_its_page_is_filled_anew()
    {
        Open(armor: World);
        var hero = section
            .Node.FindAll<ArmorStand>()
            .ElementAt(World)
            .Node.FindAll<Animator>()
            .Single(part => part.ClipNames.Contains("NewSword"));

        // The purchase starts the clip, and the new data arrives right after it. Filling the page
        // must not put the hero back to Idle before the clip is over.
        section.SetEquippedArmorIndex(World, newPurchase: true);
        section.SetArmorData(World, bought: true, equipped: true, World, rebornIsReady: true, World, World, 26);

        Assert.That(hero.Current, Is.EqualTo("NewSword"));
        Game.RunUntil(() => hero.Current == "Idle", seconds: 3);
    }

    /// <summary>
    /// From page 1, a drag of 1 turns the page if done in .2 seconds but not in a whole one, while
    /// a slow drag of 3 is far enough by itself. With the touch area off nothing moves.
    /// </summary>
    [TestCase(false, -3, 0.2f, 1)]
    [TestCase(true, -1, 0.2f, 2)] // a flick
    [TestCase(true, -1, 1, 1)]
    [TestCase(true, 3, 1, 0)]
    public void The_carousel_follows_a_drag_only_with_its_touch_area_on(bool on, float by, float seconds, int page)
    {
        Open(armor: 1);
        var carousel = section.Node.FindAll<UIHorizontalScrollBar>().Single();
        if (on)
            carousel.TouchArea.Visible = true;

        Game.Drag(Vector2.Zero, by * Vector2.UnitX, seconds);
        Game.Run(0.3f);

        Assert.That(carousel.CurrentIndex, Is.EqualTo(page));
        // Pages are 4 units apart and the container moves left, so page 2 rests at -8.
        Assert.That(carousel.ContentContainer.LocalX, Is.EqualTo(-4 * page).Within(0.001f));
    }

    private void Open(int armor, int kingdom = 6)
    {
        section = Gui.AddSection(SectionTypes.Armor, new UIArmorSection());
        // The handler must be in place before the section is opened on its page, because the
        // section asks for the data of a page through this event.
        section.OnArmorSelected += index =>
            section.SetArmorData(
                index,
                index < World,
                index == Worn,
                World,
                RebornRules.IsReady(kingdom, 1, World),
                World,
                World - 1,
                26
            );
        section.OnArmorBuy += index => Log.Add($"buy {index}");
        section.PostInit(World, kingdom, null);
        section.Visible = true;
        section.SetEquippedArmorIndex(armor, newPurchase: false);
        Game.Step();
    }
}
