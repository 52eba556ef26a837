/*
 * Reports a failed start, answers reads with an empty text and ignores writes.
 */
namespace Torvel;

/// <summary>Offline: the store never starts and keeps nothing.</summary>
public sealed class CloudFakeWrapper : ICloudWrapper
{
    public event Action<bool>? OnInitCompleted;

    public event Action? OnValuesChangedExternally
    {
        add { }
        remove { }
    }

    /// <summary>
    /// Raised inside the call, so whoever needs the result must subscribe before.
    /// </summary>
    public void Init() => OnInitCompleted?.Invoke(false);

    public string GetString(string key) => "";

    public void SetString(string key, string data) { }

    public void SynchronizeManually() { }

    public void Nuke() { }

    public void KeepCopy() { }
}
