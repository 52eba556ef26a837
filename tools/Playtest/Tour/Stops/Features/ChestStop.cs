/*
 * Shows the chest section with different amounts of treasure, and the exchange as a film. Open
 * puts treasures, speed-ups and the doubling state into the save and opens the section. Whether a
 * video is on offer is no part of the save, so Visit sets it on the open section.
 */
namespace Torvel.Playtest;

/// <summary>The chest section: with doubling on offer, with too few treasures, and full.</summary>
internal sealed class ChestStop : TourStop
{
    public override void Visit(Studio studio)
    {
        var game = Open(studio, treasures: 637, speedUps: 1);
        studio.Shot("chest-no-video");
        // The same game is shot before and after this call, so the two pictures differ by the
        // offer.
        game.Find<UIChestSection>().SetVideoAdsAvailable(true);
        studio.Shot("chest");

        Open(studio, treasures: 37, speedUps: 0).Find<UIChestSection>().SetVideoAdsAvailable(true);
        studio.Shot("chest-few");

        Open(studio, treasures: 2400, speedUps: 2, ChestDoubleStates.Doubled);
        studio.Shot("chest-full");
    }

    public override void Film(Studio studio)
    {
        var game = Open(studio, treasures: 637, speedUps: 0);
        game.Press(game.Find<UIChestSection>().ExchangeButton);
        studio.Film("chest-exchange", pictures: 8, seconds: 0.16f, area: Screen);
    }

    private static GameDriver Open(Studio studio, int treasures, int speedUps, ChestDoubleStates doubled = default)
    {
        var game = studio.Start(save =>
        {
            StartingSaves.Middle(save);
            (save.treasures, save.chestsDoubleState) = (treasures, doubled);
            (save.horseSpeedUpIsActive, save.horseSpeedUpIndex) = (speedUps > 0, speedUps);
            // Set even for no speed-ups, where horseSpeedUpIsActive is false.
            save.horseSpeedUpExpireDate = Time.UtcNow.AddMinutes(8);
        });
        game.PressAndWait(game.Find<UITopBar>().ChestButton);
        return game;
    }
}
