/*
 * Creates the three sections and registers each under its section type. Each property is null
 * until its Build method has run.
 */
namespace Torvel;

// The sections of the achievements, the statistics and the friends.
public sealed partial class UIGui
{
    public UIAchievementsSection AchievementsSection { get; private set; } = null!;
    public UIRatingSection RatingSection { get; private set; } = null!;
    public UISocialSection SocialSection { get; private set; } = null!;

    private void BuildAchievementsSection() =>
        AchievementsSection = AddSection(SectionTypes.Achievements, new UIAchievementsSection());

    /// <summary>
    /// Needs a second step, unlike the other two: Init hands over both sets of stats once the
    /// section is added.
    /// </summary>
    private void BuildRatingSection()
    {
        RatingSection = AddSection(SectionTypes.Rating, new UIRatingSection());
        RatingSection.Init(ActualStats, DisplayedStats);
    }

    private void BuildSocialSection() => SocialSection = AddSection(SectionTypes.Social, new UISocialSection());
}
