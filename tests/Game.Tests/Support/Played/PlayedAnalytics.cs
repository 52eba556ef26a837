/*
 * Replaces the analytics service with one that works in memory. Start answers inside the call, or
 * not at all when Answers is false. Variables begin with the defaults given to Define, and
 * DeliverShopTable overwrites two of them before it raises VariablesChanged.
 */
namespace Torvel.Tests;

/// <summary>An analytics service that keeps what it gets and delivers the shop tables that the test gives it.</summary>
public sealed class PlayedAnalytics : IAnalyticsService
{
    private readonly Dictionary<string, string> variables = [];

    public event Action<bool>? Started;
    public event Action? VariablesChanged;

    /// <summary>False: the start is never reported.</summary>
    public bool Answers { get; init; } = true;

    public bool HasStarted { get; private set; }
    public List<(string Name, IReadOnlyDictionary<string, object> Parameters)> Events { get; } = [];
    public IReadOnlyDictionary<string, object?> Attributes { get; private set; } = new Dictionary<string, object?>();

    /// <summary>
    /// A value that is already there is kept, so a later definition cannot undo a delivery.
    /// </summary>
    public void Define(string variable, string defaultText) => variables.TryAdd(variable, defaultText);

    public string Variable(string variable) => variables[variable];

    public void Start(string version, string appId, string key, bool development)
    {
        // Set before the event, so handlers of Started already see it.
        HasStarted = Answers;
        if (Answers)
            Started?.Invoke(true);
    }

    public void Track(string name, IReadOnlyDictionary<string, object> parameters) => Events.Add((name, parameters));

    public void SetAttributes(IReadOnlyDictionary<string, object?> attributes) => Attributes = attributes;

    public void DeliverShopTable(string json)
    {
        // Packed with the built-in password, so a game that keeps that password can open the
        // table.
        CryptoHelper.PackEncryptedData(json, BuiltInKeys.MonetizationPassword, out var data, out var check);
        (variables["mon_json"], variables["mon_sha1"]) = (data!, check!);
        VariablesChanged?.Invoke();
    }
}
