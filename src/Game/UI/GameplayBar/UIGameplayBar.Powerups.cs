/*
 * Decides which powerup buttons show, in which row and with what description. InitPowerupButtons
 * empties the rows and fills them again from the unlock schedule, while a single unlock goes
 * straight to UnlockPowerupButton. Both read the cannon's multiplier from a shared field, so its
 * text is right whether the multiplier or the unlock comes first.
 */
namespace Torvel;

// The powerups stand in two rows in the order of their unlocking, with the rapid slash alone above them.
public sealed partial class UIGameplayBar
{
    private const int SpearTapDamage = 2;

    private readonly OrderedDictionary<PowerupTypes, CooldownButton> powerupButtons = [];
    private PowerupRow rapidSlashRow = null!;
    private PowerupRow topRow = null!;
    private PowerupRow bottomRow = null!;
    private DemoTutorialWithText tapTutorial = null!;
    private float cannonToBossDamageMultiplierDisplayed = 1;

    public IReadOnlyDictionary<PowerupTypes, CooldownButton> PowerupButtonsDictionary => powerupButtons;

    /// <summary>Shows and places the unlocked buttons, and hides all others.</summary>
    public void InitPowerupButtons(IEnumerable<PowerupTypes> unlockedPowerupsList)
    {
        foreach (var (type, button) in powerupButtons)
        {
            button.Visible = false;
            // Rows are cleared once per type, so this loop must end before any button is added, or
            // a later pass would empty a row already filled.
            RowOf(type).Clear();
        }

        // Intersect keeps the schedule's order and drops duplicates: schedule Spear, Cannon, Bow
        // with unlocked Bow, Spear gives Spear, Bow. Unlockables that are no powerups convert to
        // null and fall out at OfType, and a powerup missing from the schedule stays hidden.
        var schedule = Balance.AllPowerupsUnlockOrderList.Select(ConvertUnlockableToPowerup).OfType<PowerupTypes>();
        foreach (var type in schedule.Intersect(unlockedPowerupsList))
            UnlockPowerupButton(type);
    }

    /// <summary>The cannon has a description only while it does more damage to bosses.</summary>
    public void SetCannonToBossDamageMultiplier(float cannonToBossDamageMultiplier)
    {
        // Stored before DescriptionOf reads it below.
        cannonToBossDamageMultiplierDisplayed = cannonToBossDamageMultiplier;
        var cannon = powerupButtons[PowerupTypes.Cannon];
        cannon.EnableDescriptionScroll = Utils.CompareFloatApprox(cannonToBossDamageMultiplier, 1, 0.001f) > 0;
        cannon.SetDescriptionText(DescriptionOf(PowerupTypes.Cannon));
    }

    /// <summary>The button swells in front of its neighbours and comes back.</summary>
    public void ScaleUpPowerupButtonAfterRefilling(PowerupTypes type)
    {
        const float seconds = 0.2f;
        var button = powerupButtons[type].Node;
        // The depth goes back only when the shrinking ends, so the button stays in front for the
        // full 0.4 seconds.
        button.LocalZ = PowerupDepth - 1;
        button
            .ScaleTo(2, seconds)
            .Completed(() =>
                button.ScaleTo(1, seconds).Eased(Ease.InQuad).Completed(() => button.LocalZ = PowerupDepth)
            );
    }

    public void SetTapTutorialEnabled(bool enableTutorial, bool force)
    {
        var spot = topRow.Y * Vector3.UnitY;
        if (enableTutorial)
            tapTutorial.Show(spot, 45, Entries.TutorialTapOnScreen.Text(), spot + Vector3.UnitY, force);
        else
            tapTutorial.Hide(force);
    }

    /// <summary>
    /// BuildPowerups also picks the description width by this test, so moving a type to another row
    /// changes both.
    /// </summary>
    private static bool IsInTopRow(PowerupTypes type) =>
        type is PowerupTypes.Snowball or PowerupTypes.Cannon or PowerupTypes.Freeze;

    private PowerupRow RowOf(PowerupTypes type) =>
        type == PowerupTypes.RapidSlash ? rapidSlashRow
        : IsInTopRow(type) ? topRow
        : bottomRow;

    /// <summary>
    /// Also runs when the flare lands on a button that already waits locked in its row; Add then
    /// returns at once and leaves its place alone.
    /// </summary>
    private void UnlockPowerupButton(PowerupTypes type)
    {
        var button = powerupButtons[type];
        button.Visible = button.IsUnlocked = true;
        button.SetDescriptionText(DescriptionOf(type));
        RowOf(type).Add(button, animated: false);
    }

    private string DescriptionOf(PowerupTypes type) =>
        type switch
        {
            PowerupTypes.Spear => Entries.XBaseDamage.Text(SpearTapDamage),
            PowerupTypes.Bow => Entries.XTapDamage.Text(Balance.ArrowDamageMultiplier),
            PowerupTypes.Snowball or PowerupTypes.Freeze => Entries.BossOnly.Text(),
            PowerupTypes.Cannon => Entries.XToBoss.Text($"{cannonToBossDamageMultiplierDisplayed:#.#}"),
            _ => "",
        };
}
