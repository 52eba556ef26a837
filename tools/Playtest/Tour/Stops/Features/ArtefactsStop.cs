/*
 * Shows the artefacts section group by group, and one purchase as a film. Both ways go through
 * Open, which prepares the save, starts the game and presses the section's button, so the section
 * is already open when they go on.
 */
namespace Torvel.Playtest;

/// <summary>Every group of artefacts. Most are owned, as their texts are longest then.</summary>
internal sealed class ArtefactsStop : TourStop
{
    public override void Visit(Studio studio)
    {
        var game = Open(studio);
        studio.Shot("artefacts");
        // Starts at 2 because the shot above was taken before any tab was pressed.
        for (var group = 2; group <= Root.ArtefactGroupsList.Count; group++)
        {
            game.PressAndWait(game.FindNode($"GroupTab{group}/MainButton"), seconds: 0.5f);
            studio.Shot($"artefacts-{group}");
        }
    }

    public override void Film(Studio studio)
    {
        var game = Open(studio);
        game.Press(game.Find<UIArtefactsSection>().ArtefactItemsDictionary[ArtefactTypes.AllDamageBonus].BuyButton);
        studio.Film("artefact-buy", pictures: 8, seconds: 0.07f, area: new Rect(-6.4f, 1, 12.8f, 6.5f));
    }

    private static GameDriver Open(Studio studio)
    {
        var game = studio.Start(save =>
        {
            StartingSaves.Middle(save);
            save.skulls = 75;
            // Types whose number divides by six, such as 0, 6 and 12, get level 0, the rest level
            // 1.
            save.artefactLevelsDictionary.ChangeValues((type, _) => (int)type % 6 == 0 ? 0 : 1);
        });
        game.PressAndWait(game.FindNode("ArtefactsButton"), seconds: 0.5f);
        return game;
    }
}
