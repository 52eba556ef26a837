namespace Torvel;

/// <summary>One compartment of the cabinet: an ingredient and how many of it there are.</summary>
public sealed class IngredientButton(IngredientTypes type) : Component, IHasBounds
{
    public static readonly Vector2 Size = new(2.26f, 1.68f);

    private const float IconX = -0.42f;
    private const float DimmedAlpha = 0.5f;
    private static readonly Color MissingFlare = new(1, 0, 0, 0.55f);

    private Sprite iconSprite = null!;
    private TextMesh countText = null!;
    private Sprite selectedFlare = null!;

    /// <summary>Gives the ingredient, its icon, and whether it belongs to the chosen recipe.</summary>
    public event Action<IngredientTypes, Sprite, bool>? OnMainButtonClicked;

    public IngredientTypes AssociatedType => type;

    /// <summary>It belongs to the chosen recipe.</summary>
    public bool IsSelected
    {
        get => selectedFlare.Visible;
        set => selectedFlare.Visible = value;
    }

    public Rect Bounds => Rect.Around(Vector2.Zero, Size);

    public Vector3 GetIconPosition() => iconSprite.Node.Position;

    /// <param name="available">The pot would take it.</param>
    /// <param name="count">What is left on the shelf.</param>
    public void SetData(bool available, int count)
    {
        var usable = available && count > 0;
        countText.Text = $"{count}";
        iconSprite.Alpha = countText.Alpha = usable ? 1 : DimmedAlpha;
        selectedFlare.Color = usable ? Color.White : MissingFlare;
    }

    /// <summary>Answers an ingredient that has landed on it.</summary>
    public void Pop() => iconSprite.Node.Pop();

    protected override void OnCreated()
    {
        selectedFlare = Node.AddFlare(0.95f, IconX, picture: "selectedFlare");
        iconSprite = Node.AddSprite(GetIngredientSpriteName(type)!, IconX, z: -0.1f);
        countText = Node.AddText("", 46, x: 0.6f, y: -0.1f, z: -0.1f, maxWidth: 0.85f);
        IsSelected = false;

        Node.Add(new TouchBox { Bounds = Bounds });
        Node.Add(new TouchItem()).Clicked += () => OnMainButtonClicked?.Invoke(type, iconSprite, IsSelected);
    }
}
