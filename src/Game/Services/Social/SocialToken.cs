namespace Torvel;

/// <summary>What a logged-in player has allowed the game, and until when (UTC).</summary>
public sealed record SocialToken(IReadOnlyList<string> Permissions, DateTime ExpiresAt);
