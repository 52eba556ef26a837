using System.Text.Json.Nodes;

namespace Torvel;

// What pays how much. Factors on coins apply to the coins of one monster.
public sealed partial class BalanceData
{
    private readonly int skullsArmorIncrement = inputJSON["skullsArmorIncrement"].AsInt();

    /// <summary>The coins of one monster by monster level; level n is entry n - 1.</summary>
    public IReadOnlyList<BigInteger> CurrencyList { get; } =
        BalanceCurves.GetBalanceBigIntegerList(inputJSON["currency"]);
    public float BossCurrencyCoefficient { get; } = inputJSON["bossCurrencyCoef"].FloatOr(float.NaN);
    public float MegaBossCurrencyCoefficient { get; } = inputJSON["megaBossCurrencyCoef"].FloatOr(float.NaN);
    public float MegaBossGhostCurrencyCoefficient { get; } = inputJSON["megaBossGhostCurrencyCoef"].FloatOr(float.NaN);

    /// <summary>The boss who pays at least <see cref="CoinsBonusBossAmount"/>.</summary>
    public int CoinsBonusBossNumber { get; } = inputJSON["coinsBonusBossNumber"].AsInt();
    public BigInteger CoinsBonusBossAmount { get; } = inputJSON["coinsBonusBossAmount"].AsBigInteger();

    /// <summary>The factor of the short coin boost.</summary>
    public int X80RewardMultiplier { get; } = inputJSON["x80RewardMultiplier"].AsInt();
    public int NextKingdomRewardDiamondsMultiplier { get; } = inputJSON["nextKingdomRewardDiamondsMultiplier"].IntOr(0);
    public int NextKingdomRewardCoinsMultiplier { get; } = inputJSON["nextKingdomRewardCoinsMultiplier"].AsInt();

    /// <summary>For a mega-boss's life that isn't his last.</summary>
    public int SkullsForIllusion { get; } = inputJSON["skullsForIllusion"].AsInt();
    public int SkullsForMegaboss { get; } = inputJSON["skullsForMegaboss"].AsInt();
    public int SkullsForReborn { get; } = inputJSON["skullsForReborn"].AsInt();
    public int SkullsForRebornBonusIncrement { get; } = inputJSON["skullsForRebornBonusIncrement"].AsInt();
    public int StarterPackMegaPackMegabossSkullsIncrement { get; } =
        inputJSON["starterPackMegaPackMegabossSkullsIncrement"].AsInt();
    public int StarterPackMegaPackBoughtSkullsIncrement { get; } =
        inputJSON["starterPackMegaPackBoughtSkullsIncrement"].AsInt();

    /// <summary>Nothing reads it: no occasion opens the starter pack's banner.</summary>
    public int StarterPackAdSuspendTimeout { get; } = inputJSON["starterPackAdSuspendTimeout"].AsInt();

    /// <summary>Seconds for one treasure, whatever the key's name says.</summary>
    public float TreasureIncomeInterval { get; } = inputJSON["treasurePerSecond"].FloatOr(float.NaN);
    public int TreasuresDefaultMax { get; } = inputJSON["treasureMaximumCanBeStored"].IntOr(0);
    public int TreasuresMinimumCanBeConverted { get; } = inputJSON["treasureMinimumCanBeConvertedToCoins"].IntOr(0);
    public int TreasuresStart { get; } = inputJSON["treasureStart"].IntOr(0);
    public int ChestExchangeCoefficient { get; } = inputJSON["chestExchange"].IntOr(0);
    public int MaxChestsDailyIncrement { get; } = inputJSON["maxChestsDailyIncrement"].IntOr(0);

    /// <summary>Minutes of the horse's speed-ups, in turn.</summary>
    public IReadOnlyList<int> HorseAccelerationDurations { get; } =
        inputJSON["horseAccelerationDurations"].AsList(item => item.AsInt());

    /// <summary>In turn: "c" coins, "d" diamonds, "vc" coins for a video, "p" a potion, "r" a refill.</summary>
    public IReadOnlyList<string> CoinGhostRewardsList { get; } =
        inputJSON["coinDropperRewards"].AsList(item => item.AsText());

