using System.Text.Json.Nodes;

namespace Torvel.Engine;

/// <summary>The file behind the <see cref="Preferences"/>, and the lock that keeps a second program away from it.</summary>
internal sealed class PreferencesFile(string path) : IDisposable
{
    /// <summary>How Linux, macOS and Windows say that another process holds a file.</summary>
    private static readonly int[] HeldByAnother = [11, 35, unchecked((int)0x80070020)];

    private readonly string path = Path.GetFullPath(path);
    private FileStream? ownership;

    /// <summary>Whether there is a file whose content the program doesn't know, and so must not write over.</summary>
    private bool holdsUnread;

    /// <summary>Where an unreadable file was moved to.</summary>
    public string? SetAsideAs { get; private set; }

    /// <summary>Takes the lock unless it has it. The system frees it when the process ends, in whatever way.</summary>
    public void Own()
    {
        if (ownership is not null)
            return;

        AtomicFile.CreateFolderOf(path);
        try
        {
            ownership = new FileStream(path + ".lock", FileMode.OpenOrCreate, FileAccess.Write, FileShare.None);
        }
        catch (IOException exception) when (HeldByAnother.Contains(exception.HResult))
        {
            throw new PreferencesInUseException(path, exception);
        }
    }

    /// <summary>The content; null when the file is missing or unreadable.</summary>
    public JsonObject? Read()
    {
        JsonObject? content = null;
        try
        {
            content = Json.Parse(File.ReadAllText(path));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // The same as a damaged one: it stays unread and gets set aside.
        }
        holdsUnread = content is null && File.Exists(path);
        return content;
    }

    public void SetAsideIfUnread()
    {
        if (!holdsUnread)
            return;

        SetAsideAs = SpareFile.SetAside(path);
        holdsUnread = false;
    }

    public void Write(string text)
    {
        Own();
        SetAsideIfUnread();
        AtomicFile.Write(path, text);
    }

    public string? KeepCopy() => SpareFile.Copy(path);

    public void Dispose() => ownership?.Dispose();
}
