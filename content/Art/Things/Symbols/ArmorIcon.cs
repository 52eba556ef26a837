/*
 * Draws armour from two independent choices, shoulders and chest marks, and three colours. Draw
 * lays the shoulders first, then the plate over their inner ends, then the marks, belt, collar and
 * gem.
 */
namespace Torvel.Art;

/// <summary>A breastplate with its shoulders, about 110 by 98 around (0, 0).</summary>
internal sealed record ArmorIcon(
    ArmorIcon.Shoulder Shoulders,
    ArmorIcon.Chest Marks,
    uint Plate = 0xBCCBDD,
    uint Trim = 0xFFC53D,
    uint Gem = 0x38B6C9
)
{
    public enum Shoulder
    {
        Round,
        Spike,
        Wing,
        Bare,
    }

    public enum Chest
    {
        /// <summary>
        /// Adds no marks of its own: Marked returns the armour as it is, and Draw sets the gem.
        /// </summary>
        Gem,
        Bands,
        Cross,
        Sun,
    }

    public Pic Draw()
    {
        Tone plate = Plate;
        Tone trim = Trim;
        // Describes the right shoulder only; the left is its mirror image. Round is the fallback.
        var pad = Shoulders switch
        {
            Shoulder.Spike => Blob("18,-30! 32,-32 56,-50! 50,-16 44,4 24,0!"),
            Shoulder.Wing => Blob("16,-28! 36,-42 60,-36! 50,-24 56,-14! 44,-10 46,2! 24,0!"),
            Shoulder.Bare => Oval(30, -16, 9, 11),
            _ => Oval(33, -16, 18, 19),
        };
        // Spikes and wings take the trim's colour, the plainer shoulders that of the plate.
        var padTone = Shoulders is Shoulder.Round or Shoulder.Bare ? plate : trim;
        var armor = new Pic()
            .Add(pad.Flip(), padTone, 6)
            .Add(pad, padTone, 6)
            .Add(
                Blob("-26,-36! -12,-25 12,-25 26,-36! 34,-10 25,14 30,36! 0,45 -30,36! -25,14 -34,-10"),
                plate,
                9,
                cast: 3
            );
        // The result is dropped on purpose, since these calls draw on armor itself.
        Marked(armor, plate, trim)
            // belt and collar
            .Line(Line("-32,17 0,25 32,17"), 7, trim.Base)
            .Line(Line("-28,-38 -12,-24 12,-24 28,-38"), 9, trim.Base);
        // Gem here is the colour, not the chest mark; Bands leaves it unused.
        return Marks == Chest.Bands ? armor : armor.Add(Oval(0, -2, 8), Gem, 3, 2, line: 4);
    }

    private Pic Marked(Pic armor, Tone plate, Tone trim) =>
        Marks switch
        {
            Chest.Bands => armor
                .Line(Line("-36,-8 0,0 36,-8"), 4, plate.Deep)
                .Line(Line("-36,6 0,14 36,6"), 4, plate.Deep),
            Chest.Cross => armor.Line(Line("0,-44 0,44"), 10, trim.Base).Line(Line("-44,-4 44,-4"), 10, trim.Base),
            Chest.Sun => armor.Dab(Spark(0, -2, 26), trim.Base).Dab(Spark(0, -2, 19).Turn(45, 0, -2), trim.Base),
            _ => armor,
        };
}
