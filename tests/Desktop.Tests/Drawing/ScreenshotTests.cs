/*
 * Opens each scene that SceneVisits offers, draws one frame in software and judges it by its
 * colours alone, without a stored picture to compare with.
 */
namespace Torvel.Desktop.Tests;

/// <summary>The real game with its built content, drawn the way that needs nothing of the system.</summary>
public sealed class ScreenshotTests
{
    private const int Width = 160;
    private const int Height = 284;

    [TestCaseSource(typeof(SceneVisits), nameof(SceneVisits.Shown))]
    public void A_scene_fills_the_window_with_a_picture(SceneNumber scene)
    {
        var window = new NoWindow { SurfaceSize = new Vector2(Width, Height) };
        using var game = SceneVisits.Open(scene, new GameSetup { Platform = window });
        using var canvas = OffscreenCanvas.InSoftware(Width, Height);

        using var picture = canvas.Photograph(game.Engine.Draw());

        var pixels = Enumerable.Range(0, Width * Height).Select(at => picture[at % Width, at / Width]).ToList();
        // An empty or nearly plain frame fails here: of 45440 pixels, fewer than 22720 may share a
        // colour, and more than 500 colours must occur.
        var commonest = pixels.CountBy(color => color).Max(entry => entry.Value);
        Assert.That(pixels.Distinct().Count(), Is.GreaterThan(500), "colours");
        Assert.That(commonest, Is.LessThan(pixels.Count / 2), "pixels of one colour");
    }
}
