/*
 * Shows the short-lived pictures of a fight: critical flares, rings, explosions and snow. Most
 * methods borrow a sprite at a world position, dress it and hand it to Bursts, which animates it
 * and returns it to the pool when its time is up. Nothing here should hold on to such a sprite
 * after that. Snow is different, as it has an emitter of its own that its coroutine must destroy.
 */
namespace Torvel;

// Flares, rings and bursts. Their pictures are borrowed from the effect pool and go back by themselves.
public sealed partial class GameplayManager
{
    private const double FastTapEffectSpacing = 0.1;
    private const string RingPicture = "auraBW";

    /// <summary>Behind the hero and the boss, whom it would hide whole.</summary>
    private const float GreatBlastDepth = (float)DynamicZDepth.Player + 0.5f;

    private static readonly Color DoubleDamageColor = new(0.99f, 0.9f, 0.32f);
    private static readonly Color TripleDamageColor = new(0.99f, 0, 0);

    /// <summary>On the process clock, which nobody can set back.</summary>
    private double nextTapsPerSecondEffectsMinimumDateToCreate;

    /// <summary>
    /// The component is made and added to the node at first use.
    /// </summary>
    private Bursts Bursts => field ??= Node.Add(new Bursts());

    /// <summary>Half a step of tolerance, or rounding would make a limit of six frames one of seven.</summary>
    private static bool HasCome(double processTime) => Time.Real + GameTime.StepSeconds / 2 >= processTime;

    private void CreateCriticalFlare(Vector3 position)
    {
        var flare = BorrowSprite("crit", position);
        flare.Node.LocalRotation = Chance.Range(0, 360);
        Bursts.Play(flare, BurstShape.Flare);
    }

    private void CreateFastTapHitEffect(Vector3 position)
    {
        // Rings come at least about a tenth of a second apart, however fast the taps, and those in
        // between are dropped rather than queued.
        if (!HasCome(nextTapsPerSecondEffectsMinimumDateToCreate))
            return;

        nextTapsPerSecondEffectsMinimumDateToCreate = Time.Real + FastTapEffectSpacing;
        Spread(
            BorrowSprite(RingPicture, position),
            tapsPerSecondDamageMultiplier == 2 ? DoubleDamageColor : TripleDamageColor,
            toScale: 2.4f
        );
    }

    /// <summary>A ring that shows how far a blast reaches.</summary>
    private void CreateCircleFX(Color color, float baseRadius, Vector3 position)
    {
        var ring = BorrowSprite(RingPicture, position);
        // The size goes on the sprite because the burst overwrites the scale of its node. A radius
        // of 2 with a half-width of 1.1 gives 2 / 1 + 0.25 = 2.25. The burst then ends at scale 1,
        // which leaves that size as it is.
        ring.Scale = new Vector2(baseRadius / (ring.Bounds.Extents.X - 0.1f) + 0.25f);
        Spread(ring, color, toScale: 1);
    }

    private void Spread(Sprite ring, Color color, float toScale)
    {
        ring.Color = color;
        ring.Material = Material.Additive;
        Bursts.Play(ring, BurstShape.Ring(toScale));
    }

    private void CreateCannonBallExplosion(Vector3 position, bool splashIsActive) =>
        CreateExplosion(position, splashIsActive ? 2 : 1);

    private void CreateExplosion(Vector3 position, float size, float seconds = 0.75f)
    {
        // Only a blast larger than 1 is moved back, so a cannon ball without splash, at size 1,
        // stays at the depth it was given.
        var blast = BorrowSprite("sp_04_c", size > 1 ? position with { Z = GreatBlastDepth } : position);
        blast.Node.LocalRotation = Chance.Range(0, 360);
        blast.Scale = new Vector2(size);
        // It swells during the first half of its life and fades throughout. At size 2 and 0.75
        // seconds it grows from 1.2 to 2.3 in 0.375 seconds.
        Bursts.Play(blast, BurstShape.Explosion(seconds));
    }

    private void CreateDragonFireballExplosion(DragonHelperTypes casterType, Vector3 position)
    {
        if (casterType is DragonHelperTypes.GreySpike6 or DragonHelperTypes.WhitePony14)
            return;

        // The mecha dragon borrows the purple dragon's particles, while the two types above show
        // none.
        var burst = casterType == DragonHelperTypes.GreyMecha12 ? DragonHelperTypes.PurpleInitial1 : casterType;
        miniPool.CreateDragonFireballParticles(burst, InFront(position));
    }

    private IEnumerator<Wait> CreateSnowballExplosionCoroutine(Vector3 position, bool launch)
    {
        var snow = Node.AddEmitter("Snow", launch ? ProjectileParticles.SnowLaunch : ProjectileParticles.SnowHit);
        snow.BurstAt(position);
        // The burst has to come before this loop, which would otherwise find no particles and end
        // at once.
        while (snow.Count > 0)
            yield return Wait.Frame;
        snow.Node.Destroy();
    }

    private Sprite BorrowSprite(string picture, Vector3 position) =>
        Root.Pool.GetNextDynamicSprite(picture, Node, Node.ToLocal(position));
}
