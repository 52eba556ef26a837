namespace Torvel.Playtest;

/// <summary>A window that nobody sees. It starts one game at a time and takes pictures of it.</summary>
internal sealed class Studio : IDisposable
{
    /// <summary>In pixels: what most players see.</summary>
    public const int UsualWidth = 560;

    private const int FilmWidth = 2000;
    private const int FilmGap = 4;

    private readonly DirectoryInfo folder;
    private readonly Languages language;
    private readonly NoWindow window;
    private readonly OffscreenCanvas canvas;
    private GameDriver? game;

    public Studio(DirectoryInfo folder, int width, Languages language, bool software)
    {
        this.folder = folder;
        this.language = language;
        window = new NoWindow { SurfaceSize = SurfaceOf(width) };
        canvas = OpenCanvas(window, software);
        folder.Create();
    }

    /// <summary>Comes with each screenshot: its name and what it shows.</summary>
    public event Action<string, DrawList>? Photographed;

    public GameDriver Game => game ?? throw new InvalidOperationException("No game has been started.");

    /// <summary>The size of a window without bars.</summary>
    public static Vector2 SurfaceOf(int width) => Vector2.Round(Viewport.World.Size * width / Viewport.World.Width);

    public static OffscreenCanvas OpenCanvas(NoWindow window, bool software = false)
    {
        var (width, height) = ((int)window.SurfaceSize.X, (int)window.SurfaceSize.Y);
        return (software ? null : OffscreenCanvas.WithOpenGl(width, height))
            ?? OffscreenCanvas.InSoftware(width, height);
    }

    /// <summary>Ends the last game and starts one from a new game's save, changed as given.</summary>
    public GameDriver Start(Action<SaveContainer>? prepare = null, Func<GameSetup, GameSetup>? setup = null)
    {
        Prepare(setup).LaunchPrepared(prepare);
        return Game;
    }

    /// <summary>Ends the last game and readies one that the caller launches, to watch its start.</summary>
    public GameDriver Prepare(Func<GameSetup, GameSetup>? setup = null)
    {
        EndGame();
        var usual = new GameSetup { Platform = window, SystemLanguage = CodeOf(language) };
        return game = new GameDriver(setup?.Invoke(usual) ?? usual);
    }

    public void Shot(string name)
    {
        var list = Game.Engine.Draw();
        using var picture = canvas.Photograph(list);
        Save(picture, name);
        Photographed?.Invoke(name, list);
    }

    /// <summary>Lets the game run and puts moments of it side by side in one picture.</summary>
    /// <param name="name">The file's name, without extension.</param>
    /// <param name="pictures">How many moments.</param>
    /// <param name="seconds">From one to the next.</param>
    /// <param name="area">The part of the world to show; all of it when null.</param>
    /// <param name="between">What the player does after each moment. Its time adds to the seconds.</param>
    public void Film(string name, int pictures, float seconds, Rect? area = null, Action? between = null)
    {
        var shown = area ?? Viewport.World;
        var viewport = new Viewport(window.SurfaceSize);
        var corner = Vector2.Round(viewport.ToPixel(new Vector2(shown.X, shown.Top)));
        var (width, height) = ((int)(shown.Width * viewport.Scale), (int)(shown.Height * viewport.Scale));
        var columns = Math.Clamp(FilmWidth / width, 1, pictures);
        using var film = new Bitmap(
            columns * (width + FilmGap),
            (pictures + columns - 1) / columns * (height + FilmGap)
        );
        film.Fill(Color.Black);
        for (var i = 0; i < pictures; i++)
        {
            using var whole = canvas.Photograph(Game.Engine.Draw());
            using var part = new Bitmap(width, height);
            part.Paste(whole, -(int)corner.X, -(int)corner.Y);
            film.Paste(part, i % columns * (width + FilmGap), i / columns * (height + FilmGap));
            between?.Invoke();
            Game.Run(seconds);
        }

        Save(film, name);
    }

    public void Dispose()
    {
        EndGame();
        canvas.Dispose();
    }

    private static string CodeOf(Languages language) =>
        language switch
        {
            Languages.Russian => "ru",
            Languages.Ukrainian => "uk",
            Languages.French => "fr",
            Languages.German => "de",
            Languages.Chinese => "zh",
            _ => "en",
        };

    private void EndGame()
    {
        var ending = game;
        game = null;
        canvas.Renderer.ForgetTextures();
        ending?.Dispose();
    }

    private void Save(Bitmap picture, string name)
    {
        var file = Path.Combine(folder.FullName, name + ".png");
        picture.SavePng(file);
        Console.WriteLine(file);
    }
}
