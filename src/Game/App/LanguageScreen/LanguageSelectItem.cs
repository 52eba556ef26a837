namespace Torvel;

/// <summary>One flag of the language screen. Its picture is named like its language.</summary>
internal sealed class LanguageSelectItem(Languages language) : Component
{
    /// <summary>Comes at the press, so that the language has changed before the finger is lifted.</summary>
    public event Action<LanguageSelectItem>? OnButtonDown;

    public Languages Language => language;

    protected override void OnCreated()
    {
        var flagSprite = Node.Add(
            new Sprite(Engine.Resources.Sprites(LanguageSelectManager.Atlas), language.ToString())
        );
        Node.Add(new TouchBox { Bounds = flagSprite.Bounds });
        Node.Add(new TouchItem()).Down += () => OnButtonDown?.Invoke(this);
    }
}
