/*
 * Drives the top bar through its own methods and judges it from outside: by the pictures and texts
 * drawn, by the state of its parts and by what presses set off. Handlers and landing callbacks put
 * short strings into Log, so a check on Log tells both that something was reported and how often.
 * Time moves only with the frames a test makes, and a press makes two of them, so the waits
 * between calls decide which stage of an animation is checked. Two tests feed the bottom bar as
 * well.
 */
namespace Torvel.Tests;

public sealed class TopBarTests : BarFixture
{
    [Test]
    public void A_full_row_is_paid_out_while_the_next_coin_begins_a_new_one()
    {
        Top.OnNeedToUpdateCurrency += (currency, amount, _) => Log.Add($"{currency} {amount}");
        Top.SetMiniCoinsData(10);

        // Ten slots make a full row, and each paid slot reports the 500. The first entry is there
        // before any frame has run; the other nine must follow within two seconds.
        Top.CollectMiniCoinsReward(500, Time.Stamp());
        Top.CollectMiniCoin(0, new Vector2(2, 1));
        Assert.That(Log, Has.Count.EqualTo(1), "the first slot's coin lands at once");

        Game.Run(2);
        Assert.That(Log, Has.Count.EqualTo(10).And.All.EqualTo("Coins 500"));
        // Single also proves that the paid row is no longer drawn: the one coin left is the one
        // collected during the payout. It has to rest on the leftmost slot.
        var coin = Game.Draw().Single(item => item.Picture == "miniCoin");
        var slot = Game.Draw().Where(item => item.Picture == "miniCoinSlot").MinBy(item => item.Area.X);
        Assert.That(Vector2.Distance(coin.Area.Center, slot.Area.Center), Is.LessThan(0.02f));
    }

    /// <summary>
    /// 1.0005 is above one but too close to it to show, so only the reward is named. 1234.56 loses
    /// its decimals and rounds up to 1235.
    /// </summary>
    [TestCase(1.0005f, "x250")]
    [TestCase(1.5f, "x250 x1.5")]
    [TestCase(2f, "x250 x2")]
    [TestCase(1234.56f, "x250 x1235")]
    public void The_rows_reward_names_a_multiplier_above_one(float multiplier, string text)
    {
        Top.SetMiniCoinsRewardData("250", multiplier);

        // Reward and multiplier are separate texts, so the expected string is split at the space:
        // "x250 x1.5" stands for x250 and x1.5, in either order.
        Assert.That(Game.Texts.Where(shown => shown.StartsWith('x')), Is.EquivalentTo(text.Split(' ')));
    }

    [Test]
    public void The_dial_glides_to_its_value_also_while_time_stands_still()
    {
        Root.SetTimeState(pauseGame: true);
        Top.SetObjectiveCooldownValue(0.5f);

        // One frame is a sixtieth of a second. The dial must have moved by then without jumping to
        // 0.5, and half a second later it must hold exactly that.
        Game.Step();
        Assert.That(Top.ObjectiveBar.CooldownValue, Is.InRange(0.01f, 0.4f));
        Game.Run(0.5f);
        Assert.That(Top.ObjectiveBar.CooldownValue, Is.EqualTo(0.5f));
    }

    [Test]
    public void The_chest_takes_presses_once_the_horse_is_there_and_the_counters_above_it_open_the_shop()
    {
        Top.ChestButton.Clicked += () => Log.Add("chest");
        Top.InAppsButton.Clicked += () => Log.Add("shop");
        var chest = Top.TreasuresSprite.WorldArea.Center;

        // The press that follows must leave no entry: the single "chest" in the log comes from the
        // second press on the same spot.
        Top.SetTreasuresMode(horseUnlocked: false, false, false);
        Game.Press(chest);
        Top.SetTreasuresMode(horseUnlocked: true, false, false);
        Game.Press(chest);
        Game.Press(Top.DiamondsSprite.WorldArea.Center);

        Assert.That(Log, Is.EqualTo(["chest", "shop"]));
    }

