namespace Torvel;

/// <summary>Offline: the game draws the dialog itself, whatever the platform offers.</summary>
public sealed class NativeUIFakeWrapper(Card card) : Component, INativeUIWrapper
{
    public void ShowNativeWindow(string title, string message, string[] buttons, Action<string> onClick) =>
        new CardDialogService(card).Show(title, message, buttons, onClick);
}
