namespace Torvel;

/// <summary>What a platform offers for sharing texts between installations.</summary>
public interface ICloudService
{
    event Action<bool>? Started;
    event Action? ChangedOutside;

    void Start();

    /// <summary>The empty text for a missing key.</summary>
    string Get(string key);
    void Set(string key, string value);
    void Synchronize();
    void RemoveAll();

    /// <summary>What the store holds now is put aside before it is next written over.</summary>
    void KeepCopy();
}
