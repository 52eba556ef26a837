/*
 * Registers the narrator, the speech bubble and the pieces of the tapping hand.
 */
namespace Torvel.Art;

/// <summary>The narrator and the hand that shows where to tap.</summary>
internal sealed class GuidePictures() : PictureSet("UIAtlas")
{
    protected override void Define()
    {
        Add("narrator", Narrator.Draw).Size(620, 780);
        // The right border of 110 reaches back to x = -108, past the foot of the tail at -60, so
        // widening the bubble leaves the tail's width alone.
        Add("narratorBubble", () => Panels.Bubble(new(-694, -179, -52, 179), 48, "-60,-26 -3,0 -60,26"))
            .Cut(-700, -185, 702, 370)
            .Borders(60, 110, 60, 60);
        Add("tutorHand", Hands.Pointing);
        Add("tutorWave", () => Hands.Wave(18, 2)).Size(40, 40).Density(5);
    }
}
