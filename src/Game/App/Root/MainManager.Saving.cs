using System.Text.Json.Nodes;

namespace Torvel;

// Reading and writing the save.
public sealed partial class MainManager
{
    /// <summary>False until the save is read, and again from a reset on, which may have replaced the stored one.</summary>
    private bool maySave;

    /// <summary>The state as last read or saved. The running game keeps its own copies in between.</summary>
    public SaveContainer SaveFile { get; internal set; } = null!;

    public bool PermanentInAppPurchased { get; set; }

    public bool StarterInAppPurchased { get; set; }

    public bool RemoveAdsPurchased { get; set; }

    public bool RateOfferAccepted { get; set; }

    private bool MayWriteToCloud =>
        cloudServicesInited && cloudServicesAutosaveEnabled && !cloudServicesConflictResolutionInProgress;

    /// <summary>Stores the whole game, unless a reset is about to drop it or a failure has ended it.</summary>
    /// <param name="critical">Waits for the disk. Otherwise the save gets there within a few seconds.</param>
    public void Save(bool critical)
    {
        if (!maySave || Engine.Device.HasAborted)
            return;

        SaveFile.appVersion = AppVersion;
        StoreSession(SaveFile);
        StoreSwitches(SaveFile);
        OnSave?.Invoke();
        WriteSaveFile(writeToDiskDirectly: critical, saveToCloud: MayWriteToCloud);
    }

    /// <summary>Stores <see cref="SaveFile"/> as it stands, without asking anybody for newer values.</summary>
    public void WriteSaveFile(bool writeToDiskDirectly, bool saveToCloud)
    {
        CryptoHelper.PackEncryptedData(
            Json.Write(SaveFile.GetJSON()),
            Settings.SavePassword,
            out var data,
            out var check
        );
        if (data == null || check == null)
            throw new InvalidOperationException("The save couldn't be encrypted; the previous one is kept.");

        Engine.Preferences.SetText(SAVE_CONTAINER_A, data);
        Engine.Preferences.SetText(SAVE_CONTAINER_B, check);
        if (writeToDiskDirectly)
            Engine.Preferences.Flush();
        if (saveToCloud)
        {
            Cloud.SetString(SAVE_CONTAINER_A, data);
            Cloud.SetString(SAVE_CONTAINER_B, check);
        }
    }

    /// <summary>Deletes the save. As the callback of <see cref="ResetGame"/> it makes that start a new game.</summary>
    public void SpecialCallbackNukeSaves(bool nukeCloud)
    {
        Engine.Preferences.Delete(SAVE_CONTAINER_A);
        Engine.Preferences.Delete(SAVE_CONTAINER_B);
        if (nukeCloud && MayWriteToCloud)
            Cloud.Nuke();
    }

    /// <summary>Null when there is no save or it can't be read.</summary>
    internal JsonObject? ReadStoredSave() =>
        Unpack(
            Engine.Preferences.GetText(SAVE_CONTAINER_A),
            Engine.Preferences.GetText(SAVE_CONTAINER_B),
            Settings.SavePassword
        );

    /// <summary>Null when the pair is empty, fails its check or doesn't hold a JSON object.</summary>
    private static JsonObject? Unpack(string data, string check, string password) =>
        Json.Parse(CryptoHelper.ExtractEncryptedData(data, check, password));

    private static bool IsLaterVersion(string version, string than) =>
        SaveContainer.ParseVersion(version) is { } later
        && SaveContainer.ParseVersion(than) is { } earlier
        && Utils.CompareFloatApprox(later, earlier, SaveContainer.VersionTolerance) > 0;

    private void LoadSave()
    {
        var json = ReadStoredSave();
        SaveFile = new SaveContainer(json);
        if (json == null)
        {
            KeepUnreadableSaveAside();
            WriteSaveFile(writeToDiskDirectly: true, saveToCloud: false);
        }
        else if (IsLaterVersion(AppVersion, than: SaveFile.appVersion))
        {
            ReportUpdate();
            SaveFile.appVersion = AppVersion;
            WriteSaveFile(writeToDiskDirectly: true, saveToCloud: false);
        }
        LoadSession(SaveFile);
        LoadSwitches(SaveFile);
        maySave = true;
    }

    // It may be a single byte or a changed password that makes it unreadable, and either can be put right.
    private void KeepUnreadableSaveAside()
    {
        var preferences = Engine.Preferences;
        var data = preferences.GetText(SAVE_CONTAINER_A);
        var check = preferences.GetText(SAVE_CONTAINER_B);
        if (data == "" && check == "")
            return;

        // The copy is for the player to put back. The pair below is safe even when no copy can be made.
        ReportUnreadableSave(keptIn: preferences.KeepCopy() ?? Engine.Options.PreferencesFile);
        var number = 1;
        while (preferences.Has($"{SAVE_CONTAINER_A}Bad{number}") || preferences.Has($"{SAVE_CONTAINER_B}Bad{number}"))
            number++;
        preferences.SetText($"{SAVE_CONTAINER_A}Bad{number}", data);
        preferences.SetText($"{SAVE_CONTAINER_B}Bad{number}", check);

        // The cloud may hold the same game unharmed: it is offered before the new one can take its place.
        CloudServiceChangedExternally();
    }

    private void ReportUnreadableSave(string? keptIn)
    {
        Fabric.Log($"The save can't be read, and a new game begins. The old one is kept in {keptIn}.");
        NativeUI.ShowNativeWindow(
            Entries.SaveIsUnreadableTitle.Text(),
            Entries.SaveIsUnreadable.Text($"{Path.GetFileName(keptIn)}", $"{Path.GetDirectoryName(keptIn)}"),
            [Entries.OK.Text()],
            _ => { }
        );
    }

    private void ReportUpdate()
    {
        TrackAnalytics(
            "_gameUpdated",
            ("originalVersion", AppVersion),
            ("updateFromVersion", SaveFile.appVersion),
            ("updateToVersion", AppVersion),
            ("coinsAmount", Utils.ConvertBigIntegerToUlong(SaveFile.coins)),
            ("diamondsAmount", Utils.ConvertBigIntegerToUlong(SaveFile.diamonds)),
            ("playerLevel", SaveFile.upgradeLevelsDictionary[UpgradeTypes.Hero])
        );
        Adjust.Track(AdjustEvents._gameUpdated);
    }

    private void LoadSwitches(SaveContainer save)
    {
        // A purchase made since the program started is never lost by reading an older save.
        PermanentInAppPurchased |= save.permanentInAppPurchased;
        StarterInAppPurchased |= save.starterInAppPurchased;
        RemoveAdsPurchased |= save.removeAdsPurchased;

        LocalNotificationsEnabled = save.notificationsEnabled;
        Sound.SoundsEnabled = save.soundsEnabled;
        Sound.MusicEnabled = save.musicEnabled;
        RateOfferAccepted = save.rateOfferAccepted;
    }

    private void StoreSwitches(SaveContainer save)
    {
        save.permanentInAppPurchased = PermanentInAppPurchased;
        save.starterInAppPurchased = StarterInAppPurchased;
        save.removeAdsPurchased = RemoveAdsPurchased;
        save.notificationsEnabled = LocalNotificationsEnabled;
        save.soundsEnabled = Sound.SoundsEnabled;
        save.musicEnabled = Sound.MusicEnabled;
        save.rateOfferAccepted = RateOfferAccepted;
    }
}
