namespace Torvel.Art;

/// <summary>The prizes of the lucky wheel, by their id in the balance table.</summary>
internal sealed class WheelPrizePictures() : PictureSet("UIAtlas2")
{
    protected override void Define()
    {
        Add("spinWheelMult01", () => Wheels.Multiplier(0xA5D820));
        Add("spinWheelMult02", () => Wheels.Multiplier(0x22BDF2));
        Add("spinWheelMult03", () => Wheels.Multiplier(0xF25555));
        Add("spinWheelMult04", Wheels.CoinPrize);
        Add("spinWheelMult05", Wheels.DiamondPrize);
    }
}