    [Test]
    public void Slides_of_the_carousel_that_overlap_leave_three_portraits_in_their_places()
    {
        for (var level = 1; level <= 3; level++)
        {
            // Only level 1 is set without a slide. The next call comes 0.3 seconds after each one,
            // before its slide has ended.
            Top.SetBossCarousel(
                level,
                level,
                boss => 28 + boss,
                1,
                GetInitialMegaBossLives(1),
                lives => lives,
                useAnimation: level > 1,
                0
            );
            Game.Run(0.3f);
        }
        Game.Run(BOSS_CAROUSEL_TWEEN_LENGTH);

        var items = Top.Node.FindAll<BossCarouselItem>();
        // The comparison keeps the order of the nodes, so the items must also stand from left to
        // right in the tree.
        Assert.That(items.Select(item => item.Node.X), Is.EqualTo([-1.5f, 0, 1.5f]));
        Assert.That(items.Select(item => item.Node.Scale.X), Is.EqualTo([0.75f, 1, 0.75f]));
        // The last call was for level 3, and its neighbours are 2 and 4: 28 + 2, 28 + 3 and 28 + 4
        // give these names.
        Assert.That(Game.Pictures, Is.SupersetOf(["boss_30", "boss_31", "boss_32"]));
    }

    [Test]
    public void The_big_title_holds_against_a_plain_banner_and_leaves_nothing_behind()
    {
        Top.ShowChapterNameInYourFace(0, "Lair", playDramaticSound: false);
        Game.Run(2);
        // Comes two seconds into the big title. It must neither replace that title nor add a
        // second chapterRed_b.
        Top.ShowChapterName(1, "Meadow");
        Assert.That(Game.Texts, Does.Contain("Lair"));
        Assert.That(Count("chapterRed_b"), Is.EqualTo(1));

        Game.Run(5.5f);
        Assert.That(Game.Texts, Does.Not.Contain("Lair"));
        Assert.That(Count(Skin.Plain), Is.Zero);

        // The same call that had no effect on the big title must work now, so the hold has to end
        // together with the title.
        Top.ShowChapterName(1, "Meadow");
        Game.Run(4.5f);
        Assert.That(Game.Texts, Does.Contain("Meadow"));
    }

    [Test]
    public void Only_the_arenas_title_stands_before_the_dark_keep()
    {
        // The arena comes first and last, which tests the change in both directions. The exact
        // counts also catch a keep or a flare left over from the round before.
        foreach (var level in (int[])[Background.Arena, 1, Background.Arena])
        {
            Top.ShowChapterNameInYourFace(level, "Title", playDramaticSound: false);
            Game.Run(1);
            Assert.That((Count("keep"), Count(Skin.Flare)), Is.EqualTo(level == Background.Arena ? (1, 0) : (0, 1)));
        }
    }

    [Test]
    public void The_potion_scroll_shows_the_newest_potion_and_takes_presses_only_for_several()
    {
        var potions = Root.PotionsDataDictionary.Keys.Take(3).ToList();
        var seconds = potions.ToDictionary(type => type, _ => 5);
        var newest = Root.PotionsDataDictionary[potions[^1]].NameData.GetName();
        Top.ActivePotionsButton.Down += () => Log.Add("list");
        Top.SetActivePotionScrollActive(active: true, initialCall: true);

        Top.UpdateActivePotionScroll(potions[..1], seconds);
        Game.Press(0, Top.ActivePotionScrollNormalY);
        Assert.That(Log, Does.Not.Contain("list"));

        Top.UpdateActivePotionScroll(potions, seconds);
        Game.Press(0, Top.ActivePotionScrollNormalY);
        Assert.That(Log, Does.Contain("list"));
        // The last potion of the list is named with its 5 seconds, and the other two are only
        // counted, as (+2).
        Assert.That(Game.Texts, Does.Contain($"{newest}\n05 (+2)"));

        // An empty list must not clear the text: the last name stays, with 00, while the scroll
        // goes away.
        Top.UpdateActivePotionScroll([], seconds);
        Top.SetActivePotionScrollActive(active: false, initialCall: false);
        Assert.That(Game.Texts, Does.Contain($"{newest}\n00"));
        Game.Run(1.1f);
        Assert.That(Game.Shows(newest), Is.False);
    }

