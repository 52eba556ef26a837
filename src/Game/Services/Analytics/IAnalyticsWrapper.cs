namespace Torvel;

/// <summary>A sink for analytics events.</summary>
public interface IAnalyticsWrapper
{
    void Track(string eventName, IReadOnlyDictionary<string, object> eventParams);
}
