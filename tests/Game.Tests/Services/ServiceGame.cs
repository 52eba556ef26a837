using Torvel.Driving;

namespace Torvel.Tests;

/// <summary>Games with other settings or services than the desktop's defaults.</summary>
public static class ServiceGame
{
    public static TestGame With(Func<PlatformServices, PlatformServices> services) =>
        TestGame.Start(setup: new GameSetup { Services = services });

    public static TestGame WithSettings(
        Func<GameSettings, GameSettings> settings,
        Action<SaveContainer>? prepare = null
    ) => TestGame.Start(prepare, new GameSetup { Settings = settings });

    /// <summary>Touches one of the card's buttons, counted from the top, as soon as a page is open.</summary>
    public static void AnswerCard(this TestGame game, int button)
    {
        var card = game.Find<Card>();
        game.RunUntil(() => card.Page is not null, seconds: 10);
        game.Run(seconds: 0.3f);
        game.Press(card.Buttons[button]);
        game.Step();
    }
}
