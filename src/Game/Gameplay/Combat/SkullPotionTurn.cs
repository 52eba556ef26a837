namespace Torvel;

/// <summary>How the smallest skull potion paid for the last boss. The numbers are saved.</summary>
public enum SkullPotionTurn
{
    None = -1,
    Paid = 0,
    Missed = 1,
    PaidByLuck = 2,
}
