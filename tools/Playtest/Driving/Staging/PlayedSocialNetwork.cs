/*
 * Plays the social service in memory: callbacks run before the call returns, so a caller has its
 * result at once. LogIn, LogOut and Share leave their traces in Token, Logins and Posts, to be
 * read afterwards.
 */
namespace Torvel.Driving;

/// <summary>A social network that answers at once, with the texts and permissions that it is given.</summary>
public sealed class PlayedSocialNetwork : ISocialService
{
    /// <summary>False: the initialisation never completes.</summary>
    public bool Answers { get; init; } = true;

    public bool IsInitialized { get; private set; }
    public SocialToken? Token { get; set; }

    /// <summary>Null: the player cancels the login.</summary>
    public string[]? Grants { get; set; } = ["public_profile", "user_friends"];

    public string Me { get; set; } = Person("7", "Ada");
    public string[] Friends { get; set; } = [Person("8", "Bo"), Person("9", "Cy")];
    public int Logins { get; private set; }
    public List<SocialPost> Posts { get; } = [];

    /// <summary>
    /// With four dollar signs only four braces open a hole, so the three that close the JSON stay
    /// text.
    /// </summary>
    public static string Person(string id, string name) =>
        $$$$"""{"id":"{{{{id}}}}","first_name":"{{{{name}}}}","name":"{{{{name}}}} Rider","picture":{"data":{"url":""}}}""";

    public void Initialize(Action completed)
    {
        IsInitialized = Answers;
        if (Answers)
            completed();
    }

    public void ActivateApp() { }

    public void LogIn(IReadOnlyList<string> readPermissions, Action completed)
    {
        Logins++;
        // A cancelled login still counts and still completes; it shows only in Token, which keeps
        // its former value.
        if (Grants is not null)
            Token = new SocialToken(Grants, DateTime.MaxValue);
        completed();
    }

    /// <summary>
    /// The query's text decides: with "/friends" the entries are joined into one data array, which
    /// is empty without friends; anything else gets Me.
    /// </summary>
    public void Query(string query, Action<SocialAnswer> answered) =>
        answered(new SocialAnswer(query.Contains("/friends") ? $$"""{"data":[{{string.Join(",", Friends)}}]}""" : Me));

    public void Share(SocialPost post, Action<SocialAnswer> answered)
    {
        Posts.Add(post);
        answered(new SocialAnswer());
    }

    public void LogOut() => Token = null;
}
