using System.Runtime.InteropServices;

namespace Torvel;

/// <summary>
/// Plays borrowed pictures that swell or shrink and fade, and gives them back to the effect pool. A fight starts dozens
/// a second, so they are entries of one list, not tweens.
/// </summary>
public sealed class Bursts : Component
{
    private readonly List<(Sprite Picture, BurstShape Shape, float Age)> playing = [];

    public void Play(Sprite picture, BurstShape shape)
    {
        shape.Show(picture, age: 0);
        playing.Add((picture, shape, 0));
    }

    protected override void OnUpdate()
    {
        for (var i = playing.Count - 1; i >= 0; i--)
        {
            ref var burst = ref CollectionsMarshal.AsSpan(playing)[i];
            burst.Age += Time.Delta;
            if (burst.Age < burst.Shape.Seconds)
            {
                burst.Shape.Show(burst.Picture, burst.Age);
                continue;
            }
            Root.Pool.FinishUsingSprite(burst.Picture);
            playing.RemoveAt(i);
        }
    }
}
