/*
 * Checks how a remotely delivered shop table and temporary offers change the products on sale, and
 * what a purchase and its receipt then carry. Start gives each test a new game whose analytics and
 * offers are played by the test; a table goes in through DeliverShopTable, an offer through Offer,
 * and the outcome is read from the static Root. End disposes that game, since the next test uses
 * the same static state.
 */
using static Torvel.BillingConstants;

namespace Torvel.Tests;

public class CatalogueTests
{
    /// <summary>
    /// Other tests swap pieces of this valid table by exact text match, so its spacing and quoting
    /// matter as much as its values.
    /// </summary>
    private const string Table = """
        {"v":4,"i":["100","600","3","4","5","6"],"f":"7","am":2,"ambi":5,
         "sp":{"d":"1","s":"2","c":3,"i":[1,2,3,4,5]},"mp":{"d":"50","s":"100","c":6000,"i":[8,6,4,3]},
         "dmgiap":{"sd":90,"ld":0.5,"mu":3}}
        """;

    private PlayedAnalytics analytics = null!;
    private PlayedOffers offers = null!;
    private TestGame game = null!;

    /// <summary>
    /// Looked up again at each read, so a table that is applied by replacing the whole object is
    /// noticed too.
    /// </summary>
    private static MonetizationData Values => Root.Leanplum.MonetizationData;

    [SetUp]
    public void Start()
    {
        (analytics, offers) = (new(), new());
        game = ServiceGame.With(services => services with { Analytics = analytics, Offers = offers });
    }

    [TearDown]
    public void End() => game.Dispose();

    [Test]
    public void Remote_values_reach_products_and_artefacts()
    {
        var artefact = Root.ArtefactsDataDictionary.Values.Last();
        // Read before delivery, because the same list must show this price doubled afterwards.
        var price = artefact.UpgradePriceList[^1];
        List<string> events = [];
        Root.OnInAppsChanged += () => events.Add("products");
        Root.OnArtefactsChanged += () => events.Add("artefacts");

        analytics.DeliverShopTable(Table);

        Assert.Multiple(() =>
        {
            Assert.That(events, Is.EqualTo(new[] { "products", "artefacts" }));
            Assert.That(Root.Product<InAppDiamondsPurchaseData>(IAPTypes.Diamonds01).BonusPercentage, Is.Zero);
            Assert.That(Root.Product<InAppDiamondsPurchaseData>(IAPTypes.Diamonds02).BonusPercentage, Is.EqualTo(140));
            // The table lists five amounts for this pack and only the first four arrive; a list of
            // three, as in the fault test, is refused.
            Assert.That(
                Root.Product<InAppPackPurchaseData>(IAPTypes.StarterPack).Ingredients.Values,
                Is.EqualTo(new[] { 1, 2, 3, 4 })
            );
            // The table's 0.5 is counted in days, hence 12 hours.
            Assert.That(
                Root.Product<InAppDamageMultiplierPurchaseData>(IAPTypes.DmgMultiplierWeek).Duration.TotalHours,
                Is.EqualTo(12)
            );
            Assert.That(Root.InternalPurchasesDictionary["video"].Profit, Is.EqualTo(new BigInteger(7)));
            Assert.That(artefact.UpgradePriceList[^1], Is.EqualTo(price * 2));
        });
    }

    /// <summary>
    /// The unchanged values are 1 and 16. Version 3.9 already reads the price factor but not the
    /// advert interval, so it is not rounded up to 4, and a version sent as text reads neither key.
    /// </summary>
    [TestCase("2", 1, 16)]
    [TestCase("3.9", 2, 16)]
    [TestCase("4", 2, 5)]
    [TestCase("\"4\"", 1, 16)]
    public void The_version_decides_which_keys_are_read(string version, float artefactPrices, int advertInterval)
    {
        analytics.DeliverShopTable(Table.Replace("\"v\":4", $"\"v\":{version}"));

        Assert.That(
            (Values.ArtefactsPriceMultiplier, Values.InterstitialAdsMegaBossInterval),
            Is.EqualTo((artefactPrices, advertInterval))
        );
    }

