namespace Torvel;

/// <summary>The row of one achievement. A collected level slides out to the left and the next one in.</summary>
public sealed class AchievementItem(AchievementTypes associatedType) : Component
{
    public const float RowHeight = 2.3f;
    private const float SlideSeconds = 0.4f;

    private AchievementFace face = null!;
    private DynamicAchievementData? shown;

    /// <summary>Raised with the world position of the row's icon.</summary>
    public event Action<Vector2, AchievementTypes>? OnGetRewardButtonClicked;

    public AchievementTypes AssociatedType => associatedType;
    public Button GetRewardButton => face.GetRewardButton;

    public void SetData(DynamicAchievementData dynamicAchievementData) => face.Show(shown = dynamicAchievementData);

    /// <summary>Call it before the record moves on: what leaves is a picture of the record as it is now.</summary>
    public void GetRewardWithEffects()
    {
        if (shown is null)
            return;

        var leaving = Node.AddPart(new AchievementFace(associatedType), face.Node.LocalX);
        leaving.Show(shown);
        leaving.GetRewardButton.SetAvailable(false);
        Slide(leaving, -Screen.Width).Completed(leaving.Node.Destroy);

        Tweens.Kill(face.Node);
        face.Node.LocalX = Screen.Width;
        Slide(face, 0);
    }

    protected override void OnCreated()
    {
        var background = Node.AddSprite("rowTall", z: 0.1f);
        background.Scale = new Vector2(Screen.Width / background.Width, RowHeight / background.Height);
        face = Node.AddPart(new AchievementFace(associatedType));
        GetRewardButton.Clicked += () => OnGetRewardButtonClicked?.Invoke(face.IconPosition, associatedType);
    }

    private static Tween Slide(AchievementFace face, float x) =>
        Tweens
            .MoveLocal(face.Node, x * Vector3.UnitX, SlideSeconds, Axes.X)
            .Named(UIAchievementsSection.RewardEffectsKey);
}
