/*
 * Registers the tutorial's bubble, plates, arrows and symbols, with two drawn here from simpler
 * shapes.
 */
namespace Torvel.Art;

/// <summary>What only the tutorial's steps show.</summary>
internal sealed class TutorialPictures() : PictureSet("TutorialAtlas")
{
    protected override void Define()
    {
        // The pivots of the bubble and of the arrow are their tips.
        Add("tutorBubble", () => Panels.Bubble(new(-690, -240, -44, 100), 52, "-52,-56 6,4 -52,0"));
        Add("tutorNote", () => new Pic().Add(Box(-345, -115, 690, 230, 48), 0xFFFFFF, 5, 0));
        // The borders leave 120 - 2 * 32 = 56 in the middle to stretch.
        Add("tutorPlate", () => Panels.Card(120, 120, Palette.Night, Palette.Gold.Base)).Size(120, 120).Borders(32);
        // Moving the arrow down by 83 brings its tip up to the pivot at (0, 0).
        Add("tutorArrow", () => new Pic().Put(Motifs.Arrow(Palette.Gold).Sized(1.8f), 0, 83));
        Add("skipArrows", SkipArrows);
        Add("goldenDragonTutor", Specks.Halo);
        Add("chestExchangeTutor", ChestToCoins);
    }

    /// <summary>
    /// The second triangle is the first moved right by 28, which leaves a gap of 2 between them.
    /// </summary>
    private static Pic SkipArrows() =>
        new Pic().Add(Poly("-27,-18 -1,0 -27,18", 3), 0xFFFFFF, 0).Add(Poly("1,-18 27,0 1,18", 3), 0xFFFFFF, 0);

    /// <summary>
    /// Reads from left to right: the chest at x -220, the arrow turned from up to right, and the
    /// coins grouped around x 220. One coin drawing is put three times, so all match.
    /// </summary>
    private static Pic ChestToCoins()
    {
        var coin = Items.Coin().Fitted(105);
        return new Pic()
            .Put(Items.Treasure().Fitted(220), -220)
            .Put(Motifs.Arrow(Palette.Green).Sized(1.2f), turn: 90)
            .Put(coin, 220, -48)
            .Put(coin, 168, 38)
            .Put(coin, 272, 38);
    }
}
