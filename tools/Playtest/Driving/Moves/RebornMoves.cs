namespace Torvel.Driving;

/// <summary>The presses that lead from the play screen to the reborn.</summary>
public static class RebornMoves
{
    private const float SettleSeconds = 0.5f;

    public static void OpenArmorFromMap(this GameDriver game)
    {
        var gui = game.Find<UIGui>();
        game.PressAndWait(gui.TopBar.MapButton, seconds: SettleSeconds);
        game.PressAndWait(gui.MapSection.ArmorButton, seconds: SettleSeconds);
    }

    /// <summary>Returns as the effects begin.</summary>
    public static void ConfirmReborn(this GameDriver game)
    {
        game.OpenArmorFromMap();
        game.PressText(Entries.GoPrestige);
        game.Run(SettleSeconds);
        game.PressText(Entries.Reborn);
    }
}
