/*
 * Keeps the share count, the login reward's flag and the friends' reward records, and moves them
 * to and from the save in two mirrored methods.
 */
namespace Torvel;

// Friends and the diamonds that they bring.
public sealed partial class GameplayManager
{
    private int totalSharesMade;
    private bool facebookLoginRewardCollected;

    /// <summary>By the friend's id.</summary>
    private OrderedDictionary<string, FBFriendRewardData> facebookFriendRewardsDictionary = [];
    /// <summary>
    /// Not part of the load and store below, so it starts empty with each new manager.
    /// </summary>
    private readonly HashSet<string> availableFBFriendRewardsHashset = [];

    private void LoadSocial(SaveContainer save)
    {
        totalSharesMade = save.totalSharesMade;
        facebookLoginRewardCollected = save.facebookLoginRewardCollected;
        facebookFriendRewardsDictionary = save.facebookFriendRewardsDictionary.CopyRecords();
    }

    private void StoreSocial(SaveContainer save)
    {
        save.totalSharesMade = totalSharesMade;
        save.facebookLoginRewardCollected = facebookLoginRewardCollected;
        save.facebookFriendRewardsDictionary = facebookFriendRewardsDictionary.CopyRecords();
    }

    /// <summary>
    /// Leaves the work to each record; without friends it does nothing.
    /// </summary>
    private void UpdateFriendRewards()
    {
        foreach (var (_, reward) in facebookFriendRewardsDictionary)
            reward.UpdateReward();
    }
}
