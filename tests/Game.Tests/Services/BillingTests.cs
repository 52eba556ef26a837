/*
 * Covers buying, restoring and pricing against three kinds of store: none at all, the sandbox that
 * asks by a card, and PlayedStore, whose answers the test gives itself. Purchases and Restore
 * subscribe to the billing events and turn them into plain values that can be compared. A purchase
 * is reported with an id, an error or both, so the tests look at the pair.
 */
using static Torvel.BillingConstants;

namespace Torvel.Tests;

public class BillingTests
{
    /// <summary>
    /// Positions of the buttons on the sandbox's card.
    /// </summary>
    private const int Yes = 0;
    private const int No = 1;

    private static string Diamonds => INAPPS_IDS[IAPTypes.Diamonds02];
    private static string Permanent => INAPPS_IDS[IAPTypes.Permanent3x];

    /// <summary>
    /// The list is returned at once and fills as reports arrive, so this must be called before the
    /// purchase it should record.
    /// </summary>
    private static List<(string? Id, string? Error)> Purchases()
    {
        List<(string?, string?)> reports = [];
        Root.Billing.OnProductBuyCompleted += (id, error) => reports.Add((id, error));
        return reports;
    }

    /// <summary>
    /// The answer runs after the request because a played store replies only when told to; the
    /// other stores need none. The ids are joined into one string so that the result compares by
    /// value. If no report came, both parts would be null.
    /// </summary>
    private static (string Ids, string? Error) Restore(Action? answer = null)
    {
        (string, string?) report = default;
        Root.Billing.OnProductsRestoreCompleted += (ids, error, _) => report = (string.Join(" ", ids), error);
        Root.Billing.RestorePurchases();
        answer?.Invoke();
        return report;
    }

    [Test]
    public void Without_a_store_everything_fails_at_once_at_the_default_prices()
    {
        using var game = TestGame.Start();
        var purchases = Purchases();

        Root.Billing.BuyProduct(Diamonds);

        Assert.That(purchases, Is.EqualTo(new (string?, string?)[] { (null, "@ER#gen") }));
        Assert.That(Restore(), Is.EqualTo(("", "@ER#gen")));
        // Prices can be shown even without a store, from the values built into the game.
        Assert.That(Root.InAppsDictionary[Diamonds].PriceString, Is.EqualTo("$4.99"));
    }

    [Test]
    public void The_sandbox_asks_and_keeps_what_is_bought_once()
    {
        using var game = ServiceGame.WithSettings(settings => settings with { SandboxStore = true });
        var purchases = Purchases();

        // The permanent item is refused once and then bought, while diamonds are bought twice,
        // which must work as they are used up.
        foreach (var (id, button) in new[] { (Permanent, No), (Permanent, Yes), (Diamonds, Yes), (Diamonds, Yes) })
        {
            Root.Billing.BuyProduct(id);
            game.AnswerCard(button);
        }
        // No card is answered here: buying a permanent item again has to fail before the store
        // asks.
        Root.Billing.BuyProduct(Permanent);

        (string?, string?)[] expected =
        [
            (Permanent, "iaper: transaction state is not purchased, instead - FAILED"),
            (Permanent, null),
            (Diamonds, null),
            (Diamonds, null),
            (null, "@ER#reo"),
        ];
        Assert.That(purchases, Is.EqualTo(expected));
        game.Restart();
        // Only the permanent item comes back after the restart, although diamonds were bought as
        // well.
        Assert.That(Restore(), Is.EqualTo((Permanent, (string?)null)));
    }

    /// <summary>
    /// A purchase needs the state PURCHASED and a successful check; a restore needs RESTORED and a
    /// successful check. So the second case fails as a purchase and yet restores.
    /// </summary>
    [TestCase(TransactionState.REFUNDED, VerificationState.SUCCESS, "not purchased, instead - REFUNDED", false)]
    [TestCase(TransactionState.RESTORED, VerificationState.SUCCESS, "not purchased, instead - RESTORED", true)]
    [TestCase(TransactionState.PURCHASED, VerificationState.NOT_CHECKED, "not success, instead - NOT_CHECKED", false)]
    [TestCase(TransactionState.RESTORED, VerificationState.FAILED, "not purchased, instead - RESTORED", false)]
    public void Only_verified_transactions_count(
        TransactionState state,
        VerificationState check,
        string error,
        bool restores
    )
    {
        var store = new PlayedStore();
        using var game = ServiceGame.With(services => services with { Store = store });
        var purchases = Purchases();
        var transaction = new StoreTransaction(Permanent, state, check);
        // An id the game does not know must be passed over, even though its state and check are in
        // order.
        var foreign = new StoreTransaction("unknown", TransactionState.RESTORED, VerificationState.SUCCESS);

        Root.Billing.BuyProduct(Permanent);
        store.EndPurchase(transaction);

        Assert.That(purchases.Single().Error, Does.EndWith(error));
        Assert.That(
            Restore(() => store.EndRestore([foreign, transaction])),
            Is.EqualTo(restores ? (Permanent, null) : ("", "transactions empty on restore"))
        );
    }

    [Test]
    public void A_failed_product_list_is_asked_for_again_on_resume()
    {
        var store = new PlayedStore { ListingError = "" };
        using var game = ServiceGame.With(services => services with { Store = store });
        // The same record is read before and after the resume, so the new prices have to be
        // written into it.
        var record = Root.InAppsDictionary[Diamonds];
        Assert.That((Root.Billing.InAppsFetched, record.PriceString), Is.EqualTo((false, "$4.99")));

        store.ListingError = null;
        game.Minimise(TimeSpan.FromSeconds(1));

        // The store's price replaces the default one, but the built-in dollar price stays at 4.99.
        Assert.That((record.Price, record.PriceString, record.USDPriceHardcoded), Is.EqualTo((2.5, "2,50 EUR", 4.99)));
    }
}
