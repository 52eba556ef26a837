namespace Torvel;

/// <summary>The hero behind the stall's counter, and on its front what his equipment does for him.</summary>
/// <param name="gameplay">Knows the hero's values.</param>
/// <param name="stall">The stall's pictures.</param>
/// <param name="floorY">The lower edge of the counter's front.</param>
public sealed partial class EquipmentSectionPanels(IGameplayManager gameplay, SpriteCollection stall, float floorY)
    : Component
{
    private const string RestClip = "Idle";
    private const string ShowOffClip = "NewSword";

    /// <summary>How far hero and ring stand from the middle while both are shown.</summary>
    private const float PairX = 1.45f;

    public void SetRingEnabled(bool isEnabled)
    {
        ringStand.Active = isEnabled;
        heroStand.LocalX = isEnabled ? -PairX : 0;
    }

    /// <summary>Dresses the hero and ends what the last visit left running.</summary>
    public void PreActivate(EquipmentData sword, EquipmentData ring, ArmorData armor)
    {
        hero.Animator.Play(RestClip);
        SetPlayerAppearanceWithEquipment(sword);
        SetPlayerAppearanceWithEquipment(ring);
        hero.Dress(armor.SpriteType);
        Tweens.Complete(aura);
    }

    public void SetStaticData(EquipmentData equippedData, bool newPurchase)
    {
        nameText.Text = equippedData.NameData.GetName();
        foreach (var (type, line) in perkItems)
        {
            gameplay.GetEquipmentPropertyInfo(type, out var original, out var bonus, out var total);
            line.SetStaticData(type, original, bonus, total);
        }
        if (newPurchase)
            ShowOff(equippedData.Type);
        SetPlayerAppearanceWithEquipment(equippedData);
    }

    private void SetPlayerAppearanceWithEquipment(EquipmentData data)
    {
        if (data.Type == EquipmentTypes.Swords)
        {
            hero.Weapon.Picture = data.Picture;
            perkItems[EquipmentInfoPropertyTypes.TapDamagePercent].ShowItem(data);
        }
        else
        {
            ringSprite.Show(data.Picture);
            perkItems[EquipmentInfoPropertyTypes.CriticalChance].ShowItem(data);
        }
    }

    private void ShowOff(EquipmentTypes bought)
    {
        hero.Animator.Play(ShowOffClip);
        Tweens.Kill(aura);
        aura.Visible = true;
        aura.Node.LocalX = (bought == EquipmentTypes.Rings ? ringStand : heroStand).LocalX;
        aura.Node.Scale = new Vector2(50);
        Tweens
            .Scale(aura.Node, Vector2.Zero, 0.5f)
            .Eased(Ease.OutCubic)
            .Named(aura)
            .Completed(() => aura.Visible = false);
    }

    private void HandlePlayerAnimationOnAnimationFinished(Animator animator, string clip)
    {
        if (clip == ShowOffClip)
            animator.Play(RestClip);
    }
}
