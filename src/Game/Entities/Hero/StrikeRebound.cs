namespace Torvel;

/// <summary>What a blow does to who deals it: he tilts back and shudders, and then straightens up.</summary>
public sealed class StrikeRebound
{
    private const float HoldSeconds = 0.05f;
    private const float Shudder = 0.1f;
    private const float ShudderSwings = 3;

    private readonly Node figure;
    private readonly Twitch twitch;
    private float force;
    private float degrees;
    private float tiltShare;

    public StrikeRebound(Node figure)
    {
        this.figure = figure;
        twitch = new Twitch(figure, Show);
    }

    public void Play(float force, float degrees, float tiltSeconds)
    {
        var seconds = 2 * HoldSeconds * force;
        (this.force, this.degrees, tiltShare) = (force, degrees, tiltSeconds / seconds);
        twitch.Play(seconds);
    }

    // The first half of the time holds and shudders, the second straightens up.
    private void Show(float share)
    {
        var tilted = MathF.Min(share / tiltShare, 1) * (1 - Easing.At(Ease.OutQuad, MathF.Max(2 * share - 1, 0)));
        figure.LocalRotation = degrees * force * tilted;

        var shuddered = MathF.Min(2 * share, 1);
        figure.LocalX = Shudder * force * (1 - shuddered) * MathF.Cos(MathF.PI * ShudderSwings * shuddered);
    }
}
