namespace Torvel;

/// <summary>The button of the rapid slash, which can be pressed also while it is in use or reloads.</summary>
public sealed class CooldownRapidSlashButton() : CooldownButton(PowerupTypes.RapidSlash)
{
    protected override (string Face, string Disc) InUse => ("spBtn_inuseLeftRapid", "spUseProgressRapid");

    protected override bool TakesPresses(States state) => state != States.Unavailable;
}
