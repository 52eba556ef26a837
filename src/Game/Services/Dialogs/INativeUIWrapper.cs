namespace Torvel;

/// <summary>A dialog that stands in front of any scene and outlives it.</summary>
public interface INativeUIWrapper
{
    /// <summary>Needs at least one button; <paramref name="onClick"/> gets the caption of the one pressed.</summary>
    void ShowNativeWindow(string title, string message, string[] buttons, Action<string> onClick);
}
