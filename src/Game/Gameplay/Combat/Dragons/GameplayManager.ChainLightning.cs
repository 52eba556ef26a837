namespace Torvel;

// The green dragon's lightning, which leaps on from monster to monster and weakens with each leap.
public sealed partial class GameplayManager
{
    private const int ChainLeaps = 5;
    private const float LongestLeap = 2;
    private const float LeapWeakening = 0.75f;

    private void GreenDragonLightning(DragonHelperController dragon)
    {
        var target = RushingBossWithin(BeyondHeroX, Screen.Right) ?? (EnemyController?)PickMonsterInView(BeyondHeroX);
        if (target == null)
            return;

        dragon.ShootRebound();
        var chain = new LightningChain(CalculateDragonDamage(UpgradeTypes.Dragon11));
        var mouth = new Vector2(0.45f * dragon.GetBounds().Extents.X, -0.12f);
        StartRoutine(ChainLightningCoroutine(chain, direction: 0, dragon, mouth, target, strength: 1));
        Root.ShakeCamera(ShakeSeconds, 0.5f);
        Sound.PlaySound(Sounds.LightningUse);
    }

    /// <summary>
    /// One strike. It goes on to the left at a direction of -1, to the right at 1, and both ways at 0.
    /// </summary>
    private IEnumerator<Wait> ChainLightningCoroutine(
        LightningChain chain,
        int direction,
        IGameEntity lightningSource,
        Vector2 sourceOffset,
        EnemyController target,
        float strength
    )
    {
        var damage = Utils.MultiplyBigIntegerByFloat(chain.Damage, strength);
        StartRoutine(LightningStrikeFXCoroutine(lightningSource, sourceOffset, target, LIGHTNING_DRAGON_LENGTH));
        HitEnemy(target, new Hit(damage, DamageTypes.DinoLightning) { Force = strength });
        yield return WAIT_FOR_INFREQUENT_UPDATE;

        if (target is not MonsterController monster || chain.Leaps >= ChainLeaps || damage.IsZero)
            yield break;
        if (direction <= 0 && monster.ActiveMonsterToTheLeft is { } left && JumpsBetween(left, monster, LongestLeap))
            Leap(left, -1);
        if (direction >= 0 && monster.ActiveMonsterToTheRight is { } right && JumpsBetween(monster, right, LongestLeap))
            Leap(right, 1);

        // The second branch starts from what the first has left of the strength.
        void Leap(MonsterController next, int way)
        {
            if (next.Node.X > Screen.Right)
                return;

            strength *= LeapWeakening;
            chain.Leaps++;
            StartRoutine(ChainLightningCoroutine(chain, way, target, default, next, strength));
        }
    }

    /// <summary>What the branches of one chain share.</summary>
    private sealed record LightningChain(BigInteger Damage)
    {
        public int Leaps { get; set; }
    }
}
