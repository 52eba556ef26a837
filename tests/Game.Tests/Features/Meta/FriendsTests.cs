/*
 * Drives the friends page, sharing, the leaderboard and the hourly diamonds of a friend on the
 * map. QuietGame serves the tests that need no services, while the other setups plug in a played
 * network, leaderboard or web. Acknowledge names the message expected after a press, so the order
 * of presses and answers is part of the check.
 */
namespace Torvel.Tests;

public class FriendsTests
{
    [Test]
    public void Without_services_every_button_gets_a_plain_answer()
    {
        using var game = QuietGame.Start();
        var friends = game.OpenFriends();
        game.Press(friends.LoginButton);
        game.Acknowledge(Entries.FBError);
        game.Press(friends.CloseButton);

        var rating = game.OpenRating();
        game.Press(rating.FacebookShareButton);
        game.Acknowledge(Entries.SharingNotAvailable);
        game.Press(rating.LeaderboardButton);
        game.Acknowledge(Entries.LeaderboardNotAvailable);

        // A share that could not be made is not counted, and time runs on once the messages are
        // closed.
        Assert.That((game.Save().totalSharesMade, Root.IsTimePaused()), Is.EqualTo((0, false)));
    }

    [Test]
    public void Only_the_first_login_pays_and_the_friends_come_and_go_with_it()
    {
        using var game = Start(new PlayedSocialNetwork());
        var before = game.Save().diamonds;
        var login = game.OpenFriends().LoginButton;

        game.Press(login);
        game.Acknowledge(Entries.HeresYourReward, Entries.GetReward);
        game.OpenFriends();
        Assert.That(game.Texts, Is.SupersetOf(new[] { "Ada", "Bo", "Cy", "Osbert" }));

        // The same button logs out and then in again. Osbert stays listed without a login, and the
        // second login is answered with FBConnected instead of a reward, so the bonus is added
        // once.
        game.Press(login);
        game.Acknowledge(Entries.FBDisconnected);
        Assert.That(game.Texts, Does.Contain("Osbert").And.Not.Contain("Bo").And.Not.Contain("Ada"));

        game.Press(login);
        game.Acknowledge(Entries.FBConnected);
        Assert.That(game.Save().diamonds - before, Is.EqualTo((BigInteger)FACEBOOK_LOGIN_BONUS));
    }

    [Test]
    public void A_share_posts_the_rating_and_is_counted()
    {
        var network = new PlayedSocialNetwork();
        using var game = Start(network, save => save.totalRating = 777);

        game.Press(game.OpenRating().FacebookShareButton);
        game.Acknowledge(Entries.SharingOK);

        Assert.That(network.Posts.Single().LinkName, Does.Contain("777"));
        Assert.That(game.Save().totalSharesMade, Is.EqualTo(1));
    }

    [Test]
    public void The_leaderboard_opens_without_a_message_and_learns_the_rating()
    {
        var board = new PlayedLeaderboard(signsIn: true);
        // Combined delegates run in order, so the rating is set after the tutorials are marked as
        // seen. The cast is needed because a lambda has no delegate type of its own to add.
        using var game = TestGame.Start(
            StartingSaves.SeenAllTutorials + (Action<SaveContainer>)(save => save.totalRating = 777),
            new GameSetup { Services = services => services with { Leaderboard = board } }
        );

        game.Press(game.OpenRating().LeaderboardButton);
        // The rating may reach the board well after the press, so up to 61 seconds are allowed.
        game.RunUntil(() => board.Calls.Contains("777"), seconds: 61);

        Assert.That((board.Calls.Count(call => call == "show"), game.Gui!.TopGUIOverlay.IsIdle), Is.EqualTo((1, true)));
    }

    [Test]
    public void A_downloaded_picture_takes_the_place_and_size_of_the_default_one_on_the_open_page()
    {
        var network = new PlayedSocialNetwork();
        // Gives Bo's record a picture address and leaves Cy's as it was, so Cy shows the default
        // picture to compare with.
        network.Friends[0] = network.Friends[0].Replace("\"url\":\"", "\"url\":\"https://pictures.example/bo");
        using var web = new PlayedWeb();
        using var game = TestGame.Start(
            save =>
            {
                StartingSaves.SeenAllTutorials(save);
                // Otherwise this would be a first login, answered with the reward instead of
                // FBConnected.
                save.facebookLoginRewardCollected = true;
            },
            new GameSetup { Web = web, Services = services => services with { Social = network } }
        );
        var usual = Root.Facebook.Player.AvatarTexture;
        web.Answer = File.ReadAllBytes(Root.Facebook.FriendsDictionary["-1"].AvatarTexture.File!);

        game.Press(game.OpenFriends().LoginButton);
        game.Acknowledge(Entries.FBConnected);
        PlayedWeb.Await(game, () => Root.Facebook.FriendsDictionary["8"].AvatarTexture != usual);

        var (bo, cy) = (PictureOf("Bo"), PictureOf("Cy"));
        Assert.That(bo.Texture, Is.Not.SameAs(cy.Texture));
        Assert.That(bo.Area.Width, Is.EqualTo(cy.Area.Width).Within(0.01f));

        DrawItem PictureOf(string name)
        {
            var holder = game.FindAll<AvatarHolderItem>().Single(avatar => avatar.User?.FirstName == name);
            return game.Draw().Single(item => item.Node.Parent == holder.Node && item.Node.Name == "Picture");
        }
    }

    /// <summary>
    /// Whole hours count, up to five diamonds: 59 minutes give 0, 179 give 2, and 14,400, which are
    /// 240 hours, still give 5.
    /// </summary>
    [TestCase(59, 0)]
    [TestCase(179, 2)]
    [TestCase(14_400, 5)]
    public void A_friend_met_in_this_session_brings_a_diamond_an_hour_and_lights_the_map(int minutes, int diamonds)
    {
        using var game = QuietGame.Start();
        game.Minimise(TimeSpan.FromMinutes(minutes));
        var section = game.OpenFriends();
        var flare = game.Gui!.MapSection.SocialButton.Node.FindAll<Sprite>()
            .Single(sprite => sprite.Picture == Skin.Flare);
        Assert.That(flare.Visible, Is.EqualTo(diamonds > 0));

        game.Press(game.Find<MapFriendItem>());
        // The second press finds the diamonds already taken, so the sum must not grow.
        game.Press(game.Find<MapFriendItem>());
        game.Press(section.CloseButton);

        Assert.That((game.Save().diamonds - 200, flare.Visible), Is.EqualTo(((BigInteger)diamonds, false)));
    }

    /// <summary>
    /// A null prepare is fine: adding null to a delegate leaves the delegate as it is.
    /// </summary>
    private static TestGame Start(PlayedSocialNetwork network, Action<SaveContainer>? prepare = null) =>
        TestGame.Start(
            StartingSaves.SeenAllTutorials + prepare,
            new GameSetup { Services = services => services with { Social = network } }
        );
}
