/*
 * Holds the balance table to the rules for what the game pays out: income, wheel, missions,
 * achievements and rating. Each check passes Require a condition together with the rule in words,
 * and that text is what names a broken limit, so it should state what must be true. The three
 * methods only read the table and don't depend on one another's order.
 */
namespace Torvel.Tests;

// The limits on income, the wheel, missions, achievements and the rating.
public sealed partial class BalanceLimits
{
    private void CheckIncome()
    {
        // The factors are gathered so that one rule covers them all, and its message doesn't tell
        // which one broke it. A coefficient that is NaN fails too, since NaN >= 1 is false.
        float[] factors =
        [
            table.BossCurrencyCoefficient,
            table.MegaBossCurrencyCoefficient,
            table.MegaBossGhostCurrencyCoefficient,
            table.NextKingdomRewardCoinsMultiplier,
            table.NextKingdomRewardDiamondsMultiplier,
            table.CoinsBonusBossNumber,
            Utils.ConvertBigIntegerToInt(table.CoinsBonusBossAmount),
        ];

        Require(factors.All(factor => factor >= 1), "bosses and kingdoms pay 1 or more");
        Require(table.X80RewardMultiplier > 1, "x80RewardMultiplier is above 1");
        AboveZero(table.TreasureIncomeInterval);
        AboveZero(table.ChestExchangeCoefficient);
        AboveZero(table.TreasuresStart);
        AboveZero(table.MaxChestsDailyIncrement);
        AboveZero(table.TreasuresMinimumCanBeConverted);
        Require(
            2 * table.TreasuresMinimumCanBeConverted <= table.TreasuresDefaultMax,
            "the chest holds its smallest exchange twice"
        );
        // DefaultIfEmpty puts a single 0 into an empty list, so the rule fails there; Min alone
        // would throw on it.
        Require(table.HorseAccelerationDurations.DefaultIfEmpty().Min() > 0, "horseAccelerationDurations are above 0");
        // The comparisons are strict, so a range whose two ends are equal is refused.
        Require(
            table.CoinGhostMinAppearInterval < table.CoinGhostMaxAppearInterval
                && table.CoinGhostMinCoinsRewardMultiplier < table.CoinGhostMaxCoinsRewardMultiplier
                && table.CoinGhostMinDiamondsRewardMultiplier < table.CoinGhostMaxDiamondsRewardMultiplier,
            "each coinDropper Min is below its Max"
        );
        // An empty list becomes a single null, which matches none of the codes. All by itself is
        // true for an empty list and would let it pass.
        Require(
            table.CoinGhostRewardsList.DefaultIfEmpty().All(code => code is "c" or "d" or "vc" or "p" or "r"),
            "coinDropperRewards has known rewards, one or more"
        );
    }

    private void CheckWheel()
    {
        var wheel = table.ReturnRouletteRewards;
        var multipliers = wheel.OfType<RouletteRewardMultiplierData>().ToList();

        Require(
            wheel is [RouletteRewardMultiplierData, ..] and { Count: 8 },
            "the wheel has 8 fields, the first a multiplier"
        );
        Require(multipliers.All(field => field.ID is >= 1 and <= 3), "the wheel's multipliers have the ids 1 to 3");
        // Exactly one distinct duration is asked for, so a wheel without a multiplier breaks this
        // rule as well.
        Require(
            multipliers.DistinctBy(field => field.Duration).Count() == 1,
            "the wheel's multipliers have one duration"
        );
        Require(
            wheel.OfType<RouletteRewardCurrencyData>().All(field => field.CurrencyType != CurrencyTypes.Skulls),
            "the wheel pays only coins and diamonds"
        );
    }

    private void CheckGoals()
    {
        JsonField missionJSON = table.MissionJSON;
        var rewards = missionJSON["rewards"].Items().ToList();
        // Each reward is paired with each objective, so 7 rewards and 10 objectives would give 70
        // missions. An objective without a text is therefore found whichever reward it comes with.
        var missions = (
            from reward in rewards
            from objective in missionJSON["objectives"].Items()
            select new MissionData(reward, objective)
        ).ToList();
        var achievements = table.StaticAchievementsDataDictionary;

        Require(rewards.Count == 7, "there are 7 mission rewards");
        Require(
            missions.Any(mission => mission.TargetWeaponType == MissionData.TargetWeaponTypes.AnyWeapon),
            "a mission takes any weapon"
        );
        // EntryOf gives null for a pair of target and weapon that has no text, so a new pair in
        // the table needs an entry first.
        Require(
            missions.All(mission => MissionData.EntryOf(mission.TargetType, mission.TargetWeaponType) != null),
            "every mission has a text"
        );
        // The keys are sorted because a dictionary promises no order, while GetValues returns the
        // enum's values in ascending order. A missing achievement breaks the match.
        Require(
            achievements.Keys.Order().SequenceEqual(Enum.GetValues<AchievementTypes>()),
            "there are the 16 achievements"
        );
        // Only the targets have to rise; for the awards just their number is checked.
        Require(
            achievements.Values.All(levels =>
                levels is { TargetValuesList.Count: MAX_ACHIEVEMENT_LEVEL, RewardsList.Count: MAX_ACHIEVEMENT_LEVEL }
                && Rises(levels.TargetValuesList)
            ),
            "an achievement has five rising targets and five awards"
        );
        Require(STAT_TYPES.All(table.RatingCoefficients.ContainsKey), "ratingCoefs has every statistic");
        // A statistic without a coefficient is read as 0 and breaks the rule instead of throwing,
        // which is how an empty object comes to be reported.
        Require(
            STAT_TYPES.All(stat => table.RatingStarAppearCoefficients.GetValueOrDefault(stat) >= 1),
            "ratingStarsAppearCoefs has 1 or more for every statistic"
        );
        Require(
            table.RatingScoresForStars.Count == table.DiamondsRewardForStars.Count,
            "each rating star has its diamonds"
        );
    }
}
