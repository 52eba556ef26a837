namespace Torvel;

/// <summary>An enemy's kind, name and picture. Nothing makes one.</summary>
public sealed record EnemyData(
    EnemyTypes Type,
    string Tag,
    string Name,
    int SpriteID,
    SpriteCollection SpriteCollection
);
