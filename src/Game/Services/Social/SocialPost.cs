namespace Torvel;

/// <summary>A link for the player's own feed.</summary>
public sealed record SocialPost(string Link, string LinkName, string MediaSource);
