namespace Torvel;

/// <summary>The settings: three switches, the language, the game's pages and its credits.</summary>
public sealed partial class UIAdvancedSection : UISection
{
    private Button soundButton = null!;
    private Button musicButton = null!;
    private Button notificationsButton = null!;

    /// <summary>The settings name no address for the page that was asked for.</summary>
    public event Action? OnPageNotAvailable;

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

    private void HandleLikeButtonOnClick()
    {
        if (!Engine.Device.OpenUrl(Root.Settings.SocialPageAddress))
            OnPageNotAvailable?.Invoke();
    }

    private void HandleRateButtonOnClick()
    {
        Root.RateOfferAccepted = true;
        if (!Root.OpenStoreLink())
            OnPageNotAvailable?.Invoke();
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
