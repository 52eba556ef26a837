namespace Torvel;

/// <summary>The time for which videos have made the treasure horse faster.</summary>
internal sealed class HorseSpeedUp(SaveContainer save)
{
    public bool IsActive { get; private set; } = save.horseSpeedUpIsActive;
    public DateTime ExpireDate { get; private set; } = save.horseSpeedUpExpireDate;

    /// <summary>The videos in a row that it is made of, up to as many as the table has durations.</summary>
    public int Index { get; private set; } = save.horseSpeedUpIndex;

    /// <summary>From the first video of the row to the end; null while none runs.</summary>
    public (DateTime Start, DateTime End)? Period =>
        IsActive ? (ExpireDate.AddMinutes(-Balance.HorseAccelerationDurations.Take(Index).Sum()), ExpireDate) : null;

    public void Store(SaveContainer save)
    {
        save.horseSpeedUpIsActive = IsActive;
        save.horseSpeedUpExpireDate = ExpireDate;
        save.horseSpeedUpIndex = Index;
    }

    /// <summary>Each video in a row adds the next of the durations, and then the last one again.</summary>
    public void Extend()
    {
        var durations = Balance.HorseAccelerationDurations;
        Index = Math.Min(Index + 1, durations.Count);
        ExpireDate = (IsActive ? ExpireDate : Time.UtcNow).AddMinutes(durations.AtClamped(Index - 1));
        IsActive = true;
    }

    public void End() => (IsActive, Index) = (false, 0);

    /// <summary>Lets time pass for it that the clock hasn't seen.</summary>
    public void Skip(TimeSpan time)
    {
        if (IsActive)
            ExpireDate -= time;
    }
}
