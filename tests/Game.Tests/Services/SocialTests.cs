/*
 * Tests login, sharing and pictures through the game's social wrapper, first with the desktop's
 * default service and then with a played network whose answers each test shapes. LogIn runs the
 * login routine to its end, and People sums up who is known as first names. Torvel and Osbert are
 * the built-in player and friend, so seeing them means that nothing was read from the network.
 */
namespace Torvel.Tests;

public class SocialTests
{
    /// <summary>
    /// Looked up at each use, because every test starts its own game.
    /// </summary>
    private static IFBWrapper Social => Root.Facebook;

    private static (string Player, string Friends) People =>
        (Social.Player.FirstName, string.Join(" ", Social.FriendsDictionary.Values.Select(friend => friend.FirstName)));

    private static void LogIn(TestGame game)
    {
        var login = Root.StartRoutine(Social.FullLoginCoroutine());
        game.RunUntil(() => !login.IsRunning, seconds: 1);
    }

    [Test]
    public void On_the_desktop_login_and_sharing_end_without_effect()
    {
        using var game = TestGame.Start();
        // Starts as null, so a callback that is never called can be told from the answer false.
        bool? shared = null;

        LogIn(game);
        Social.Share(result => shared = result, 5);

        Assert.That((Social.IsLoggedIn, shared), Is.EqualTo((false, false)));
        Assert.That(People, Is.EqualTo(("Torvel", "Osbert")));
    }

    /// <summary>
    /// Player and friends are read independently: without a picture the player stays Torvel while
    /// the friends arrive. A doubled friend discards the whole downloaded list, leaving Osbert,
    /// though Ada is still read.
    /// </summary>
    [TestCase("all is well", "Ada", "Bo Cy Osbert")]
    [TestCase("cancelled", "Torvel", "Osbert")]
    [TestCase("friends not allowed", "Ada", "Osbert")]
    [TestCase("a friend twice", "Ada", "Osbert")]
    [TestCase("no picture", "Torvel", "Bo Cy Osbert")]
    public void A_login_brings_whoever_can_be_read_and_a_logout_drops_them(
        string situation,
        string player,
        string friends
    )
    {
        var network = new PlayedSocialNetwork();
        if (situation == "cancelled")
            network.Grants = null;
        // The login succeeds but lacks the permission user_friends, so the player is read and the
        // friends are not.
        if (situation == "friends not allowed")
            network.Grants = ["public_profile"];
        if (situation == "a friend twice")
            network.Friends = [.. network.Friends, network.Friends[0]];
        if (situation == "no picture")
            network.Me = network.Me.Replace("picture", "portrait");
        using var game = ServiceGame.With(services => services with { Social = network });

        LogIn(game);
        Assert.That(People, Is.EqualTo((player, friends)));

        Social.Logout();
        Assert.That((Social.IsLoggedIn, People), Is.EqualTo((false, ("Torvel", "Osbert"))));
    }

    [TestCase(true)]
    [TestCase(false)]
    public void A_downloaded_picture_replaces_the_default_one_unless_it_is_none(bool isPicture)
    {
        var network = new PlayedSocialNetwork();
        // Puts a web address with escaped slashes at the start of the url value; the request
        // checked below must have them unescaped.
        network.Me = network.Me.Replace(
            "\"url\":\"",
            """
            "url":"https:\\/\\/pictures.example\\/ada
            """
        );
        using var web = new PlayedWeb();
        using var game = TestGame.Start(
            setup: new GameSetup { Web = web, Services = services => services with { Social = network } }
        );
        var usual = Social.Player.AvatarTexture;
        // The default picture's own bytes are sure to be a readable image, while three stray bytes
        // are not. The result still counts as new, since it is another texture.
        web.Answer = isPicture ? File.ReadAllBytes(usual.File!) : [1, 2, 3];
        // A separate user with its own counter, so the download made by the login does not count
        // here.
        var (player, changes) = (new FBUser(usual), 0);
        player.OnAvatarTextureChanged += () => changes++;

        LogIn(game);
        PlayedWeb.Await(game, () => web.Requests.Count == 1);
        Assert.That(web.Requests.Single().AbsoluteUri, Is.EqualTo("https://pictures.example/ada"));

        var download = Root.StartRoutine(player.LoadAvatarCoroutine(game.Engine.Device, "https://pictures.example"));
        PlayedWeb.Await(game, () => !download.IsRunning);
        Assert.That((changes, player.AvatarTexture != usual), Is.EqualTo((isPicture ? 1 : 0, isPicture)));
    }

    [Test]
    public void A_share_posts_the_whole_rating()
    {
        var network = new PlayedSocialNetwork();
        using var game = ServiceGame.With(services => services with { Social = network });
        bool? shared = null;

        Social.Share(result => shared = result, 1_234_567);

        Assert.That(shared, Is.True);
        // The digits must appear in full, neither grouped nor shortened.
        Assert.That(network.Posts.Single().LinkName, Does.Contain("1234567"));
    }

    /// <summary>
    /// The game itself restores the login at its start, so LogIn is not called. A token valid until
    /// 2100 is used as it is, one that ended in 2000 costs one login, and both lead to Ada.
    /// </summary>
    [TestCase(2100, 0)]
    [TestCase(2000, 1)]
    public void A_restored_login_is_asked_for_again_only_when_it_has_expired(int expiryYear, int logins)
    {
        var token = new SocialToken(["public_profile", "user_friends"], new DateTime(expiryYear, 1, 1));
        var network = new PlayedSocialNetwork { Token = token };

        using var game = ServiceGame.With(services => services with { Social = network });

        Assert.That((network.Logins, Social.Player.FirstName), Is.EqualTo((logins, "Ada")));
    }
}
