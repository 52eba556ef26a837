namespace Torvel;

/// <summary>
/// The fall of a dead body. For its length the body and its fall animator change places in the tree, so that the clip
/// carries the body with its collider and its flames.
/// </summary>
public sealed class EnemyFall(FoeLook look, HitBox collider, Action horseContacted) : Component
{
    private const float AnimatorDepth = -1.5f;

    private readonly AreaCaster raycaster = new(1, "LHorse");

    /// <summary>The body's own parent, while it hangs on the animator.</summary>
    private Node? home;
    private float? lockedRotation;

    /// <summary>What the body hangs on until <see cref="Release"/>.</summary>
    public Node Carrier => look.FallAnimator.Node;

    public void Reset()
    {
        Release();
        lockedRotation = null;
        look.FallContainer.LocalPosition = Vector3.Zero;
        look.FallContainer.Active = false;
        Carrier.LocalPosition = new Vector3(0, 0, AnimatorDepth);
        Carrier.LocalRotation = 0;
        Carrier.Scale = Vector2.One;
    }

    /// <summary>Throws the body off the road. It ends when the body is down at a height, or the clip is over.</summary>
    /// <param name="endY">The world height for the body's origin to reach; asked anew at every test.</param>
    public IEnumerator<Wait> Drop(Func<float> endY)
    {
        HangOnAnimator();
        var hasMetHorse = false;
        while (home is not null && look.FallAnimator.IsPlaying && Node.Y > endY())
        {
            if (!hasMetHorse && TouchesHorse())
            {
                hasMetHorse = true;
                horseContacted();
            }
            yield return WAIT_FOR_INFREQUENT_UPDATE;
        }
        look.FallAnimator.Enabled = false;
    }

    /// <summary>Drops the body until all of it has left the screen.</summary>
    public IEnumerator<Wait> DropOutOfSight() => Drop(() => Screen.Y - collider.Size.Y);

    /// <summary>Puts the body back below its own parent, where it is now.</summary>
    public void Release()
    {
        look.FallAnimator.Enabled = false;
        if (home is null)
            return;

        Node.SetParent(home, keepWorld: true);
        look.FallContainer.SetParent(Node, keepWorld: false);
        home = null;
    }

    /// <summary>A new clip starts upright, so the body's angle is held while it takes over.</summary>
    public IEnumerator<Wait> Bounce()
    {
        if (home is null)
            yield break;

        lockedRotation = Node.Rotation;
        look.FallContainer.Position = Node.Position with { Z = look.FallContainer.Z };
        PlayAnyClip();
        yield return WAIT_FOR_INFREQUENT_UPDATE;
        lockedRotation = null;
    }

    protected override void OnLateUpdate()
    {
        if (lockedRotation is { } rotation)
            Node.Rotation = rotation;
    }

    private void HangOnAnimator()
    {
        home = Node.Parent;
        look.SetPace(0);
        look.Shadow.Node.Active = false;
        look.FallContainer.SetParent(home, keepWorld: false);
        look.FallContainer.Position = Node.Position;
        look.FallContainer.Active = true;
        look.FallAnimator.Enabled = true;
        PlayAnyClip();
        Node.SetParent(Carrier, keepWorld: true);
    }

    private void PlayAnyClip() => look.FallAnimator.Play(FoeClips.Fall(Chance.Range(1, FoeClips.FallCount + 1)));

    private bool TouchesHorse()
    {
        raycaster.UpdateWithRectangle(collider.WorldBounds);
        return raycaster.NumContactedColliders > 0;
    }
}
