/*
 * Opens the advanced section directly and photographs it twice, each time a second after a press:
 * first on the notifications button, then, once the developer panel is made visible, on the cheats
 * button.
 */
namespace Torvel.Playtest;

internal sealed class SettingsStop : TourStop
{
    public override void Visit(Studio studio)
    {
        var game = studio.Start();
        var gui = game.Find<UIGui>();
        gui.ChangeSection(SectionTypes.Advanced, clearStackForNullSection: false, playerLevel: 1);
        game.Press(game.FindNode("NotificationsButton"));
        game.Run(1);
        studio.Shot("settings");

        gui.AdvancedSection.DeveloperPanel.Visible = true;
        game.Press(game.FindNode("CheatsButton"));
        game.Run(1);
        studio.Shot("settings-developer");
    }
}
