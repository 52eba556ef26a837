namespace Torvel;

/// <summary>The desktop has no dialogs of its own: the game draws them.</summary>
public sealed class CardDialogService(Card card) : IDialogService
{
    public void Show(string title, string message, string[] captions, Action<string> pressed) =>
        card.Show(new CardPage(title, message, captions, button => pressed(captions[button!.Value])));
}
