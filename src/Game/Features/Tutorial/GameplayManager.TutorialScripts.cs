/*
 * Builds the queue of overlay entries that walks the player through a tutorial group.
 * WriteTutorialScript picks the chain for a group, and the At… methods below it describe what a
 * step lifts, where the finger and words go and what must hold meanwhile. SetActiveTutorial writes
 * a script and then enqueues it. The descriptions run later, when a step's turn comes and after
 * its staging action, so they measure the screen as it is then. The order of the steps has to
 * agree with TUTORIALS_BY_GROUP, which gives each one its kind.
 */
using static Torvel.TutorialStep;

namespace Torvel;

// What each tutorial group shows, entry by entry. The words of a step are in TutorialLook; the handler of the control
// that it points at ends it.
public sealed partial class GameplayManager
{
    private const float TutorialLullSeconds = 1.5f;

    // The side from which the finger comes.
    private const float FromAbove = 180;
    private const float FromLeft = -90;
    /// <summary>
    /// The finger points up at 0 and negative angles turn it to the right, so -135 makes it point
    /// down and to the right, coming from the upper left.
    /// </summary>
    private const float FromUpperLeft = -135;
    private const float FromUpperRight = 135;
    private const float FromLowerLeft = -45;
    private const float FromLowerRight = 45;

    /// <summary>
    /// Step and Wait each take the next kind from the group's list, so one too many runs past its
    /// end and a wrong order gives a step another's look. Block takes none. BossStartRushHit has a
    /// block and three steps, so its step ends are 2, 3 and 4, and finishing step 0 removes the
    /// first two entries. A block after the last step, as in Stats and Alchemy, outlives the
    /// finished group but goes when the group is skipped.
    /// </summary>
    private TutorialScript WriteTutorialScript(TutorialGroups group)
    {
        // The chained calls all change and return this one object. HideTutorial is handed over so
        // that a Wait can report its own end.
        var script = new TutorialScript(group, Overlay, HideTutorial);
        var (bar, kitchen) = (gui.GameplayBar, gui.PotionSection);
        // Skippable affects only the steps added after it, so it has to precede them; groups
        // without it offer no skip button.
        return group switch
        {
            TutorialGroups.Intro => Lull().Skippable().Step().Wait().Step(),
            TutorialGroups.BossStartRushHit => Lull(CloseAllSections)
                .Skippable()
                .Step(AtObjective)
                .Wait()
                .Step(AtBoss, HurryBossIntoView),
            TutorialGroups.BossGone => TeachUpgrading(Lull(CloseAllSections)),
            TutorialGroups.BossDead => TeachUpgrading(script),
            TutorialGroups.UpgradesReminder => Lull(CloseAllSections).Skippable().Step(AtUpgrades).Step(AtHeroRow),
            TutorialGroups.UseFirstPowerup => script.Step(() => AtPowerup(TaughtPowerup), CloseAllSections),
            TutorialGroups.UseSecondPowerup => script.Step(() => AtPowerup(PowerupTypes.Cannon), CloseAllSections),
            TutorialGroups.UseTimeRoulette => Lull(CloseAllSections)
                .Skippable()
                .Step(AtUpgrades)
                .Wait()
                .Step(() => At(gui.UpgradesBar.RouletteButton, FromAbove)),
            TutorialGroups.DragonHelperBuy => Lull(CloseAllSections)
                .Skippable()
                .Step(() => At(bar.DragonsButton, FromUpperLeft))
                .Step(AtDragonRow),
            TutorialGroups.Stats => script
                .Skippable(onTheRight: false)
                .Step(() => At(gui.TopBar.MapButton, FromLowerLeft) with { FlipFingerX = true }, CloseAllSections)
                .Step(() => At(gui.MapSection.RatingButton, FromAbove))
                .Step(AlongStatistics)
                .Block(3, [gui.RatingSection.StatItemsContainer]),
            TutorialGroups.CloseMap => script.Step(() => At(gui.MapSection.BackButton, FromUpperRight)),
            TutorialGroups.TreasureHorseUnlock => Lull(CloseAllSections)
                .Skippable()
                .Step(() => new(treasureHorse.HorseTransform, gui.TopBar.TreasuresSprite.Node))
                .Wait()
                .Step(() => new(treasureHorse.HorseTransform)),
            TutorialGroups.TreasureHorseHighlight => script.Step(HorseAndItsCounter, CloseAllSections),
            TutorialGroups.TreasureChest => script.Skippable().Step(AtChest, CloseAllSections).Step(AtExchange),
            TutorialGroups.GoldenDragon or TutorialGroups.GoldenDragon2 => script.Step(
                AtGoldenDragon,
                FreeGoldenDragon
            ),
            TutorialGroups.Potions => script
                .Skippable()
                .Step(AtPotions, CloseAllSections)
                .Step(() => At(kitchen.GetPotionItemByIndex(0)))
                .Step(() => At(kitchen.GetPotionIngredientButtonByIndex(0, 0)))
                .Step(() => At(kitchen.GetPotionIngredientButtonByIndex(0, 1)))
                .Step(() => At(kitchen.GetPotionIngredientButtonByIndex(0, 2)))
                .Step(() => At(kitchen.CreateButton)),
            TutorialGroups.Alchemy => script
                .Step(first: GiveAlchemySupplies)
                .Wait()
                .Step(first: OpenKitchenForAlchemy)
                .Step(() => AtIngredient(IngredientTypes.Grass))
                .Step(() => AtIngredient(IngredientTypes.Frog))
                .Step(() => AtIngredient(IngredientTypes.Caterpillar))
                .Step(() => At(kitchen.CreateButton))
                .Block(0.1f, last: () => kitchen.SetLadyEnabled(true)),
            TutorialGroups.EquipmentRings => script.Skippable().Step(AtNewEquipment, CloseAllSections).Step(AtRingsTab),
            TutorialGroups.FirstArtefactBuy => Lull()
                .Step(() => At(bar.ArtefactsButton, FromUpperLeft), CloseAllSections)
                .Step(AtArtefactRow, TurnToTaughtArtefact),
            _ => WriteRetiredTutorialScript(group, script),
        };

        // The player may go on fighting, but open nothing.
        TutorialScript Lull(Action? first = null) =>
            script.Block(TutorialLullSeconds, gui.AttackButtonTransforms, first);
    }

