/*
 * Turns a predictor's numbers into what a row shows. The type picks a Kind, with its icon, texts
 * and sword properties; SetData then writes the damage, the markers and the price, in that order.
 * Damage, bonus and gain all pass through Shown, so poison is scaled alike in each. A touch on the
 * button leaves as OnBuyButtonClicked with the row's type; the row itself changes no level.
 */
using Property = Torvel.Constants.Gameplay.EquipmentAffectedPropertyTypes;

namespace Torvel;

/// <summary>The row of the hero or of a damage powerup: its level, its damage, and what the next purchase adds.</summary>
public sealed partial class UpgradeItem(UpgradeTypes associatedType) : BarRow
{
    /// <summary>Poison shows what one of its five bites deals.</summary>
    private const float PoisonShare = 0.2f;

    private static readonly Color BossDamageColor = Colors.Green;
    private static readonly Color BonusColor = Color.FromHex("FFA08C");

    /// <summary>
    /// Chosen at construction, so a dragon's type fails there and not at the first refresh. A null
    /// description means that SetData writes that line. Poison and fire list no property, so only a
    /// sword with a bonus on all damage shows its icon there.
    /// </summary>
    private readonly Kind kind = associatedType switch
    {
        UpgradeTypes.Hero => new(
            "sword_01",
            Entries.UpgNameTap,
            Entries.UpgDescTap,
            Property.HeroDamage,
            Property.TapDamagePercent
        ),
        UpgradeTypes.Cannon => new("sp_04", Entries.UpgNameCannon, null, Property.CannonDamage),
        UpgradeTypes.Snowball => new("sp_03", Entries.UpgNameSnow, Entries.UpgDescSnow, Property.SnowDamage),
        UpgradeTypes.Lightning => new(
            "sp_02",
            Entries.UpgNameLightning,
            Entries.UpgDescLightning,
            Property.LightningDamage
        ),
        UpgradeTypes.Poison => new("sp_06", Entries.UpgNamePoison, Entries.UpgDescPoison),
        UpgradeTypes.Fire => new("sp_07", Entries.UpgNameFire, Entries.UpgDescFire),
        _ => throw new ArgumentOutOfRangeException(
            nameof(associatedType),
            associatedType,
            "Dragons have their own rows."
        ),
    };

    /// <summary>Comes when the finger touches the button, which is touchable only while the purchase can be paid.</summary>
    public event Action<UpgradeTypes>? OnBuyButtonClicked;

    public UpgradeTypes AssociatedType { get; } = associatedType;
    public Button BuyButton => price.Button;

    private bool IsHero => AssociatedType == UpgradeTypes.Hero;

    /// <summary>
    /// Rewrites what can change and keeps nothing from the last call, so it may be repeated freely
    /// once the row is created.
    /// </summary>
    public void SetData(
        UpgradePredictor predictor,
        BigInteger equipmentBonusDamage,
        EquipmentData? equippedSword,
        bool spearIsActive,
        bool damagePotionIsActive,
        float cannonToBossDamageMultiplier
    )
    {
        var damage = predictor.GetDamageForCurrentLevel();
        nameAndLevelText.Text = $"{kind.Name.Text()}{predictor.GetVisualLevel()}";
        propertyText.Text = DescribeDamage(damage, equipmentBonusDamage);
        // The line for bosses counts the equipment's bonus in, while the damage line above it
        // shows the bonus apart.
        if (AssociatedType == UpgradeTypes.Cannon)
            descriptionText.Text = DescribeDamageToBosses(damage + equipmentBonusDamage, cannonToBossDamageMultiplier);

        // Without a bonus the sword's icon is hidden, even if a sword is equipped.
        ShowSword(equipmentBonusDamage.IsZero ? null : equippedSword);
        spearIcon.Visible = IsHero && spearIsActive;
        potionIcon.Visible = damagePotionIsActive;
        // Has to follow the damage text and the three visibilities, as it measures the one and
        // skips by the others.
        LineUpMarkers();
        ShowPrice(predictor);
    }

    public void PlayBuyFX() => BuyButton.PlayBuyFX();

    public Vector3 GetIconInitialCenterLocalPosition() => IconX * Vector3.UnitX;

    private static string DescribeDamageToBosses(BigInteger damage, float multiplier)
    {
        var amount = Root.WrapBigInteger(Utils.MultiplyBigIntegerByFloat(damage, multiplier));
        // A multiplier of about 1 or less adds nothing worth naming, so only the amount is shown.
        // With damage 200 and multiplier 2, the line names the factor 2 and the amount 400.
        if (multiplier - 1 <= 0.001f)
            return BossDamageColor.Code() + Entries.DMGToBoss.Text(amount);

        var factor = Entries.XToBoss.Text($"{multiplier:#.#}");
        return $"{Colors.Muted.Code()}{factor} {BossDamageColor.Code()}{Entries.UpgDMGTitle.Text()}{amount}";
    }

    private string DescribeDamage(BigInteger damage, BigInteger bonus)
    {
        // The hero's damage is a range from half to full, and the division drops the fraction: 25
        // with a bonus of 5 reads 12 - 25 (+5). The bonus is not halved.
        var least = IsHero ? $"{Shown(damage / 2)} - " : "";
        var extra = bonus.IsZero ? "" : $" {BonusColor.Code()}(+{Shown(bonus)})";
        return $"{Colors.Gain.Code()}{Entries.UpgDMGTitle.Text()}{least}{Shown(damage)}{extra}";
    }

    /// <summary>
    /// Only the display is scaled: poison of 500 is shown as 100, while the predictor's number
    /// stays whole.
    /// </summary>
    private string Shown(BigInteger damage) =>
        Root.WrapBigInteger(
            AssociatedType == UpgradeTypes.Poison ? Utils.MultiplyBigIntegerByFloat(damage, PoisonShare) : damage
        );

    private void ShowSword(EquipmentData? sword)
    {
        var effects = sword?.AffectedPropertiesDictionary;
        // No sword means no effects, so the icon is hidden. Otherwise one matching property is
        // enough: for the hero, either of the two listed or the bonus on all damage.
        swordIcon.Visible =
            effects != null
            && (effects.ContainsKey(Property.AllDamagePercent) || kind.RaisedBy.Any(effects.ContainsKey));
        // Visible implies that effects were found, so the sword can't be null here.
        if (swordIcon.Visible)
            EquipmentIcon.ShowSword(swordIcon, sword!.Picture, 1.4f * MarkerSize);
    }

    private void ShowPrice(UpgradePredictor predictor)
    {
        var isAvailable = predictor.GetIfTargetBuysAreAvailable();
        // Set before the early return below, so that a row with only a caption gets its state too.
        BuyButton.SetAvailable(isAvailable);
        if (predictor.GetIfWillReachMaxLevelOnBuy())
        {
            price.ShowCaption(Entries.UpgMAXLVL.Text());
            return;
        }

        // The gain covers the whole purchase, not one level: from 100 to 160 it is 60, which a
        // poison row shows as 12.
        var gain = predictor.GetDamageForTargetLevel() - predictor.GetDamageForCurrentLevel();
        price.ShowPrice(
            isAvailable ? "coin" : "coinUnavailable",
            Root.WrapBigInteger(predictor.GetTargetCostCoins()),
            isAvailable ? Colors.Gold : Color.White,
            Entries.UpgDMGBoost.Text(Shown(gain))
        );
    }

    /// <summary>A sword raises a kind by one of the listed properties, or by its bonus on all damage.</summary>
    private sealed record Kind(string Icon, Entries Name, Entries? Description, params Property[] RaisedBy);
}
