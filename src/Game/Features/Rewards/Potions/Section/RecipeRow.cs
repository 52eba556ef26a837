namespace Torvel;

/// <summary>A row of the recipe list: a band across the screen with a bottle at its left end.</summary>
public abstract class RecipeRow : Component, IHasBounds
{
    protected const string PlainBackground = "potionSlotBgr";
    protected const float TextInset = 1.75f;

    private const float IconInset = 0.9f;

    public Rect Bounds => Background.Area;

    public Sprite Icon { get; private set; } = null!;

    protected Sprite Background { get; private set; } = null!;

    /// <summary>The exclamation mark at the bottle's neck.</summary>
    protected Sprite NewMark { get; private set; } = null!;

    protected void AddBand(string bottle)
    {
        Background = Node.AddSprite(PlainBackground);
        Background.Scale = new Vector2(Screen.Width / Background.Width, 1);
        Icon = Node.AddSprite(bottle, Screen.Left + IconInset, scale: 0.94f);
        NewMark = Node.AddSprite("newMark", Screen.Left + IconInset + 0.48f, 0.48f, scale: 0.85f);
        NewMark.Node.Pulse();
    }
}
