namespace Torvel;

/// <summary>
/// Draws one step of a tutorial in front of the fade: its targets, a finger, an instruction, a picture, the narrator.
/// It decides nothing. All of it moves on real time, since game time stands still meanwhile.
/// </summary>
public sealed class TutorialOverlay : Component
{
    private const float TargetDepth = Depths.Tutorial - 1;
    private const float FingerScale = 0.8f;

    /// <summary>Seconds for each unit of a sweeping finger's way.</summary>
    private const float SweepPace = 0.5f;

    /// <summary>The distance from the arrow's tip to the middle of the words that stand below it.</summary>
    private const float NoteDrop = 2.8f;

    /// <summary>How much larger than an instruction the plate is that hides the screen's own texts behind it.</summary>
    private static readonly Vector2 PlatePadding = new(0.6f, 0.4f);

    /// <summary>Carries finger and text. It follows the first target, whose scale and masks must not touch them.</summary>
    private Node follower = null!;
    private Sprite fingerSprite = null!;
    private Sprite waveSprite = null!;
    private TextMesh instructionsText = null!;
    private SlicedSprite instructionsPlate = null!;
    private Sprite additionalSprite = null!;
    private TutorialNarrator narrator = null!;

    private TutorialStep step = new();
    private TutorialLook look = new();
    private float[] restingDepths = [];
    private ScrollList? heldList;

    public event Action? OnSkip;

    /// <summary>The step that shows can't be done any more.</summary>
    public event Action? OnStepLost;

    public Button SkipButton { get; private set; } = null!;

    /// <summary>The kind of step that shows, if one does.</summary>
    public TutorialTypes? Type { get; private set; }

    /// <summary>Where the player is told to press, in the world.</summary>
    public Vector2? FingerTip =>
        look.Pointer == TutorialLook.Pointers.Finger ? follower.Position.AsVector2() + step.FingerOffset : null;

    /// <summary>The narrator speaks and nothing has to be pressed: a tap anywhere ends the step.</summary>
    public bool OnlyTells =>
        look.Speech != null && (look.Pointer != TutorialLook.Pointers.Finger || Type == TutorialTypes.BossAttack);

    private SpriteCollection Pictures => Engine.Resources.Sprites("TutorialAtlas");

    public void SetData(TutorialTypes type, TutorialStep newStep)
    {
        look = TutorialLook.Of(type, newStep.TextParams);
        (Type, step) = (type, newStep);
        restingDepths = [.. step.Targets.Select(target => target.LocalZ)];
    }

    public void ResetData() => (Type, step, look, restingDepths) = (null, new(), new(), []);

    public void Show()
    {
        HoldListOfTarget();
        FollowTargets();
        if (look.Pointer != TutorialLook.Pointers.None)
            ShowPointer(isArrow: look.Pointer == TutorialLook.Pointers.Arrow);
        if (look.Instruction is { } instruction)
            ShowInstruction(instruction);
        if (look.Picture is { } picture)
            ShowPicture(picture);
        if (look.Speech is { } speech)
            ShowNarrator(speech);
    }

    /// <summary>Needs the step's data: <see cref="ResetData"/> comes after it.</summary>
    public void Hide()
    {
        foreach (var (target, z) in step.Targets.Zip(restingDepths))
            target.LocalZ = z;
        heldList?.Scroll.Enabled = true;
        heldList = null;

        Tweens.Kill(fingerSprite.Node);
        Tweens.Kill(waveSprite);
        instructionsText.Node.Rest();
        fingerSprite.Visible = instructionsText.Visible = additionalSprite.Visible = false;
        if (look.Speech != null)
            narrator.Leave(intoKitchen: Type == TutorialTypes.AlchemyCraft);
    }

    /// <param name="normalMode">In the upper right corner, else in the upper left.</param>
    public void ShowSkip(bool normalMode)
    {
        SkipButton.Visible = true;
        SkipButton.Top = Screen.Top - UIScreenOffset;
        SkipButton.Right = Screen.Right - UIScreenOffset;
        if (!normalMode)
            SkipButton.Left = Screen.Left + UIScreenOffset;
    }

    public void HideSkip() => SkipButton.Visible = false;

    public void DispatchOnSkip() => OnSkip?.Invoke();

