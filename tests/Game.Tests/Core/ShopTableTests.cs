/*
 * Checks the shop table that the running game has loaded against limits on its values. The
 * assertions run together, so one failure doesn't hide the rest, and each message starts with the
 * key to look for in the table.
 */
namespace Torvel.Tests;

/// <summary>The limits that content/Tables/README.md sets for the shop's table, beyond those that stop its loading.</summary>
public sealed class ShopTableTests : GameTestFixture
{
    [Test]
    public void The_shipped_table_keeps_its_limits()
    {
        var table = Root.Leanplum.MonetizationData;
        // Pairs packs and listings by position. 100 diamonds for 2 dollars make 50, and the next
        // pack must give more than that; an equal value fails.
        var diamondsForADollar = table.InAppProfitsList.Zip(
            ProductListing.All,
            (diamonds, listing) => (double)diamonds / listing.Dollars
        );

        Assert.Multiple(() =>
        {
            Assert.That(table.Version, Is.EqualTo(4), "v");
            Assert.That(diamondsForADollar, Is.Ordered.And.Unique, "i: each pack is a better bargain");
            Assert.That(table.FreeInAppProfit.Sign, Is.Positive, "f");
            Assert.That(table.DamageData.ShortDuration, Is.GreaterThan(TimeSpan.Zero), "dmgiap.sd");
            Assert.That(table.DamageData.LongDuration, Is.GreaterThan(table.DamageData.ShortDuration), "dmgiap.ld");
            Assert.That(table.DamageData.CommonDamageMultiplier, Is.GreaterThan(1), "dmgiap.mu");
        });
    }
}
