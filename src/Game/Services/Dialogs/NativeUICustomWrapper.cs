/*
 * Hands a dialog to the platform's IDialogService, after refusing an empty button list with an
 * ArgumentOutOfRangeException.
 */
namespace Torvel;

public sealed class NativeUICustomWrapper(IDialogService dialogs) : Component, INativeUIWrapper
{
    public void ShowNativeWindow(string title, string message, string[] buttons, Action<string> onClick)
    {
        // Nobody could close such a dialog.
        ArgumentOutOfRangeException.ThrowIfZero(buttons.Length);
        dialogs.Show(title, message, buttons, onClick);
    }
}
