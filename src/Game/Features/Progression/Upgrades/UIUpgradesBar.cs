namespace Torvel;

/// <summary>The bottom bar in which coins buy levels of the hero and of the damage powerups.</summary>
public sealed partial class UIUpgradesBar(TiledSprite horseCaveSprite) : UIRowsBar(horseCaveSprite)
{
    private readonly OrderedDictionary<UpgradeTypes, UpgradeItem> upgradeItemsDictionary = [];

    /// <summary>The multiplier's tab was pressed.</summary>
    public event Action? OnMultiplierChange;
    public event Action<int>? OnMultiplierChanged;

    public IReadOnlyDictionary<UpgradeTypes, UpgradeItem> UpgradeItemsDictionary => upgradeItemsDictionary;
    public UpgradeNextKingdomItem NextWorldItem { get; private set; } = null!;
    public Button InAppsTabButton { get; private set; } = null!;
    public Button RouletteButton { get; private set; } = null!;

    /// <summary>Shows the rows of the upgrades that have a level. A new one slides in.</summary>
    public void SetUpgradeItemsEnabledAndReposition(IReadOnlyDictionary<UpgradeTypes, int> upgradesDictionary)
    {
        List<Component> rows =
        [
            .. upgradeItemsDictionary.Values.Where(row => upgradesDictionary.ContainsKey(row.AssociatedType)),
        ];
        if (ShowsReborn)
            rows.Add(NextWorldItem);
        Arrange(rows);
    }

    /// <summary>From 0, just used, to 1, charged.</summary>
    public void SetAuraCooldownValue(float value)
    {
        auraBar.CooldownValue = value;
        auraReadyParticles.Emitting = value >= 1;
    }

    public void SetMultiplier(int newMultiplier, bool dispatchEvent)
    {
        multiplierTabText.Text = $"{newMultiplier}x";
        if (dispatchEvent)
            OnMultiplierChanged?.Invoke(newMultiplier);
    }

    /// <summary>The shop's tab comes and goes with the multiplier's.</summary>
    public void SetMultiplierActive(bool enable10) => multiplierTabButton.Visible = InAppsTabButton.Visible = enable10;

    /// <summary>The reward is the wheel's field that was won, from 1; the date is in UTC.</summary>
    public void SetRouletteRewardMultiplier(bool showRoulette, int rewardType, DateTime expireDate)
    {
        RouletteButton.Visible = showRoulette;
        var reward = Balance.ReturnRouletteRewards.ElementAtOrDefault(rewardType - 1) as RouletteRewardMultiplierData;
        rouletteButtonSprite.Visible = reward == null;
        rouletteRewardMultiplierProgressBar.Visible = reward != null;
        if (reward == null)
            return;

        var shareLeft = (float)(expireDate - Time.UtcNow).TotalMinutes / reward.Duration;
        rouletteRewardMultiplierProgressBar.CooldownValue = 1 - Math.Clamp(shareLeft, 0, 1);
        rouletteRewardMultiplierText.Text = $"{reward.Multiplier}x";
    }
}
