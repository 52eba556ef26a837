namespace Torvel;

/// <summary>The names of the pictures and texts that stand for a helper dragon.</summary>
public static class DragonBadges
{
    public static string Egg(UpgradeTypes dragon) => $"helper_{dragon.ToString().ToLowerInvariant()}_egg";

    public static string Portrait(UpgradeTypes dragon) =>
        dragon == UpgradeTypes.Dragon1 ? "helper_dragon_icon" : $"helper_{dragon.ToString().ToLowerInvariant()}_icon";

    public static Entries Name(UpgradeTypes dragon) => Enum.Parse<Entries>($"UpgName{dragon}");

    public static Entries Description(UpgradeTypes dragon) => Enum.Parse<Entries>($"UpgDesc{dragon}");
}
