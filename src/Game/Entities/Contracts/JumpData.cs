namespace Torvel;

/// <summary>One hop of a body. Both halves accelerate, and it ends exactly at the height it started from.</summary>
public sealed class JumpData
{
    private float timeTo;
    private float timeBack;
    private float startY;
    private float destinationY;
    private float distanceY;
    private Phase currentPhase;
    private float currentTime;

    private enum Phase
    {
        None,
        Rising,
        Falling,
    }

    /// <summary>The height at which the owner should stand now.</summary>
    public float CurrentY { get; private set; }

    public static float EaseQuadIn(float t) => t * t;

    public static float UneaseQuadIn(float t) => MathF.Sqrt(t);

    /// <summary>Whether a hop is under way.</summary>
    public bool IsValid() => currentPhase != Phase.None;

    /// <summary>Ends the hop.</summary>
    public void Init()
    {
        timeTo = timeBack = startY = destinationY = distanceY = currentTime = CurrentY = 0;
        currentPhase = Phase.None;
    }

    /// <summary>Starts a hop. A body that is already in the air goes on rising from its present height.</summary>
    public void Init(float timeTo, float timeBack, float startY, float destinationY, float currentY)
    {
        this.timeTo = timeTo;
        this.timeBack = timeBack;
        this.startY = startY;
        this.destinationY = destinationY;
        CurrentY = currentY;
        distanceY = MathF.Abs(destinationY - startY);
        currentPhase = Phase.Rising;

        // The rim of a blast asks for a hop without height.
        var risen = distanceY > 0 ? Math.Clamp(MathF.Abs(currentY - startY) / distanceY, 0, 1) : 1;
        currentTime = UneaseQuadIn(risen) * timeTo;
    }

    /// <summary>One frame.</summary>
    public void Update()
    {
        if (currentPhase == Phase.Rising)
            Rise();
        else if (currentPhase == Phase.Falling)
            Fall();
    }

    private void Rise()
    {
        if (currentTime < timeTo)
        {
            CurrentY = startY + EaseQuadIn(currentTime / timeTo) * distanceY;
            currentTime += Time.Delta;
            return;
        }
        CurrentY = destinationY;
        currentPhase = Phase.Falling;
        currentTime = 0;
    }

    private void Fall()
    {
        if (currentTime < timeBack)
        {
            CurrentY = destinationY - EaseQuadIn(currentTime / timeBack) * distanceY;
            currentTime += Time.Delta;
            return;
        }
        CurrentY = startY;
        currentPhase = Phase.None;
    }
}
