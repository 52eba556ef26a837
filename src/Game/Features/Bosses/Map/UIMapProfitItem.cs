namespace Torvel;

/// <summary>The skulls that a marker pays: a few are shown one by one, more as a skull and a number.</summary>
/// <param name="pictures">The map's own collection.</param>
public sealed class UIMapProfitItem(SpriteCollection pictures) : Component, IHasBounds
{
    private const int MostIcons = 3;

    private readonly List<Sprite> icons = [];
    private Sprite background = null!;
    private TextMesh amountText = null!;

    public Rect Bounds => background.Bounds;

    public void SetData(int amount)
    {
        var asNumber = amount > MostIcons;
        var shown = asNumber ? 1 : amount;
        foreach (var (index, icon) in icons.Index())
        {
            icon.Visible = index < shown;
            icon.CenterX = Placing.Spread(index, shown, icon.Width);
        }

        amountText.Visible = asNumber;
        if (!asNumber)
            return;

        amountText.Text = Root.WrapBigInteger(amount);
        Placing.Row(0, 0.04f, icons[0], amountText);
    }

    protected override void OnCreated()
    {
        background = Node.AddSprite(pictures, "mapLabel");
        for (var i = 0; i < MostIcons; i++)
            icons.Add(Node.AddSprite("skulls", scale: 0.58f));
        amountText = Node.AddText("", 34, maxWidth: 0.68f);
    }
}