    /// <summary>
    /// The buttons are enabled before the first step points at one of them. Skipping may come
    /// before that, so SkipTutorial enables them itself for both groups that use this chain.
    /// </summary>
    private TutorialScript TeachUpgrading(TutorialScript script) =>
        script.Skippable().Step(AtUpgrades, OfferUpgradesButton).Step(AtHeroRow, RestartAura);

    /// <summary>
    /// Several groups share this step; their words differ because the look comes from the kind in
    /// the group's list, not from here.
    /// </summary>
    private TutorialStep AtUpgrades() => At(gui.GameplayBar.UpgradesButton, FromUpperRight);

    /// <summary>From above, since its description hangs below it.</summary>
    private TutorialStep AtPowerup(PowerupTypes type) => At(gui.GameplayBar.PowerupButtonsDictionary[type], FromAbove);

    /// <summary>
    /// Finds the button by ingredient, while the Potions group goes by the place in the first
    /// potion's recipe.
    /// </summary>
    private TutorialStep AtIngredient(IngredientTypes type) => At(gui.PotionSection.IngredientButtonsDictionary[type]);

    /// <summary>The kitchen doesn't open while a potion is in the air, and that can't land while time stands still.</summary>
    private TutorialStep AtPotions() =>
        At(gui.GameplayBar.PotionButton, FromUpperLeft) with
        {
            Requires = () => !NewPotionIsBeingCreated,
        };

    private TutorialStep AtObjective()
    {
        // Min is used as it stands, with no position subtracted as in AtBoss, so the area has to
        // be relative to the container.
        var dial = gui.TopBar.ObjectiveBar.Area;
        return new(gui.TopBar.ObjectiveContainer) { FingerOffset = dial.Min, FingerAngle = FromLowerLeft };
    }

    private TutorialStep AtBoss()
    {
        // The finger goes to the middle of his left edge. With the edge at x 3, the centre at y 1
        // and his node at (4, 0), the offset is (-1, 1). It is relative to his node, so it stays
        // right although HurryBossIntoView may still be moving him.
        var body = boss.GetCollider().WorldBounds;
        return new(boss.Node)
        {
            FingerOffset = new Vector2(body.Left, body.Center.Y) - boss.Node.Position.AsVector2(),
            FingerAngle = FromLowerLeft,
            FlipFingerX = true,
        };
    }

    private TutorialStep AtHeroRow()
    {
        // Looked up when the step begins, after the player has gone through AtUpgrades.
        var row = gui.UpgradesBar.UpgradeItemsDictionary[UpgradeTypes.Hero];
        return At(row.BuyButton, within: row);
    }

