namespace Torvel;

/// <summary>The picture that covers the game, and takes all touches, while a scene is exchanged behind it.</summary>
internal sealed class LoadingScreen : Component
{
    /// <summary>In front of every scene, behind the dialogs of the outside services.</summary>
    private const float Depth = -300;

    private const float SplashFadeSeconds = 0.25f;

    private Sprite splashSprite = null!;

    public static LoadingScreen Build(Node parent) => parent.AddChild("Splash", z: Depth).Add(new LoadingScreen());

    /// <param name="initial">The program's start has a picture of its own, which is there at once.</param>
    public IEnumerable<Wait> Show(bool initial)
    {
        if (Node.Active)
        {
            // A reset has cut the last fade short.
            splashSprite.Alpha = 1;
            yield break;
        }

        Node.Active = true;
        splashSprite.Set(Engine.Resources.Sprites("LoadingAtlas"), initial ? "splash" : "loading2");
        splashSprite.Alpha = initial ? 1 : 0;
        yield return initial ? Wait.Frame : FadeSplash(to: 1);
    }

    public IEnumerable<Wait> Hide()
    {
        yield return FadeSplash(to: 0);
        Node.Active = false;
    }

    protected override void OnCreated()
    {
        Node.Active = false;
        splashSprite = Node.Add(new Sprite());
        Node.Add(new TouchBox { Size = Screen.Size });
    }

    private Wait FadeSplash(float to) => Tweens.Fade(splashSprite, to, SplashFadeSeconds).Unscaled();
}
