namespace Torvel;

/// <summary>The badge under the number of the present encounter.</summary>
public enum BossNumberModes
{
    Hidden,
    Boss,
    MegaBoss,
}
