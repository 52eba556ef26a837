/*
 * Plays the equipment stall in a running game: each test prepares a save, opens the stall through
 * Open, presses real buttons and then reads the save, the texts on screen or the hero. Buttons are
 * found among the items of the tab in view, so a test about a ring has to switch tabs with ShowTab
 * first. TapDamage asks the gameplay manager anew on each call, which lets a test compare the
 * damage before and after a change of sword.
 */
namespace Torvel.Tests;

public sealed class EquipmentTests : FightFixture
{
    private UIEquipmentSection Section => Game.Find<UIGui>().EquipmentSection;

    [TestCase("SW_3")] // coins
    [TestCase("SW_2")] // diamonds
    [TestCase("RN_4")] // skulls
    public void An_item_is_paid_once_however_often_its_button_is_pressed_and_stays_on(string id)
    {
        // The save holds exactly one price and nothing of the other two currencies, so a sum of
        // zero below means that the right currency was charged, and once.
        Open(save => Give(save, Item(id), Item(id).Price));
        ShowTab(Item(id).Type);

        for (var press = 0; press < 20; press++)
            Game.Press(ButtonOf(id));
        // The restart makes the checks below read what was saved, not what the session still held
        // in memory.
        Game.Restart();

        var save = Game.Save();
        Assert.That(save.coins + save.diamonds + save.skulls, Is.EqualTo(BigInteger.Zero));
        Assert.That(new[] { Hero.EquippedSwordData!.ID, Hero.EquippedRingData!.ID }, Does.Contain(id));
    }

    [TestCase("SW_3", false)]
    [TestCase("RN_4", false)]
    [TestCase("SW_2", true)]
    public void One_short_of_the_price_buys_nothing_and_only_diamonds_lead_to_the_shop(string id, bool offersShop)
    {
        Open(save => Give(save, Item(id), Item(id).Price - 1));
        ShowTab(Item(id).Type);

        Game.PressAndWait(ButtonOf(id));

        Assert.That(Game.Save().ownedEquipmentDictionary.Keys, Does.Not.Contain(id));
        Assert.That(Game.Shows(Entries.NotEnoughDiamondsWndTitle), Is.EqualTo(offersShop));
    }

    [Test]
    public void A_new_sword_hits_harder_is_seen_on_the_hero_and_can_be_swapped_back_for_nothing()
    {
        Open();
        var before = TapDamage();

        Game.Press(ButtonOf("SW_4"));
        Assert.That(TapDamage(), Is.GreaterThan(before));
        // The stall's result is formatted by the same WrapBigInteger, so the text matches at
        // whatever size the damage has.
        Assert.That(Game.Shows($" = {Root.WrapBigInteger(TapDamage())}"));
        Game.Press(Section.CloseButton);
        Assert.That(Game.Pictures, Does.Contain("sword_04").And.Not.Contain("sword_01"));

        var diamonds = Game.Save().diamonds;
        Game.Press(Game.FindNode("EquipmentButton"));
        Game.Press(ButtonOf("SW_1"));
        Assert.That((TapDamage(), Game.Save().diamonds), Is.EqualTo((before, diamonds)));
    }

    [Test]
    public void The_sums_on_the_stall_add_up_with_what_the_armor_gives()
    {
        Open(save =>
        {
            save.upgradeLevelsDictionary[UpgradeTypes.Hero] = 25;
            (save.worldLevel, save.equippedArmorIndex) = (2, 1);
        });
        Game.Press(ButtonOf("SW_4"));

        // Damage lists start at level 1, so hero level 25 is read at index 24.
        var bare = Balance.TorvelDamageList[24];
        // The 40% is taken in whole numbers and rounds down: a bare 99 would give 39. Whatever the
        // sword does not explain is left in rest as the armor's part.
        var rest = TapDamage() - bare - bare * 40 / 100;
        Assert.That(Game.Shows($"{bare} + 40% + {rest} = {TapDamage()}"), string.Join('|', Game.Texts));
    }

