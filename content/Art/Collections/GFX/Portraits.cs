/*
 * Paints each portrait as layers over a shared gradient backdrop, centred on (0, 0). Define then
 * cuts both to the same square, which trims whatever a figure paints beyond it.
 */
namespace Torvel.Art;

/// <summary>
/// The portraits of people who bring none of their own: the player, and the wizard among the friends.
/// </summary>
internal sealed class Portraits() : PictureSet(WholeTextures)
{
    /// <summary>
    /// Sets both the backdrop and the cut, so the gradient reaches exactly to the edges, from -64
    /// to 64.
    /// </summary>
    private const float Side = 128;

    protected override void Define()
    {
        Add("defaultAvatar", Player).Size(Side, Side);
        Add("bot1", Wizard).Size(Side, Side);
    }

    private static Pic Backdrop(Tone tone) =>
        new Pic().Fade(
            Box(-Side / 2, -Side / 2, Side, Side),
            new(0, -Side / 2),
            new(0, Side / 2),
            tone.Light,
            tone.Base
        );

    /// <summary>
    /// The figure's origin lies at y 178, far below the lower edge at 64, so only its upper part
    /// stays in view.
    /// </summary>
    private static Pic Player() => Backdrop(Palette.Teal).Put(Poster.Hero.Seated(), -2, 178, size: .98f);

    /// <summary>
    /// The order of the layers matters: the nose must follow the beard that covers the lower face,
    /// and the brim comes last to hide the foot of the hat.
    /// </summary>
    private static Pic Wizard() =>
        Backdrop(Palette.Orange)
            // robe
            .Add(Oval(0, 78, 58, 42), Palette.Violet)
            // face
            .Add(Oval(0, 4, 33, 31), Palette.Skin, shade: 5)
            .Eye(-13, 3, 5)
            .Eye(13, 3, 5)
            // beard
            .Add(Blob("-34,10! -16,19 0,16 16,19 34,10! 26,44 0,68! -26,44"), Palette.Bone, shade: 7, line: 4)
            .Line(Line("-8,31 0,34 8,31"), 3.5f)
            .Add(Oval(0, 15, 8, 7), Palette.Skin, shade: 3, line: 3)
            // hat
            .Add(Blob("-30,-20! -12,-50 14,-60 38,-52! 20,-44 30,-20!"), Palette.Violet)
            .Dab(Star(0, -38, 5, 9, 4), Palette.Gold.Base)
            .Add(Box(-50, -26, 100, 14, 7), Palette.Violet, shade: 4, line: 4);
}
