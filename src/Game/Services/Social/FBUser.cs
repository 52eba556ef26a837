/*
 * Holds a person's names and picture, starting with a default picture until a download replaces
 * it. FBCustomWrapper builds people from the network's answers and starts LoadAvatarCoroutine for
 * them; the default player and the bot come from the static methods here.
 */
namespace Torvel;

/// <summary>A person at the social network: the player, a friend, or the bot friend whom everybody has.</summary>
public sealed class FBUser(string newID, string newFirstName, string newFullName, Texture defaultAvatarTexture)
{
    public const string DEFAULT_ID = "___id";
    public const string DEFAULT_FIRST_NAME = "Torvel";
    public const string DEFAULT_FULL_NAME = "Zim Torvel";

    public const int BotFriendId = -1;
    public const string DefaultPicture = "GFX/defaultAvatar";
    private const string BotFriendPicture = "GFX/bot1";

    /// <summary>
    /// Kept apart from AvatarTexture, which changes, so that a failed download can return to it.
    /// </summary>
    private readonly Texture _defaultAvatarTexture = defaultAvatarTexture;

    /// <summary>The player while nobody is logged in.</summary>
    public FBUser(Texture defaultAvatarTexture)
        : this(DEFAULT_ID, DEFAULT_FIRST_NAME, DEFAULT_FULL_NAME, defaultAvatarTexture) { }

    /// <summary>
    /// The id -1 gives the ID "-1" and the bot's names; another number keeps the default names.
    /// </summary>
    public FBUser(int botID, Texture defaultAvatarTexture)
        : this(defaultAvatarTexture)
    {
        ID = $"{botID}";
        if (botID == BotFriendId)
            (FirstName, FullName) = ("Osbert", "Osbert The Wise");
    }

    public event Action? OnAvatarTextureChanged;

    public string ID { get; set; } = newID;
    public string FirstName { get; set; } = newFirstName;
    public string FullName { get; set; } = newFullName;
    public Texture AvatarTexture { get; set; } = defaultAvatarTexture;

    public static FBUser DefaultPlayer(Resources resources) => new(resources.Texture(DefaultPicture));

    public static FBUser BotFriend(Resources resources) => new(BotFriendId, resources.Texture(BotFriendPicture));

    public IEnumerator<Wait> LoadAvatarCoroutine(Device device, string avatarURL)
    {
        var download = device.Get(avatarURL);
        yield return Wait.Until(() => download.IsDone);

        var texture = PictureOf(download) ?? _defaultAvatarTexture;
        // A failed download while the default is showing ends here, without an event.
        if (texture == AvatarTexture)
            yield break;

        AvatarTexture = texture;
        OnAvatarTextureChanged?.Invoke();
    }

    public override string ToString() => $"[FBUser: ID={ID}, FullName={FullName}]";

    /// <summary>
    /// A download error and data that is no readable picture both give null, which the caller
    /// replaces with the default.
    /// </summary>
    private static Texture? PictureOf(Download download)
    {
        try
        {
            return download.Error is null ? download.Texture() : null;
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }
}
