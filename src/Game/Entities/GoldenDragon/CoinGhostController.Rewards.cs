/*
 * Picks what a caught dragon pays and leaves it in Reward for the caller to read.
 * SetNewRandomReward finds the code whose turn it is, checks that code's conditions and has a Draw
 * method build the matching reward; where that yields null, plain coins step in. The position is
 * read from the flying node at that moment, so the choice has to come before Hide or StartRush
 * puts the dragon back at the start of its path.
 */
namespace Torvel;

// The choice of the reward: the balance lists codes, which take turns. What can't be given now becomes coins.
public sealed partial class CoinGhostController
{
    private const string DiamondsCode = "d";
    private const string VideoCoinsCode = "vc";
    private const string PotionCode = "p";
    private const string RefillCode = "r";

    /// <summary>The choice of the last <see cref="SetNewRandomReward"/>.</summary>
    public CoinGhostReward? Reward { get; private set; }

    /// <summary>
    /// Chooses the reward of a catch; the contacts count from 1. The first catch at which a video may be offered is
    /// always such an offer, and sets the caller's flag.
    /// </summary>
    public void SetNewRandomReward(
        BigInteger miniCoinsReward,
        bool refillCooldownsRewardIsPossible,
        int coinGhostContactsCounter,
        bool potionsAreAvailable,
        int potionsUnlocked,
        IReadOnlyCollection<PotionTypes> activePotionsList,
        bool videoAdsAvailable,
        bool canOfferVideo,
        ref bool coinGhostFirstVideoAdOffered
    )
    {
        var codes = Balance.CoinGhostRewardsList;
        // With 3 codes, contacts 1, 2, 3 and 4 give the indexes 0, 1, 2 and 0. An empty list
        // yields no code, since the remainder would otherwise divide by zero.
        var code = codes.Count == 0 ? null : codes.AtClamped((coinGhostContactsCounter - 1) % codes.Count);
        if (canOfferVideo && !coinGhostFirstVideoAdOffered)
        {
            coinGhostFirstVideoAdOffered = true;
            code = VideoCoinsCode;
        }

        var hasVideo = canOfferVideo && videoAdsAvailable;
        var special = code switch
        {
            DiamondsCode => DrawDiamonds(),
            VideoCoinsCode when hasVideo => DrawCoins(
                miniCoinsReward * Balance.CoinGhostCoinsAdMultiplier,
                useVideo: true
            ),
            PotionCode when potionsAreAvailable && activePotionsList.Count < potionsUnlocked => DrawPotion(
                potionsUnlocked,
                activePotionsList
            ),
            RefillCode when hasVideo && refillCooldownsRewardIsPossible => new CoinGhostReward(
                CoinGhostRewardTypes.RefillCooldowns,
                coinGhostTransform.Position
            ),
            _ => null,
        };
        Reward = special ?? DrawCoins(miniCoinsReward, useVideo: false);
    }

    /// <summary>
    /// A random factor between the balance's two bounds multiplies the unit, so the larger unit of
    /// a video offer raises the whole range.
    /// </summary>
    private CoinGhostRewardCurrency DrawCoins(BigInteger unit, bool useVideo)
    {
        var units = Utils.GetRandom(
            Balance.CoinGhostMinCoinsRewardMultiplier,
            Balance.CoinGhostMaxCoinsRewardMultiplier
        );
        return new(CurrencyTypes.Coins, units * unit, useVideo, coinGhostTransform.Position);
    }

    private CoinGhostRewardCurrency DrawDiamonds()
    {
        var amount = Utils.GetRandom(
            Balance.CoinGhostMinDiamondsRewardMultiplier,
            Balance.CoinGhostMaxDiamondsRewardMultiplier
        );
        return new(CurrencyTypes.Diamonds, amount, useVideo: false, coinGhostTransform.Position);
    }

    /// <summary>
    /// Null when nothing is left to give. The caller's count check can't rule that out: with 3
    /// unlocked, one of them BounceBackBossFor1Minute and the other two active, 2 &lt; 3 passes but
    /// no candidate remains.
    /// </summary>
    private CoinGhostRewardPotion? DrawPotion(int potionsUnlocked, IReadOnlyCollection<PotionTypes> activePotions)
    {
        var candidates = Root
            .PotionsDataList.Take(potionsUnlocked)
            .Select(potion => potion.Type)
            .Where(type => type != PotionTypes.BounceBackBossFor1Minute && !activePotions.Contains(type))
            .ToList();
        return candidates.Count == 0
            ? null
            : new(candidates[Chance.Range(0, candidates.Count)], coinGhostTransform.Position);
    }
}
