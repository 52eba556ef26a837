/*
 * Turns contact with the coin ghost into a payout or an offer. The contact handler counts the
 * catch, has the ghost settle a reward, hides it and passes the reward to GiveOrOffer, which
 * branches on its kind. Potions and currency without a video are handed over at once, while the
 * other cases only queue a window that asks for a video.
 */
namespace Torvel;

// What the golden dragon leaves when he is caught. A gift that costs a video stays with him until the next catch.
public sealed partial class GameplayManager
{
    private const int MaxCoinGhostContacts = 999_999_999;

    private void HandleCoinGhostOnContacted()
    {
        // At 999,999,999 the sum is 1,000,000,000, which still fits an int and is clamped back.
        coinGhostContactsCounter = Math.Clamp(coinGhostContactsCounter + 1, 0, MaxCoinGhostContacts);
        // Gets the count with this catch already in it, and must run before Reward is read below.
        // The ref flag may come back changed and carries over to later catches.
        coinGhost.SetNewRandomReward(
            miniCoinsReward,
            powerupManager.GetIfPowerupsCanBeReloadedByCoinGhost(),
            coinGhostContactsCounter,
            potionsAreAvailable,
            potionsUnlocked,
            ActivePotionsList,
            videoAdsAvailable,
            Balance.CoinGhostCanOfferVideo(bossesKilledSinceLastReborn),
            ref coinGhostFirstVideoAdOffered
        );
        coinGhost.Hide();
        GiveOrOffer(coinGhost.Reward);
        HideTutorial(TutorialGroups.GoldenDragon, TutorialTypes.GoldenDragon);
        HideTutorial(TutorialGroups.GoldenDragon2, TutorialTypes.GoldenDragon2);
    }

    /// <summary>
    /// A null reward, or one that fits no case, gives nothing and shows nothing.
    /// </summary>
    private void GiveOrOffer(CoinGhostReward? reward)
    {
        switch (reward)
        {
            case CoinGhostRewardPotion potion:
                CreateMiniPotion(potion.PotionType, potion.SourcePosition);
                Sound.PlaySound(Sounds.PotionUse);
                break;
            case CoinGhostRewardCurrency { UseVideo: false } currency:
                CollectGoldenDragonCurrency(currency);
                break;
            // Reached only with UseVideo true, since the case above takes the others; nothing is
            // credited here.
            case CoinGhostRewardCurrency currency:
                var (white, amount) = (Color.White.Code(), Root.WrapBigInteger(currency.CurrencyAmount));
                Offer(
                    Entries.CoinGhostWatchVideoAndGetMoreCoins.Text(white, Colors.Treasure.Code(), amount, white),
                    "chestFull"
                );
                break;
            case { Type: CoinGhostRewardTypes.RefillCooldowns }:
                Offer(Entries.WatchShortVideoAndRefill.Text(), "refreshCooldownsIcon");
                break;
        }

        void Offer(string message, string icon) =>
            QueueOffer(
                UIMessageWindow.Types.CoinGhostVideoAdReward,
                Entries.WatchShortVideoTitle.Text(),
                message,
                icon
            );
    }

    /// <summary>Pays at the catch, or after its video.</summary>
    private void CollectGoldenDragonCurrency(CoinGhostRewardCurrency reward) =>
        CollectCurrencyByParts(new(reward.CurrencyType, reward.CurrencyAmount, "GoldenDragon", reward.SourcePosition));
}
