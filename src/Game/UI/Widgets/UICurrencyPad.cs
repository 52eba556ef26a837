namespace Torvel;

/// <summary>The icon and the amount of one currency, at the top of a section.</summary>
public sealed class UICurrencyPad(CurrencyTypes type) : Component, IHasBounds
{
    private const float AmountSize = 46;
    private const float Rim = 0.14f;

    private Sprite bgSprite = null!;
    private Sprite iconSprite = null!;
    private TextMesh amountText = null!;
    private float? restingZ;

    public Rect Bounds => bgSprite.Area;
    public CurrencyTypes Currency => type;

    /// <summary>Brings it in front of the windows, for a reward to fly into, or puts it back.</summary>
    public void SetLifted(bool lifted)
    {
        restingZ ??= Node.LocalZ;
        if (lifted)
            Node.Z = Depths.Windows - 2;
        else
            Node.LocalZ = restingZ.Value;
    }

    public void SetAmount(BigInteger amount) => SetText(Root.WrapBigInteger(amount));

    public void SetText(string text) => amountText.Text = text;

    /// <summary>Where flying parts of this currency land, in the world.</summary>
    public Vector3 GetSpritePosition() => iconSprite.Node.Position;

    /// <summary>Answers a part that has landed.</summary>
    public void Pop() => iconSprite.Node.Pop();

    protected override void OnCreated()
    {
        var (pad, padY, icon, iconAt, color, amountAt) = type switch
        {
            CurrencyTypes.Coins => (
                "coinsPad",
                0.1f,
                "coin",
                new Vector2(-1.25f, -0.03f),
                Colors.Gold,
                new Vector2(0.17f, -0.08f)
            ),
            CurrencyTypes.Diamonds => (
                "diamondsPad",
                0,
                "diamonds",
                new Vector2(-1.02f, 0),
                Color.White,
                new Vector2(0.21f, -0.05f)
            ),
            _ => ("skullsPad", 0, "skulls", new Vector2(-0.85f, 0), Color.White, new Vector2(0.45f, -0.08f)),
        };
        bgSprite = Node.AddSprite(pad, y: padY);
        iconSprite = Node.AddSprite(icon, iconAt.X, iconAt.Y);
        var room = 2 * MathF.Min(amountAt.X - iconSprite.Right, bgSprite.Right - Rim - amountAt.X);
        amountText = Node.AddText("", AmountSize, amountAt.X, amountAt.Y, color: color, maxWidth: room);
    }
}
