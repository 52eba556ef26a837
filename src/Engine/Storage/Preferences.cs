using System.Text.Json.Nodes;

namespace Torvel.Engine;

/// <summary>
/// Texts and integers by key, all in one file. Changes reach the disk within five seconds without holding up a frame,
/// and those of one frame always together. A failed write is reported through <see cref="GameEngine.Failed"/> and made
/// up for by the next.
/// </summary>
public sealed class Preferences
{
    private const int FramesBeforeWriting = 2 * GameTime.StepsPerSecond;

    private readonly GameEngine engine;
    private readonly JsonObject values = [];
    private PreferencesFile? file;

    /// <summary>Whether the values differ from the file and from what is on its way there.</summary>
    private bool isUnsaved;
    private long? writeInFrame;
    private Task<Exception?>? writing;

    internal Preferences(GameEngine engine, PreferencesFile? file)
    {
        this.engine = engine;
        this.file = file;
        if (file is null)
            return;

        var failure = Attempt(file.Own);
        if (failure is PreferencesInUseException)
            throw failure;

        try
        {
            values = file.Read() ?? [];
        }
        catch (IOException)
        {
            file.Dispose();
            throw;
        }

        WriteFailure = failure;

        // Nobody can have subscribed yet.
        if (failure is not null)
            engine.Post(() => engine.Report(failure));
    }

    /// <summary>The new path of a file that was damaged at the start; null when there was none.</summary>
    public string? SetAsideAs => file?.SetAsideAs;

    /// <summary>Why the last write failed; null when it succeeded.</summary>
    public Exception? WriteFailure { get; private set; }

    /// <summary>Whether the key has a value of either kind.</summary>
    public bool Has(string key) => values.ContainsKey(key);

    /// <summary>The text of a key; empty when it is missing.</summary>
    public string GetText(string key) => values.Text(key);

    /// <summary>The integer of a key; 0 when it is missing.</summary>
    public int GetInt(string key) => (int)values.Number(key);

    /// <summary>Gives a key a text.</summary>
    public void SetText(string key, string value) => Set(key, value);

    /// <summary>Gives a key an integer.</summary>
    public void SetInt(string key, int value) => Set(key, value);

    /// <summary>Removes a key.</summary>
    public void Delete(string key)
    {
        if (values.Remove(key))
            NoteChange();
    }

    /// <summary>Returns when all values are on the disk, or the failure has been reported.</summary>
    public void Flush()
    {
        FinishWriting();
        if (TakeWrite() is { } write)
            NoteOutcome(Attempt(write));
    }

    /// <summary>Flushes, and puts a copy of the file beside it.</summary>
    /// <returns>The copy's path; null when none could be made.</returns>
    public string? KeepCopy()
    {
        Flush();
        string? copy = null;
        if (Attempt(() => copy = file?.KeepCopy()) is { } failure)
            engine.Report(failure);
        return copy;
    }

    internal void EndFrame()
    {
        if (writing is { IsCompleted: true })
            FinishWriting();
        if (writing is null && engine.Time.Frame >= writeInFrame)
            WriteInBackground();
    }

    /// <summary>Flushes and frees the file for another program. Later changes stay in memory.</summary>
    internal void Close()
    {
        Flush();
        file?.Dispose();
        file = null;
    }

    private static Exception? Attempt(Action access)
    {
        try
        {
            access();
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return exception;
        }
    }

    private void Set(string key, JsonNode value)
    {
        if (JsonNode.DeepEquals(values[key], value))
            return;

        values[key] = value;
        NoteChange();
    }

    private void NoteChange()
    {
        isUnsaved = true;
        writeInFrame ??= engine.Time.Frame + FramesBeforeWriting;
    }

    private void WriteInBackground()
    {
        if (TakeWrite() is { } write)
            writing = Task.Run(() => Attempt(write));
    }

    /// <summary>A write of the values as they are now, for any thread to carry out; null when none is needed.</summary>
    private Action? TakeWrite()
    {
        writeInFrame = null;
        if (!isUnsaved || file is not { } target)
            return null;

        isUnsaved = false;
        var text = Json.Write(values);
        return () => target.Write(text);
    }

    private void FinishWriting()
    {
        if (writing is null)
            return;

        var failure = writing.GetAwaiter().GetResult();
        writing = null;
        NoteOutcome(failure);
    }

    private void NoteOutcome(Exception? failure)
    {
        WriteFailure = failure;
        if (failure is null)
            return;

        isUnsaved = true;
        engine.Report(failure);
    }
}
