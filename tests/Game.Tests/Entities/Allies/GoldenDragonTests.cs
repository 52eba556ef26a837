/*
 * Tests the golden dragon's flight over the screen and the choice of its reward. BuildDragon
 * leaves a hidden dragon before each test. The flight tests start a rush and drive CustomUpdate
 * through simulated seconds. The reward tests go through Catch, which shares the firstVideoOffered
 * field with the dragon, so the order of catches within a test matters.
 */
namespace Torvel.Tests;

public sealed class GoldenDragonTests : StageFixture
{
    private CoinGhostController dragon = null!;
    private bool firstVideoOffered;

    [SetUp]
    public void BuildDragon()
    {
        // With the first video already offered, a catch gives what its code says; otherwise the
        // first possible one would turn into coins after a video.
        firstVideoOffered = true;
        dragon = CoinGhostController.Create(Stage);
        dragon.Init();
        dragon.Hide();
    }

    [Test]
    public void It_crosses_the_screen_in_ten_seconds_and_waits_for_a_tutorial()
    {
        var contacts = 0;
        dragon.OnContacted += () => contacts++;
        // The dragon waits with its touch box wholly outside the screen, so it can't be pressed
        // before the rush.
        Assert.That(dragon.GetTransform().Get<TouchBox>()!.WorldBounds.Overlaps(Screen), Is.False);
        dragon.StartRush();
        Run(5, dragon.CustomUpdate);

        dragon.IsPausedByTutorial = true;
        // The 6 s of pause exceed the 5 s still to fly, so a pause that didn't hold would end the
        // flight here. A press still counts as a contact meanwhile.
        Run(6, dragon.CustomUpdate);
        Game.Press(dragon.GetTransform());
        dragon.IsPausedByTutorial = false;
        // 5 + 4.9 = 9.9 s of flight: the dragon is past the left edge. The last 0.2 s carry it
        // over the 10 s and end the rush.
        Run(4.9f, dragon.CustomUpdate);
        Assert.That(dragon.GetTransform().X, Is.LessThan(Screen.X));
        Run(0.2f, dragon.CustomUpdate);
        Assert.That((dragon.RushingNow, contacts), Is.EqualTo((false, 1)));
    }

    [Test]
    public void Hiding_ends_the_pause_so_that_the_next_flight_moves()
    {
        dragon.IsPausedByTutorial = true;
        dragon.Hide();
        dragon.StartRush();
        Run(5, dragon.CustomUpdate);
        // The flight goes from right to left, so a dragon left of the right edge has moved.
        Assert.That(dragon.GetTransform().X, Is.LessThan(Screen.Right));
    }

    [TestCase("c", true, "Coins")]
    [TestCase("d", false, "Diamonds")]
    [TestCase("vc", true, "Coins after a video")]
    [TestCase("vc", false, "Coins")]
    [TestCase("r", true, "RefillCooldowns")]
    [TestCase("r", false, "Coins")]
    [TestCase("p", true, "MiniPotion")]
    [TestCase("p", false, "Coins")]
    public void What_cannot_be_given_becomes_coins(string code, bool allIsPossible, string reward) =>
        Assert.That(Catch(code, allIsPossible), Is.EqualTo(reward));

    [Test]
    public void The_first_catch_that_may_offer_a_video_does()
    {
        firstVideoOffered = false;
        // The elements are evaluated in order. The first catch can't offer a video and leaves the
        // flag alone, the second replaces the diamonds and sets it, and the third is normal again.
        string[] rewards = [Catch("d", false), Catch("d", true), Catch("d", true)];
        Assert.That(rewards, Is.EqualTo(new[] { "Diamonds", "Coins after a video", "Diamonds" }));
    }

    [Test]
    public void With_every_other_potion_running_it_gives_coins_and_not_the_boss_potion()
    {
        // Leaves the boss potion as the one that isn't running, so coins show that it is never
        // picked as a way out.
        var running = Root
            .PotionsDataList.Select(potion => potion.Type)
            .Where(type => type != PotionTypes.BounceBackBossFor1Minute);
        Assert.That(Catch("p", true, [.. running]), Is.EqualTo("Coins"));
        // A monster is worth 0 here, yet the reward is still one coin.
        Assert.That(((CoinGhostRewardCurrency)dragon.Reward!).CurrencyAmount.IsOne);
    }

    /// <summary>A catch in the second round of the balance's list, when a monster is worth nothing.</summary>
    private string Catch(string code, bool possible, params PotionTypes[] running)
    {
        var codes = Balance.CoinGhostRewardsList.ToList();
        // Contacts count from 1 and the list repeats: with 6 codes, the one at index 2 comes up at
        // contact 6 + 2 + 1 = 9. The code must be in the list.
        var contact = codes.Count + codes.IndexOf(code) + 1;
        dragon.SetNewRandomReward(
            0,
            possible,
            contact,
            possible,
            Root.PotionsDataList.Count,
            running,
            possible,
            possible,
            ref firstVideoOffered
        );
        return dragon.Reward is CoinGhostRewardCurrency currency
            ? currency.CurrencyType + (currency.UseVideo ? " after a video" : "")
            : dragon.Reward!.Type.ToString();
    }
}
