/*
 * Checks the questions that the game asks before it quits or changes the language, and what the
 * player sees in their place when a page or a dialog is involved. Each test starts its own game
 * and acts as a player would, with the back key, buttons and fingers. The outcome is read from the
 * screen, from the device, which knows whether the game has quit, and from the stored save.
 */
namespace Torvel.Tests;

public sealed class QuestionTests
{
    [Test]
    public void The_back_key_asks_once_and_again_after_playing_on()
    {
        using var game = TestGame.Start();
        game.Back();
        // This press comes while the question is already being asked. One answer must clear it
        // all, so that neither a second question nor the pause remains.
        game.Back();
        game.Answer(Entries.PlayOn);
        Assert.That(game.Shows(Entries.SureQuit), Is.False);
        Assert.That(Root.IsTimePaused() || game.Engine.Device.HasQuit, Is.False);

        game.Back();
        game.Run(0.5f);
        Assert.That(game.Shows(Entries.SureQuit));
    }

    [Test]
    public void Two_fingers_give_one_answer()
    {
        using var game = TestGame.Start();
        game.Back();
        game.Run(0.5f);
        var (yes, no) = (
            game.FindNode("YesButton").Position.AsVector2(),
            game.FindNode("NoButton").Position.AsVector2()
        );

        // Both fingers go down before either is lifted, so each button gets a whole press. Only
        // one may count: the question is gone and the game has not quit.
        game.Hold(yes);
        game.Hold(no, finger: 1);
        game.Release(yes);
        game.Release(no, finger: 1);

        Assert.That((game.Gui!.TopGUIOverlay.IsIdle, game.Engine.Device.HasQuit), Is.EqualTo((true, false)));
    }

    [Test]
    public void Quitting_saves()
    {
        using var game = TestGame.Start();
        game.Run(2);
        // Two seconds of play alone store no distance, so the positive value at the end has to
        // come from quitting.
        Assert.That(game.ReadStoredSave().distanceCounter, Is.Zero);

        game.Back();
        game.Run(0.5f);
        game.PressText(Entries.Quit);

        Assert.That(game.Engine.Device.HasQuit);
        Assert.That(game.ReadStoredSave().distanceCounter, Is.Positive);
    }

    [Test]
    public void Changing_the_language_needs_a_yes_and_keeps_the_progress([Values] bool yes)
    {
        using var game = TestGame.Start();
        // The play gives the distance something to store. After a no the stored value is still 0,
        // so the last check also shows that only a yes writes the save.
        game.Run(2);
        var gui = game.Find<UIGui>();
        gui.ChangeSection(SectionTypes.Advanced, clearStackForNullSection: false, playerLevel: 1);
        game.Press(gui.AdvancedSection.ChangeLanguageButton);

        game.Answer(yes ? Entries.YesSure : Entries.NoThanks);
        game.FinishLoading();

        Assert.That(game.Scene, Is.EqualTo(yes ? SceneNumber.Language : SceneNumber.Game));
        Assert.That(game.ReadStoredSave().distanceCounter > 0, Is.EqualTo(yes));
    }

    [Test]
    public void A_page_opens_or_says_that_it_cannot(
        [Values("LikeButton", "RateButton")] string button,
        [Values("", "https://example.com/torvel")] string address
    )
    {
        // Only the address behind the tested button is replaced; the other page keeps its setting.
        using var game = ServiceGame.WithSettings(
            settings =>
                button == "LikeButton"
                    ? settings with
                    {
                        SocialPageAddress = address,
                    }
                    : settings with
                    {
                        StorePageAddress = address,
                    },
            StartingSaves.SeenAllTutorials
        );
        game.Gui!.ChangeSection(SectionTypes.Advanced, clearStackForNullSection: false, playerLevel: 1);

        game.PressAndWait(game.FindNode(button));

        // The pair is compared as a whole because the two outcomes exclude each other: a page that
        // opens brings no message, and the message comes with no page.
        Assert.That(
            (game.OpenedUrls.Count, game.Shows(Entries.PageNotAvailable)),
            Is.EqualTo(address == "" ? (0, true) : (1, false))
        );
    }

    [Test]
    public void The_back_key_does_nothing_behind_a_dialog()
    {
        using var game = TestGame.Start();
        Root.NativeUI.ShowNativeWindow("Title", "Message", ["Close"], _ => { });
        game.Run(0.5f);

        game.Back();
        game.PressText("Close");
        // The half second gives a question that was merely held back by the dialog time to appear,
        // so a late one is caught too.
        game.Run(0.5f);

        Assert.That(Root.CardIsOpen || game.Shows(Entries.SureQuit), Is.False);
    }
}
