/*
 * Damages sound saves at random and reports each one on which the game fails. Run makes the sound
 * saves once and then builds one trial per round, all drawing from the same Random. Try lets
 * Choose pick a damage, writes it as the preferences file, launches the game, checks how it took
 * the damage and lets a Monkey play. An exception on the way becomes the text of a fault, so one
 * bad round doesn't end the others.
 */
using System.Text.Json.Nodes;

namespace Torvel.Playtest;

/// <summary>Starts the game on saves that are damaged in every way, plays a little, and saves again.</summary>
internal sealed class DamageTrial(JsonObject sound, Random chance, int actions)
{
    /// <summary>What stands in the place of a sound value, as JSON.</summary>
    private static readonly string[] Misfits =
    [
        "null",
        "true",
        "false",
        "\"\"",
        "\"x\"",
        "[]",
        "{}",
        "[99,-1]",
        "{\"99\":1}",
        "0",
        "-1",
        "1",
        "7",
        "19",
        "0.5",
        "999",
        "2147483647",
        "-2147483648",
        "1e300",
        "-1e300",
        "\"0\"",
        "\"-5\"",
        $"\"{new string('9', 300)}\"",
        $"\"{new string('9', 5000)}\"",
    ];

    /// <summary>
    /// Runs only as far as the caller enumerates it. The sound saves are used in turn, and since
    /// the rounds share one Random, a round's damage depends on the seed and on the rounds before
    /// it.
    /// </summary>
    public static IEnumerable<string> Run(int saves, int seed, int actions)
    {
        var sound = StartingSaves.All.Select(start => SoundSave(start.Prepare)).ToList();
        var chance = new Random(seed);
        for (var number = 1; number <= saves; number++)
        {
            if (new DamageTrial(sound[number % sound.Count], chance, actions).Try() is { } fault)
                yield return fault;
            Progress.Show("damaged saves", number, saves);
        }
    }

    private static JsonObject SoundSave(Action<SaveContainer> prepare)
    {
        using var game = new GameDriver(new GameSetup());
        game.Launch(prepare);
        game.Tap(times: 50);
        return game.Save().GetJSON();
    }

    private static (string Data, string Check) Pack(string json)
    {
        CryptoHelper.PackEncryptedData(json, BuiltInKeys.SavePassword, out var data, out var check);
        return (data!, check!);
    }

    /// <summary>
    /// A JSON null is a null reference here, with no node that could be replaced, so OfType drops
    /// it. Plain values have nothing below them.
    /// </summary>
    private static IEnumerable<JsonNode> ValuesBelow(JsonNode? node) =>
        (
            node switch
            {
                JsonObject map => map.Select(member => member.Value),
                JsonArray list => list,
                _ => [],
            }
        ).OfType<JsonNode>();

    /// <summary>
    /// Has to run straight after the launch, while the card is still open. An unreadable save must
    /// be kept letter for letter and a broken file set aside; both must open a card. Wrong values
    /// alone must open none.
    /// </summary>
    private static void RequireKeptAsideAndTold(GameDriver game, Damage damage)
    {
        var isKept = damage.Breaks switch
        {
            Broken.Save => game.Engine.Preferences.GetText("sdaBad1") == damage.Data,
            Broken.File => game.Engine.Preferences.SetAsideAs != null,
            _ => true,
        };
        if (!isKept)
            throw new InvalidOperationException("What couldn't be read wasn't kept aside.");
        if (Root.CardIsOpen != (damage.Breaks != Broken.Values))
            throw new InvalidOperationException("The player must be told of an unreadable save, and of no other.");
    }

    private string? Try()
    {
        var damage = Choose();
        try
        {
            using var game = new GameDriver(new GameSetup());
            // Written before the launch, which is when the game must find it.
            File.WriteAllText(Path.Combine(game.DataFolder, GameStart.PreferencesFileName), FileOf(damage));
            game.Launch();
            RequireKeptAsideAndTold(game, damage);
            if (Root.CardIsOpen)
                game.PressText(Entries.OK);
            game.Tap(times: 12);
            game.Save();
            if (game.Scene != SceneNumber.Game)
                return $"{damage.Name}: no game started";

            // Some values are first used when their screen opens.
            var monkey = new Monkey(game, new Random(chance.Next()));
            for (var i = 0; i < actions; i++)
                monkey.Act();
            return null;
        }
        catch (Exception exception)
        {
            return $"{damage.Name}: {exception}";
        }
    }

