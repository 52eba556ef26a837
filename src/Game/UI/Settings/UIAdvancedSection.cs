namespace Torvel;

/// <summary>The settings: three switches, the language, the game's pages and its credits.</summary>
public sealed partial class UIAdvancedSection : UISection
{
    private Button soundButton = null!;
    private Button musicButton = null!;
    private Button notificationsButton = null!;

    public Button ChangeLanguageButton { get; private set; } = null!;

    /// <summary>Out of reach unless the settings file asks for it.</summary>
    public DeveloperPanel DeveloperPanel { get; private set; } = null!;

    /// <summary>Shows the switches as they stand.</summary>
    public void SetData()
    {
        soundButton.Face.Show(Sound.SoundsEnabled ? "soundOn" : "soundOff");
        musicButton.Face.Show(Sound.MusicEnabled ? "musicOn" : "musicOff");
        notificationsButton.Face.Show(Root.LocalNotificationsEnabled ? "notifOn" : "notifOff");
    }

    private static void HandleLikeButtonOnClick() => Root.Engine.Device.OpenUrl(Root.Settings.SocialPageAddress);

    private static void HandleRateButtonOnClick()
    {
        Root.RateOfferAccepted = true;
        Root.OpenStoreLink();
    }

    private void HandleSoundButtonOnClick()
    {
        Sound.SoundsEnabled = !Sound.SoundsEnabled;
        AnswerSwitch();
        if (Sound.SoundsEnabled)
            Sound.PlaySound(Sounds.SoundOn);
    }

    private void HandleMusicButtonOnClick()
    {
        Sound.MusicEnabled = !Sound.MusicEnabled;
        AnswerSwitch();
    }

    private void HandleNotificationsButtonOnClick()
    {
        Root.LocalNotificationsEnabled = !Root.LocalNotificationsEnabled;
        AnswerSwitch();
    }

    private void AnswerSwitch()
    {
        SetData();
        Sound.PlaySound(Sounds.ToggleClick);
    }
}
