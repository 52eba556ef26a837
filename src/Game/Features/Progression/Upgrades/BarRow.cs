namespace Torvel;

/// <summary>A row of the upgrades bar or the dragons bar: an icon, a column of texts and a button.</summary>
public abstract class BarRow : Component, IHasBounds
{
    protected const float IconSize = 1.28f;

    public abstract Rect Bounds { get; }

    protected static float IconX => Screen.Left + Margin + IconSize / 2;
    protected static float TextX => IconX + IconSize / 2 + Margin;
    protected static float ButtonX => Screen.Right - Margin - ButtonWidth / 2;

    /// <summary>The room of the texts, which ends a little before the button.</summary>
    protected static float TextWidth => ButtonX - ButtonWidth / 2 - UIScreenOffset - TextX;

    private static float Margin => 0.025f * Screen.Width;
    private static float ButtonWidth => Root.UIAtlas[Skin.Button].Frame.Width;

    /// <summary>Lies behind what the buttons of the neighbouring rows give off.</summary>
    protected Sprite AddBackground(string picture)
    {
        var background = Node.AddSprite(picture, z: 0.2f);
        background.Scale = new Vector2(Screen.Width / background.Width, 1);
        return background;
    }
}
