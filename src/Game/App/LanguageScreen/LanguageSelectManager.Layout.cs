/*
 * Builds the language screen's nodes, with the title and the OK label left empty until OnStart
 * calls SetIndex, which also places the marker.
 */
namespace Torvel;

internal sealed partial class LanguageSelectManager
{
    public const string Atlas = "LanguageAtlas";

    private const int Columns = 2;
    private const float ColumnDistance = 5;
    private const float FirstRowY = 6.4f;
    private const float RowDistance = 3.55f;

    /// <summary>In the order of the languages' numbers.</summary>
    private readonly List<LanguageSelectItem> items = [];

    private Sprite selectedSprite = null!;
    private ScrollWithText titleScroll = null!;
    private Button okButton = null!;

    protected override void OnCreated()
    {
        var atlas = Engine.Resources.Sprites(Atlas);
        Node.AddSprite(atlas, "languageBackground");
        titleScroll = Node.AddScroll("", size: 68, y: 8.95f, style: ScrollStyle.Title, maxWidth: 8.8f);
        // Relies on the languages being numbered without gaps from English at 0: the loop ends
        // after the last one, and each flag's index in the list equals its language's number, by
        // which SetIndex finds it.
        for (var language = Languages.English; Enum.IsDefined(language); language++)
        {
            // Chinese, number 5, gets row 2 and column 1, so its y is 6.4 - 2 * 3.55 = -0.7.
            var (row, column) = int.DivRem((int)language, Columns);
            var (x, y) = (Placing.Spread(column, Columns, ColumnDistance), FirstRowY - row * RowDistance);
            items.Add(Node.AddPart(new LanguageSelectItem(language), x, y, name: language.ToString()));
        }
        selectedSprite = Node.AddSprite(atlas, "selectedFlag");
        okButton = Node.AddButton("OK", Skin.Button, y: -4.15f, scale: 1.35f).WithLabel("", size: 76);
    }
}
