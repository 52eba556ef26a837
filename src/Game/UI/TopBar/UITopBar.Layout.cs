/*
 * Builds the whole bar once, in OnCreated, and fills the fields that the class's other methods
 * work on. Places are world units worked out from the edges of the screen, with the board's top
 * lowered by Root.IPhoneXVerticalOffset, so moving one measure moves all that is derived from it.
 * Later builders read the bounds of earlier items, which makes their order matter. A smaller z is
 * nearer to the player. What shows only at times is built at once but starts hidden.
 */
namespace Torvel;

// The board with its counters and corner buttons, and what hangs below it.
public sealed partial class UITopBar
{
    /// <summary>
    /// Counted from BoardTop; the picture of the board also covers the strip above it, up to the
    /// edge of the screen.
    /// </summary>
    private const float BoardHeight = 2.8f;
    private const float ButtonDepth = -2;
    private const float CaptionSize = 32;
    private const float TroughHeight = 0.46f;
    private const float TroughRim = 0.13f;

    /// <summary>The room between the mini coins and the plate with the boss's name.</summary>
    private const float RewardWidth = 1.2f;

    /// <summary>The width of the mini-coin row and of the hollow with the counters below it.</summary>
    private const float CountersWidth = 3.5f;

    /// <summary>
    /// The slots share the row's width evenly, and this is also the size of each slot: ten slots
    /// would be 0.35 wide.
    /// </summary>
    private const float MiniCoinPitch = CountersWidth / MiniCoinSlots;
    /// <summary>
    /// The height of one of the three rows: coins, diamonds, treasures.
    /// </summary>
    private const float CounterPitch = 0.69f;

    private static float Margin => UIScreenOffset;
    private static float BoardTop => Screen.Top - Root.IPhoneXVerticalOffset;
    private static float BoardBottom => BoardTop - BoardHeight;
    private static float BoardMiddle => BoardTop - BoardHeight / 2;
    private static float CountersLeft => Screen.Left + Margin;
    private static float CountersRight => CountersLeft + CountersWidth;

    /// <summary>The upper edge of what hangs below the board, clear of the awning.</summary>
    private static float HangingTop => BoardBottom - 3 * Margin;

    protected override void OnCreated()
    {
        BuildBoard();
        BuildMiniCoins();
        BuildCounters();
        // Has to come before BuildCornerButtons, which places the taps-per-second trough by the
        // lower edge of ObjectiveBar.
        BuildObjective();
        BuildCornerButtons();
        BuildLeftColumn();
        BuildRefillButton();
        BuildChapterBanner();
        BuildActivePotions();
    }

    private void BuildBoard()
    {
        Node.AddSliced("topBar", Screen.Width, Screen.Top - BoardBottom).Top = Screen.Top;
        // Overlaps the board by 0.14 and so reaches 0.3 below it.
        Node.AddTiled("awning", Screen.Width, 0.44f).Top = BoardBottom + 0.14f;
    }

    private void BuildMiniCoins()
    {
        var y = BoardTop - Margin - MiniCoinPitch / 2;
        var row = Node.AddChild("MiniCoins", z: -1);
        // The half pitch centres each coin in its slot, so the row runs exactly from CountersLeft
        // to CountersRight.
        for (var i = 0; i < MiniCoinSlots; i++)
            miniCoins.Add(row.AddPart(new MiniCoin(MiniCoinPitch), CountersLeft + (i + 0.5f) * MiniCoinPitch, y));

        miniCoinsRewardText = row.AddText(
            "",
            34,
            CountersRight + 0.08f,
            y,
            anchor: Anchor.MiddleLeft,
            maxWidth: RewardWidth
        );

        // On a second line: the boss's name leaves no room beside the amount.
        rewardMultiplierTrough = row.AddSliced(
            "bossBar",
            0,
            TroughHeight,
            CountersRight + 0.08f,
            y - 0.45f,
            anchor: Anchor.MiddleLeft
        );
        rewardMultiplierText = rewardMultiplierTrough.Node.AddText(
            "",
            CaptionSize,
            TroughRim,
            anchor: Anchor.MiddleLeft,
            color: Colors.Green,
            maxWidth: RewardWidth - TroughRim
        );
        rewardMultiplierTrough.Node.Name = "RewardMultiplier";
        // The trough still has no width and its text is empty.
        rewardMultiplierTrough.Visible = false;
    }

