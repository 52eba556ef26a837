/*
 * Lets the player choose a number of stars and answer yes or no. LayOut builds five star buttons;
 * pressing one goes through OnStarClicked to SetRating, which stores the index and colours the
 * row. An answer raises OnClose with the index held at that moment. SetData lights all five again,
 * and belongs after LayOut, whose stars it colours.
 */
namespace Torvel;

/// <summary>Asks for one to five stars.</summary>
public sealed class UIRatingWindow : UIWindowBase
{
    private const int StarCount = 5;

    private readonly List<Button> stars = [];
    private int rating;

    /// <summary>Raised with true for yes, and the index of the last lit star: 4 is five stars.</summary>
    public event Action<bool, int>? OnClose;

    public void SetData() => SetRating(StarCount - 1);

    public void SetRating(int newRating)
    {
        // An index and not a count: 2 lights stars 0, 1 and 2, which makes three stars.
        rating = newRating;
        foreach (var (i, star) in stars.Index())
            star.Face.Color = i <= rating ? Color.White : Colors.Grey(0, alpha: 0.6f);
    }

    protected override void LayOut()
    {
        AddPanel(10.6f, 12.4f);
        AddTitle(Entries.RateAppMessage1.Text(), y: 5);
        AddHero();
        Container.AddText(Entries.RateAppMessage2, 40, y: -0.3f, wrap: 7.4f);
        for (var i = 0; i < StarCount; i++)
            stars.Add(AddStar(i));

        var answers = new AnswerButtons(Container, y: -4.4f);
        answers.Show(Entries.RateAppYes.Text(), Entries.RateAppNo.Text());
        answers.Answered += accepted => OnClose?.Invoke(accepted, rating);
    }

    private void AddHero()
    {
        Container.AddFlare(radius: 2.4f, y: 2.35f, z: 0.9f);
        var hero = Container.AddChild("Hero", y: 0.75f, z: -1);
        hero.Scale = new Vector2(1.25f);
        _ = new HeroLook(hero);
    }

    private Button AddStar(int index)
    {
        var place = Container.AddChild("StarPlace", Placing.Spread(index, StarCount, 1.85f), -2.05f);
        // The slot belongs to the place and not to the star, so it stays still when the star's
        // node pops.
        place.AddSprite("starSlot");
        var star = place.AddButton($"Star{index}", "star");
        star.Down += () => OnStarClicked(index);
        return star;
    }

    private void OnStarClicked(int index)
    {
        SetRating(index);
        stars[index].Node.Pop();
    }
}