    protected override void OnCreated()
    {
        narrator = Node.AddPart(new TutorialNarrator(Pictures));
        additionalSprite = Node.AddSprite(Pictures, "chestExchangeTutor");
        follower = Node.AddChild("Follower", z: -10);
        fingerSprite = follower.AddSprite("tutorHand", scale: FingerScale);
        waveSprite = fingerSprite.Node.AddSprite("tutorWave", z: 0.1f);
        instructionsText = follower.AddText("", 54, z: -0.1f, maxWidth: Screen.Width - 1);
        instructionsPlate = instructionsText.Node.AddPart(new SlicedSprite(Pictures, "tutorPlate"), z: 0.3f);
        BuildSkipButton();
        Hide();
        HideSkip();
    }

    protected override void OnLateUpdate()
    {
        if (step.IsPossible)
            FollowTargets();
        else
            OnStepLost?.Invoke();
    }

    private void BuildSkipButton()
    {
        var button = new Button("btnHelper") { Size = new Vector2(3.3f, 1.1f) };
        SkipButton = Node.AddPart(button, z: -13, name: nameof(SkipButton));
        SkipButton.Content.AddText(Entries.Skip, 40, x: -0.33f, y: 0.06f, maxWidth: 2.25f);
        SkipButton.Content.AddSprite(Pictures, "skipArrows", x: 1.2f, y: 0.06f);
        SkipButton.Clicked += DispatchOnSkip;
    }

    // Each frame, because a target that moves by itself sets its depth as well.
    private void FollowTargets()
    {
        foreach (var target in step.Targets)
            target.Z = TargetDepth;
        var origin = step.Targets is [var first, ..] ? first.Position : Vector3.Zero;
        follower.PlaceAt(origin.X, origin.Y);
    }

    /// <summary>A row is brought into view and kept there: scrolled away, it couldn't be pressed.</summary>
    private void HoldListOfTarget()
    {
        if (step.Targets is not [var target, ..])
            return;

        for (var above = target.Parent; above != null && heldList == null; above = above.Parent)
            heldList = above.Get<ScrollList>();
        heldList?.ScrollTo(heldList.Content.ToLocal(target.Position).Y);
        heldList?.Scroll.Enabled = false;
    }

    private void ShowPointer(bool isArrow)
    {
        var finger = fingerSprite.Node;
        if (isArrow)
            fingerSprite.Set(Pictures, "tutorArrow");
        else
            fingerSprite.Show("tutorHand");
        fingerSprite.FlipX = step.FlipFingerX;
        finger.Active = true;
        finger.PlaceAt(step.FingerOffset.X, step.FingerOffset.Y);
        finger.LocalRotation = step.FingerAngle;

        Tweens.Kill(finger);
        var motion = step.SecondFingerOffset is { } end
            ? Sweep(finger, end)
            : finger.Point(step.FingerAngle, step.FlipFingerX);
        motion.Unscaled();
        waveSprite.Visible = !isArrow;
        if (!isArrow)
            waveSprite.Ripple(unscaled: true);
    }

    private Tween Sweep(Node finger, Vector2 end) =>
        Tweens
            .MoveLocal(finger, new Vector3(end, 0), SweepPace * Vector2.Distance(step.FingerOffset, end))
            .Eased(Ease.InOutQuad)
            .Loop(Tween.Endless, Loops.Back);

    private void ShowInstruction(string instruction)
    {
        instructionsText.Visible = true;
        instructionsText.Text = instruction;
        instructionsText.Anchor = step.TextAnchor;
        instructionsText.Node.PlaceAt(step.TextOffset.X, step.TextOffset.Y);
        var words = instructionsText.Bounds;
        instructionsPlate.Size = Placing.Pixels(words.Width + PlatePadding.X, words.Height + PlatePadding.Y);
        instructionsPlate.Node.PlaceAt(words.Center.X, words.Center.Y);
        instructionsText.Node.Pulse(0.95f);
    }

    private void ShowPicture(string picture)
    {
        additionalSprite.Visible = true;
        additionalSprite.Set(Pictures, picture);
        additionalSprite.Node.PlaceAt(step.PicturePosition.X, step.PicturePosition.Y);
    }

    private void ShowNarrator(string speech)
    {
        var inKitchen =
            Type
            is TutorialTypes.AlchemyIntro2
                or (>= TutorialTypes.AlchemyIngredient1 and <= TutorialTypes.AlchemyCraft);
        Vector2? note = Type == TutorialTypes.ObjectivePanel ? new(0, fingerSprite.Node.Y - NoteDrop) : null;
        narrator.Enter(speech, inKitchen, note, OnlyTells);
    }
}
