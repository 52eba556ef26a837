/*
 * Turns one member of the balance table's potions into a typed, read-only record. The constructor
 * does all the work: the member's name gives the number, its "id" gives both the type and the
 * texts, and each ingredient word is looked up in a map shared by all potions. An unknown id or
 * ingredient throws a FormatException, so a bad table fails while it is being loaded and not when
 * a potion is brewed.
 */
namespace Torvel;

/// <summary>A potion's recipe, duration and texts.</summary>
public sealed class PotionData
{
    /// <summary>Marks the potions among the members of the balance table's "potions": "item7".</summary>
    public const string KeyWord = "item";

    /// <summary>
    /// The keys are lower case and the lookup is case-sensitive, so a recipe has to write its
    /// ingredients in lower case too.
    /// </summary>
    private static readonly Dictionary<string, IngredientTypes> IngredientsByWord = INGREDIENT_TYPES.ToDictionary(
        type => type.ToString().ToLowerInvariant()
    );

    public PotionData(string key, JsonField json)
    {
        var localizationID = json["id"].TextOr("");
        // The keyword is cut out and the rest is read as a number: "item7" gives 7.
        ID = JsonField.ParseInt(key.Replace(KeyWord, ""));
        Type = TypeOf(localizationID);
        NameData = new StringWithDescriptionNameData(localizationID);
        Duration = json["duration"].AsInt();
        // The list keeps the table's order, and a word that is written twice stays in it twice.
        NeededIngredientsList = [.. json["ingredients"].AsArray().Select(word => IngredientOf($"{word}"))];
    }

    public int ID { get; }
    public PotionTypes Type { get; }
    public StringWithDescriptionNameData NameData { get; }

    /// <summary>Seconds; 0 for a potion that acts at once.</summary>
    public int Duration { get; }
    public IReadOnlyList<IngredientTypes> NeededIngredientsList { get; }

    private static IngredientTypes IngredientOf(string word) =>
        IngredientsByWord.TryGetValue(word, out var type)
            ? type
            : throw new FormatException("UNKNOWN INGREDIENT: " + word);

    /// <summary>
    /// Ids are compared letter for letter, including their spelling and case. The same id also
    /// selects the potion's texts, so renaming one means changing this switch, the balance table
    /// and the text keys together.
    /// </summary>
    private static PotionTypes TypeOf(string id) =>
        id switch
        {
            "x10DamageFor1Min" => PotionTypes.AllDamage10XFor1Minute,
            "HorseMovesFaster" => PotionTypes.HorseRunsFasterFor3Minutes,
            "MonstersSpawnDamaged" => PotionTypes.EnemiesSpawnDamagedFor5Minutes,
            "SpearDamage4x" => PotionTypes.SpearDeals4xDamageFor3Minutes,
            "CooldownsHalf" => PotionTypes.CooldownsAre2XFasterFor3Minutes,
            "SpearForever" => PotionTypes.SpearIsEquippedFor5Minutes,
            "CooldownResetAll" => PotionTypes.CooldownsReloadImmediately,
            "LightningStrikesMonters" => PotionTypes.SingleLightningStrikesFor3Minutes,
            "CoinForHit" => PotionTypes.CoinForEveryHitFor3Minutes,
            "x2CoinsFromCreatures" => PotionTypes.Reward2XForEnemiesFor3Minutes,
            "Crit50" => PotionTypes.CriticalChance50For30Sec,
            "x10CoinsFromCreatures" => PotionTypes.Reward10XForEnemiesFor1Minute,
            "firePotion" => PotionTypes.FirePotion,
            "randomPoisonAfterTap" => PotionTypes.RandomPoisonDropsAfterTapsFor3Minutes,
            "superTapDamageAfterTap" => PotionTypes.SuperTapDamageAfterTapsFor1Minute,
            "endlessAttack" => PotionTypes.EndlessAttackFor1Minute,
            "bounceBackBoss" => PotionTypes.BounceBackBossFor1Minute,
            "dragonHelperUpgrade" => PotionTypes.DragonHelperUpgrade,
            "skullForBoss1" => PotionTypes.SkullForBoss1,
            "skullForBoss2" => PotionTypes.SkullForBoss2,
            "skullForBoss3" => PotionTypes.SkullForBoss3,
            _ => throw new FormatException("UNKNOWN POTION: " + id),
        };
}
