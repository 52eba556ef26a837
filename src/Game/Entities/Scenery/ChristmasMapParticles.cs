namespace Torvel;

/// <summary>The snow that falls from the top edge of the view while the road leads through the winter.</summary>
public sealed class ChristmasMapParticles : Component
{
    private const int Winter = 3;

    /// <summary>Before the road and behind the cave, so that the flakes never hide the fight or fall underground.</summary>
    private const float Depth = 1.8f;

    public static ChristmasMapParticles Create(Node parent)
    {
        var emitter = parent.AddEmitter("Snowfall", WeatherParticles.Snowfall);
        emitter.Emitting = true;
        emitter.Node.Position = new Vector3(0, Screen.Height / 2, Depth);
        return emitter.Node.Add(new ChristmasMapParticles());
    }

    public void SetEnvironment(int environment) => Node.Active = environment == Winter;
}
