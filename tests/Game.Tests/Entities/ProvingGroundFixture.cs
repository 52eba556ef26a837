namespace Torvel.Tests;

/// <summary>One game for the class, and an empty battlefield for each test.</summary>
public abstract class ProvingGroundFixture
{
    protected TestGame Game { get; private set; } = null!;

    protected ProvingGround Field { get; private set; } = null!;

    [OneTimeSetUp]
    public void StartGame() => Game = TestGame.Start();

    [OneTimeTearDown]
    public void StopGame() => Game.Dispose();

    [SetUp]
    public void LayOutField() => Field = ProvingGround.In(Game);

    [TearDown]
    public void ClearField()
    {
        Time.Scale = 1;
        Field.Node.Destroy();
    }

    /// <summary>A wide box in the horse's place, below the road.</summary>
    protected void AddHorse()
    {
        var horse = Field.Node.AddChild("Horse", y: -5);
        (horse.Layer, horse.Tag) = (Constants.Layers.HORSE, Constants.Tags.TREASURE_HORSE);
        horse.Add(new HitBox { Size = new Vector2(40, 1.2f) });
    }
}