    [Test]
    public void An_upgrades_bar_that_stays_open_behind_the_stall_shows_the_new_sword()
    {
        // The upgrades bar is not closed before the stall opens, so its text has to follow the new
        // sword without being reopened.
        Start();
        var bar = Game.Find<UIGameplayBar>();
        Game.Press(bar.UpgradesButton);
        bar.EquipmentButton.Item.SimulateClick();
        Game.Run(0.5f);

        Game.Press(ButtonOf("SW_4"));
        Game.Press(Section.CloseButton);

        // The bonus is the difference between the full tap damage and the same damage worked out
        // without equipment.
        var bonus = TapDamage() - Hero.GetActualDamage(PlayerController.FullDamage, includingEquipment: false);
        Assert.That(Game.Shows($"(+{Root.WrapBigInteger(bonus)})"));
    }

    [Test]
    public void A_drag_that_starts_on_a_button_scrolls_and_a_row_under_the_stall_takes_no_press()
    {
        Open();
        // Kept before the drag, because the button moves with the list.
        var start = ButtonOf("SW_3").WorldArea.Center;

        Game.Drag(start, start + new Vector2(0, 6));
        Game.Run(2);
        Assert.That(ButtonOf("SW_2").WorldArea.Bottom, Is.GreaterThan(0));
        Game.Press(ButtonOf("SW_2").WorldArea.Center);

        // Just the starting sword and ring are owned, so neither the drag's first touch nor the
        // later press bought anything.
        Assert.That(Game.Save().ownedEquipmentDictionary.Keys, Is.EquivalentTo(["SW_1", "RN_1"]));
    }

    [TestCase(false, EquipmentTypes.Swords)]
    [TestCase(true, EquipmentTypes.Rings)]
    public void The_rings_tab_opens_only_when_unlocked_and_is_remembered(bool unlocked, EquipmentTypes shown)
    {
        Open(save => save.equipmentRingsAvailable = unlocked);
        ShowTab(EquipmentTypes.Rings);
        Game.Press(Section.CloseButton);
        // Opening the stall a second time shows which tab was remembered; a locked rings tab must
        // leave it at the swords.
        Game.Press(Game.FindNode("EquipmentButton"));

        Assert.That(Section.CurrentEquipmentSection, Is.EqualTo(shown));
        Assert.That(Game.Shows(Entries.ReachLevelX.Text(Balance.EquipmentRingsLevelToOpen)), Is.EqualTo(!unlocked));
    }

    /// <summary>
    /// Swords are searched first; an id that is in neither table fails at the ring lookup.
    /// </summary>
    private static EquipmentData Item(string id) =>
        Root.SwordsDataDictionary.GetValueOrDefault(id) ?? Root.RingsDataDictionary[id];

    private static void Give(SaveContainer save, EquipmentData item, BigInteger amount)
    {
        save.coins = item.PriceType == CurrencyTypes.Coins ? amount : 0;
        save.diamonds = item.PriceType == CurrencyTypes.Diamonds ? amount : 0;
        save.skulls = item.PriceType == CurrencyTypes.Skulls ? amount : 0;
    }

    private void Open(Action<SaveContainer>? prepare = null)
    {
        Start(prepare);
        Game.Press(Game.FindNode("EquipmentButton"));
    }

    private void ShowTab(EquipmentTypes type) =>
        Game.Press(Section.SectionToggleButtonsDictionary[type].WorldArea.Center);

    /// <summary>
    /// Single fails when the id is not in the current tab, so a missing ShowTab shows up here and
    /// not as a press on nothing.
    /// </summary>
    private Button ButtonOf(string id) =>
        Section.CurrentItems.Single(row => row.AssociatedItemData.ID == id).MainButton;

    private BigInteger TapDamage() =>
        Game.Find<GameplayManager>().GetActualPlayerDamage(EquipmentAffectedPropertyTypes.HeroDamage);
}
