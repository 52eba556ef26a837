/*
 * Runs the ghost sword on two clocks: an expiry time that ends its stay and a countdown to its
 * next strike. ActivateGhostSword starts both, StepGhostSword counts down and attacks, and
 * UpdateGhostSword puts the sword away once the expiry has passed. Its strikes come back through
 * HandlePlayerOnAttack, as the hero's do. Only the expiry is saved, so SetUpGhostSword has to
 * follow LoadGhostSword to bring the sword back.
 */
namespace Torvel;

// The ghost sword, which an artefact or a video summons to strike beside the hero for a while.
public sealed partial class GameplayManager
{
    /// <summary>
    /// A UTC time rather than a remainder, so the stay also runs down while the game is closed.
    /// </summary>
    private DateTime autoTapHelperExpireDate;

    /// <summary>Seconds until the ghost sword's next strike.</summary>
    private float autoAttackHelperAttackInterval;

    private float GhostSwordAttackInterval =>
        GetGhostSwordAttackInterval(ArtefactLevel(ArtefactTypes.AutoAttackHelperMultiplier));

    private bool GhostSwordIsSummoned =>
        HasArtefact(ArtefactTypes.AutoAttackHelperMultiplier) && Time.UtcNow < autoTapHelperExpireDate;

    private void LoadGhostSword(SaveContainer save) => autoTapHelperExpireDate = save.autoTapHelperExpireDate;

    private void StoreGhostSword(SaveContainer save) => save.autoTapHelperExpireDate = autoTapHelperExpireDate;

    private void SetUpGhostSword()
    {
        player.AutoAttackHelper.SetActive(GhostSwordIsSummoned);
        autoAttackHelperAttackInterval = GhostSwordAttackInterval;
    }

    private TimeSpan GetGhostSwordStay()
    {
        var bonus = GetGhostSwordSummonDurationBonusPercentage(ArtefactLevel(ArtefactTypes.GhostSwordSummonDuration));
        // The bonus stretches only the minutes; the dragons' seconds are added unscaled. With 10
        // minutes, a bonus of 0.5 and 30 seconds, the stay is 15 minutes 30 seconds.
        return TimeSpan.FromMinutes(GHOST_SWORD_DURATION_MINUTES * (1 + bonus))
            + TimeSpan.FromSeconds(dragonBoosterHelper.GetGhostSwordSecondsBonus());
    }

    /// <summary>Its time starts anew; what was left isn't added.</summary>
    private void ActivateGhostSword()
    {
        autoTapHelperExpireDate = Time.UtcNow + GetGhostSwordStay();
        autoAttackHelperAttackInterval = GhostSwordAttackInterval;
        ShowGhostSwordButton();
        // GhostSwordIsSummoned reads the expiry, so it must be set before this. Without the
        // artefact the sword stays inactive.
        player.AutoAttackHelper.SetActive(GhostSwordIsSummoned);
        player.AutoAttackHelper.NearestMonster = player.NearestMonster;
        Track("ghostSwordActivated");
    }

    private void UpdateGhostSword()
    {
        if (!player.AutoAttackHelper.IsActive)
            return;

        ShowGhostSwordButton();
        if (Time.UtcNow >= autoTapHelperExpireDate)
            player.AutoAttackHelper.SetActive(false);
    }

    private void StepGhostSword()
    {
        if (!player.AutoAttackHelper.IsActive)
            return;

        autoAttackHelperAttackInterval -= Time.Delta;
        if (autoAttackHelperAttackInterval > 0)
            return;

        // Done before the attack, so that the sword doesn't strike at a monster it has already
        // passed.
        SkipMonstersBehindGhostSword();

        // Added, not set: a strike comes up to a frame late, and the next one makes up for that.
        autoAttackHelperAttackInterval += AttacksRapidly
            ? MathF.Min(GhostSwordAttackInterval, INFREQUENT_UPDATE_STEP)
            : GhostSwordAttackInterval;
        player.AutoAttackHelper.Attack(player, boss, megaBoss, playCriticalHitSound: false);
    }

    /// <summary>
    /// Walks to the right until a monster is no more than half its width behind the sword, or none
    /// is left. A monster 2 wide is skipped once its distance is below -1.
    /// </summary>
    private void SkipMonstersBehindGhostSword()
    {
        var sword = player.AutoAttackHelper;
        while (
            sword.NearestMonster is { } monster
            && sword.GetDistanceToMonster(monster) < -monster.GetCollider().Size.X / 2
        )
            sword.NearestMonster = monster.ActiveMonsterToTheRight;
    }
}
