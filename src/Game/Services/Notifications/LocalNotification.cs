namespace Torvel;

/// <summary>A notification that comes once, at <paramref name="FireDate"/> in local time.</summary>
/// <param name="Title">The name of the game.</param>
/// <param name="Text">What has happened.</param>
/// <param name="Action">The caption of the button that opens the game.</param>
/// <param name="FireDate">It can lie in the past.</param>
/// <param name="Badge">How many have come when this one has.</param>
public sealed record LocalNotification(string Title, string Text, string Action, DateTime FireDate, int Badge);
