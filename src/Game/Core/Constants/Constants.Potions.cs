/*
 * Names the potions and their ingredients and works out groups, sprite names and picks from the
 * numeric values. An ingredient's value divided by the group size gives its group, and the
 * remainder gives its place there. The picks by chance or by rarity start from the member array of
 * a group, which is built by that same division. Renumbering an ingredient therefore changes its
 * group and its sprite together.
 */
namespace Torvel;

public static partial class Constants
{
    public static partial class Gameplay
    {
        /// <summary>
        /// Values start at 1 and go straight into the sprite name, so a new number needs a sprite
        /// to match.
        /// </summary>
        public enum PotionTypes
        {
            HorseRunsFasterFor3Minutes = 1,
            EnemiesSpawnDamagedFor5Minutes = 2,
            SpearDeals4xDamageFor3Minutes = 3,
            CooldownsAre2XFasterFor3Minutes = 4,
            SpearIsEquippedFor5Minutes = 5,
            CooldownsReloadImmediately = 6,
            SingleLightningStrikesFor3Minutes = 7,
            AllDamage10XFor1Minute = 8,
            CoinForEveryHitFor3Minutes = 9,
            Reward2XForEnemiesFor3Minutes = 10,
            CriticalChance50For30Sec = 11,
            Reward10XForEnemiesFor1Minute = 12,
            FirePotion = 13,
            RandomPoisonDropsAfterTapsFor3Minutes = 14,
            SuperTapDamageAfterTapsFor1Minute = 15,
            EndlessAttackFor1Minute = 16,
            BounceBackBossFor1Minute = 17,
            DragonHelperUpgrade = 18,
            SkullForBoss1 = 19,
            SkullForBoss2 = 20,
            SkullForBoss3 = 21,
        }

        /// <summary>Four members in a row make one group.</summary>
        public enum IngredientTypes
        {
            Grass = 0,
            Frog = 1,
            Caterpillar = 2,
            Egg = 3,
            Ladybug = 4,
            Heart = 5,
            Mushroom = 6,
            Flower = 7,
            Sand = 8,
            Feather = 9,
            Spider = 10,
            Leaf = 11,
            Bat = 12,
            Skull = 13,
            Beetle = 14,
            Tuft = 15,
        }

        /// <summary>
        /// Numbered from 0 in the order of the ingredient blocks, because the quotient of the
        /// division is cast straight to this type.
        /// </summary>
        public enum IngredientGroups
        {
            Green = 0,
            Red = 1,
            Yellow = 2,
            Black = 3,
        }

        /// <summary>
        /// Divisor for groups and sprite places, and also the bound of the random pick, so it must
        /// match the real size of each block in IngredientTypes.
        /// </summary>
        public const int INGREDIENTS_IN_GROUP = 4;
        public const int INGREDIENTS_TO_CREATE_POTION = 3;
        public const int MAX_ACTIVE_POTIONS = 5;
        public const int MIN_SLOTS_FOR_POTION_RESEARCH_SKIP = 2;

        /// <summary>Nothing reads it.</summary>
        public const int MAX_SLOTS_FOR_POTIONS_INSTRUCTIONS = 0;

        public static readonly IReadOnlyList<IngredientTypes> INGREDIENT_TYPES = Enum.GetValues<IngredientTypes>();
        public static readonly IReadOnlyList<IngredientGroups> INGREDIENT_GROUPS = Enum.GetValues<IngredientGroups>();

        /// <summary>
        /// Whole division: Heart is 5, and 5 / 4 is 1, Red. An undefined value falls back to Green
        /// instead of failing.
        /// </summary>
        public static IngredientGroups GetGroupForIngredient(IngredientTypes type) =>
            Enum.IsDefined(type) ? (IngredientGroups)((int)type / INGREDIENTS_IN_GROUP) : IngredientGroups.Green;

        /// <summary>
        /// Members come in ascending value, and an undefined group gives an empty array.
        /// </summary>
        public static IngredientTypes[] GetIngredientGroupArray(IngredientGroups group) =>
            [.. INGREDIENT_TYPES.Where(type => GetGroupForIngredient(type) == group)];

        public static string GetPotionSpriteName(PotionTypes type) => $"potion_{(int)type:00}";

        public static string? GetIngredientSpriteName(IngredientTypes type)
        {
            // Heart is 5, which splits into group 1 and place 1. Sprite numbers count from one, so
            // the name is ingredient_02_02.
            var (group, place) = Math.DivRem((int)type, INGREDIENTS_IN_GROUP);
            return Enum.IsDefined(type) ? $"ingredient_{group + 1:00}_{place + 1:00}" : null;
        }

        public static string GetIngredientGroupSpriteName(IngredientGroups group) =>
            $"ingredientGroup_{(int)group + 1:00}";

        /// <summary>
        /// The check guards the indexing, as an undefined group has an empty array; it gets Grass
        /// instead.
        /// </summary>
        public static IngredientTypes GetRandomIngredientFromGroup(IngredientGroups group) =>
            Enum.IsDefined(group)
                ? GetIngredientGroupArray(group)[Chance.Range(0, INGREDIENTS_IN_GROUP)]
                : IngredientTypes.Grass;

        /// <summary>The one held least. At each tie the later one takes over with a chance of one half.</summary>
        public static IngredientTypes GetMostRareIngredientFromGroup(
            IngredientGroups group,
            IReadOnlyDictionary<IngredientTypes, int> ingredientAmountsDictionary
        )
        {
            var members = GetIngredientGroupArray(group);
            // An empty group leaves the default, Grass. The high starting amount lets the first
            // member take the lead.
            var (rarest, lowest) = (members.FirstOrDefault(), int.MaxValue);
            foreach (var type in members)
            {
                // An ingredient missing from the dictionary counts as none held, so it can win.
                var amount = ingredientAmountsDictionary.GetValueOrDefault(type);
                // With four equal amounts the chances in member order are 1/8, 1/8, 1/4 and 1/2,
                // since each later member can displace the current one.
                if (amount < lowest || (amount == lowest && Chance.Value() <= 0.5f))
                    (rarest, lowest) = (type, amount);
            }
            return rarest;
        }
    }
}
