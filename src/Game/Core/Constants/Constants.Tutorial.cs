/*
 * Describes the tutorials as data: groups, the steps they are made of, and a table that gives each
 * group its ordered steps. Code that runs a tutorial looks its group up in the table and takes the
 * step at the group's progress index. The order of steps comes from the table alone, not from the
 * numbers in the enums. Inserting or removing a step shifts the later indexes, so a progress value
 * already reached would then point at another step. Steps can be shared between groups, so a step
 * alone doesn't tell which group is running.
 */
namespace Torvel;

public static partial class Constants
{
    public static partial class Gameplay
    {
        /// <summary>
        /// Each member has an entry in TUTORIALS_BY_GROUP, and a new one needs its own, or a lookup
        /// by key will fail. The table keeps its own order: Intro is 19 here but stands first
        /// there.
        /// </summary>
        public enum TutorialGroups
        {
            /// <summary>
            /// Shares its name with a step but not its number: the group is 0, the step 5. The
            /// group leads through DragonsButton before it reaches that step.
            /// </summary>
            DragonHelperBuy = 0,
            BossStartRushHit = 1,
            /// <summary>
            /// The group called BossGone doesn't contain the step of that name. It has the same two
            /// steps as the group BossDead: UpgradesButton, then TapDamageUpgrade.
            /// </summary>
            BossGone = 2,
            BossDead = 3,
            UseFirstPowerup = 4,
            /// <summary>
            /// Begins with UpgradesButtonForRoulette, a separate step from the UpgradesButton of
            /// the boss groups, so the two can be told apart.
            /// </summary>
            UseTimeRoulette = 5,
            /// <summary>
            /// Its single step is UseCannonPowerup, so this group is tied to the cannon and not to
            /// whichever powerup comes second.
            /// </summary>
            UseSecondPowerup = 6,
            Stats = 7,
            ResetCooldowns = 8,
            TreasureHorseUnlock = 9,
            TreasureHorseHighlight = 10,
            TreasureChest = 11,
            GoldenDragon = 12,
            Potions = 13,
            /// <summary>
            /// Ends with a Wait, so its last index is 2 although the roulette step is at 1.
            /// </summary>
            PotionsRoulette = 14,
            Alchemy = 15,
            EquipmentSwords = 16,
            EquipmentRings = 17,
            /// <summary>
            /// Has its own opening step in place of UpgradesButton, then joins the boss groups in
            /// TapDamageUpgrade.
            /// </summary>
            UpgradesReminder = 18,
            Intro = 19,
            /// <summary>
            /// Seven steps, with a Wait between each two messages: progress 2 is Megaboss2 and
            /// progress 3 is the Wait after it.
            /// </summary>
            Megaboss = 20,
            CloseMap = 21,
            GoldenDragon2 = 22,
            FirstArtefactBuy = 23,
        }

        /// <summary>The steps that groups are made of.</summary>
        public enum TutorialTypes
        {
            BossGone = 1,
            BossDead = 2,
            UpgradesButton = 3,
            /// <summary>
            /// Closes three groups: BossGone, BossDead and UpgradesReminder. A change to how this
            /// step behaves reaches all of them.
            /// </summary>
            TapDamageUpgrade = 4,
            DragonHelperBuy = 5,
            ObjectivePanel = 6,
            BossAttack = 7,
            UseFirstPowerup = 8,
            UseTimeRoulette = 9,
            UseCannonPowerup = 10,
            MapButton = 11,
            RatingButton = 12,
            StatsStarsCollect = 13,
            ResetCooldownsIntro = 14,
            ResetCooldownsFinal = 15,
            TreasureHorseUnlockInfo = 16,
            TreasureHorseUnlockTap = 17,
            TreasureHorseHighlight = 18,
            TreasureChestTap = 19,
            TreasureChestExchange = 20,
            GoldenDragon = 21,
            PotionSection = 22,
            PotionSelect = 23,
            /// <summary>
            /// The three ingredient steps stand apart so that progress can tell them from one
            /// another; in the group Potions they have the indexes 2, 3 and 4.
            /// </summary>
            PotionIngredient1 = 24,
            PotionIngredient2 = 25,
            PotionIngredient3 = 26,
            PotionCraft = 27,
            PotionSection2 = 28,
            PotionRoulette = 29,
            /// <summary>
            /// Follows the two intro steps and the Wait between them, so its index in the group
            /// Alchemy is 3.
            /// </summary>
            AlchemyIngredient1 = 30,
            AlchemyIngredient2 = 31,
            AlchemyIngredient3 = 32,
            AlchemyCraft = 33,
            EquipmentSection = 34,
            EquipmentWelcome = 35,
            EquipmentSwordStatsDEPRECATED = 36,
            EquipmentSwordBuy = 37,
            EquipmentSummary = 38,
            EquipmentSection2 = 39,
            EquipmentSectionRings = 40,
            Intro1 = 41,
            Intro2 = 42,
            /// <summary>
            /// Can occur more than once in a group: ResetCooldowns has it at 0 and 2, Megaboss at
            /// 1, 3 and 5. Searching a group for this step finds only the first place, so use the
            /// progress index to tell them apart.
            /// </summary>
            Wait = 43,
            UpgradesReminder = 44,
            Megaboss1 = 45,
            Megaboss2 = 46,
            Megaboss3 = 47,
            Megaboss4 = 48,
            CloseStatsDEPRECATED = 49,
            CloseMap = 50,
            /// <summary>
            /// Comes before the ingredient steps in its group although its number is higher than
            /// theirs, 51 against 30 to 32.
            /// </summary>
            AlchemyIntro1 = 51,
            AlchemyIntro2 = 52,
            GoldenDragon2 = 53,
            ArtefactButton = 54,
            ArtefactBuy = 55,
            UpgradesButtonForRoulette = 56,
            /// <summary>
            /// Another case where the number says nothing about the order: 57 runs before
            /// DragonHelperBuy, which is 5.
            /// </summary>
            DragonsButton = 57,
            ArtefactSelect = 58,
            Demo1 = 512,
            Demo2 = 513,
        }

