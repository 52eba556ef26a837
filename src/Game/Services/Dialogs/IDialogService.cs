namespace Torvel;

/// <summary>What a platform offers for asking the player a question.</summary>
public interface IDialogService
{
    void Show(string title, string message, string[] captions, Action<string> pressed);
}
