namespace Torvel;

/// <summary>Where the things of a reward take off, in the world.</summary>
/// <param name="Diamonds">The left slot.</param>
/// <param name="Coins">The middle slot, which holds the dragon upgrades of a reward that has some.</param>
/// <param name="Skulls">The right slot.</param>
/// <param name="Ingredients">The block below them.</param>
public readonly record struct RewardPositions(Vector3 Diamonds, Vector3 Coins, Vector3 Skulls, Vector3 Ingredients);
