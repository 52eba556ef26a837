namespace Torvel.Playtest;

/// <summary>How the fights of one world went. "Big ones" are ghosts and mega-bosses.</summary>
internal sealed class FightFigures
{
    private readonly Tally bosses = new();
    private readonly Tally bigOnes = new();

    /// <summary>In shares of the victim's full health, so that the last bosses count no more than the first.</summary>
    private readonly Dictionary<string, double> damage = [];

    /// <summary>The foe whose turn it is has got away before.</summary>
    private bool hasEscaped;

    /// <summary>Ordinary bosses who died before they were wholly in view.</summary>
    private int cutOff;

    public int Lost { get; private set; }

    /// <summary>What dealt the damage, the largest share first.</summary>
    public IEnumerable<string> DamageShares =>
        damage
            .OrderByDescending(source => source.Value)
            .Select(source => $"{source.Key} {source.Value / damage.Values.Sum():P0}");

    public void NoteFight(BossController boss, TimeSpan length, bool won)
    {
        TallyOf(boss).Seconds.Add(length.TotalSeconds);
        if (won)
            return;

        Lost++;
        hasEscaped = true;
    }

    /// <summary>Before the hit has taken its health. What it deals beyond that doesn't count.</summary>
    public void NoteHit(BossController boss, Hit hit)
    {
        if (!boss.IsStillAlive)
            return;

        var (source, dealt) = (SourceOf(hit), BigInteger.Min(hit.Damage, boss.Health));
        damage[source] = damage.GetValueOrDefault(source) + (double)dealt / (double)boss.InitialHealth;
        if (dealt == boss.Health)
            NoteDefeat(boss);
    }

    public override string ToString() =>
        $"boss {bosses.MeanSeconds:0.0} s, big ones {bigOnes.MeanSeconds:0.0} s, cut off {bosses.ShareOf(cutOff):P0}, "
        + $"bosses escaped {bosses.ShareOf(bosses.Escaped):P0}, big ones escaped {bigOnes.ShareOf(bigOnes.Escaped):P0}, "
        + $"most damage {DamageShares.FirstOrDefault()}";

    /// <summary>A hit doesn't tell who lit a fire or dripped a poison, so the dragons' count for those powerups.</summary>
    private static string SourceOf(Hit hit) =>
        hit.Type switch
        {
            DamageTypes.Sword or DamageTypes.Spear when !hit.ByHero => "ghost sword",
            DamageTypes.Sword => "taps",
            DamageTypes.Spear => "spear",
            DamageTypes.Lightning => "lightning",
            DamageTypes.Snowball => "snowball",
            DamageTypes.Cannon => "cannon",
            DamageTypes.Bow => "bow",
            DamageTypes.Poison => "poison",
            DamageTypes.Fire => "fire",
            DamageTypes.Freeze => "freeze",
            _ => "dragons",
        };

    /// <summary>His picture is the one sprite that breathes.</summary>
    private static bool IsCutOff(BossController boss) =>
        boss.Node.FindAll<Sprite>().Single(sprite => sprite.Node.Parent?.Name == "Breath").WorldBounds.Right
        > Screen.Right;

    private void NoteDefeat(BossController boss)
    {
        var tally = TallyOf(boss);
        tally.Beaten++;
        if (Utils.Change(ref hasEscaped, false))
            tally.Escaped++;
        if (!boss.IsMega && IsCutOff(boss))
            cutOff++;
    }

    private Tally TallyOf(BossController boss) => boss.IsMega ? bigOnes : bosses;

    private sealed class Tally
    {
        /// <summary>The length of each rush, won or lost.</summary>
        public List<double> Seconds { get; } = [];

        public int Beaten { get; set; }

        /// <summary>Those of the beaten who had got away once or more.</summary>
        public int Escaped { get; set; }

        public double MeanSeconds => Seconds.DefaultIfEmpty().Average();

        public double ShareOf(int count) => (double)count / Math.Max(Beaten, 1);
    }
}
