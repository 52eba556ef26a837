namespace Torvel;

/// <summary>The last, the present and the next encounter in a row. A place is counted from the middle one, 0.</summary>
public sealed class BossCarousel : Component
{
    /// <summary>Where portraits grow from nothing and, on the other side, shrink to nothing.</summary>
    private const int OuterPlace = 2;

    private readonly List<BossCarouselItem> items = [];

    /// <param name="encounters">Three, from the left; null leaves a place empty.</param>
    /// <param name="slide">All move one place to the left, and a new one comes in.</param>
    public void Show(IReadOnlyList<Encounter?> encounters, bool slide)
    {
        if (slide)
            ReplaceLeftmost();

        foreach (var (index, item) in items.Index())
        {
            var place = index - 1;
            Tweens.Kill(item.Node);
            Fill(item, encounters[index], isCentered: place == 0);
            Pose(item.Node, slide ? place + 1 : place);
            if (slide)
                Slide(item.Node, place);
        }
    }

    protected override void OnCreated()
    {
        for (var i = 0; i < 3; i++)
            AddItem();
    }

    private static void Fill(BossCarouselItem item, Encounter? encounter, bool isCentered)
    {
        item.Visible = encounter.HasValue;
        if (encounter is { IsMegaBoss: true } life)
            item.SetMegaBoss(life.Type, isCentered);
        else if (encounter is { } boss)
            item.SetBoss(boss.Type, isCentered);
    }

    private static Vector3 PositionAt(int place) =>
        new(NEXT_AND_PREVIOUS_BOSSES_OFFSET * place, -0.25f * Math.Abs(place), 0.1f * Math.Abs(place));

    private static Vector2 ScaleAt(int place) => new(Math.Abs(place) == OuterPlace ? 0 : 1 - 0.25f * Math.Abs(place));

    private static void Pose(Node item, int place)
    {
        item.LocalPosition = PositionAt(place);
        item.Scale = ScaleAt(place);
    }

    private static Sequence Slide(Node item, int place)
    {
        item.LocalZ = PositionAt(place).Z;
        return Tweens
            .Sequence(item)
            .Insert(0, Tweens.MoveLocal(item, PositionAt(place), BOSS_CAROUSEL_TWEEN_LENGTH))
            .Insert(0, Tweens.Scale(item, ScaleAt(place), BOSS_CAROUSEL_TWEEN_LENGTH));
    }

    private void ReplaceLeftmost()
    {
        var leaving = items[0].Node;
        items.RemoveAt(0);
        Tweens.Kill(leaving);
        Slide(leaving, -OuterPlace).Completed(leaving.Destroy);
        AddItem();
    }

    private void AddItem()
    {
        var item = Node.AddPart(new BossCarouselItem());
        item.Visible = false;
        items.Add(item);
    }
}
