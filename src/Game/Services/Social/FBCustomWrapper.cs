/*
 * Keeps the player and the friends in step with the social network behind ISocialService.
 * FullLoginCoroutine runs login, player and friends one after another; each step reports through a
 * callback, which CompletionOf turns into a wait. Both requests go through Ask, which checks the
 * permission, and TryRead, which turns malformed answers into a logged failure. The bot friend is
 * put back after each clearing of the list, before listeners hear of the change.
 */
using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>
/// Logs the player in and out, and turns the network's answers into the player and the list of friends.
/// </summary>
public sealed class FBCustomWrapper(ISocialService network) : Component, IFBWrapper
{
    private const string PUBLIC_PROFILE_PERMISSION = "public_profile";
    private const string USER_FRIENDS_PERMISSION = "user_friends";

    /// <summary>
    /// ReadPerson requires all of these; leaving one out makes the whole answer fail.
    /// </summary>
    private const string PersonFields = "fields=id,name,first_name,picture.width(128).redirect(false)";
    private const string PlayerQuery = $"/me?{PersonFields}";
    private const string FriendsQuery = $"/me/friends?{PersonFields}&limit=100";

    /// <summary>
    /// Keeps the order of insertion, which puts the bot last as long as it is added after the
    /// others.
    /// </summary>
    private readonly OrderedDictionary<string, FBUser> friends = [];
    /// <summary>
    /// Null means that the default player is made at the next read of Player.
    /// </summary>
    private FBUser? player;
    private FBUser? _botFriend;
    /// <summary>
    /// True from the request until its callback; a second login meanwhile fails at once.
    /// </summary>
    private bool _isLoggingIn;

    public event Action? OnInitCompleted;
    public event Action? OnLoginStatusChanged;
    public event Action? OnPlayerChanged;
    public event Action? OnFriendsChanged;

    public bool IsSupported => true;
    public bool IsInitialized => network.IsInitialized;
    public bool IsLoggedIn => network.Token is not null;
    public FBUser Player => player ??= FBUser.DefaultPlayer(Engine.Resources);
    public IReadOnlyDictionary<string, FBUser> FriendsDictionary => friends;

    public void Init()
    {
        // Comes first, so that a handler of OnInitCompleted already finds the bot.
        AddBotFriends();
        CheckInitializationAndActivateApp();
    }

    public void CheckInitializationAndActivateApp()
    {
        if (IsInitialized)
            network.ActivateApp();
        else
            network.Initialize(InitCompleted);
    }

    // No step looks at the one before: after a failed login, both requests end at once and change nothing.
    public IEnumerator<Wait> FullLoginCoroutine()
    {
        // Without a token the expiry test is false, and the missing permissions lead to the login.
        if (
            AccessTokenIsExpired()
            || !AcessTokenContainsPermission(PUBLIC_PROFILE_PERMISSION)
            || !AcessTokenContainsPermission(USER_FRIENDS_PERMISSION)
        )
            yield return CompletionOf(Login);

        yield return CompletionOf(UpdatePlayer);
        yield return CompletionOf(UpdateFriends);
    }

    public void Share(Action<bool> onComplete, BigInteger totalRating)
    {
        if (!IsInitialized)
        {
            onComplete(false);
            return;
        }

        var name = Entries.RatingShare.Text(totalRating);
        var post = new SocialPost(Balance.FBShareRedirectLink, name, Balance.FBSharePromoImgLink);
        network.Share(post, answer => onComplete(answer.Succeeded));
    }

    public void Logout()
    {
        // Local data is reset even when there is no session to end, and the events come last so
        // that handlers see the new state.
        player = null;
        friends.Clear();
        AddBotFriends();
        if (IsInitialized && IsLoggedIn)
            network.LogOut();
        OnLoginStatusChanged?.Invoke();
        OnFriendsChanged?.Invoke();
    }

    /// <summary>
    /// Starts the step at once and ignores its result. A step may call back immediately or later,
    /// but one that never does would hold the coroutine forever.
    /// </summary>
    private static Wait CompletionOf(Action<Action<bool>> step)
    {
        var completed = false;
        step(_ => completed = true);
        return Wait.Until(() => completed);
    }