        /// <summary>The steps of each group. A group's progress is the index of its next step.</summary>
        public static readonly IReadOnlyDictionary<TutorialGroups, IReadOnlyList<TutorialTypes>> TUTORIALS_BY_GROUP =
            new OrderedDictionary<TutorialGroups, IReadOnlyList<TutorialTypes>>
            {
                [TutorialGroups.Intro] = [TutorialTypes.Intro1, TutorialTypes.Wait, TutorialTypes.Intro2],
                [TutorialGroups.BossStartRushHit] =
                [
                    TutorialTypes.ObjectivePanel,
                    TutorialTypes.Wait,
                    TutorialTypes.BossAttack,
                ],
                [TutorialGroups.BossGone] = [TutorialTypes.UpgradesButton, TutorialTypes.TapDamageUpgrade],
                [TutorialGroups.BossDead] = [TutorialTypes.UpgradesButton, TutorialTypes.TapDamageUpgrade],
                [TutorialGroups.UseFirstPowerup] = [TutorialTypes.UseFirstPowerup],
                [TutorialGroups.UseTimeRoulette] =
                [
                    TutorialTypes.UpgradesButtonForRoulette,
                    TutorialTypes.Wait,
                    TutorialTypes.UseTimeRoulette,
                ],
                [TutorialGroups.UseSecondPowerup] = [TutorialTypes.UseCannonPowerup],
                [TutorialGroups.Stats] =
                [
                    TutorialTypes.MapButton,
                    TutorialTypes.RatingButton,
                    TutorialTypes.StatsStarsCollect,
                ],
                [TutorialGroups.CloseMap] = [TutorialTypes.CloseMap],
                [TutorialGroups.ResetCooldowns] =
                [
                    TutorialTypes.Wait,
                    TutorialTypes.ResetCooldownsIntro,
                    TutorialTypes.Wait,
                    TutorialTypes.ResetCooldownsFinal,
                ],
                [TutorialGroups.TreasureHorseUnlock] =
                [
                    TutorialTypes.TreasureHorseUnlockInfo,
                    TutorialTypes.Wait,
                    TutorialTypes.TreasureHorseUnlockTap,
                ],
                [TutorialGroups.TreasureHorseHighlight] = [TutorialTypes.TreasureHorseHighlight],
                [TutorialGroups.TreasureChest] = [TutorialTypes.TreasureChestTap, TutorialTypes.TreasureChestExchange],
                [TutorialGroups.GoldenDragon] = [TutorialTypes.GoldenDragon],
                [TutorialGroups.GoldenDragon2] = [TutorialTypes.GoldenDragon2],
                [TutorialGroups.Potions] =
                [
                    TutorialTypes.PotionSection,
                    TutorialTypes.PotionSelect,
                    TutorialTypes.PotionIngredient1,
                    TutorialTypes.PotionIngredient2,
                    TutorialTypes.PotionIngredient3,
                    TutorialTypes.PotionCraft,
                ],
                [TutorialGroups.PotionsRoulette] =
                [
                    TutorialTypes.PotionSection2,
                    TutorialTypes.PotionRoulette,
                    TutorialTypes.Wait,
                ],
                [TutorialGroups.Alchemy] =
                [
                    TutorialTypes.AlchemyIntro1,
                    TutorialTypes.Wait,
                    TutorialTypes.AlchemyIntro2,
                    TutorialTypes.AlchemyIngredient1,
                    TutorialTypes.AlchemyIngredient2,
                    TutorialTypes.AlchemyIngredient3,
                    TutorialTypes.AlchemyCraft,
                ],
                [TutorialGroups.EquipmentSwords] =
                [
                    TutorialTypes.EquipmentSection,
                    TutorialTypes.EquipmentWelcome,
                    TutorialTypes.EquipmentSwordBuy,
                    TutorialTypes.EquipmentSummary,
                ],
                [TutorialGroups.EquipmentRings] =
                [
                    TutorialTypes.EquipmentSection2,
                    TutorialTypes.EquipmentSectionRings,
                ],
                [TutorialGroups.DragonHelperBuy] = [TutorialTypes.DragonsButton, TutorialTypes.DragonHelperBuy],
                [TutorialGroups.UpgradesReminder] = [TutorialTypes.UpgradesReminder, TutorialTypes.TapDamageUpgrade],
                [TutorialGroups.Megaboss] =
                [
                    TutorialTypes.Megaboss1,
                    TutorialTypes.Wait,
                    TutorialTypes.Megaboss2,
                    TutorialTypes.Wait,
                    TutorialTypes.Megaboss3,
                    TutorialTypes.Wait,
                    TutorialTypes.Megaboss4,
                ],
                [TutorialGroups.FirstArtefactBuy] = [TutorialTypes.ArtefactButton, TutorialTypes.ArtefactBuy],
            };
    }
}
