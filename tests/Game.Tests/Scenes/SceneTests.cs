/*
 * Opens each scene and looks by reflection for fields that are declared as never null but are null
 * all the same. Whatever is built late, such as the card and the windows, has to be shown first,
 * or its fields would not be looked at. UnfilledFields then takes each component through
 * GameFields and ValueOf, and yields a name for each gap.
 */
using System.Reflection;

namespace Torvel.Tests;

public sealed class SceneTests
{
    private const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly NullabilityInfoContext nullability = new();

    // "= null!" promises the compiler that the scene fills the field.
    [TestCase(SceneNumber.Game)]
    [TestCase(SceneNumber.Demo)]
    [TestCase(SceneNumber.Language)]
    public void A_built_scene_leaves_no_field_null_that_may_not_be(SceneNumber scene)
    {
        using var game = SceneVisits.Open(scene, new GameSetup());
        new CardDialogService(game.Find<Card>()).Show("The card", "is built when it first shows.", ["OK"], _ => { });
        game.Step();
        // Scenes without this overlay have no windows to build and go straight on to the check.
        if (game.Gui?.TopGUIOverlay is { } overlay)
            BuildWindows(overlay);

        var unfilled = game.FindAll<Component>().SelectMany(UnfilledFields).Distinct();

        // The names are joined into one text so that a failure lists all the gaps at once.
        Assert.That(string.Join("\n", unfilled), Is.Empty);
    }

    // Each is built when it is first asked for.
    private static void BuildWindows(UITopGUIOverlay overlay)
    {
        foreach (var property in typeof(UITopGUIOverlay).GetProperties())
        {
            if (property.PropertyType.IsAssignableTo(typeof(UIWindowBase)))
                property.GetValue(overlay);
        }
    }

    /// <summary>
    /// Reflection does not return the private fields of a base class, so each level is asked for
    /// its own and the walk goes upwards. It ends at the first type from another assembly, whose
    /// fields are not the game's concern.
    /// </summary>
    private static IEnumerable<FieldInfo> GameFields(Type type) =>
        type.Assembly == typeof(MainManager).Assembly
            ? [.. type.GetFields(Declared), .. GameFields(type.BaseType!)]
            : [];

    // A property may fill its own field when it is first read.
    private static object? ValueOf(FieldInfo member, Component component) =>
        member.Name.Split('<', '>') is ["", var name, "k__BackingField"]
            ? member.GetValue(component) ?? member.DeclaringType!.GetProperty(name, Declared)!.GetValue(component)
            : member.GetValue(component);

    /// <summary>
    /// Only fields whose annotation says "not null" when read are reported; nullable ones may stay
    /// empty.
    /// </summary>
    private IEnumerable<string> UnfilledFields(Component component) =>
        from member in GameFields(component.GetType())
        where nullability.Create(member).ReadState == NullabilityState.NotNull && ValueOf(member, component) is null
        select $"{member.DeclaringType!.Name}.{member.Name}";
}
