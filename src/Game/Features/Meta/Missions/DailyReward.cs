namespace Torvel;

/// <summary>What a day of the bonus strip pays, and its mission once more.</summary>
/// <param name="Diamonds">Always paid.</param>
/// <param name="Ingredients">One of each black ingredient.</param>
/// <param name="Skulls">May be 0.</param>
public readonly record struct DailyReward(BigInteger Diamonds, bool Ingredients, BigInteger Skulls)
{
    public static DailyReward Read(JsonField json) =>
        new(
            json["rewardDiamonds"].AsBigInteger(),
            json["rewardBlackIngredients"].FlagOr(false),
            json["rewardSkulls"].AsBigInteger()
        );

    public static DailyReward Of(MissionData mission) =>
        new(mission.RewardDiamonds, mission.RewardIngredients, mission.RewardSkulls);
}
