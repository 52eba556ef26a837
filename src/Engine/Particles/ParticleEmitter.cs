using System.Runtime.InteropServices;

namespace Torvel.Engine;

/// <summary>
/// Makes particles, steadily or in bursts, and draws them at its node's z. They live in the world and in game time.
/// Going off removes them. <see cref="Drawable.Color"/> tints them all.
/// </summary>
public sealed class ParticleEmitter(ParticleLook look) : Drawable
{
    /// <summary>
    /// Units in one step beyond which the node was put elsewhere and didn't fly: no trail joins the two.
    /// </summary>
    private const float LongestFlight = 2;

    private const float LongestStep = 1f / 30;

    private readonly List<Particle> particles = [];
    private SpritePicture[] pictures = [];
    private Color[] colors = look.ColorOverLife;
    private Vector2? lastPlace;
    private bool needsPrewarm;

    /// <summary>The fraction of a particle that steady emission has saved up.</summary>
    private float due;

    /// <summary>Whether it emits steadily, at the look's rate. It starts without.</summary>
    public bool Emitting { get; set; }

    /// <summary>The particles move, turn and scale with the node.</summary>
    public bool Local { get; init; }

    /// <summary>Only whether it is additive counts.</summary>
    public Material Material { get; set; } = look.Additive ? Material.Additive : Material.Normal;

    /// <summary>The number of living particles.</summary>
    public int Count => particles.Count;

    internal override IReadOnlyList<Texture> HeldTextures => Engine.Resources.Sprites(look.Collection).Pages;

    internal override bool HasSomethingToDraw => Count > 0 && base.HasSomethingToDraw;

    private Matrix3x2 Placement => Local ? Matrix3x2.Identity : Node.WorldMatrix;

    /// <summary>Makes one burst, inside the call, where the node stands now.</summary>
    public void Emit()
    {
        for (var i = 0; i < look.Burst; i++)
            Spawn(Placement);
    }

    /// <summary>Removes all particles.</summary>
    public void Clear()
    {
        particles.Clear();
        lastPlace = null;
    }

    /// <summary>Multiplies the rest of every particle's life; they go through their remaining colours faster.</summary>
    public void ScaleLife(float factor)
    {
        foreach (ref var particle in CollectionsMarshal.AsSpan(particles))
            particle.Pace = factor > 0 ? particle.Pace / factor : float.MaxValue;
    }

    /// <summary>Lets time pass for this emitter alone, also while game time stands still.</summary>
    public void Advance(float seconds)
    {
        var steps = (int)MathF.Ceiling(seconds / LongestStep);
        for (var i = 0; i < steps; i++)
        {
            Move(seconds / steps);
            EmitSteadily(seconds / steps);
        }
    }

    /// <summary>Replaces the look's colours over the life, for the living particles too.</summary>
    public void SetColors(params Color[] overLife)
    {
        ArgumentOutOfRangeException.ThrowIfZero(overLife.Length);
        colors = overLife;
    }

    internal void Step(float delta)
    {
        if (needsPrewarm && Emitting)
            Advance(look.Prewarm);
        needsPrewarm = false;

        if (Emitting || Count > 0)
            Advance(delta);
        if (!Emitting)
            lastPlace = null;
    }

    internal override void Draw(Painter painter)
    {
        var space = Local ? Node.WorldMatrix : Matrix3x2.Identity;
        foreach (ref var particle in CollectionsMarshal.AsSpan(particles))
        {
            var picture = pictures[particle.Picture];
            var (from, to, share) = Neighbours(colors, particle.Progress);
            painter.Use(picture.Name, picture.Region.Texture, Material.IsAdditive);
            painter.Color = Color * look.Tints[particle.Tint] * Color.Lerp(from, to, share);
            painter.Transform = PlacementOf(particle, picture) * space;
            painter.Quad(picture.Bounds, picture.Region.Uv);
        }
    }

    protected override void OnCreated()
    {
        if (look.Pictures.Length * look.Tints.Length * look.SizeOverLife.Length * colors.Length == 0)
            throw new InvalidOperationException($"A list in the particle look of \"{Node}\" is empty.");

        var collection = Engine.Resources.Sprites(look.Collection);
        pictures = [.. look.Pictures.Select(name => collection[name])];
    }

    protected override void OnEnabled() => needsPrewarm = true;

    protected override void OnDisabled() => Clear();

    /// <summary>
    /// The two values round a progress, and its share of the way between them. They lie evenly from 0 to 1.
    /// </summary>
    private static (T From, T To, float Share) Neighbours<T>(T[] values, float progress)
    {
        var place = progress * (values.Length - 1);
        var index = (int)place;
        return (values[index], values[Math.Min(index + 1, values.Length - 1)], place - index);
    }

    private Matrix3x2 PlacementOf(in Particle particle, SpritePicture picture)
    {
        var (from, to, share) = Neighbours(look.SizeOverLife, particle.Progress);
        var longerSide = MathF.Max(picture.Frame.Width, picture.Frame.Height);
        var scale = particle.Size * float.Lerp(from, to, share) / longerSide;
        var (sin, cos) = MathF.SinCos(particle.Rotation + particle.Spin * particle.Age);
        var matrix = new Matrix3x2(scale * cos, scale * sin, -scale * sin, scale * cos, 0, 0);

        if (look.AlignToMotion && particle.Velocity.Length() is > 0 and var speed)
        {
            var ahead = particle.Velocity / speed;
            var length = 1 + look.Stretch * speed;
            matrix *= new Matrix3x2(ahead.X * length, ahead.Y * length, -ahead.Y, ahead.X, 0, 0);
        }
        matrix.Translation = particle.ShownPosition;
        return matrix;
    }

    private void Move(float seconds)
    {
        var pull = look.Gravity * seconds;
        var speedKept = MathF.Exp(-look.Drag * seconds);
        var all = CollectionsMarshal.AsSpan(particles);
        var living = 0;
        foreach (ref var particle in all)
        {
            particle.Progress += particle.Pace * seconds;
            if (particle.Progress >= 1)
                continue;

            particle.Age += seconds;
            particle.Velocity = (particle.Velocity + pull) * speedKept;
            particle.Position += particle.Velocity * seconds;
            all[living++] = particle;
        }
        CollectionsMarshal.SetCount(particles, living);
    }

    // Births are spread along the way that the node has come in this step, or a fast trail would be a row of clumps.
    private void EmitSteadily(float seconds)
    {
        if (!Emitting)
            return;

        var placement = Placement;
        var place = placement.Translation;
        var start = lastPlace is { } last && Vector2.Distance(last, place) <= LongestFlight ? last : place;
        lastPlace = place;

        due += look.Rate * seconds;
        var births = (int)due;
        due -= births;
        for (var i = 1; i <= births; i++)
        {
            placement.Translation = Vector2.Lerp(start, place, (float)i / births);
            Spawn(placement);
        }
    }

    private void Spawn(in Matrix3x2 placement)
    {
        if (Count < look.MaxCount && pictures.Length > 0)
            particles.Add(Particle.Born(look, placement, Engine.ParticleChance));
    }
}