    private void BuildCounters()
    {
        // The hollow is 3 * 0.69 + 0.07 = 2.14 high and starts 0.17 above the board's bottom. It
        // ends 0.49 below BoardTop, and the mini coins lie in what is left.
        var hollow = Node.AddSliced("recess", CountersWidth + 0.1f, 3 * CounterPitch + 0.07f);
        hollow.Left = CountersLeft - 0.05f;
        hollow.Bottom = BoardBottom + 0.17f;

        var diamondsY = hollow.CenterY;
        // The line between the diamonds and the treasures, 0.895 above the board's bottom. The two
        // touch areas meet here without overlapping: coins and diamonds belong to the upper one,
        // which goes on to the top of the screen, treasures to the lower one.
        var border = diamondsY - CounterPitch / 2;
        InAppsButton = AddCounterArea("InAppsButton", border, Screen.Top);
        ChestButton = AddCounterArea("ChestButton", BoardBottom, border);
        (CoinsSprite, coinsText) = AddCounter(
            InAppsButton,
            "coinCounter",
            diamondsY + CounterPitch - 0.02f,
            52,
            Colors.Gold
        );
        (DiamondsSprite, diamondsText) = AddCounter(InAppsButton, "diamondCounter", diamondsY + 0.03f, 46, Color.White);
        (TreasuresSprite, TreasuresText) = AddCounter(
            ChestButton,
            "treasureCounter",
            diamondsY - CounterPitch + 0.05f,
            46,
            Color.White
        );

        treasuresFlare = TreasuresSprite.Node.AddFlare(1.25f, z: 0.1f);
        // The mark is a child of the button, so the button's x is taken off. The icon has the same
        // parent, and its local y can be used as it is.
        treasuresMark = ChestButton.Node.AddSprite(
            "newMark",
            CountersRight + 0.1f - ChestButton.Node.X,
            TreasuresSprite.Node.LocalY
        );
        treasuresMark.Node.Pulse(1.15f);
        treasuresSparks = TreasuresSprite.Node.AddPart(
            new ParticleEmitter(EffectLooks.Glitter) { Emitting = true },
            z: -0.1f
        );
        treasuresFlare.Visible = treasuresMark.Visible = treasuresSparks.Visible = false;
    }

    private TouchItem AddCounterArea(string name, float bottom, float top)
    {
        // The area is worked out in world units, but the touch rectangle is centred on its own
        // node, which is then moved to the middle of the area.
        var area = Rect.Between(new Vector2(Screen.Left, bottom), new Vector2(CountersRight, top));
        var item = Node.AddTouchArea(name, Rect.Around(Vector2.Zero, area.Size), ButtonDepth);
        item.Node.PlaceAt(area.Center.X, area.Center.Y);
        return item;
    }

    // The amount hangs below its icon and the icon below the area, so that each is lifted and hidden with the next.
    private static (Sprite Icon, TextMesh Amount) AddCounter(
        TouchItem area,
        string picture,
        float y,
        float size,
        Color color
    )
    {
        // Turns world places into places relative to the area, so the icons line up although the
        // areas differ in height. The amount starts 1.02 from CountersLeft and may be 2.3 wide, so
        // it ends at 3.32, inside the 3.5 of the hollow.
        var icon = area.Node.AddSprite(picture, CountersLeft + 0.5f - area.Node.X, y - area.Node.Y);
        return (
            icon,
            icon.Node.AddText("", size, 0.52f, anchor: Anchor.MiddleLeft, color: color, maxWidth: CountersWidth - 1.2f)
        );
    }

