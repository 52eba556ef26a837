namespace Torvel;

/// <summary>Lists the running potions with their time left, the newest first, as far as its rows go.</summary>
public sealed class ActivePotionsWindow : UIWindowBase
{
    private const int Rows = 6;
    private const float RowStep = 1.78f;
    private static readonly Vector2 RowSize = new(9.1f, 1.64f);

    private readonly List<ActivePotionItem> activePotionItems = [];

    public event Action? OnClose;

    /// <param name="potionTimeoutsDictionary">The seconds that each has left.</param>
    /// <param name="activePotionsList">The newest last.</param>
    public void SetData(
        IReadOnlyDictionary<PotionTypes, int> potionTimeoutsDictionary,
        IReadOnlyList<PotionTypes> activePotionsList
    )
    {
        foreach (var (index, item) in activePotionItems.Index())
            item.Visible = index < activePotionsList.Count;
        foreach (var (item, potion) in activePotionItems.Zip(activePotionsList.Reverse()))
            item.SetData(potion, potionTimeoutsDictionary[potion]);
    }

    protected override void LayOut()
    {
        var panel = AddPanel(10.6f, 13.3f);
        AddTitle(Entries.ActivePotions.Text(), panel.Top - 1.15f, maxWidth: 7.4f);
        AddCloseButton(panel).Clicked += () => OnClose?.Invoke();
        for (var row = 0; row < Rows; row++)
        {
            var y = panel.Top - 2.75f - row * RowStep;
            Container.AddSliced("recess", RowSize.X, RowSize.Y, y: y);
            activePotionItems.Add(Container.AddPart(new ActivePotionItem(), y: y));
        }
    }
}
