using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>
/// The desktop's cloud is one file in a folder that the player's computers share. Without a folder the start fails.
/// </summary>
public sealed class FolderCloudService(string folder, ICrashService log) : Component, ICloudService
{
    public const string FileName = "torvel-cloud.json";

    /// <summary>The preference with a digest of what this installation wrote last.</summary>
    private const string LastWrittenKey = "cloudLastWritten";

    private JsonObject values = [];
    private bool hasStarted;
    private bool hasUnwrittenValues;

    public event Action<bool>? Started;
    public event Action? ChangedOutside;

    private string FilePath => Path.Combine(folder, FileName);

    public void Start()
    {
        hasStarted = folder.Length > 0 && Try(() => Directory.CreateDirectory(folder)) && TryRead();
        Started?.Invoke(hasStarted);
        if (!hasStarted)
            return;

        // The root has subscribed long before, so its save on pause is here when this handler runs.
        Engine.Device.Paused += HandlePaused;
        ReportOutsideChange();
    }

    public string Get(string key) => values.Text(key);

    public void Set(string key, string value)
    {
        values[key] = value;
        hasUnwrittenValues = true;
    }

    public void RemoveAll()
    {
        values.Clear();
        hasUnwrittenValues = true;
    }

    // A write that fails isn't repeated: the next save brings newer values.
    public void Synchronize()
    {
        if (!hasStarted || !hasUnwrittenValues)
            return;

        hasUnwrittenValues = false;
        if (Try(() => AtomicFile.Write(FilePath, Json.Write(values))))
            Engine.Preferences.SetText(LastWrittenKey, Digest());
    }

    // Not inside Set: a save is two values, and half of one must never reach the file.
    protected override void OnLateUpdate() => Synchronize();

    private void HandlePaused(bool paused)
    {
        if (paused)
            Synchronize();
        else if (TryRead())
            ReportOutsideChange();
    }

    private void ReportOutsideChange()
    {
        if (Digest() != Engine.Preferences.GetText(LastWrittenKey))
            ChangedOutside?.Invoke();
    }

    private string Digest() =>
        values.Count == 0 ? "" : Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(Json.Write(values))));

    private bool TryRead() =>
        Try(() => values = (File.Exists(FilePath) ? Json.Parse(File.ReadAllText(FilePath)) : null) ?? []);

    private bool Try(Action access) => FileAccessGuard.Try(access, error => log.Log($"The cloud folder: {error}"));
}
