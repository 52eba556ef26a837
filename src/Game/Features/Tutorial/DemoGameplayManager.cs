namespace Torvel;

/// <summary>Marks the demo's scene, which plays like the game's own.</summary>
public sealed class DemoGameplayManager : Component;
