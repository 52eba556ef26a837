namespace Torvel;

// The cloud copy of the save, and what happens when another installation has changed it.
public sealed partial class MainManager
{
    private bool cloudServicesInited;
    private bool cloudServicesFailed;

    /// <summary>Off while the cloud may hold a save that must not be overwritten.</summary>
    private bool cloudServicesAutosaveEnabled;

    private bool cloudServicesConflictResolutionInProgress;

    /// <summary>A dialog of the resolution is open.</summary>
    private bool waitForInteraction;

    private void CloudServicesInited(bool success)
    {
        (cloudServicesInited, cloudServicesFailed) = (success, !success);
        if (!success && Settings.CloudFolder.Length > 0)
            ReportSettingsProblems([new SettingsProblem.NoCloudFolder()]);
    }

    private void CloudServiceChangedExternally()
    {
        if (!cloudServicesConflictResolutionInProgress)
            StartRoutine(CloudSaveConfictResolutionCoroutine());
    }

    // The loading screen stays for as long as this runs, so every way out must clear the flag.
    private IEnumerator<Wait> CloudSaveConfictResolutionCoroutine()
    {
        cloudServicesConflictResolutionInProgress = true;
        cloudServicesAutosaveEnabled = false;
        try
        {
            yield return Wait.Until(() =>
                cloudServicesFailed || (initCompleted && cloudServicesInited && !Ads.AnyVideoIsShowing())
            );
            if (!cloudServicesFailed)
                ResolveCloudConflict();
            yield return Wait.Until(() => !waitForInteraction);
        }
        finally
        {
            cloudServicesConflictResolutionInProgress = false;
        }
    }

    private void ResolveCloudConflict()
    {
        var localSave = (
            Data: Engine.Preferences.GetText(SAVE_CONTAINER_A),
            Sha: Engine.Preferences.GetText(SAVE_CONTAINER_B)
        );
        var cloudSave = (Data: Cloud.GetString(SAVE_CONTAINER_A), Sha: Cloud.GetString(SAVE_CONTAINER_B));
        var local = OpenOrNewGame(localSave.Data, localSave.Sha);
        var cloud = OpenOrNewGame(cloudSave.Data, cloudSave.Sha);

        // A newer game may have saved what this one would lose: autosave stays off.
        if (IsLaterVersion(cloud.appVersion, than: local.appVersion))
            AskAboutCloud(Entries.CloudMessageIncompatibleSaveMsg, [Entries.OK], _ => SetTimeState(pauseGame: false));
        else if (ProgressOf(cloud).CompareTo(ProgressOf(local)) > 0)
            AskAboutCloud(
                Entries.CloudMessageUpdateSaveMsg,
                [Entries.CloudMessageUseCloud, Entries.CloudMessageUseLocal],
                choice => ResetGame(specialCallback: () => KeepSave(choice == Entries.CloudMessageUseCloud))
            );
        else
            KeepSave(useCloud: false);

        // The save travels exactly as it was read; it is never packed again. The one that loses is put aside.
        void KeepSave(bool useCloud)
        {
            if (useCloud)
            {
                Engine.Preferences.KeepCopy();
                CloudResolutionWriteSaveToLocal(cloudSave.Data, cloudSave.Sha);
            }
            else
            {
                if (cloudSave != localSave)
                    Cloud.KeepCopy();
                CloudResolutionWriteSaveToCloud(localSave.Data, localSave.Sha);
            }
            cloudServicesAutosaveEnabled = true;
        }
    }

    private SaveContainer OpenOrNewGame(string data, string sha) => new(Unpack(data, sha, Settings.SavePassword));

    private static (int World, int MegaBoss, int Boss, double PlayTime) ProgressOf(SaveContainer save) =>
        (save.worldLevel, save.megaBossLevel, save.bossLevel, save.totalPlayTime);

    /// <summary>Time stays held after the answer: a reset frees it only once the old scene has gone.</summary>
    private void AskAboutCloud(Entries message, Entries[] choices, Action<Entries> chosen)
    {
        waitForInteraction = true;
        var captions = Array.ConvertAll(choices, GlobalLocalization.GetEntry);
        HoldTimeAndSound(true);
        NativeUI.ShowNativeWindow(
            Entries.CloudTitle.Text(),
            message.Text(),
            captions,
            caption =>
            {
                waitForInteraction = false;
                GlobalSound.MuteAllAudio(false);
                chosen(caption == captions[0] ? choices[0] : choices[^1]);
            }
        );
    }

    private void CloudResolutionWriteSaveToCloud(string data, string sha)
    {
        Cloud.SetString(SAVE_CONTAINER_A, data);
        Cloud.SetString(SAVE_CONTAINER_B, sha);
        Cloud.SynchronizeManually();
    }

    private void CloudResolutionWriteSaveToLocal(string data, string sha)
    {
        Engine.Preferences.SetText(SAVE_CONTAINER_A, data);
        Engine.Preferences.SetText(SAVE_CONTAINER_B, sha);
        Engine.Preferences.Flush();
    }
}
