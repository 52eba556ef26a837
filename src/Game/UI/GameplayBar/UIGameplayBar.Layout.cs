/*
 * Creates the bar's parts once and keeps them in the fields that the class's setters change later.
 * OnCreated places the bottom board first, because the powerup rows are centred between its top
 * and the cave's lower edge. Section buttons start locked; the powerups, the boss counter, the
 * flare and the ghost sword start hidden until later calls show them.
 */
namespace Torvel;

public sealed partial class UIGameplayBar
{
    /// <summary>
    /// Lower z is nearer to the viewer: powerups stand before the board at -1, but behind the
    /// section buttons at -2.5 and the tap tutorial at -4.
    /// </summary>
    private const float PowerupDepth = -2;

    /// <summary>
    /// Takes off the full height, so the node's Y counts as the cave's upper edge: Y 2 with 300
    /// pixels at 100 per unit gives -1.
    /// </summary>
    private float CaveBottom => treasureHorseCave.Node.Y - treasureHorseCave.Size.Y / Viewport.PixelsPerUnit;

    protected override void OnCreated()
    {
        var board = Node.AddSprite("bottomBoard", z: -1);
        board.FitInto(Screen.Width);
        board.Top = Screen.Bottom + 2.6f;

        BuildSectionButtons();

        // A little above the middle, to leave room for the lowest descriptions.
        BuildPowerups(topRowY: (board.Top + CaveBottom) / 2 + UIScreenOffset);
        BuildUnlocks();
        BuildAutoTapHelper();
        tapTutorial = Node.AddPart(new DemoTutorialWithText(), z: -4);
        tapTutorial.Hide(force: true);
    }

    private void BuildSectionButtons()
    {
        upgrades = Node.AddPart(new SectionButton(nameof(UpgradesButton), "upgradeBtn", "wideBtnLocked"));
        inApps = Node.AddPart(new SectionButton(nameof(InAppsButton), "shopBtn", "roomBtnLocked"));
        equipment = Node.AddPart(new SectionButton(nameof(EquipmentButton), "wearRoom", "roomBtnLocked"));
        potions = Node.AddPart(new SectionButton(nameof(PotionButton), "potionsRoomBtn", "roomBtnLocked"));
        artefacts = Node.AddPart(new SectionButton(nameof(ArtefactsButton), "artefactsBtn", "roomBtnLocked"));
        dragons = Node.AddPart(new SectionButton(nameof(DragonsButton), "dragonsBtn", "wideBtnLocked"));

        SectionButton[] row = [upgrades, inApps, equipment, potions, artefacts, dragons];
        // The width left after both margins and the six buttons is shared by the five gaps. Width
        // 10, margins of 0.2 and buttons of 7.6 together leave 2, so each gap is 0.4.
        var room = Screen.Width - 2 * UIScreenOffset - row.Sum(button => button.Width);
        Placing.Row(0, room / (row.Length - 1), row);
        foreach (var button in row)
            button.Bottom = Screen.Bottom + UIScreenOffset;

        upgradesButtonFXController = UpgradesButton.Face.Node.Add(
            new RandomlyMovingRotatingObject
            {
                Scale = true,
                Wiggle = true,
                Enabled = false,
            }
        );
        InAppsButton.AddShine();
        dragonUnlockBar = dragons.AddDial("monsterTally", diameter: 1);
        potionsResearchBar = potions.AddDial("hourglass");
        potionsResearchParticles = PotionButton.Content.AddPart(
            new ParticleEmitter(ScreenParticles.ResearchBubbles) { Emitting = true, Local = true },
            y: 0.7f
        );
        // The emitter is already emitting; SetPotionsResearchProgress only switches its
        // visibility, together with the dial's.
        potionsResearchParticles.Visible = false;
    }

    private void BuildPowerups(float topRowY)
    {
        foreach (var type in POWERUP_TYPES)
        {
            var button =
                type == PowerupTypes.RapidSlash
                    ? new CooldownRapidSlashButton()
                    : new CooldownButton(type, descriptionWidth: IsInTopRow(type) ? 2.4f : 1.75f);
            powerupButtons[type] = Node.AddPart(button, z: PowerupDepth, name: $"{type}Button");
            button.Visible = false;
        }

        var cannon = powerupButtons[PowerupTypes.Cannon];
        cannon.EnableDescriptionScroll = false;
        // The cannon's height sets the spacing of all three rows, so POWERUP_TYPES must contain
        // it. With height 1.4 and offset 0.1 the pitch is 1.6, and the rapid slash stands 1.6
        // above the top row.
        var pitch = cannon.Height + 2 * UIScreenOffset;
        rapidSlashRow = new PowerupRow(topRowY + pitch);
        topRow = new PowerupRow(topRowY);
        bottomRow = new PowerupRow(topRowY - pitch);
    }

    private void BuildUnlocks()
    {
        skullsContainer = Node.AddChild("SkullCounter");

        // A portrait with its number, as in the top bar: side by side on a scroll they would be a price.
        nextPowerupButtonRipSprite = skullsContainer.AddSprite("bossTally", -0.2f, -0.92f);
        nextPowerupButtonRipText = skullsContainer
            .AddSprite("bossCounter", 0.36f, -1.08f)
            .Node.AddText("", 34, maxWidth: 0.54f);
        // A child of the bar, like the buttons, because its flight aims at their local positions.
        unlockingFlareSprite = Node.AddSprite("crit");
        skullsContainer.Active = unlockingFlareSprite.Visible = false;
    }

    private void BuildAutoTapHelper()
    {
        const float captionY = -0.85f;
        var button = AutoTapHelperButton = Node.AddButton(
            nameof(AutoTapHelperButton),
            "ghostSwordBtn",
            z: PowerupDepth
        );
        button.Top = CaveBottom - UIScreenOffset;
        autoTapHelperButtonScroll = button.Content.AddScroll(Entries.AutoTapHelperName.Text(), 32, y: captionY);
        autoTapHelperButtonText = button.Content.AddText("", 38, y: captionY);
        // The box takes in the caption below the picture, and is as wide as the caption's scroll.
        button.Box.Bounds = Rect.Between(
            autoTapHelperButtonScroll.Area.Min,
            new Vector2(autoTapHelperButtonScroll.Right, button.Bounds.Top)
        );
        button.Visible = false;
    }
}
