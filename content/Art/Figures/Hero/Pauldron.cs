namespace Torvel.Art;

/// <summary>What covers the shoulder of the hero's sword arm.</summary>
internal enum Pauldron
{
    Sleeve,
    Studded,
    Round,
    Layered,
    Spiked,
    Winged,
    Crystal,
}
