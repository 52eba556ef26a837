/*
 * Plays a script one line at a time, turning each into a call on the game or the studio. Lines
 * that shape the start are only gathered while there is no game; the first line to touch the Game
 * property starts it with them, and from then on they are refused. State is kept between calls of
 * Play, so lines must come in their order.
 */
namespace Torvel.Playtest;

/// <summary>Plays the lines of a script. The game starts at the first line that needs it.</summary>
internal sealed class Script(Studio studio)
{
    public const string Help = """
          save NAME=VALUE ...        values of the save to start from; NAME[KEY] for a map's entry
          tutorials                  before the start: they run, as for a new player
          wait SECONDS
          tap TIMES                  attacks, ten a second
          press X Y | press PATH     a place in world units, or the end of a node's path
          text WORDS                 presses the text shown
          drag X Y X Y
          wheel X Y NOTCHES
          back                       the Escape key
          restart HOURS              closes the game and starts it again later
          shot NAME
          film NAME PICTURES SECONDS [X Y WIDTH HEIGHT]
          # a comment
        """;

    private readonly List<string> saveValues = [];
    private bool newPlayer;
    private GameDriver? game;

    /// <summary>
    /// Saved values are applied in the order written, so a later one wins. They are not checked on
    /// their own line: a misspelt name fails only when the game is started.
    /// </summary>
    private GameDriver Game =>
        game ??= studio.Start(
            save => saveValues.ForEach(value => SaveValue.Set(save, value)),
            setup => setup with { NewPlayer = newPlayer }
        );

    /// <exception cref="FormatException">The line is none of those in <see cref="Help"/>.</exception>
    public void Play(string line)
    {
        // Everything from the first # on is cut, so a blank line and a pure comment both give an
        // empty array, and "wait 2 # rest" gives "wait" and "2".
        switch (line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            case []:
                break;
            // Once the game runs, the guard fails and the line falls through to the default case,
            // which throws.
            case ["save", .. var values] when game is null:
                saveValues.AddRange(values);
                break;
            case ["tutorials"] when game is null:
                newPlayer = true;
                break;
            case ["wait", var seconds]:
                Game.Run(float.Parse(seconds));
                break;
            case ["tap", var times]:
                Game.Tap(int.Parse(times));
                break;
            // Has to stand before the path case, which would match these words too. "press 1 2" is
            // a place, while "press Shop Button" is a path because its first word is no number.
            case ["press", var x, var y] when float.TryParse(x, out _):
                Game.Press(Point(x, y));
                break;
            case ["press", .. var path]:
                Game.Press(Game.FindNode(string.Join(' ', path)));
                break;
            case ["text", .. var words]:
                Game.PressText(string.Join(' ', words));
                break;
            case ["drag", var x, var y, var toX, var toY]:
                Game.Drag(Point(x, y), Point(toX, toY));
                break;
            case ["wheel", var x, var y, var notches]:
                Game.Wheel(Point(x, y), float.Parse(notches));
                break;
            case ["back"]:
                Game.Back();
                break;
            case ["restart", var hours]:
                Game.Restart(TimeSpan.FromHours(double.Parse(hours)));
                break;
            case ["shot", var name]:
                // Stepping through Game starts it if no earlier line did, so the studio has a game
                // to picture.
                Game.Step();
                studio.Shot(name);
                break;
            // An area is all four numbers or none; with one to three the line is refused.
            case ["film", var name, var pictures, var seconds, .. var area] when area.Length is 0 or 4:
                Game.Step();
                studio.Film(name, int.Parse(pictures), float.Parse(seconds), Area(area));
                break;
            default:
                throw new FormatException($"\"{line}\" can't stand here. The lines of a script:\n{Help}");
        }
    }

    private static Vector2 Point(string x, string y) => new(float.Parse(x), float.Parse(y));

    /// <summary>
    /// No words give null, which means that no area was asked for.
    /// </summary>
    private static Rect? Area(string[] words) =>
        Array.ConvertAll(words, float.Parse) is [var x, var y, var width, var height]
            ? new Rect(x, y, width, height)
            : null;
}