    private TutorialStep AtDragonRow()
    {
        // The words are anchored at their lower edge and grow upwards from just over the row: a
        // height of 2 and a screen offset of 0.2 would put that edge at 1.2.
        var row = gui.DragonsBar.DragonItemsDictionary[TaughtDragon];
        return At(row.BuyButton, within: row).WithText(0, row.GetHeight() / 2 + UIScreenOffset, Anchor.LowerCenter);
    }

    private TutorialStep AlongStatistics()
    {
        // One container is lifted, and two fingers mark the two cards between which the player is
        // to swipe along the stars.
        var (container, rows) = (gui.RatingSection.StatItemsContainer, gui.RatingSection.StatItemsDictionary);
        return new(container)
        {
            FingerOffset = StarsOf(StatTypes.HeroUpgrades),
            SecondFingerOffset = StarsOf(StatTypes.DistanceWalked),
            TextOffset = new Vector2(0, 6),
        };

        // The card's right end, clear of its words.
        Vector2 StarsOf(StatTypes type)
        {
            // World bounds become an offset from the container: a right end at 4 and a centre at y
            // 2, with the container at (0, -1), give (3.2, 3).
            var card = rows[type].Collider.WorldBounds;
            return new Vector2(card.Right - 0.8f, card.Center.Y) - container.Position.AsVector2();
        }
    }

    /// <summary>
    /// The nodes are only lifted, since the look of TreasureHorseHighlight has neither pointer nor
    /// words.
    /// </summary>
    private TutorialStep HorseAndItsCounter() =>
        new(treasureHorse.HorseTransform, gui.TopBar.TreasuresSprite.Node, gui.TopBar.TreasuresText.Node);

    private TutorialStep AtChest()
    {
        // The finger rests right of and below the button's middle. The text offset cancels the
        // button's position, so the words hang down from the origin wherever the button is, with
        // the picture above them.
        var (button, area) = (gui.TopBar.ChestButton.Node, gui.TopBar.ChestButtonCollider.Bounds);
        return new(button)
        {
            FingerOffset = new Vector2(area.Width / 5, -area.Height / 3),
            FingerAngle = FromLowerRight,
            TextOffset = -button.Position.AsVector2(),
            TextAnchor = Anchor.UpperCenter,
            PicturePosition = new Vector2(0, 1.6f),
        };
    }

    /// <summary>
    /// The parameters fill the placeholders of the instruction in this order. They are read when
    /// the step begins, so the amounts are those of that moment.
    /// </summary>
    private TutorialStep AtExchange() =>
        At(gui.ChestSection.ExchangeButton) with
        {
            TextOffset = new Vector2(0, 1.75f),
            TextParams = [treasures, Root.WrapBigInteger(CalculateTreasureExchangeReward())],
        };

    /// <summary>
    /// FreeGoldenDragon has to run first, as SetActiveTutorial paused him when the group was
    /// queued. The words hang three of his heights below him: 3.6 for a height of 1.2.
    /// </summary>
    private TutorialStep AtGoldenDragon() =>
        new(coinGhost.GetTransform())
        {
            FingerOffset = new Vector2(0, -0.6f),
            TextOffset = new Vector2(0, -3 * coinGhost.GetBounds().Height),
            TextAnchor = Anchor.UpperCenter,
            PicturePosition = coinGhost.GetTransform().Position.AsVector2(),
            Requires = () => coinGhost.RushingNow,
        };

    private TutorialStep AtNewEquipment()
    {
        // Minus the button's X centres the words at x 0, so a button at 2.5 gives -2.5, while
        // their lower edge stays one and a half button widths up.
        var button = gui.GameplayBar.EquipmentButton;
        return At(button, FromUpperLeft).WithText(-button.Node.X, 1.5f * button.Width, Anchor.LowerCenter);
    }

    private TutorialStep AtRingsTab()
    {
        // The text is placed from the tab's own top edge, so it clears the tab whatever its
        // height.
        var tab = gui.EquipmentSection.SectionToggleButtonsDictionary[EquipmentTypes.Rings];
        return At(tab).WithText(0, tab.Bounds.Top + UIScreenOffset, Anchor.LowerCenter);
    }

    private TutorialStep AtArtefactRow()
    {
        // TurnToTaughtArtefact has already turned the section to this artefact's group when the
        // row is measured.
        var row = gui.ArtefactsSection.ArtefactItemsDictionary[TaughtArtefact];
        var step = At(row.BuyButton, FromAbove, within: row);

        // Beside the price, since a mirrored finger pokes into the button.
        return step with
        {
            FlipFingerX = true,
            FingerOffset = step.FingerOffset + 0.8f * Vector2.UnitX,
        };
    }
}