    /// <summary>Seconds.</summary>
    public int CoinGhostMinAppearInterval { get; } = inputJSON["coinDropperComeBackTimeMin"].IntOr(0);
    public int CoinGhostMaxAppearInterval { get; } = inputJSON["coinDropperComeBackTimeMax"].IntOr(0);
    public BigInteger CoinGhostMinCoinsRewardMultiplier { get; } = inputJSON["coinDropperCoinsMin"].IntOr(0);
    public BigInteger CoinGhostMaxCoinsRewardMultiplier { get; } = inputJSON["coinDropperCoinsMax"].IntOr(0);
    public BigInteger CoinGhostCoinsAdMultiplier { get; } = inputJSON["coinDropperCoinsAdMultiplier"].IntOr(0);
    public BigInteger CoinGhostMinDiamondsRewardMultiplier { get; } = inputJSON["coinDropperDiamondsMin"].IntOr(0);
    public BigInteger CoinGhostMaxDiamondsRewardMultiplier { get; } = inputJSON["coinDropperDiamondsMax"].IntOr(0);
    public int CoinGhostMinBossLevelToAppear { get; } = inputJSON["coinDropperAppearBossLevel"].IntOr(0);
    public int CoinGhostBossForAds { get; } = inputJSON["coinDropperBossForAds"].IntOr(0);

    /// <summary>Seconds, before artefacts.</summary>
    public int CoinGhostMiniPotionLength { get; } = inputJSON["coinDropperPotionLength"].IntOr(0);
    public BigInteger GoldenDragonSummonCost { get; } = inputJSON["goldenDragonSummonCost"].IntOr(0);
    public int GoldenDragonRewardMultiplier { get; } = inputJSON["goldenDragonBonusMultiplier"].IntOr(0);

    public IReadOnlyList<IRouletteRewardData> ReturnRouletteRewards { get; } =
    [.. inputJSON["returnRouletteRewards"].Items().Select(ReadRouletteReward)];
    public int MaxRouletteRewardMultiplier => RouletteMultipliers.Select(reward => reward.Multiplier).Append(0).Max();

    /// <summary>Minutes; not a number when the wheel has no multiplier.</summary>
    public float AverageReturnRouletteMultiplierDuration =>
        RouletteMultipliers.Sum(reward => reward.Duration) / RouletteMultipliers.Count();

    public JsonObject? MissionJSON { get; } = inputJSON["missions"].ObjectOrNull();
    public IReadOnlyDictionary<AchievementTypes, StaticAchievementData> StaticAchievementsDataDictionary { get; } =
        ReadAchievements(inputJSON["achievements"]);

    /// <summary>Rating points for one unit of each statistic.</summary>
    public IReadOnlyDictionary<StatTypes, int> RatingCoefficients { get; } =
        NumbersByName<StatTypes>(inputJSON["ratingCoefs"]);

    /// <summary>The growth of each statistic that makes one star to collect.</summary>
    public IReadOnlyDictionary<StatTypes, int> RatingStarAppearCoefficients { get; } =
        NumbersByName<StatTypes>(inputJSON["ratingStarsAppearCoefs"]);
    public IReadOnlyList<BigInteger> RatingScoresForStars { get; } =
        inputJSON["ratingScoresForStars"].AsList(item => item.AsBigInteger());
    public IReadOnlyList<BigInteger> DiamondsRewardForStars { get; } =
        inputJSON["diamondsRewardForStars"].AsList(item => item.AsBigInteger());

    private IEnumerable<RouletteRewardMultiplierData> RouletteMultipliers =>
        ReturnRouletteRewards.OfType<RouletteRewardMultiplierData>();

    /// <summary>At least 1. A level beyond the curve counts as its last.</summary>
    public BigInteger GetMiniCoinsReward(int monstersLevel) =>
        BigInteger.Max(CurrencyList.AtClamped(monstersLevel - 1), 1);

    public int GetSkullsArmorIncrement(int worldLevel) => skullsArmorIncrement * (worldLevel - 1);

    public bool CoinGhostCanOfferVideo(int bossesKilledSinceLastReborn) =>
        CoinGhostBossForAds < bossesKilledSinceLastReborn;

    private static IRouletteRewardData ReadRouletteReward(JsonField json, int index) =>
        json["type"].AsNamed<RouletteRewardTypes>() == RouletteRewardTypes.Currency
            ? new RouletteRewardCurrencyData(index, json)
            : new RouletteRewardMultiplierData(index, json);

    private static OrderedDictionary<AchievementTypes, StaticAchievementData> ReadAchievements(JsonField json) =>
        new(
            json.Members()
                .Select(member => new StaticAchievementData(member.Name, member.Value))
                .Select(achievement => KeyValuePair.Create(achievement.Type, achievement))
        );
}
