/*
 * Shows one value as a sum of the hero's own part, the worn item's bonus and the rest. OnCreated
 * makes the icon and the two texts, which ShowItem and SetStaticData fill later, independently of
 * each other. The caller supplies the total, so only the split into terms is worked out here.
 */
namespace Torvel;

/// <summary>A line on the stall's front: one of the hero's values, and what it is made of.</summary>
public sealed class EquipmentPerkItem : Component
{
    private const float IconSize = 0.72f;

    private Sprite iconSprite = null!;
    private TextMesh nameText = null!;
    private TextMesh valueText = null!;

    public void ShowItem(EquipmentData item) => EquipmentIcon.Show(iconSprite, item, IconSize);

    public void SetStaticData(
        EquipmentInfoPropertyTypes type,
        BigInteger originalValue,
        BigInteger bonusValue,
        BigInteger totalValue
    )
    {
        // An original 200 with a bonus of 50 and a total of 330 gives 100 from the item and a rest
        // of 30, shown as 200 + 50% + 30 = 330. The multiplier uses neither bonus nor total.
        var (name, value) = type switch
        {
            EquipmentInfoPropertyTypes.TapDamagePercent => (
                Entries.EqTapDamage,
                Sum(Utils.MultiplyBigIntegerByFloat(originalValue, (float)bonusValue / 100), unit: "")
            ),
            EquipmentInfoPropertyTypes.CriticalChance => (Entries.EqCriticalChance, Sum(bonusValue, unit: "%")),
            _ => (Entries.EqCriticalMultiplier, $"x{originalValue}"),
        };
        (nameText.Text, valueText.Text) = (name.Text(), value);

        // What armor, dragons, artefacts and potions add is a term of its own.
        string Sum(BigInteger fromItem, string unit)
        {
            var rest = totalValue - originalValue - fromItem;
            var item = Colors.Green.Paint($"{Root.WrapBigInteger(bonusValue)}%");
            // A rest of zero or less gets no term.
            var others = rest > 0 ? $" + {Colors.Diamond.Paint(Root.WrapBigInteger(rest) + unit)}" : "";
            return $"{Root.WrapBigInteger(originalValue)}{unit} + {item}{others} = {Root.WrapBigInteger(totalValue)}{unit}";
        }
    }

    protected override void OnCreated()
    {
        Node.AddSliced("recess", 12.2f, 0.88f, z: 1);
        // Stays the picture of a line for which ShowItem is not called.
        iconSprite = Node.AddChild("Icon", x: -5.5f).AddSprite("crit");
        iconSprite.FitInto(IconSize);
        nameText = Node.AddText("", Root.GlobalFonts.Legible(36), x: -4.85f, anchor: Anchor.MiddleLeft, maxWidth: 4);
        valueText = Node.AddText("", 40, x: 5.8f, anchor: Anchor.MiddleRight, maxWidth: 6.4f);
    }
}
