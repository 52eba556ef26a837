/*
 * Dresses the window for a boss's chest with its backdrop, floor, heaps, closed chest, bursts,
 * prize items and OK button. LayOut fills the sprite and item fields, and the rest of the class
 * then moves and reveals them, so SetData and ShowContainer need it to have run.
 */
namespace Torvel;

public sealed partial class BossRewardWindow
{
    /// <summary>The height from the chest's foot up to the gold in it.</summary>
    private const float ChestRimHeight = 2.6f;

    private Sprite treasureSprite = null!;
    /// <summary>
    /// Takes the coins and currencyItem2 the skulls; the OK click reads them back in that order.
    /// </summary>
    private RewardWindowItem currencyItem = null!;
    private RewardWindowItem currencyItem2 = null!;
    private RewardWindowItem unlockableItem = null!;

    protected override void LayOut()
    {
        var pictures = Engine.Resources.Sprites("VaultAtlas");
        AddBackdrop(pictures, "vaultWall", "vaultRays", raysY: FloorY + ChestRimHeight);
        AddLayer(pictures, "vaultFloor", 0, FloorY);
        AddLayer(pictures, "vaultHeap", Screen.Left, FloorY - 0.6f);
        AddLayer(pictures, "vaultHeap", Screen.Right, FloorY - 0.6f).FlipX = true;

        treasureSprite = Container.AddSprite(pictures, "chestClosed", z: 3);
        AddBursts(FloorY + ChestRimHeight + 0.5f, ScreenParticles.ChestCoins, ScreenParticles.ChestGlints);
        currencyItem = Container.AddPart(new RewardWindowItem());
        currencyItem2 = Container.AddPart(new RewardWindowItem());
        unlockableItem = Container.AddPart(new RewardWindowItem());
        AddOkButton(z: 0);
    }
}
