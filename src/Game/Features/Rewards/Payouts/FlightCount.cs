namespace Torvel;

/// <summary>Lets a routine wait for several flights.</summary>
public sealed class FlightCount
{
    private int inTheAir;

    public Wait AllLanded => Wait.Until(() => inTheAir == 0);

    /// <summary>Counts one more flight, and gives what that flight must call when it is over.</summary>
    public Action Add()
    {
        inTheAir++;
        return () => inTheAir--;
    }
}
