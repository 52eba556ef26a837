namespace Torvel.Engine;

/// <summary>A tween whose values are read and written by two functions.</summary>
internal sealed class DrivenTween(GameEngine engine, object? target, float seconds, Action? begin, Action<float>? show)
    : Tween(engine, target, TweenRunner.DefaultEase)
{
    private protected override double LegSeconds { get; } = seconds > 0 ? seconds : 0;

    private protected override void Begin() => begin?.Invoke();

    private protected override void Show(float progress, bool isRevisit) => show?.Invoke(progress);
}
