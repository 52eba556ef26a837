namespace Torvel;

/// <summary>What a platform offers for events, player attributes and remotely tuned texts.</summary>
public interface IAnalyticsService
{
    event Action<bool>? Started;
    event Action? VariablesChanged;

    bool HasStarted { get; }

    void Define(string variable, string defaultText);
    string Variable(string variable);
    void Start(string version, string appId, string key, bool development);
    void Track(string name, IReadOnlyDictionary<string, object> parameters);
    void SetAttributes(IReadOnlyDictionary<string, object?> attributes);
}
