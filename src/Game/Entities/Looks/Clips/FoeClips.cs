namespace Torvel;

/// <summary>The clips of monsters and bosses. Each drives the animator's own node, whose origin is between the feet.</summary>
public static class FoeClips
{
    public const string Walk = "Walk";
    public const string Breathe = "Breathe";
    public const int FallCount = 10;

    private static readonly string[] FallNames =
    [
        .. Enumerable.Range(1, FallCount).Select(number => $"fall{number:00}"),
    ];
    private static readonly Joint Self = new("", 0, 0);

    internal static readonly Clip MonsterWalk = Waddle(.56f, hop: .08f, rock: 5, squash: .05f);
    internal static readonly Clip BossWalk = Waddle(1, hop: .1f, rock: 3, squash: .03f);
    internal static readonly Clip Breathing = Choreography.Clips(
        new Choreography(Breathe, 1.5f, loop: true)
            .Wave(Self, ClipValue.ScaleY, .02f, lead: 0, about: 1)
            .Wave(Self, ClipValue.ScaleX, .012f, lead: .5f, about: 1)
    )[0];

    internal static readonly Clip[] MonsterFalls = Falls(height: 1.7f, vigour: 1);
    internal static readonly Clip[] BossFalls = Falls(height: 4.2f, vigour: .6f);

    /// <summary>The name of a death fall, from 1 to <see cref="FallCount"/>.</summary>
    public static string Fall(int number) => FallNames[number - 1];

    // Two steps: up and over to one side, down with a squash, and the same to the other.
    private static Clip Waddle(float seconds, float hop, float rock, float squash) =>
        Choreography.Clips(
            new Choreography(Walk, seconds, loop: true)
                .Bob(Self, hop / 2, lead: -.25f, about: hop / 2, times: 2)
                .Swing(Self, rock)
                .Wave(Self, ClipValue.ScaleY, squash, lead: -.25f, about: 1, times: 2)
                .Wave(Self, ClipValue.ScaleX, squash, lead: .25f, about: 1, times: 2)
        )[0];

    private static Clip[] Falls(float height, float vigour) =>
        [.. DeathFalls.All.Select((fall, index) => fall.ToClip(FallNames[index], height, vigour))];
}