    private void InitCompleted()
    {
        // Initialization can end without success, and the event is raised either way.
        if (IsInitialized)
            network.ActivateApp();
        OnInitCompleted?.Invoke();
    }

    private void Login(Action<bool> onComplete)
    {
        if (!IsInitialized || _isLoggingIn)
        {
            onComplete(false);
            return;
        }

        _isLoggingIn = true;
        network.LogIn(
            [PUBLIC_PROFILE_PERMISSION, USER_FRIENDS_PERMISSION],
            () =>
            {
                // Cleared before the callback, so that the callback may start another login.
                // Success is judged by the token.
                _isLoggingIn = false;
                onComplete(IsLoggedIn);
                OnLoginStatusChanged?.Invoke();
            }
        );
    }

    private void UpdatePlayer(Action<bool> onComplete) =>
        Ask(
            PlayerQuery,
            PUBLIC_PROFILE_PERMISSION,
            onComplete,
            answer =>
            {
                // A failed read thus leaves the default player rather than the former one.
                player = null;
                var read = TryRead(answer, "FB user error! : ", json => player = ReadPerson(json));
                OnPlayerChanged?.Invoke();
                return read;
            }
        );

    private void UpdateFriends(Action<bool> onComplete) =>
        Ask(
            FriendsQuery,
            USER_FRIENDS_PERMISSION,
            onComplete,
            answer =>
            {
                friends.Clear();
                var read = TryRead(answer, "FB friends error! : ", ReadFriends);
                // Reading may stop halfway, with some friends already added; a partial list is
                // dropped.
                if (!read)
                    friends.Clear();
                AddBotFriends();
                OnFriendsChanged?.Invoke();
                return read;
            }
        );

    /// <summary>
    /// When the check fails, nothing is changed and no event is raised. Otherwise the answer is
    /// taken in, events included, before the caller hears of the end.
    /// </summary>
    private void Ask(string query, string permission, Action<bool> onComplete, Func<SocialAnswer, bool> take)
    {
        if (IsInitialized && AcessTokenContainsPermission(permission))
            network.Query(query, answer => onComplete(take(answer)));
        else
            onComplete(false);
    }

    private static bool TryRead(SocialAnswer answer, string logPrefix, Action<JsonObject> read)
    {
        if (!answer.Succeeded)
            return false;

        try
        {
            read(Json.Parse(answer.Text) ?? throw new InvalidDataException("The answer is no JSON object."));
            return true;
        }
        catch (InvalidDataException error)
        {
            Root.Fabric.Log(logPrefix + error.Message);
            return false;
        }
    }

    private void ReadFriends(JsonObject json)
    {
        // An entry that is no object becomes null and fails in TextOf.
        foreach (var entry in json.Array("data") ?? throw new InvalidDataException("The list of friends is missing."))
        {
            var friend = ReadPerson(entry as JsonObject);
            if (!friends.TryAdd(friend.ID, friend))
                throw new InvalidDataException("A friend is listed twice.");
        }
    }

    private FBUser ReadPerson(JsonObject? json)
    {
        var person = new FBUser(
            TextOf(json, "id"),
            TextOf(json, "first_name"),
            TextOf(json, "name"),
            Engine.Resources.Texture(FBUser.DefaultPicture)
        );
        // A missing address throws here, before any download starts. The person is returned with
        // the default picture, and the routine exchanges it later.
        var picture = TextOf(json?.Object("picture")?.Object("data"), "url").Replace("\\", "");
        StartRoutine(person.LoadAvatarCoroutine(Engine.Device, picture));
        return person;
    }

    private static string TextOf(JsonObject? json, string name) =>
        json?[name] is JsonValue value && value.TryGetValue(out string? text)
            ? text
            : throw new InvalidDataException($"The text \"{name}\" is missing.");

    private void AddBotFriends()
    {
        _botFriend ??= FBUser.BotFriend(Engine.Resources);
        friends[_botFriend.ID] = _botFriend;
    }

    /// <summary>
    /// False without a token, because comparing null yields false; the exact moment of expiry
    /// counts as expired.
    /// </summary>
    private bool AccessTokenIsExpired() => network.Token?.ExpiresAt <= Engine.Time.UtcNow;

    private bool AcessTokenContainsPermission(string permission) =>
        network.Token?.Permissions.Contains(permission) == true;
}