    [Test]
    public void A_table_with_any_fault_changes_nothing()
    {
        (string Right, string Wrong)[] faults =
        [
            ("\"v\":4,", ""),
            (",\"6\"]", "]"),
            ("\"f\":\"7\"", "\"f\":7"),
            ("\"600\"", "\"-600\""),
            ("[8,6,4,3]", "[8,6,4]"),
            ("\"am\":2", "\"am\":0"),
            ("\"ambi\":5", "\"ambi\":0.5"),
            ("\"ld\":0.5", "\"ld\":1e300"),
            ("\"ld\":0.5", "\"ld\":5e6"), // a time span, but beyond the last date
            ("\"sd\":90", "\"sd\":-5e9"),
            ("}}", "}"),
        ];
        var before = Values.ToString();

        // The faults share one game, so the values must still be untouched when the next one
        // arrives. A Right text that is missing from Table would deliver the valid table and fail
        // the comparison.
        foreach (var (right, wrong) in faults)
        {
            analytics.DeliverShopTable(Table.Replace(right, wrong));
            Assert.That(Values.ToString(), Is.EqualTo(before), $"{right} as {wrong}");
        }
    }

    [Test]
    public void An_offer_raises_a_pack_and_the_purchase_keeps_it_when_it_ends()
    {
        analytics.DeliverShopTable(Table);
        var pack = Root.Product<InAppPackPurchaseData>(IAPTypes.MegaPack);
        pack.SetActualMegaBossLevel(3);
        pack.SetTimesBought(1);
        pack.SetMiniCoinsReward(1000);
        // Level 3 counts as two increments above the first level, and one earlier purchase adds
        // its own.
        BigInteger skulls =
            100
            + 2 * Balance.StarterPackMegaPackMegabossSkullsIncrement
            + Balance.StarterPackMegaPackBoughtSkullsIncrement;
        // The division comes last because whole-number division drops the remainder.
        var coins = new BigInteger(1000) * Balance.ChestExchangeCoefficient * 6000 / Balance.TreasuresDefaultMax;

        // The purchase falls between offer and withdrawal: the bought product must keep 2 * 50 =
        // 100 diamonds while the pack on sale returns to 50.
        var offer = offers.Offer(pack.Type, countFactor: 2);
        Root.Billing.BuyProduct(pack.Type);
        offers.Withdraw(offer);

        var bought = (InAppPackPurchaseData)Root.Billing.TryToGetLastPurchasedProduct(pack.Type);
        Assert.That(
            new[] { bought.Diamonds, bought.Skulls, bought.Coins },
            Is.EqualTo(new[] { 100, 2 * skulls, 2 * coins })
        );
        Assert.That(new[] { pack.Diamonds, pack.Skulls, pack.Coins }, Is.EqualTo(new[] { 50, skulls, coins }));
        Assert.That(Root.Dov.SpecialOffersList, Is.Empty);
    }

    [Test]
    public void Offers_round_boosters_to_even_lower_prices_in_diamonds_and_pass_over_lasting_products()
    {
        analytics.DeliverShopTable(Table);
        var rain = Root.InternalPurchasesDictionary["coinRain"];

        // The table's factor 3 times 1.5 is 4.5, a tie that goes to the even 4 and not up to 5.
        offers.Offer(INAPPS_IDS[IAPTypes.DmgMultiplierHour], countFactor: 1.5f);
        offers.Offer("coinRain", countFactor: 2, priceFactor: 0.5f);
        // This third offer must be passed over, which is why only two are listed at the end.
        offers.Offer(INAPPS_IDS[IAPTypes.StarterPack], countFactor: 2);

        Assert.That(
            Root.Product<InAppDamageMultiplierPurchaseData>(IAPTypes.DmgMultiplierHour).Multiplier,
            Is.EqualTo(4)
        );
        Assert.That(
            (rain.Price, rain.Profit),
            Is.EqualTo((Balance.GoldenDragonSummonCost / 2, rain.ProfitWithoutOffer * 2))
        );
        Assert.That(Root.Dov.SpecialOffersList, Has.Count.EqualTo(2));
    }

    [Test]
    public void A_receipt_nests_its_layers_as_texts_and_bad_purchase_data_sends_none()
    {
        // An array is not accepted as purchase data, so this call leaves no receipt and the next
        // one supplies the only entry.
        Root.Dov.LogInAppPurchase("product", "7", "signed", "[]", 1, "USD");
        Root.Dov.LogInAppPurchase("product", "7", "signed", """{ "a": 1 }""", 1, "USD");

        // The purchase data is a text inside a payload that is itself a text, so its quotes are
        // escaped twice. Its spaces are gone as well.
        const string Receipt =
            """{"Store":"Played","TransactionID":"7","Payload":"{\"json\":\"{\\\"a\\\":1}\",\"signature\":\"signed\"}"}""";
        Assert.That(offers.Receipts, Is.EqualTo(new[] { Receipt }));
    }
}
