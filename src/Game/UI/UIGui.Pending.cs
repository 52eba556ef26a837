namespace Torvel;

// What the features have yet to bring. Each moves its lines into a file of its own, as plain methods.
public sealed partial class UIGui
{
    // Meta

    partial void BuildAchievementsSection();

    partial void BuildRatingSection();

    partial void BuildSocialSection();
}
