namespace Torvel;

/// <summary>Damage on its way to an enemy.</summary>
public readonly record struct Hit(BigInteger Damage, DamageTypes Type = DamageTypes.OtherDamage)
{
    public bool Critical { get; init; }

    /// <summary>How hard the body is thrown. The damage has been scaled already.</summary>
    public float Force { get; init; } = 1;

    /// <summary>No number floats up from a monster. A boss always shows it.</summary>
    public bool HidesDamage { get; init; }

    /// <summary>A strike of the hero himself, not of the ghost sword.</summary>
    public bool ByHero { get; init; }

    /// <summary>The coin rewards that it knocks out of an enemy who survives it.</summary>
    public int CoinsIfInjured { get; init; }

    public int CoinsIfDead { get; init; }

    public bool IsMelee => Type is DamageTypes.Sword or DamageTypes.Spear;
}
