namespace Torvel;

/// <summary>The game's view of the store of texts that all of a player's installations share.</summary>
public interface ICloudWrapper
{
    /// <summary>Carries whether the start succeeded.</summary>
    event Action<bool>? OnInitCompleted;
    event Action? OnValuesChangedExternally;

    void Init();

    /// <summary>The empty text for a missing key.</summary>
    string GetString(string key);
    void SetString(string key, string data);

    /// <summary>Pushes pending writes now.</summary>
    void SynchronizeManually();

    /// <summary>Removes every key.</summary>
    void Nuke();

    /// <summary>What the store holds now is put aside before it is next written over.</summary>
    void KeepCopy();
}
