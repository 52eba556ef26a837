namespace Torvel;

/// <summary>What a social network offers. Each callback comes exactly once, after a failure too.</summary>
public interface ISocialService
{
    bool IsInitialized { get; }

    /// <summary>Null while nobody is logged in.</summary>
    SocialToken? Token { get; }

    void Initialize(Action completed);
    void ActivateApp();
    void LogIn(IReadOnlyList<string> readPermissions, Action completed);
    void Query(string query, Action<SocialAnswer> answered);
    void Share(SocialPost post, Action<SocialAnswer> answered);
    void LogOut();
}
