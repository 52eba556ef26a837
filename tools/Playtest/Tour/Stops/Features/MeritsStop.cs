/*
 * Photographs three pages, starting a separate game for each from a save that Prepare has filled
 * with progress. OpenAchievements reaches its page through the top bar, while OpenFromMap goes
 * through the map and takes a selector for the button to press there. Visit takes the still
 * pictures, including the friends page before and after a played network is put in. Film presses a
 * button first and records what follows.
 */
namespace Torvel.Playtest;

/// <summary>The pages of achievements, rating and friends.</summary>
internal sealed class MeritsStop : TourStop
{
    /// <summary>
    /// Each name serves as both arguments of Person and as the key of the friend's reward in the
    /// save, so the names must stay distinct and one list must feed both places.
    /// </summary>
    private static readonly string[] FriendNames = ["Mila", "Jean-Baptiste", "Олександр", "Ann", "小龙", "Ben", "Zoe"];

    public override void Visit(Studio studio)
    {
        var game = OpenAchievements(studio);
        studio.Shot("achievements");
        game.Wheel(Vector2.Zero, -20);
        game.Run(1);
        studio.Shot("achievements-end");

        OpenFromMap(studio, map => map.RatingButton);
        studio.Shot("rating");

        game = OpenFromMap(studio, map => map.SocialButton);
        studio.Shot("social");
        game.PressAndWait(game.Find<UISocialSection>().LoginButton);
        studio.Shot("social-no-network");

        var network = new PlayedSocialNetwork
        {
            Token = new SocialToken(["public_profile", "user_friends"], DateTime.MaxValue),
            Friends = [.. FriendNames.Select(name => PlayedSocialNetwork.Person(name, name))],
        };
        // Starts over because the network is handed in through the setup, which a running game has
        // already used.
        OpenFromMap(
            studio,
            map => map.SocialButton,
            setup => setup with { Services = services => services with { Social = network } }
        );
        studio.Shot("social-friends");
    }

    public override void Film(Studio studio)
    {
        var game = OpenAchievements(studio);
        game.Press(
            game.Find<UIAchievementsSection>()
                .AchievementItemsDictionary[AchievementTypes.KillXMonsters]
                .GetRewardButton
        );
        studio.Film("achievement-collected", pictures: 8, seconds: 0.15f, area: Screen);

        game = OpenFromMap(studio, map => map.RatingButton);
        game.Press(game.Find<UIRatingSection>().StatItemsDictionary[StatTypes.MinutesPlayed]);
        studio.Film("rating-star", pictures: 12, seconds: 0.17f, area: Screen);
    }

    private static GameDriver OpenAchievements(Studio studio)
    {
        var game = studio.Start(Prepare);
        game.PressAndWait(game.Find<UITopBar>().AchievementsButton);
        return game;
    }

    /// <summary>
    /// The button comes as a selector because the map section to pick it from belongs to a game
    /// that is only started in here.
    /// </summary>
    private static GameDriver OpenFromMap(
        Studio studio,
        Func<UIMapSection, Button> button,
        Func<GameSetup, GameSetup>? setup = null
    )
    {
        var game = studio.Start(Prepare, setup);
        game.PressAndWait(game.Find<UITopBar>().MapButton);
        game.PressAndWait(button(game.Find<UIMapSection>()));
        return game;
    }

    private static void Prepare(SaveContainer save)
    {
        StartingSaves.Middle(save);
        save.SetAchievement(AchievementTypes.TapXTimes, 18_200, level: 1);
        save.SetAchievement(AchievementTypes.KillXMonsters, 3_200, level: 0);
        save.SetAchievement(AchievementTypes.KillXBosses, 86, level: 0);
        save.SetAchievement(AchievementTypes.CollectXCoins, BigInteger.Pow(10, 15), level: 4);
        (save.activeMissionTargetType, save.activeMissionRewardTaken) = (MissionData.TargetTypes.Monsters, false);
        (save.activeMissionCurrentValue, save.activeMissionTargetValue) = (32, 50);
        save.activeMissionRewardDiamonds = save.activeMissionRewardSkulls = 10;
        // The two excepted types keep whatever the Middle save gave them.
        foreach (var type in STAT_TYPES.Except([StatTypes.PotionsCrafted, StatTypes.FairiesSaved]))
        {
            var perStar = Balance.RatingStarAppearCoefficients[type];
            save.displayedStatsDictionary[type] = 3 * perStar;
            // The actual value is 3, 5, 7 or 9 times the coefficient while the displayed one stays
            // at 3. A type with the number 6 gives 6 % 4 * 2 = 4, so 7 against 3; a multiple of 4
            // leaves no gap.
            save.actualStatsDictionary[type] = (3 + (int)type % 4 * 2) * perStar;
        }
        // The play time is held in two places, and this keeps them equal.
        save.minutesPlayed = save.actualStatsDictionary[StatTypes.MinutesPlayed];
        (save.totalRating, save.totalRatingTargetIndex) = (48_730, 6);
        save.facebookFriendRewardsDictionary["-1"] = new FBFriendRewardData("-1", 3, Time.UtcNow.AddMinutes(-25));
        // The rewards repeat as 0, 2, 4 and the times go back 8 minutes per friend, so Ann, at
        // index 3, gets 0 and 24 minutes ago.
        foreach (var (i, name) in FriendNames.Index())
            save.facebookFriendRewardsDictionary[name] = new(name, i % 3 * 2, Time.UtcNow.AddMinutes(-8 * i));
    }
}
