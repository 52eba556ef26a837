namespace Torvel;

/// <summary>The desktop has no social network: it answers at once and is never initialised.</summary>
public sealed class NoSocialService : ISocialService
{
    private static readonly SocialAnswer Refusal = new(Error: "There is no social network.");

    public bool IsInitialized => false;
    public SocialToken? Token => null;

    public void Initialize(Action completed) => completed();

    public void ActivateApp() { }

    public void LogIn(IReadOnlyList<string> readPermissions, Action completed) => completed();

    public void Query(string query, Action<SocialAnswer> answered) => answered(Refusal);

    public void Share(SocialPost post, Action<SocialAnswer> answered) => answered(Refusal);

    public void LogOut() { }
}
