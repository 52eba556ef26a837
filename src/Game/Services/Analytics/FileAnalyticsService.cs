using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>
/// The desktop's analytics: one line of JSON in a file for each event. Without a file, or with one that can't be
/// written, the start fails. Remote values never change.
/// </summary>
public sealed class FileAnalyticsService(string path, ICrashService log) : IAnalyticsService
{
    private readonly Dictionary<string, string> variables = [];

    /// <summary>The latest attributes of the player; they go along with each event.</summary>
    private JsonObject player = [];

    public event Action<bool>? Started;

    public event Action? VariablesChanged
    {
        add { }
        remove { }
    }

    public bool HasStarted { get; private set; }

    public void Define(string variable, string defaultText) => variables[variable] = defaultText;

    public string Variable(string variable) => variables[variable];

    public void Start(string version, string appId, string key, bool development)
    {
        HasStarted = path.Length > 0 && TryAppend("");
        Started?.Invoke(HasStarted);
    }

    public void Track(string name, IReadOnlyDictionary<string, object> parameters)
    {
        if (!HasStarted)
            return;

        var line = new JsonObject
        {
            ["time"] = Time.UtcNow.ToString("O"),
            ["event"] = name,
            ["parameters"] = ToJson(parameters),
            ["player"] = player.DeepClone(),
        };
        TryAppend(Json.Write(line) + "\n");
    }

    public void SetAttributes(IReadOnlyDictionary<string, object?> attributes) => player = ToJson(attributes);

    private static JsonObject ToJson<T>(IReadOnlyDictionary<string, T> table) =>
        new(table.Select(entry => KeyValuePair.Create(entry.Key, ToJson(entry.Value))));

    // Big integers and enumerations go as texts: a reader's numbers may not hold the former.
    private static JsonNode? ToJson(object? value) =>
        value switch
        {
            null => null,
            bool flag => flag,
            int number => number,
            long number => number,
            ulong number => number,
            float number when float.IsFinite(number) => number,
            double number when double.IsFinite(number) => number,
            _ => value.ToString(),
        };

    private bool TryAppend(string text) =>
        FileAccessGuard.Try(() => File.AppendAllText(path, text), error => log.Log($"The analytics file: {error}"));
}
