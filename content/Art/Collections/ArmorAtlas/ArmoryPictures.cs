namespace Torvel.Art;

/// <summary>What only the armor section shows.</summary>
internal sealed class ArmoryPictures() : PictureSet("ArmorAtlas")
{
    protected override void Define()
    {
        Add("pedestal", Armory.Pedestal);
        Add("armorAlcove", Armory.Alcove);
        Add("pageArrow", Armory.PageArrow);
    }
}