    [Test]
    public void The_refill_button_reports_each_unforced_start_once_and_stays_away_while_blocked()
    {
        Top.OnRefillCooldownsButtonBecameActive += () => Log.Add("active");
        Top.SetCooldownsRefillButtonActive(true, forceSet: true);
        Assert.That(Log, Is.Empty);

        Root.SetTimeState(true);
        Top.BlockCooldownsRefillButtonDuringReload();
        // The forced start before doesn't use up the report: the first unforced call makes one
        // entry, and the repeat adds none. The block keeps the button hidden but doesn't silence
        // the event.
        Top.SetCooldownsRefillButtonActive(true);
        Top.SetCooldownsRefillButtonActive(true);
        Game.Run(0.3f);

        Assert.That(Log, Has.Count.EqualTo(1));
        Assert.That(Top.CooldownsRefillButton.Visible, Is.False);
    }

    [TestCase(3)]
    [TestCase(8)] // the column has left the screen by then
    public void A_new_offer_brings_the_declined_boosters_back(int secondsLater)
    {
        Top.RageModeButton.Clicked += () => Log.Add("rage");
        Offer(true);
        // Read before the column is hidden, because hiding moves it. The final press hits this
        // spot without any wait, so the button must be back there at once.
        var place = Top.RageModeButton.WorldArea.Center;
        Top.HideBoostersContainer();
        Game.Run(secondsLater);
        Offer(false);

        Offer(true);
        Game.Press(place);

        Assert.That(Log, Is.EqualTo(["rage"]));

        void Offer(bool ready) => Top.SetRageMode(ready, videoAdsAvailable: true, isActive: false, 0);
    }

    /// <summary>
    /// Lives count only in the threshold kingdom itself: there 1 life left means no mark and 0
    /// means a mark, while one kingdom further even 3 lives don't matter. An armor of -1 rules the
    /// mark out there too.
    /// </summary>
    [TestCase(-1, 0, 2, false)]
    [TestCase(0, 1, 2, false)]
    [TestCase(0, 0, 2, true)]
    [TestCase(1, 3, 2, true)]
    [TestCase(1, 0, -1, false)]
    public void Both_bars_mark_a_new_armor_from_the_last_needed_mega_boss_on(
        int kingdomsBeyond,
        int lives,
        int armor,
        bool marked
    )
    {
        var kingdom = Balance.ResetAvailableAfterMegabosses + kingdomsBeyond;
        var ready = RebornRules.IsReady(kingdom, lives, armor);
        Bottom.SetUpgradesEnabled(true);

        Top.SetMapExclamation(ready);
        Bottom.SetUpgradesExclamation(ready);

        Assert.That(Count("newMark"), Is.EqualTo(marked ? 2 : 0));
    }

    [Test]
    public void Flights_to_a_bar_that_goes_off_land_and_go_back_to_the_pool()
    {
        // Only the name ties a flight to its bar here, so each flight carries the key of one of
        // the two.
        foreach (var key in new[] { UITopBar.CoinsCollectKey, UIGameplayBar.SkullsCollectKey })
            new PoolFlight("coin", Vector3.Zero).To(new Vector3(0, 10, 0), () => Log.Add(key)).Named(key);

        Top.Visible = Bottom.Visible = false;
        Game.Step(2);

        // Both callbacks must have run, not just the coins vanished, so whatever a landing sets
        // off isn't lost with the bar.
        Assert.That(Log, Has.Count.EqualTo(2));
        Assert.That(Count("coin"), Is.Zero);
    }
}
