namespace Torvel;

/// <summary>What the pieces of the shop have in common.</summary>
internal static class ShopLook
{
    /// <summary>The face of a button that leads to the store.</summary>
    public const string StoreButton = "btnGreen";

    public static SpriteCollection Atlas => Root.Engine.Resources.Sprites("ShopAtlas");

    /// <summary>A value, and below it in grey the one that it is better than.</summary>
    public static string Over(string better, string usual) => $"{better}\n{Colors.Faded.Code()}{usual}";

    /// <summary>An amount of a product; during an offer it stands over the amount without.</summary>
    public static string Amount(this InAppBasePurchaseData product, string now, string withoutOffer) =>
        product.SpecialOffer is null ? now : Over(now, withoutOffer);

    /// <summary>Width and height are world units.</summary>
    public static SlicedSprite AddShopPanel(this Node parent, string picture, float width, float height) =>
        parent.AddPart(new SlicedSprite(Atlas, picture) { Size = Placing.Pixels(width, height) }, name: picture);

    /// <summary>A red line, for <see cref="StrikeSecondLine"/>.</summary>
    public static SlicedSprite AddCross(this Node parent)
    {
        var cross = parent.AddSliced(Skin.Plain, 1, 0.08f, z: -0.1f);
        cross.Color = Colors.Red;
        return cross;
    }

    /// <summary>Lays the line through the lower of a text's two lines.</summary>
    public static void StrikeSecondLine(this SlicedSprite cross, TextMesh text)
    {
        var width = text.Measure(text.Text.Split('\n')[^1]).Width;
        cross.Size = cross.Size with { X = Placing.Pixels(width) };
        cross.CenterX = text.Anchor == Anchor.MiddleLeft ? text.Left + width / 2 : text.CenterX;
        cross.CenterY = text.CenterY - text.LineAdvance / 2;
    }
}
