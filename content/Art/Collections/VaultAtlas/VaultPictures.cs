namespace Torvel.Art;

/// <summary>The scene in which a boss's chest opens, from far to near.</summary>
internal sealed class VaultPictures() : PictureSet("VaultAtlas")
{
    protected override void Define()
    {
        Add("vaultWall", Vault.Wall).Size(1280, 2280).Density(.25f);
        Add("vaultRays", Vault.Rays).Size(2400, 2400).Density(.4f);
        Add("vaultFloor", Vault.Floor).Cut(-660, -30, 1320, 660).Density(.6f);
        Add("vaultHeap", Vault.Heap);
        Add("chestClosed", () => Vault.OnItsFoot(Chests.Closed()));
        Add("chestOpen", () => Vault.OnItsFoot(Chests.Open()));
    }
}
