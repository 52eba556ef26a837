namespace Torvel;

/// <summary>Puts a seasonal emitter at the top edge of the view, for its particles to fall through the picture.</summary>
public sealed class ChristmasMapParticles : Component
{
    protected override void OnStart() => Node.LocalPosition = new Vector3(0, Screen.Height / 2, Node.LocalZ);
}
