using System.Globalization;
using System.Text.RegularExpressions;

namespace Torvel.Tests;

/// <summary>Reads a row just after a purchase, and compares it with the health that a boss loses.</summary>
public sealed partial class DamageShownTests : FightFixture
{
    /// <summary>Percent that the short form of a number may leave out.</summary>
    private const double Rounding = 0.2;

    [TestCase(UpgradeTypes.Snowball, PowerupTypes.Snowball, 1)]
    [TestCase(UpgradeTypes.Lightning, PowerupTypes.Lightning, 1)]
    [TestCase(UpgradeTypes.Poison, PowerupTypes.Poison, 1)]
    [TestCase(UpgradeTypes.Fire, PowerupTypes.Fire, FIRE_IMMUNITY_INTERVAL)] // its row tells of a whole second
    public void A_powerup_deals_its_damage_and_its_bonus(UpgradeTypes kind, PowerupTypes powerup, float share)
    {
        var boss = MeetBoss(kind, powerup);
        var shown = BuyAndRead(kind, line: 0);

        Game.Press(Game.ButtonOf(powerup));

        Assert.That(shown, Has.Count.EqualTo(2));
        Assert.That(Losses(boss), Has.Some.EqualTo(shown.Sum() * share).Within(Rounding).Percent);
    }

    [Test]
    public void A_cannonball_deals_what_its_line_about_bosses_says()
    {
        var boss = MeetBoss(UpgradeTypes.Cannon, PowerupTypes.Cannon);
        var shown = BuyAndRead(UpgradeTypes.Cannon, line: 1)[^1];

        Assert.That(Losses(boss), Has.Some.EqualTo(shown).Within(Rounding).Percent);
    }

    [Test]
    public void A_tap_deals_a_damage_of_its_range_and_the_bonus()
    {
        var boss = MeetBoss(UpgradeTypes.Hero);
        var shown = BuyAndRead(UpgradeTypes.Hero, line: 0);
        var (least, most) = (shown[0] + shown[2], shown[1] + shown[2]);
        Game.RunUntil(() => boss.Node.X < 0);

        Game.Tap();

        var critical = (int)Hero.GetCriticalHitMultiplier();
        Assert.That((double)Lost(boss), Is.InRange(least, most).Or.InRange(least * critical, most * critical));
    }

    [GeneratedRegex(@"(?<!\^C[0-9A-F]{0,7})([\d.]+)(K?)")]
    private static partial Regex Number();

    /// <summary>The armor gives a bonus, and the damage is shown in thousands.</summary>
    private BossController MeetBoss(UpgradeTypes kind, params PowerupTypes[] powerups)
    {
        Start(
            save =>
            {
                (save.worldLevel, save.equippedArmorIndex) = (2, 1);
                save.artefactLevelsDictionary[ArtefactTypes.CannonDealsMoreDamageToBoss] = 5;
                save.upgradeLevelsDictionary[kind] = Balance.GetDamageList(kind).Count(damage => damage < 50_000) + 1;
                save.upgradeOffsetsDictionary[kind] = 0;
            },
            powerups
        );
        return Game.RushBoss(Fights.Tough);
    }

    /// <summary>The numbers in a line below the row's name.</summary>
    private List<double> BuyAndRead(UpgradeTypes kind, int line)
    {
        var bar = Game.Find<UIUpgradesBar>();
        var row = bar.UpgradeItemsDictionary[kind];
        Game.PressAndWait(Game.FindNode("UpgradesButton"), seconds: 0.3f);
        Game.Press(row.BuyButton);
        var text = row.Node.FindAll<TextMesh>().ElementAt(1 + line).Text;
        Game.PressAndWait(bar.CloseButton, seconds: 0.3f);
        return [.. Number().Matches(text).Select(Amount)];

        static double Amount(Match number) =>
            double.Parse(number.Groups[1].Value, CultureInfo.InvariantCulture)
            * (number.Groups[2].Length > 0 ? 1000 : 1);
    }

    /// <summary>What he has lost so far, and what he loses in each frame of the next seconds.</summary>
    private HashSet<double> Losses(BossController boss)
    {
        HashSet<double> losses = [];
        for (var frame = 0; frame < 300; frame++)
        {
            losses.Add((double)Lost(boss));
            boss.Health = Fights.Tough;
            Game.Step();
        }
        return losses;
    }
}
