using System.Text.Json.Nodes;

namespace Torvel;

/// <summary>
/// The diamonds that a friend brings: one for each full hour, up to a cap. Making a record updates it.
/// </summary>
public sealed class FBFriendRewardData : IDuplicatable<FBFriendRewardData>
{
    private const double MostHoursCounted = 1000;

    public FBFriendRewardData(string newID, BigInteger newAccumulatedReward, DateTime newLastRewardUpdatedDate)
    {
        ID = newID;
        AccumulatedReward = newAccumulatedReward;
        LastRewardUpdatedDate = newLastRewardUpdatedDate;
        UpdateReward();
    }

    public FBFriendRewardData(string newID, JsonField serializedJSON)
        : this(newID, serializedJSON["ar"].AsBigInteger(), serializedJSON["lru"].AsDate()) { }

    /// <summary>Comes with every update, also one that changes nothing, and with every collection.</summary>
    public event Action<FBFriendRewardData>? OnRewardUpdated;

    /// <summary>The friend's id in the social network.</summary>
    public string ID { get; set; }
    public BigInteger AccumulatedReward { get; set; }

    /// <summary>UTC.</summary>
    public DateTime LastRewardUpdatedDate { get; set; }

    private double HoursPassed =>
        (Time.UtcNow - LastRewardUpdatedDate).TotalMinutes / FACEBOOK_FRIEND_REWARD_ACCUMULATION_MINUTES;

    /// <summary>Adds the whole hours that have passed; a begun hour is lost with them.</summary>
    public void UpdateReward()
    {
        var hours = (int)Utils.Clamp(HoursPassed, 0, MostHoursCounted);
        if (hours > 0)
        {
            AccumulatedReward = Utils.Clamp(AccumulatedReward + hours, 0, MAX_FACEBOOK_FRIEND_REWARD);
            LastRewardUpdatedDate = Time.UtcNow;
        }
        OnRewardUpdated?.Invoke(this);
    }

    public void TakeReward()
    {
        AccumulatedReward = 0;
        LastRewardUpdatedDate = Time.UtcNow;
        OnRewardUpdated?.Invoke(this);
    }

    /// <summary>The fraction of the present hour, not clamped; 1 when the reward is full.</summary>
    public float GetCurrentRewardPercentage() =>
        AccumulatedReward >= MAX_FACEBOOK_FRIEND_REWARD ? 1 : (float)HoursPassed;

    /// <summary>Brings the next diamond ten minutes nearer. Nothing calls it.</summary>
    public void SuspendLastRewardUpdatedDate() => LastRewardUpdatedDate = LastRewardUpdatedDate.AddMinutes(-10);

    public JsonObject GetSerializedJSON() =>
        new() { ["ar"] = AccumulatedReward.ToString(), ["lru"] = DayNumber.From(LastRewardUpdatedDate) };

    public FBFriendRewardData Copy() => new(ID, AccumulatedReward, LastRewardUpdatedDate);
}
