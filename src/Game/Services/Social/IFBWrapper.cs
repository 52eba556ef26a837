namespace Torvel;

/// <summary>The game's view of the social network: the player, the friends who play too, and sharing.</summary>
public interface IFBWrapper
{
    /// <summary>Comes after a failed start too, possibly inside <see cref="Init"/>.</summary>
    event Action? OnInitCompleted;
    event Action? OnLoginStatusChanged;
    event Action? OnPlayerChanged;
    event Action? OnFriendsChanged;

    /// <summary>Nothing reads it.</summary>
    bool IsSupported { get; }
    bool IsInitialized { get; }
    bool IsLoggedIn { get; }
    FBUser Player { get; }

    /// <summary>By id, in the network's order; the bot friend is always there, and last.</summary>
    IReadOnlyDictionary<string, FBUser> FriendsDictionary { get; }

    void Init();
    void CheckInitializationAndActivateApp();

    /// <summary>Logs in where needed, then fetches player and friends. Ends whether that succeeds or not.</summary>
    IEnumerator<Wait> FullLoginCoroutine();
    void Share(Action<bool> onComplete, BigInteger totalRating);
    void Logout();
}
