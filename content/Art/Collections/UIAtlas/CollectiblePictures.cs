/*
 * Registers potions, ingredients and artefacts by walking their tables, so a picture's name comes
 * from its place in a table. The numbers start at 1 and have at least two digits. An entry put in
 * the middle of a table renames those after it.
 */
namespace Torvel.Art;

/// <summary>Potions, their ingredients and the artefacts.</summary>
internal sealed class CollectiblePictures() : PictureSet("UIAtlas")
{
    protected override void Define()
    {
        foreach (var (index, (form, liquid, sign)) in Potions.All.Index())
            Add($"potion_{index + 1:00}", () => Potions.Bottle(form, liquid, sign())).Size(120, 150);
        Add("potionUnknown", Potions.Unknown).Size(120, 150);

        // Group 0, place 2 becomes "ingredient_01_03".
        foreach (var (group, members) in Ingredients.Groups.Index())
        foreach (var (place, draw) in members.Index())
            Add($"ingredient_{group + 1:00}_{place + 1:00}", () => draw().Fitted(106)).Size(110, 110);
        // A foreach over a range gives each lambda its own group; the variable of a for loop would
        // be shared by them all.
        foreach (var group in Enumerable.Range(0, Ingredients.Groups.Length))
            Add($"ingredientGroup_{group + 1:00}", () => Ingredients.Tray(group)).Centred();
        Add("ingredientFlyBgr", () => Panels.Socket(Palette.Parchment).Fitted(100, 4)).Size(104, 104).Density(1.5f);

        foreach (var (index, (thing, ground)) in Artefacts.All.Index())
            Add($"artifactIcon_{index + 1:00}", () => Artefacts.Medal(thing(), ground)).Size(140, 140).WithGrey();
    }
}
