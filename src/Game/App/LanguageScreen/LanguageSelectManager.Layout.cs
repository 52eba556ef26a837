namespace Torvel;

internal sealed partial class LanguageSelectManager
{
    public const string Atlas = "LanguageAtlas";

    private const float ColumnX = 2.5f;
    private const float FirstRowY = 6.4f;
    private const float RowDistance = 3.55f;

    /// <summary>In the order of the languages' numbers.</summary>
    private readonly List<LanguageSelectItem> items = [];

    private Sprite selectedSprite = null!;
    private TouchItem okButton = null!;

    protected override void OnCreated()
    {
        var atlas = Engine.Resources.Sprites(Atlas);
        Node.AddChild("Background", z: 2).Add(new Sprite(atlas, "languageBackground"));
        for (var language = Languages.English; Enum.IsDefined(language); language++)
        {
            var (row, column) = int.DivRem((int)language, 2);
            var flag = Node.AddChild(
                language.ToString(),
                column == 0 ? -ColumnX : ColumnX,
                FirstRowY - row * RowDistance
            );
            items.Add(flag.Add(new LanguageSelectItem(language)));
        }
        selectedSprite = Node.AddChild("Marker", z: -1).Add(new Sprite(atlas, "selectedFlag"));

        var ok = Node.AddChild("OK", y: -4.1f);
        ok.Add(new TouchBox { Bounds = ok.Add(new Sprite(atlas, "selectedFlag")).Bounds });
        okButton = ok.Add(new TouchItem());
    }
}
