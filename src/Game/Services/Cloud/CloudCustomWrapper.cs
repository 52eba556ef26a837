/*
 * Forwards the game's cloud calls to the platform's service and passes its two events on.
 */
namespace Torvel;

public sealed class CloudCustomWrapper(ICloudService cloud) : ICloudWrapper
{
    public event Action<bool>? OnInitCompleted;
    public event Action? OnValuesChangedExternally;

    public void Init()
    {
        // Subscribed before Start, since a service may raise Started inside that call and the
        // result would be lost.
        cloud.Started += success => OnInitCompleted?.Invoke(success);
        cloud.ChangedOutside += () => OnValuesChangedExternally?.Invoke();
        cloud.Start();
    }

    public string GetString(string key) => cloud.Get(key);

    public void SetString(string key, string data) => cloud.Set(key, data);

    public void SynchronizeManually() => cloud.Synchronize();

    public void Nuke() => cloud.RemoveAll();

    public void KeepCopy() => cloud.KeepCopy();
}
