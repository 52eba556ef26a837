namespace Torvel;

/// <summary>
/// The running game. It owns the player's state, the battlefield and the screens for as long as the scene lasts, and
/// steps them. Each topic has a file of its own, here or beside its feature, and owns the fields that it declares.
/// </summary>
public sealed partial class GameplayManager : Component
{
    /// <summary>Handlers on the application root and the services. Those within the scene end with it.</summary>
    private readonly Subscriptions outside = new();
}
