namespace Torvel;

/// <summary>The scenery that a stretch of monsters begins with.</summary>
internal enum EnvironmentChange
{
    None = 0,
    Chapter = 1,
    MegaBoss = 2,
}
