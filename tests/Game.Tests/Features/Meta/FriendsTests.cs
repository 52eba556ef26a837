using Torvel.Driving;

namespace Torvel.Tests;

public class FriendsTests
{
    [Test]
    public void Without_services_every_button_gets_a_plain_answer()
    {
        using var game = RewardsGame.Start();
        var friends = game.OpenFriends();
        game.Press(friends.LoginButton);
        game.Acknowledge(Entries.FBError);
        game.Press(friends.CloseButton);

        var rating = game.OpenRating();
        game.Press(rating.FacebookShareButton);
        game.Acknowledge(Entries.SharingNotAvailable);
        game.Press(rating.LeaderboardButton);
        game.Acknowledge(Entries.LeaderboardNotAvailable);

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

    [TestCase(59, 0)]
    [TestCase(179, 2)]
    [TestCase(14_400, 5)]
    public void A_friend_met_in_this_session_brings_a_diamond_an_hour_and_lights_the_map(int minutes, int diamonds)
    {
        using var game = RewardsGame.Start();
        game.Minimise(TimeSpan.FromMinutes(minutes));
        var section = game.OpenFriends();
        var flare = game.Gui!.MapSection.SocialButton.Node.FindAll<Sprite>()
            .Single(sprite => sprite.Picture == Skin.Flare);
        Assert.That(flare.Visible, Is.EqualTo(diamonds > 0));

        game.Press(game.Find<MapFriendItem>());
        game.Press(game.Find<MapFriendItem>());
        game.Press(section.CloseButton);

        Assert.That((game.Save().diamonds - 200, flare.Visible), Is.EqualTo(((BigInteger)diamonds, false)));
    }

    private static TestGame Start(PlayedSocialNetwork network, Action<SaveContainer>? prepare = null) =>
        TestGame.Start(
            StartingSaves.SeenAllTutorials + prepare,
            new GameSetup { Services = services => services with { Social = network } }
        );
}
