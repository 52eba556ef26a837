namespace Torvel.Tests;

/// <summary>The two bars of the play screen, with nobody to fill them but the test.</summary>
public abstract class BarFixture : GuiFixture
{
    protected UITopBar Top { get; private set; } = null!;
    protected UIGameplayBar Bottom { get; private set; } = null!;

    [SetUp]
    public void BuildBars()
    {
        var cave = Gui.Node.AddTiled("board", Screen.Width, 1.43f, y: -0.18f, anchor: Anchor.UpperCenter);
        Top = Gui.Node.AddPart(new UITopBar(cave), z: Depths.TopBar);
        Bottom = Gui.Node.AddPart(new UIGameplayBar(cave), z: Depths.BottomBars);
        Game.Step();
    }

    protected int Count(string picture) => Game.Pictures.Count(shown => shown == picture);
}
