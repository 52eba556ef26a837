namespace Torvel;

/// <summary>What all game code needs all the time, under one word each. Every file imports these.</summary>
public static class Shortcuts
{
    /// <summary>
    /// The application root. Unlike <see cref="MainManager.Instance"/> it isn't cleared when the program ends, so the
    /// hooks of a scene that is being taken down need no test; calls put off to the next frame then never run.
    /// </summary>
    public static MainManager Root { get; internal set; } = null!;

    public static GameTime Time => Root.Engine.Time;

    public static TweenRunner Tweens => Root.Engine.Tweens;

    public static ChanceSource Chance => Root.Engine.Chance;

    public static BalanceData Balance => Root.DynamicBalanceData;

    public static LocalizationManager Localization => Root.GlobalLocalization;

    public static SoundManager Sound => Root.GlobalSound;

    /// <summary>The whole screen in world units.</summary>
    public static Rect Screen => Root.GlobalCameraRect;
}
