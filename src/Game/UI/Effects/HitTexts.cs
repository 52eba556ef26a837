using System.Runtime.InteropServices;

namespace Torvel;

/// <summary>
/// The numbers that float up from whoever is hit. A fight makes more of them than can be read, so none lies on
/// another: a new one looks for a free line, and where two meet the lesser or older gives way.
/// </summary>
public sealed class HitTexts : Component
{
    private const float Seconds = 1;
    private const float Rise = 3;
    private const float Growth = 0.5f;

    /// <summary>The share of all three that a minor number gets.</summary>
    private const float MinorShare = 0.55f;

    private const float Scatter = 0.25f;
    private const float GiveWaySeconds = 0.08f;

    /// <summary>
    /// For so long a number keeps its place against others of its rank, or none would last to be read.
    /// </summary>
    private const float FreshSeconds = 0.2f;

    /// <summary>The share of a line's height that digits fill.</summary>
    private const float DigitShare = 0.62f;

    /// <summary>Whoever stands farther beyond the right edge gets no number.</summary>
    private const float OutOfSight = 1;

    private const int LinesToTry = 2;
    private const float DepthStep = 0.001f;

    /// <summary>A minor number claims more room than it fills, or small ones would only come in greater crowds.</summary>
    private static readonly Vector2 MinorRoom = new(1.3f, 1.3f);

    private static readonly Color PoisonColor = new(0.75f, 1, 0.6f, 0.75f);
    private static readonly Color FireColor = new(1, 0.8f, 0.5f);

    /// <summary>Oldest first.</summary>
    private readonly List<Number> numbers = [];

    private enum Rank
    {
        Tick,
        Dragon,
        Shot,
        Strike,
        Great,
    }

    /// <summary>Ticks and the dragons' shots come by the dozen without a tap: their numbers are small and brief.</summary>
    public static bool IsMinor(DamageTypes damageType) => LookOf(damageType).Rank <= Rank.Dragon;

    public void Show(string text, bool critical, DamageTypes damageType, Vector3 position)
    {
        if (position.X > Screen.Right + OutOfSight)
            return;

        var (rank, size, color) = LookOf(damageType);
        var isMinor = IsMinor(damageType);
        var label = Root.Pool.GetNextDynamicText();
        label.SetBig(critical);
        var mesh = label.TextMeshComponent;
        (mesh.Text, mesh.Color) = (text, color);

        var number = new Number(label, critical ? Rank.Great : rank, size, color.A)
        {
            Reach = isMinor ? MinorShare : 1,
            Start = position + Chance.Range(-Scatter, Scatter) * Vector3.UnitX,
            Extents = mesh.Bounds.Extents * (isMinor ? MinorRoom : new Vector2(1, DigitShare)),
        };
        for (var line = 0; line < (isMinor ? 1 : LinesToTry); line++)
        {
            number.Place(numbers.Count);
            if (HasRoom(number))
            {
                numbers.Add(number);
                return;
            }
            number.Start.Y += 1.2f * number.Area.Height;
        }
        Root.Pool.FinishUsingText(label);
    }

    protected override void OnUpdate()
    {
        for (var i = numbers.Count - 1; i >= 0; i--)
        {
            ref var number = ref CollectionsMarshal.AsSpan(numbers)[i];
            number.Age += Time.Delta;
            number.Presence -= number.GivesWay ? Time.Delta / GiveWaySeconds : 0;
            if (number.Age < Seconds * number.Reach && number.Presence > 0)
            {
                number.Place(i);
                continue;
            }
            Root.Pool.FinishUsingText(number.Label);
            numbers.RemoveAt(i);
        }
        ThinOut();
    }

    private static (Rank Rank, float Size, Color Color) LookOf(DamageTypes damageType) =>
        damageType switch
        {
            DamageTypes.Poison => (Rank.Tick, 0.6f, PoisonColor),
            DamageTypes.Fire => (Rank.Tick, 0.6f, FireColor),
            DamageTypes.Snowball => (Rank.Great, 2, Color.White),
            DamageTypes.Sword or DamageTypes.Spear => (Rank.Strike, 1, Color.White),
            DamageTypes.Cannon or DamageTypes.Bow or DamageTypes.Lightning or DamageTypes.Freeze => (
                Rank.Shot,
                0.9f,
                Color.White
            ),
            _ => (Rank.Dragon, 0.68f, Color.White),
        };

    private bool HasRoom(in Number newcomer)
    {
        foreach (ref var other in CollectionsMarshal.AsSpan(numbers))
        {
            var holdsPlace = other.Rank > newcomer.Rank || (other.Rank == newcomer.Rank && other.Age < FreshSeconds);
            if (holdsPlace && other.Meets(newcomer))
                return false;
        }
        return true;
    }

    private void ThinOut()
    {
        var all = CollectionsMarshal.AsSpan(numbers);
        for (var newer = 1; newer < all.Length; newer++)
        {
            for (var older = 0; older < newer; older++)
            {
                if (all[older].Meets(all[newer]))
                    all[all[older].Rank > all[newer].Rank ? newer : older].GivesWay = true;
            }
        }
    }

    private record struct Number(CustomTextMesh Label, Rank Rank, float Size, float Opacity)
    {
        public float Reach;
        public Vector3 Start;
        public Vector2 Extents;
        public Rect Area;
        public float Age;
        public bool GivesWay;
        public float Presence = 1;

        public readonly bool Meets(in Number other) => !GivesWay && !other.GivesWay && Area.Overlaps(other.Area);

        /// <summary>Later ones in the order lie in front. The screen's edge cuts none.</summary>
        public void Place(int order)
        {
            var share = Age / (Seconds * Reach);
            var eased = Reach * Easing.At(Ease.OutQuad, share);
            var scale = Size * (1 + Growth * eased);
            var half = Extents * scale;
            var x = MathF.Min(Start.X, Screen.Right - half.X);
            var center = new Vector2(x, Start.Y + Rise * eased);
            Area = Rect.Between(center - half, center + half);

            Label.Node.Position = new Vector3(center, Start.Z - DepthStep * order);
            Label.Node.Scale = new Vector2(scale);
            Label.TextMeshComponent.Alpha = Opacity * Presence * MathF.Min(2 - 2 * share, 1);
        }
    }
}