    private string FileOf(Damage damage)
    {
        var file = Json.Write(new JsonObject { [SAVE_CONTAINER_A] = damage.Data, [SAVE_CONTAINER_B] = damage.Check });
        return damage.Breaks == Broken.File ? Cut(file) : file;
    }

    /// <summary>Most saves pass their check and hold wrong values: that is where the game itself is tried.</summary>
    private Damage Choose()
    {
        var json = Json.Write(sound);
        var (data, check) = Pack(json);
        // Six of the 30 draws break the file or the save, one for each kind, and the other 24 give
        // wrong values. The cut JSON is packed after the cut, so its check fits and only the
        // parsing can fail.
        return chance.Next(30) switch
        {
            0 => new Damage("a cut file", Broken.File, data, check),
            1 => new Damage("a cut save", Broken.Save, Cut(data), check),
            2 => new Damage("a flipped save", Broken.Save, Flip(data), check),
            3 => new Damage("a flipped check", Broken.Save, data, Flip(check)),
            4 => new Damage("save and check swapped", Broken.Save, check, data),
            5 => Packed("cut JSON", Broken.Save, Cut(json)),
            _ => WithWrongValues(),
        };
    }

    private Damage WithWrongValues()
    {
        // The sound save serves later rounds too, so a copy is spoilt. One to three changes follow
        // each other on it, and a later one can hit what an earlier one put in.
        var save = (JsonObject)sound.DeepClone();
        var changes = Enumerable.Range(0, chance.Next(1, 4)).Select(_ => Spoil(save)).ToList();
        return Packed(string.Join(", ", changes), Broken.Values, Json.Write(save));
    }

    /// <summary>
    /// Replaces one value, four times in five by a misfit and otherwise by a copy of another value
    /// from the same save. The copy is needed because a node can have only one parent. The path is
    /// read before the replacement, which takes the victim out of the tree, and the value is
    /// shortened to 24 characters to keep the report readable.
    /// </summary>
    private string Spoil(JsonObject save)
    {
        var victim = Pick(save);
        var value = chance.Next(5) == 0 ? Pick(save).DeepClone() : JsonNode.Parse(Misfits[chance.Next(Misfits.Length)]);
        var change = $"{victim.GetPath()} = {string.Concat((value?.ToJsonString() ?? "null").Take(24))}";
        victim.ReplaceWith(value);
        return change;
    }

    /// <summary>
    /// Needs a container with at least one value that isn't null. From a value that holds others it
    /// goes further down three times in four, so whole maps and lists get replaced as well as
    /// single values.
    /// </summary>
    private JsonNode Pick(JsonNode container)
    {
        var values = ValuesBelow(container).ToList();
        var value = values[chance.Next(values.Count)];
        return ValuesBelow(value).Any() && chance.Next(4) > 0 ? Pick(value) : value;
    }

    private Damage Packed(string name, Broken breaks, string json)
    {
        var (data, check) = Pack(json);
        return new Damage(name, breaks, data, check);
    }

    /// <summary>
    /// Keeps at least one character and drops at least two: of 10 characters, 1 to 8 stay.
    /// </summary>
    private string Cut(string text) => text[..chance.Next(1, text.Length - 1)];

    /// <summary>Spares the end: the last letter of Base64 can hold bits that mean nothing.</summary>
    private string Flip(string text)
    {
        // Changes the lowest bit of one character, which turns B into C, or A into @. The last
        // four characters are never chosen.
        var letters = text.ToCharArray();
        letters[chance.Next(letters.Length - 4)] ^= (char)1;
        return new string(letters);
    }

    private enum Broken
    {
        File,
        Save,
        Values,
    }

    /// <summary>
    /// Data and Check are held as they were before a cut of the whole file, which FileOf makes only
    /// when writing.
    /// </summary>
    private sealed record Damage(string Name, Broken Breaks, string Data, string Check);
}
