namespace Torvel;

/// <summary>The sprites that carry ingredients about the kitchen, used in turn. One too many lands the oldest.</summary>
public sealed class IngredientFlights(Node parent)
{
    private const int Count = 10;

    private readonly Sprite[] sprites = [.. Enumerable.Range(0, Count).Select(_ => AddCarrier(parent))];
    private int next;

    /// <param name="type">What flies.</param>
    /// <param name="from">In the world.</param>
    /// <param name="move">Makes the tween that moves the carrier.</param>
    /// <param name="landed">Runs when the carrier has gone off again.</param>
    public void Launch(IngredientTypes type, Vector3 from, Func<Node, Tween> move, Action? landed = null)
    {
        var sprite = sprites[next];
        next = (next + 1) % Count;
        Tweens.Complete(sprite.Node);
        sprite.Show(GetIngredientSpriteName(type)!);
        sprite.Node.Position = from;
        sprite.Visible = true;
        move(sprite.Node)
            .Completed(() =>
            {
                sprite.Visible = false;
                landed?.Invoke();
            });
    }

    public void LandAll()
    {
        foreach (var sprite in sprites)
            Tweens.Complete(sprite.Node);
    }

    /// <summary>They vanish without landing.</summary>
    public void DropAll()
    {
        foreach (var sprite in sprites)
        {
            Tweens.Kill(sprite.Node);
            sprite.Visible = false;
        }
    }

    private static Sprite AddCarrier(Node parent)
    {
        var sprite = parent.AddSprite(Skin.Plain, scale: PotSlot.IngredientScale);
        sprite.Visible = false;
        return sprite;
    }
}
