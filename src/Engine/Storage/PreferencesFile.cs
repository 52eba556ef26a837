using System.Text.Json.Nodes;

namespace Torvel.Engine;

/// <summary>The file behind the <see cref="Preferences"/>, and the lock that keeps a second program away from it.</summary>
internal sealed class PreferencesFile(string path) : IDisposable
{
    /// <summary>A backup program or a virus scanner holds a file for a moment only.</summary>
    private const int ReadAttempts = 10;

    private const int MillisecondsBetweenReads = 100;

    /// <summary>How Linux, macOS and Windows say that another process holds a file.</summary>
    private static readonly int[] HeldByAnother = [11, 35, unchecked((int)0x80070020)];

    private readonly string path = Path.GetFullPath(path);
    private FileStream? ownership;

    /// <summary>Where a damaged file was moved to.</summary>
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

    /// <summary>The content; null when the file is missing, or is damaged and has been set aside.</summary>
    /// <exception cref="IOException">The file may be sound but can't be opened. The message is for the player.</exception>
    public JsonObject? Read()
    {
        for (var attempt = 1; ; attempt++)
        {
            try
            {
                var content = Json.Parse(File.ReadAllText(path));
                if (content is null)
                    SetAsideAs = SpareFile.SetAside(path);
                return content;
            }
            catch (IOException exception) when (exception is FileNotFoundException or DirectoryNotFoundException)
            {
                return null;
            }
            catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
            {
                if (attempt == ReadAttempts)
                    throw new IOException(
                        "The saved game can't be opened, and is left as it is. Close the program that holds it, "
                            + $"or check who owns it, and start again.\n\n{exception.Message}",
                        exception
                    );
                Thread.Sleep(MillisecondsBetweenReads);
            }
        }
    }

    public void Write(string text)
    {
        Own();
        AtomicFile.Write(path, text);
    }

    public string? KeepCopy() => SpareFile.Copy(path);

    public void Dispose() => ownership?.Dispose();
}
