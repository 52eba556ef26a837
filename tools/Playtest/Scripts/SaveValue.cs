/*
 * Reads and writes the public fields of a save by reflection, so a script can name a field without
 * a list of them here. Set takes the text apart and converts each piece to the type that the field
 * or map declares. Names match in any case, and an unknown name or a text of another shape throws
 * a FormatException.
 */
using System.Collections;
using System.ComponentModel;
using System.Reflection;

namespace Torvel.Playtest;

/// <summary>The fields of the save by their names.</summary>
internal static class SaveValue
{
    public static object? Get(SaveContainer save, string name) => Field(name).GetValue(save);

    /// <summary>From a text such as "coins=500" or "upgradeLevelsDictionary[Hero]=12".</summary>
    public static void Set(SaveContainer save, string assignment)
    {
        // "coins=500" gives two parts and an entry of a map three. Empty parts are dropped, so
        // "coins=" gives one and ends in the default case.
        switch (assignment.Split(['[', ']', '='], StringSplitOptions.RemoveEmptyEntries))
        {
            case [var name, var value]:
                Field(name).SetValue(save, Parse(value, Field(name).FieldType));
                break;
            case [var name, var key, var value] when Field(name).GetValue(save) is IDictionary map:
                var types = map.GetType().GenericTypeArguments;
                // Adds the key if it is missing, else replaces its value.
                map[Parse(key, types[0])] = Parse(value, types[1]);
                break;
            default:
                throw new FormatException($"\"{assignment}\" is neither NAME=VALUE nor, for a map, NAME[KEY]=VALUE.");
        }
    }

    private static FieldInfo Field(string name) =>
        typeof(SaveContainer).GetField(name, BindingFlags.Public | BindingFlags.Instance | BindingFlags.IgnoreCase)
        ?? throw new FormatException($"The save has no value \"{name}\".");

    /// <summary>
    /// Types other than BigInteger go through their converters, which for an enum read the names of
    /// its members.
    /// </summary>
    private static object Parse(string text, Type type) =>
        type == typeof(BigInteger)
            ? BigInteger.Parse(text)
            : TypeDescriptor.GetConverter(type).ConvertFromInvariantString(text)!;
}
