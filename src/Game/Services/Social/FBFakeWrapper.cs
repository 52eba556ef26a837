/*
 * Serves the same interface without any network: login state is fixed at false and sharing reports
 * failure at once. Init adds the bot and raises the one event that keeps its handlers.
 */
namespace Torvel;

/// <summary>Offline: nobody ever logs in, and the bot is the only friend.</summary>
public sealed class FBFakeWrapper : Component, IFBWrapper
{
    private readonly Dictionary<string, FBUser> friends = [];

    public event Action? OnInitCompleted;

    public event Action? OnLoginStatusChanged
    {
        add { }
        remove { }
    }

    public event Action? OnPlayerChanged
    {
        add { }
        remove { }
    }

    public event Action? OnFriendsChanged
    {
        add { }
        remove { }
    }

    public bool IsSupported => false;
    public bool IsInitialized => false;
    public bool IsLoggedIn => false;
    public FBUser Player => field ??= FBUser.DefaultPlayer(Engine.Resources);
    public IReadOnlyDictionary<string, FBUser> FriendsDictionary => friends;

    public void Init()
    {
        var bot = FBUser.BotFriend(Engine.Resources);
        friends[bot.ID] = bot;
        // Raised inside Init, so a handler must be subscribed before that call; the bot is already
        // in the list.
        OnInitCompleted?.Invoke();
    }

    public void CheckInitializationAndActivateApp() { }

    /// <summary>
    /// Waits a single frame and ends, changing nothing, so callers can run it like a real login.
    /// </summary>
    public IEnumerator<Wait> FullLoginCoroutine()
    {
        yield return Wait.Frame;
    }

    public void Share(Action<bool> onComplete, BigInteger totalRating) => onComplete(false);

    public void Logout() { }
}
