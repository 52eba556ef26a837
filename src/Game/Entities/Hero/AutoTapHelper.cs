namespace Torvel;

/// <summary>The ghost sword. It floats ahead of the hero and strikes when the gameplay controller says so.</summary>
public sealed class AutoTapHelper : Striker
{
    private GhostSwordLook look = null!;
    private Material weaponSpriteMaterial = null!;

    public bool IsActive { get; private set; }

    protected override PlayerController.AnimatorStates RestingAnimation => PlayerController.AnimatorStates.Walk;

    public void Init()
    {
        ShowRestingAnimation();
        weaponSpriteMaterial = Root.HSVAdditiveMaterial.Copy();
        weaponSpriteMaterial.Saturation = 0;
        look.Weapon.Material = weaponSpriteMaterial;
    }

    public void SetActive(bool active) => Node.Active = IsActive = active;

    /// <summary>Strikes with the hero's damage, but without his bonuses for critical hits.</summary>
    public void Attack(PlayerController player, BossController boss, BossController megaBoss, bool playCriticalHitSound)
    {
        var blow = new Blow(
            player.GetActualDamage(PlayerController.RolledDamage, includingEquipment: true),
            Balance.BaseCriticalChance,
            Balance.BaseCriticalMultiplier,
            player.SpearModeIsActive,
            ByHero: false
        );
        Strike(blow, boss, megaBoss, playCriticalHitSound);
    }

    public void EnemyHitRebound(bool critical) => Rebound(critical);

    public void ChangeWeaponSprite(string spriteName)
    {
        // A new picture brings the normal material back.
        look.Weapon.Picture = spriteName;
        look.Weapon.Material = weaponSpriteMaterial;
    }

    protected override void OnCreated()
    {
        look = new GhostSwordLook(Node);
        Embody(look.Animator, look.Container, GhostSwordLook.ColliderSize);
        SetActive(false);
    }
}
