using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>
/// The desktop's cloud is one file in a folder that the player's computers share. Without a folder the start fails.
/// </summary>
/// <remarks>
/// The file is never written over unless the game has seen what it holds, by writing it or by asking for its values.
/// So it is read before every write, and anything else in it is reported as a change from outside instead.
/// </remarks>
public sealed class FolderCloudService(string folder, ICrashService log) : Component, ICloudService
{
    public const string FileName = "torvel-cloud.json";

    /// <summary>The preference with a digest of what this installation wrote last.</summary>
    private const string LastWrittenKey = "cloudLastWritten";

    /// <summary>The file's text as last read or written; empty for a missing file.</summary>
    private string content = "";

    /// <summary>The digest of the content that the game saw last.</summary>
    private string seen = "";

    private JsonObject? unwritten;
    private bool hasStarted;
    private bool owesCopy;

    public event Action<bool>? Started;
    public event Action? ChangedOutside;

    private string FilePath => Path.Combine(folder, FileName);

    private JsonObject Values => unwritten ?? Json.Parse(content) ?? [];

    private string Digest =>
        content.Length == 0 ? "" : Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(content)));

    public void Start()
    {
        seen = Engine.Preferences.GetText(LastWrittenKey);
        hasStarted = folder.Length > 0 && Try(() => Directory.CreateDirectory(folder)) && Try(Read);
        Started?.Invoke(hasStarted);
        if (!hasStarted)
            return;

        // The root has subscribed long before, so its save on pause is here when this handler runs.
        Engine.Device.Paused += HandlePaused;
        ReportUnseenContent();
    }

    public string Get(string key)
    {
        seen = Digest;
        return Values.Text(key);
    }

    public void Set(string key, string value)
    {
        unwritten = Values;
        unwritten[key] = value;
    }

    public void RemoveAll() => unwritten = [];

    public void KeepCopy() => owesCopy = true;

    // A write that fails isn't repeated: the next save brings newer values.
    public void Synchronize()
    {
        if (!hasStarted || unwritten is not { } values)
            return;

        unwritten = null;
        if (Try(Read) && !ReportUnseenContent())
            Try(() => Write(Json.Write(values)));
    }

    // Not inside Set: a save is two values, and half of one must never reach the file.
    protected override void OnLateUpdate() => Synchronize();

    private void HandlePaused(bool paused)
    {
        if (paused)
            Synchronize();
        else if (Try(Read))
            ReportUnseenContent();
    }

    /// <returns>Whether there was any.</returns>
    private bool ReportUnseenContent()
    {
        if (Digest == seen)
            return false;

        ChangedOutside?.Invoke();
        return true;
    }

    private void Read() => content = File.Exists(FilePath) ? File.ReadAllText(FilePath) : "";

    private void Write(string text)
    {
        if (owesCopy && SpareFile.Copy(FilePath) is { } copy)
            log.Log($"The cloud folder: what {FileName} held is kept as {copy}.");
        owesCopy = false;

        AtomicFile.Write(FilePath, text);
        content = text;
        seen = Digest;
        Engine.Preferences.SetText(LastWrittenKey, seen);
    }

    private bool Try(Action access) => FileAccessGuard.Try(access, error => log.Log($"The cloud folder: {error}"));
}
