namespace Torvel;

/// <summary>What the descriptions of two artefacts tell of the running game.</summary>
/// <param name="MaxTreasures">The chest's room.</param>
/// <param name="PotionSeconds">How long a potion of one minute lasts.</param>
public readonly record struct ArtefactTotals(int MaxTreasures, int PotionSeconds);
