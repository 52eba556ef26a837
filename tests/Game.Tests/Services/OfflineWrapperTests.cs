/*
 * Calls the offline billing, advert, analytics, social and cloud wrappers directly and collects
 * their answers in local lists. No frame is run between a call and its check, so an answer that
 * came later would be missed and fail the test. The tests share the one game started by the
 * fixture, and each creates its own wrappers.
 */
using static Torvel.AdsConstants;

namespace Torvel.Tests;

/// <summary>The game waits for the answers of its wrappers, so the offline ones must give them at once.</summary>
public sealed class OfflineWrapperTests : GameTestFixture
{
    [Test]
    public void Nothing_is_bought_or_restored()
    {
        var billing = Root.Node.Add(new BillingFakeWrapper());
        var id = BillingConstants.INAPPS_IDS[BillingConstants.IAPTypes.StarterPack];
        List<(string?, string?)> answers = [];
        billing.OnProductBuyCompleted += (product, error) => answers.Add((product, error));
        billing.OnProductsRestoreCompleted += (products, error, _) => answers.Add((products.FirstOrDefault(), error));

        billing.BuyProduct(id);
        billing.RestorePurchases();

        // A restore that yields an empty product list becomes null through FirstOrDefault, so both
        // calls leave the same pair.
        Assert.That(answers, Has.Count.EqualTo(2).And.All.EqualTo(((string?)null, "@ER#gen")));
        Assert.That(billing.TryToGetLastPurchasedProduct(id), Is.SameAs(Root.InAppsDictionary[id]));
    }

    [Test]
    public void A_video_pays_inside_the_call_while_one_is_at_hand()
    {
        var ads = Root.Node.Add(new AdsFakeWrapper());
        List<EEvents> events = [];
        ads.OnEvent += events.Add;
        ads.Init();

        Assert.That(ads.ShowRewardedVideo());
        ads.ToggleAvailability();
        // With availability toggled off the call must return false and raise nothing, which is why
        // the list below holds the events of one video.
        Assert.That(ads.ShowRewardedVideo(), Is.False);

        // The order counts: the reward comes after the video has closed.
        Assert.That(events, Is.EqualTo([EEvents.Opened, EEvents.Closed, EEvents.Reward]));
    }

    [Test]
    public void Every_start_is_answered_and_leaves_the_built_in_values()
    {
        var analytics = Root.Node.Add(new LeanplumFakeWrapper(Root.Settings));
        var social = Root.Node.Add(new FBFakeWrapper());
        var cloud = new CloudFakeWrapper();
        List<string> answers = [];
        analytics.OnStarted += success => answers.Add($"analytics {success}");
        social.OnInitCompleted += () => answers.Add("social");
        cloud.OnInitCompleted += success => answers.Add($"cloud {success}");

        analytics.Init();
        social.Init();
        cloud.Init();
        social.Share(success => answers.Add($"share {success}"), totalRating: 5);

        Assert.That(answers, Is.EqualTo(["analytics False", "social", "cloud False", "share False"]));
        // Compared as text with the values the running game uses, since a failed start must leave
        // the tables filled.
        Assert.That(analytics.MonetizationData.ToString(), Is.EqualTo(Root.Leanplum.MonetizationData.ToString()));
        Assert.That(social.FriendsDictionary.Keys, Is.EqualTo(["-1"]));
    }
}
