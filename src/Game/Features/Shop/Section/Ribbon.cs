namespace Torvel;

/// <summary>A few words on a red tag that is as wide as they need.</summary>
/// <param name="size">The text's size, in pixels.</param>
/// <param name="maxWidth">The text's greatest width, in units.</param>
/// <param name="iconPicture">Stands left of the text.</param>
internal sealed class Ribbon(float size, float maxWidth, string? iconPicture = null) : Component, IHasBounds
{
    private const float Padding = 0.18f;
    private const float IconGap = 0.05f;

    private SlicedSprite tag = null!;
    private TextMesh label = null!;
    private Sprite? icon;

    public Rect Bounds => tag.Area;

    /// <summary>The mark of a special offer, for <see cref="ShowOffer"/>.</summary>
    public static Ribbon ForOffers() => new(30, maxWidth: 1.8f, "hourglass");

    public Ribbon WithText(string text)
    {
        label.Text = text;
        if (icon != null)
            Placing.Row(0, IconGap, icon, label);
        tag.Size = tag.Size with { X = Placing.Pixels(2 * (label.Right + Padding)) };
        return this;
    }

    /// <summary>Shows the time that the offer has left, and hides without one.</summary>
    public void ShowOffer(IAPSpecialOffer? offer)
    {
        Node.Active = offer != null;
        if (offer != null)
            WithText(Root.GetTimerString(offer.FinishedAt - Time.UtcNow));
    }

    protected override void OnCreated()
    {
        var letters = size / Viewport.PixelsPerUnit;
        tag = Node.AddShopPanel("ribbon", 1, letters + 2 * Padding);
        label = Node.AddText("", size, y: 0.02f, maxWidth: maxWidth);
        if (iconPicture == null)
            return;

        icon = Node.AddSprite(iconPicture, y: 0.02f);
        icon.FitInto(1.3f * letters);
    }
}
