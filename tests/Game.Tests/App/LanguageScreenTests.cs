/*
 * Walks through a language change as a player would: open the screen, press a flag, confirm, and
 * return to the game with the save intact.
 */
namespace Torvel.Tests;

public sealed class LanguageScreenTests
{
    [Test]
    public void A_flag_changes_texts_and_fonts_at_the_press_and_OK_returns_to_the_game()
    {
        // An amount that is easy to recognise, to show at the end that the trip through the
        // language screen kept the save.
        using var game = TestGame.Start(save => save.diamonds = 777);
        var latinFont = Root.GlobalFonts.CurrentNormalFont;
        Root.ResetGame(changeLanguage: true);
        game.FinishLoading();
        // Kept as a string, since the same entry gives another text once the language has changed.
        var englishTitle = Localization.GetEntry(Entries.SelectLanguage);
        Assert.That(game.Texts, Does.Contain(englishTitle));

        var flag = game.FindNode("Chinese").Position.AsVector2();
        // Held but not released, so the checks below prove that the change happens at the press.
        game.Hold(flag);

        Assert.That(game.Shows(Entries.SelectLanguage) && !game.Shows(englishTitle));
        Assert.That(game.FindAll<TextMesh>().Select(text => text.Font), Has.None.SameAs(latinFont));
        Assert.That(Vector2.Distance(game.FindNode("selectedFlag").Position.AsVector2(), flag), Is.LessThan(1.1f));

        game.Release(flag);
        game.PressText(Entries.OK);
        game.Press(game.FindNode("Russian")); // too late: the loading screen takes it
        game.Run(seconds: 0.5f);
        Assert.That(game.Shows(Entries.Loading));

        game.FinishLoading();
        Assert.That(game.Scene, Is.EqualTo(SceneNumber.Game));
        Assert.That(Localization.CurrentLanguage, Is.EqualTo(Languages.Chinese));
        Assert.That(game.Save().diamonds, Is.EqualTo(new BigInteger(777)));
    }
}
