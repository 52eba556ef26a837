/*
 * Builds one row from a PotionData record when the component is created, and afterwards changes
 * only its selection background and its new mark. A tap merely raises OnPotionRecipeSelected with
 * the row itself; IsSelected has to be set from outside.
 */
namespace Torvel;

/// <summary>A known recipe: the potion, what it does and its three ingredients.</summary>
public sealed class PotionItem(PotionData potion) : RecipeRow
{
    private const float TextWidth = 7.2f;
    private const float IngredientStep = 1.1f;

    public event Action<PotionItem>? OnPotionRecipeSelected;

    public PotionTypes AssociatedType => potion.Type;

    public bool IsSelected
    {
        get;
        set
        {
            field = value;
            Background.Show(value ? "potionSlotSelectedBgr" : PlainBackground);
        }
    }

    /// <summary>A potion that was never made carries a mark.</summary>
    public bool WasUsed
    {
        // The mark's visibility is the only store of this state, so hiding it for another reason
        // would make the potion count as used.
        get => !NewMark.Visible;
        set => NewMark.Visible = !value;
    }

    protected override void OnCreated()
    {
        AddBand(GetPotionSpriteName(potion.Type));
        var left = Screen.Left + TextInset;
        Node.AddText(potion.NameData.GetName(), 42, left, 0.44f, anchor: Anchor.MiddleLeft, maxWidth: TextWidth);
        Node.AddText(
            potion.NameData.GetDescription(),
            Root.GlobalFonts.Legible(32),
            left,
            -0.28f,
            anchor: Anchor.MiddleLeft,
            color: Colors.Muted,
            wrap: TextWidth
        );
        foreach (var (place, ingredient) in potion.NeededIngredientsList.Index())
        {
            // Counted from the right edge of the screen: the three ingredients stand 3.1, 2.0 and
            // 0.9 units away from it.
            var x = Screen.Right - 3.1f + place * IngredientStep;
            Node.AddSprite(GetIngredientSpriteName(ingredient)!, x, scale: 0.9f);
        }

        Node.Add(new TouchBox { Bounds = Bounds });
        Node.Add(new TouchItem()).Clicked += () => OnPotionRecipeSelected?.Invoke(this);
    }
}