    private void BuildObjective()
    {
        ObjectiveContainer = Node.AddChild("Objective", z: -0.5f);
        ObjectiveBar = ObjectiveContainer.AddPart(new CooldownBar(1.9f, "objectiveMedal"), y: BoardMiddle);
        bossCarousel = ObjectiveContainer.AddPart(new BossCarousel(), y: BoardMiddle, z: -1);

        // The captions must stay in front of the portraits: the carousel is at -1 and its middle
        // portrait at -3.01 within it, which makes -4.01, still behind -5.
        var front = ObjectiveContainer.AddChild("Captions", z: -5);
        objectiveScroll = front.AddPart(new ScrollWithTextWooden(36), y: ObjectiveBar.Top);

        var trough = front.AddSliced("bossBar", 3.6f, TroughHeight, y: ObjectiveBar.Bottom - 0.04f);
        bossHealthBar = trough.Node.AddPart(new ClippedSprite(Root.UIAtlas, "bossBarFill"));
        // Stretches the fill to the trough less a rim of 0.06 at each end: 3.48 units, whatever
        // the width of the picture.
        bossHealthBar.Scale = new Vector2((trough.Width - 0.12f) / bossHealthBar.Width, 1);
        bossHealthBarText = trough.Node.AddText("", 32, maxWidth: trough.Width - 0.3f);

        bossNumberUnderlay = front.AddSprite("bossCounter", ObjectiveBar.Right - 0.2f, trough.Top + 0.25f);
        bossNumberText = bossNumberUnderlay.Node.AddText("", 34, maxWidth: 0.54f);
    }

    private void BuildCornerButtons()
    {
        MapButton = Node.AddButton("MapButton", "mapBtn", y: BoardMiddle, z: ButtonDepth);
        MapButton.Right = Screen.Right;
        // With fast tapping on, the button moves up from the middle of the board to leave room for
        // the trough below it.
        if (Balance.FastTapEnabled)
            MapButton.Top = BoardTop - Margin;
        mapExclamation = MapButton.AddMark(inset: 0.36f);
        statStarSprite = MapButton.Content.AddSprite("star", -0.55f, -0.52f, scale: 0.36f);
        statStarSprite.Node.Pulse(1.15f);
        statStarSprite.Visible = false;

        // Takes the height of the map button after that has moved, so the two stay level.
        AchievementsButton = Node.AddButton(
            "AchievementsButton",
            "achievementsBtn",
            y: MapButton.Node.LocalY,
            z: ButtonDepth
        );
        AchievementsButton.Right = MapButton.Left + 0.1f;
        newAchievementSprite = AchievementsButton.AddMark(inset: 0.36f);
        MissionProgressBar = AchievementsButton.Content.AddPart(new CooldownBar(0.78f, "missionBtn"), -0.6f, -0.48f);
        MissionProgressBar.Visible = false;

        // Built even when fast tapping is off, only hidden, so that SetTapsPerSecond has a text to
        // write to. It lies level with the boss's health bar.
        var trough = Node.AddSliced("bossBar", 3.2f, TroughHeight, y: ObjectiveBar.Bottom - 0.04f);
        trough.Right = Screen.Right - Margin;
        trough.Visible = Balance.FastTapEnabled;
        tapsPerSecondText = trough.Node.AddText("", CaptionSize, maxWidth: trough.Width - 2 * TroughRim);
    }

