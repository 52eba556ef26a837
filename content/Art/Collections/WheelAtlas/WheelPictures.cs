/*
 * Registers the two wheels' discs, the parts laid round them, and the orb with its shine.
 */
namespace Torvel.Art;

/// <summary>Both wheels, and the narrator's crystal ball.</summary>
internal sealed class WheelPictures() : PictureSet("WheelAtlas")
{
    protected override void Define()
    {
        // Cream stands between the colours. The number of tones has to stay even, or two like
        // neighbours meet where the circle closes.
        var cream = Palette.Bone;
        Add(
            "rewardDisc",
            () => Wheels.Disc(Palette.Violet, cream, Palette.Blue, cream, Palette.Red, cream, Palette.Green, cream)
        );
        Add("ingredientDisc", () => Wheels.Disc(Palette.Orange, cream, Palette.Teal, cream)).Density(.85f);
        Add("wheelRim", Wheels.Rim);
        Add("wheelHub", Wheels.Hub);
        Add("wheelLamp", Wheels.Lamp);
        Add("wheelPointer", Wheels.Pointer);
        Add("orb", Wheels.Orb);
        Add("orbShine", Wheels.OrbShine);
    }
}
