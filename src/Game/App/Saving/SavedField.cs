/*
 * Turns the fields of SaveContainer into members of a JSON object and back, using reflection and
 * the SavedAttribute on each field. The list of all fields is built once, sorted by position, when
 * this type is first used, and a public instance field without the attribute makes that fail.
 * Write goes through Encode and Read through Decode, two switches over types that have to be
 * extended together. Read stores what it decodes without looking at the limits, so a loaded
 * container respects them only once KeepInRange has run on it.
 */
using System.Collections;
using System.Reflection;
using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>
/// One field of <see cref="SaveContainer"/> with its key: how its type is written, read and kept in range.
/// </summary>
internal sealed class SavedField(FieldInfo info, SavedAttribute saved)
{
    // The game adds and subtracts days, so its dates keep a distance from both ends of the calendar.
    private static readonly DateTime EarliestDate = new(1000, 1, 1, 0, 0, 0, DateTimeKind.Utc);
    private static readonly DateTime LatestDate = new(9000, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>In the order of writing.</summary>
    public static IReadOnlyList<SavedField> All { get; } =
    [
        .. from field in typeof(SaveContainer).GetFields(BindingFlags.Public | BindingFlags.Instance)
        let saved = field.GetCustomAttribute<SavedAttribute>()
            ?? throw new InvalidOperationException($"{field.Name} has no key.")
        orderby saved.Position
        select new SavedField(field, saved),
    ];

    public string Key => saved.Key;

    /// <summary>A field that is null writes no member.</summary>
    public void Write(SaveContainer save, JsonObject json)
    {
        // Skipping null is what lets an optional field, such as an unset BigInteger?, come back as
        // its initial value. JsonObject.Add throws on a name it already holds, so two fields can't
        // share a key.
        if (info.GetValue(save) is { } value)
            json.Add(Key, Encode(value));
    }

    /// <summary>
    /// Keeps the field's value when the member is unreadable, and skips unreadable entries of a collection.
    /// </summary>
    public void Read(SaveContainer save, JsonField json) =>
        IfReadable(() =>
        {
            // The choice depends on the value the field holds now, not on its declared type. A
            // collection is filled in place, so its initial value must not be null: a null one
            // would reach the default case, where Decode has no entry for its type and throws.
            switch (info.GetValue(save))
            {
                // Tested before IList because a class can be both, as the generic
                // OrderedDictionary is.
                case IDictionary map:
                    foreach (var (name, value) in json[Key].Members())
                        IfReadable(() => AddEntry(map, name, value));
                    break;
                case IList list:
                    // Items are appended to whatever the list already holds, so reading twice into
                    // one container doubles them. Each item has its own guard: if the second of
                    // three is unreadable, the list gets two and the third moves up to index 1.
                    foreach (var item in json[Key].Items())
                        IfReadable(() => list.Add(Decode(info.FieldType.GenericTypeArguments[0], item)));
                    break;
                default:
                    // Decode runs before SetValue, so a FormatException leaves the field as it
                    // was.
                    info.SetValue(save, Decode(info.FieldType, json[Key]));
                    break;
            }
        });

    /// <summary>
    /// Works on the field's own value only; numbers inside a list or map pass through the last arm
    /// unchanged. With the default limits an int of 2,000,000,000 becomes 1,000,000,000, while a
    /// BigInteger of that size stays, having only a lower limit. A date is clamped by its ticks and
    /// keeps its kind, so one in the year 9500 becomes 1 January 9000.
    /// </summary>
    public void KeepInRange(SaveContainer save) =>
        info.SetValue(
            save,
            info.GetValue(save) switch
            {
                int number => Math.Clamp(number, saved.Min, saved.Max),
                float number => Math.Clamp(number, saved.Min, saved.Max),
                double number => Math.Clamp(number, saved.Min, saved.Max),
                BigInteger number => BigInteger.Max(number, saved.Min),
                DateTime date => new DateTime(Math.Clamp(date.Ticks, EarliestDate.Ticks, LatestDate.Ticks), date.Kind),
                var other => other,
            }
        );

    private static void IfReadable(Action read)
    {
        // Only FormatException is swallowed. The NotSupportedException for a type without a case
        // still reaches the caller, since it means a mistake in the code and not a damaged save.
        try
        {
            read();
        }
        catch (FormatException)
        {
            // One damaged value must not cost the player the others.
        }
    }

    private void AddEntry(IDictionary map, string name, JsonField value)
    {
        // Relies on the field being declared as a generic type whose arguments are the key and
        // then the value; a class merely derived from such a type has no arguments of its own.
        var (keyType, valueType) = (info.FieldType.GenericTypeArguments[0], info.FieldType.GenericTypeArguments[1]);
        // Enum keys are stored as their number, so the member name "3" stands for the key with the
        // value 3. Any other key is used as text.
        var key = keyType.IsEnum ? JsonField.ToMember(keyType, JsonField.ParseInt(name)) : name;
        // The first entry for a key wins, and one from the initial value counts as first. Without
        // the test, Add would throw an ArgumentException on a repeat, which IfReadable doesn't
        // catch.
        if (!map.Contains(key))
            map.Add(key, Decode(valueType, value, key));
    }

    /// <param name="type">What the value is to become.</param>
    /// <param name="json">The stored value.</param>
    /// <param name="key">Its key, when it is an entry of a map.</param>
    private static object Decode(Type type, JsonField json, object? key = null) =>
        type switch
        {
            { IsEnum: true } => JsonField.ToMember(type, json.AsInt()),
            _ when type == typeof(string) => json.AsText(),
            _ when type == typeof(bool) => json.AsFlag(),
            _ when type == typeof(int) => json.AsInt(),
            _ when type == typeof(float) => json.AsFloat(),
            _ when type == typeof(double) => json.AsDouble(),
            _ when type == typeof(DateTime) => json.AsDate(),
            _ when type == typeof(BigInteger) || type == typeof(BigInteger?) => json.AsBigInteger(),
            _ when type == typeof(ChapterComplexNameData) => new ChapterComplexNameData(json),
            _ when type == typeof(NextKingdomRewardData) => new NextKingdomRewardData(json),
            _ when type == typeof(OwnedEquipmentData) => new OwnedEquipmentData(json),
            _ when type == typeof(PowerupManager.PowerupData) => new PowerupManager.PowerupData(json),
            _ when type == typeof(FBFriendRewardData) && key is string friend => new FBFriendRewardData(friend, json),
            _ when type == typeof(DynamicAchievementData) && key is AchievementTypes achievement =>
                new DynamicAchievementData(
                    Balance.StaticAchievementsDataDictionary.GetValueOrDefault(achievement)
                        ?? throw json.Expected("in the balance table"),
                    json
                ),
            _ => throw new NotSupportedException($"A save can't hold a {type.Name}."),
        };

    /// <summary>
    /// Enums are written as numbers, so members may be renamed but not renumbered without changing
    /// what old saves mean. Lists and maps encode their entries through this same method, but
    /// Decode has no case for a collection inside a collection. Entries must not be null, because
    /// the last arm asks the value for its type.
    /// </summary>
    private static JsonNode Encode(object value) =>
        value switch
        {
            Enum member => Convert.ToInt32(member),
            string text => text,
            bool flag => flag,
            int number => number,
            float number => (double)number,
            double number => number,
            DateTime date => DayNumber.From(date),
            BigInteger number => number.ToString(),
            ChapterComplexNameData name => name.GetJSON(),
            NextKingdomRewardData reward => reward.GetSerializedJSON(),
            OwnedEquipmentData item => item.GetSerializedJSON(),
            PowerupManager.PowerupData powerup => powerup.GetDescriptor(),
            FBFriendRewardData friend => friend.GetSerializedJSON(),
            DynamicAchievementData achievement => achievement.GetSerializedJSON(),
            IDictionary map => EncodeMap(map),
            IList list => new JsonArray([.. list.Cast<object>().Select(Encode)]),
            _ => throw new NotSupportedException($"A save can't hold a {value.GetType().Name}."),
        };

    private static JsonObject EncodeMap(IDictionary map)
    {
        var json = new JsonObject();
        // The "D" format gives an enum's number as decimal text, the form AddEntry parses. A key
        // that is neither an enum nor a string fails the cast.
        foreach (var key in map.Keys)
            json.Add(key is Enum member ? member.ToString("D") : (string)key, Encode(map[key]!));
        return json;
    }
}
