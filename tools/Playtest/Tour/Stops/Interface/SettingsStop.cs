/*
 * Opens the advanced section directly instead of through buttons, then shows the developer panel
 * by hand, since its cheats button can be pressed only once it is visible.
 */
namespace Torvel.Playtest;

internal sealed class SettingsStop : TourStop
{
    public override void Visit(Studio studio)
    {
        var game = studio.Start();
        var gui = game.Find<UIGui>();
        gui.ChangeSection(SectionTypes.Advanced, clearStackForNullSection: false, playerLevel: 1);
        game.PressAndWait(game.FindNode("NotificationsButton"));
        studio.Shot("settings");

        gui.AdvancedSection.DeveloperPanel.Visible = true;
        game.PressAndWait(game.FindNode("CheatsButton"));
        studio.Shot("settings-developer");
    }
}
