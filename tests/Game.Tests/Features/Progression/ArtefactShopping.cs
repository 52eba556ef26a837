/*
 * Opens the artefact section, switches its tabs and buys, bringing a row within reach before its
 * button is pressed.
 */
namespace Torvel.Tests;

/// <summary>Finds the way to an artefact by touches.</summary>
internal static class ArtefactShopping
{
    public static UIArtefactsSection OpenArtefacts(this TestGame game)
    {
        game.Press(game.FindNode("ArtefactsButton"));
        return game.Find<UIArtefactsSection>();
    }

    public static void ShowGroup(this TestGame game, int group) =>
        game.Press(game.FindNode($"GroupTab{group}/MainButton"));

    /// <summary>The section must be open.</summary>
    public static void PressArtefact(this TestGame game, ArtefactTypes type)
    {
        var row = game.Find<UIArtefactsSection>().ArtefactItemsDictionary[type];
        game.ShowGroup(row.Data.Group);
        // The tab comes first, then the scroll. The button moves with its row, so its place is
        // read only after the list has run.
        if (row.WorldArea.Bottom < Screen.Bottom)
        {
            game.Wheel(Vector2.Zero, notches: -20);
            game.Run(1);
        }
        game.Press(row.BuyButton.WorldArea.Center);
    }
}