    private void BuildLeftColumn()
    {
        DailyMissionButton = Node.AddButton("DailyMissionButton", "missionBtn", z: ButtonDepth);
        DailyMissionButton.Left = CountersLeft;
        DailyMissionButton.Top = HangingTop;
        // Cancels the button's own depth: -2 + 3 = 1, which puts the flare behind the board.
        DailyMissionButton.Node.AddFlare(1.5f, z: 1 - ButtonDepth);
        DailyMissionButton.AddMark(inset: 0.08f).Visible = true;
        DailyMissionButton.Visible = false;

        // The offers keep their distance from the daily mission button even while that is hidden;
        // UnhideBoostersContainer also takes the column's x from it.
        var pitch = DailyMissionButton.Height + Margin;
        boostersContainer = Node.AddChild(
            "Boosters",
            DailyMissionButton.CenterX,
            DailyMissionButton.CenterY - pitch,
            ButtonDepth
        );
        ShortMegaRewardBoostButton = boostersContainer.AddButton("ShortMegaRewardBoostButton", "boostBtn");
        ShortMegaRewardBoostButton.AddShine(round: true);
        ShortMegaRewardBoostButton.Content.AddScroll($"x{Balance.X80RewardMultiplier}", 30, y: -0.52f, maxWidth: 0.7f);
        RageModeButton = boostersContainer.AddButton("RageModeButton", "rageBtn", y: -pitch - Margin);
        RageModeButton.AddShine(round: true);
        ShortMegaRewardBoostButton.Visible = RageModeButton.Visible = false;

        // The countdowns hang on the bar itself, not in the column, so they stay when the column
        // drifts away. Only their heights are set here: ShowCountdown aligns the left edge after
        // each change of text, as the width changes with it.
        rageModeTimerScroll = Node.AddScroll("", 38, icon: "rageBtn");
        rageModeTimerScroll.Bottom = horseCaveSprite.Node.Y + 0.1f;
        shortMegaRewardBoostTimerScroll = Node.AddScroll("", 38, icon: "boostBtn");
        shortMegaRewardBoostTimerScroll.Top = rageModeTimerScroll.Bottom;
        rageModeTimerScroll.Visible = shortMegaRewardBoostTimerScroll.Visible = false;
    }

    private void BuildRefillButton()
    {
        CooldownsRefillButton = Node.AddButton("CooldownsRefillButton", "refillBtn", z: ButtonDepth);
        CooldownsRefillButton.Right = Screen.Right - 2 * Margin;
        CooldownsRefillButton.Top = HangingTop;
        // Read after both edges are set, so that it holds the button's final place.
        CooldownsRefillButtonPosition = CooldownsRefillButton.Node.Position;
        cooldownsRefillCostScroll = CooldownsRefillButton.Content.AddScroll(
            "",
            CaptionSize,
            y: -0.58f,
            maxWidth: 0.7f,
            icon: "diamonds"
        );
        ForceRefillButton(active: false);
    }

    private void BuildChapterBanner()
    {
        fullscreenFlash = Node.AddSliced(Skin.Plain, Screen.Width, Screen.Height, z: FlashDepth);
        // The rays, the sky and the keep all hang below the flash, so hiding the flash hides them
        // too.
        flashRays = fullscreenFlash.Node.AddFlare(Screen.Height / 2);
        var keepPictures = Engine.Resources.Sprites("KeepAtlas");
        keepSky = fullscreenFlash.Node.AddSprite(keepPictures, "keepSky");
        keep = keepSky.Node.AddSprite(keepPictures, "keep");
        chapterScroll = Node.AddScroll("", 56, z: BannerDepth, style: ScrollStyle.Title, maxWidth: 7.6f);
        chapterScroll.Top = HangingTop;
        // Must follow the line that sets the top, or the title would fly to the wrong height.
        chapterScrollY = chapterScroll.Node.LocalY;
        chapterScroll.Visible = fullscreenFlash.Visible = false;
    }

    // Behind the board, from under which it slides.
    private void BuildActivePotions()
    {
        activePotionContainer = Node.AddChild("ActivePotions", y: ActivePotionScrollHiddenY, z: 1);
        // Two nested nodes, so that an offset of the inner one adds to the place of the outer one
        // without overwriting it.
        activePotionAdditionalContainer = activePotionContainer.AddChild("Drop");
        activePotionPaper = activePotionAdditionalContainer.AddSliced("parchment", 1, ActivePotionScrollHeight);
        ActivePotionSprite = activePotionAdditionalContainer.AddSprite("potion_01", scale: 0.6f);
        activePotionText = activePotionAdditionalContainer.AddText("", CaptionSize, cut: FontCut.NoShadow, maxWidth: 6);
        ActivePotionsButton = activePotionAdditionalContainer.AddTouchArea(
            "ActivePotionsButton",
            activePotionPaper.Area
        );
        activePotionContainer.Active = false;
    }
}
