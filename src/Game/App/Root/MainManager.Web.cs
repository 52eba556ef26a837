namespace Torvel;

// What the game itself sends to the web or opens there. With an empty address in the settings, nothing happens.
public sealed partial class MainManager
{
    public bool OpenStoreLink() => Engine.Device.OpenUrl(Settings.StorePageAddress);

    /// <summary>A routine that waits for a request and then tells its error: null when it succeeded.</summary>
    public IEnumerator<Wait> WWWRequest(Download request, Action<string?>? onComplete = null)
    {
        yield return Wait.Until(() => request.IsDone);
        onComplete?.Invoke(string.IsNullOrEmpty(request.Error) ? null : request.Error);
    }

    /// <summary>Reports how the player stands after a mega-boss. The answer and any error are ignored.</summary>
    public void SendBetaTestStats(
        int worldLevel,
        int megaBossLevel,
        IReadOnlyDictionary<UpgradeTypes, int> upgradeLevelsDictionary,
        IReadOnlyDictionary<UpgradeTypes, int> upgradeOffsetsDictionary,
        BigInteger minutesPlayed
    )
    {
        if (Settings.StatisticsAddress == "")
            return;

        var report = new BetaTestReport(
            worldLevel,
            megaBossLevel,
            upgradeLevelsDictionary,
            upgradeOffsetsDictionary,
            minutesPlayed
        );
        var address = report.Address(Settings.StatisticsAddress, PlayerID, Balance.BalanceVersionNote);
        StartRoutine(WWWRequest(Engine.Device.Get(address)));
    }
}
