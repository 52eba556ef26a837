namespace Torvel;

/// <summary>The ingredients of a reward: a picture and a count for each group, side by side on a card.</summary>
public sealed class IngredientBlock : Component
{
    private const float Step = 2.05f;

    private readonly Dictionary<IngredientGroups, (Node Container, TextMesh Count)> groups = [];
    private SlicedSprite card = null!;

    /// <summary>Without any group the block isn't shown.</summary>
    public void Show(IReadOnlyDictionary<IngredientGroups, int> counts)
    {
        var shown = 0;
        foreach (var (group, (container, count)) in groups)
        {
            container.Active = counts.ContainsKey(group);
            if (!container.Active)
                continue;

            container.LocalX = Placing.Spread(shown++, counts.Count, Step);
            count.Text = $"x{counts[group]}";
        }
        card.Size = Placing.Pixels(MathF.Max(shown * Step + 0.4f, 3.8f), 2.5f);
        Node.Active = shown > 0;
    }

    protected override void OnCreated()
    {
        card = Node.AddSliced("card", 1, 1);
        foreach (var group in INGREDIENT_GROUPS)
        {
            var container = Node.AddChild(group.ToString());
            container.AddSprite(GetIngredientGroupSpriteName(group), y: 0.25f, scale: 0.82f);
            groups[group] = (container, container.AddText("", 50, y: -0.83f, maxWidth: Step - 0.2f));
        }
    }
}
