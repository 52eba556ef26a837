namespace Torvel;

/// <summary>The picture that covers the game, and takes all touches, while a scene is exchanged behind it.</summary>
internal sealed class LoadingScreen : Component
{
    private const float SplashFadeSeconds = 0.25f;
    private const float ScrollFadeSeconds = 0.1f;

    /// <summary>The first picture keeps its sky free for the texts, the later one the earth below the road.</summary>
    private const float TitleTopAtStart = 9.09f;

    private const float TitleTopAtReset = -1.8f;

    private Sprite splashSprite = null!;
    private ScrollWithText loadingTextScroll = null!;
    private ScrollWithText loadingInfoScroll = null!;

    /// <param name="initial">The program's start has a picture of its own, which is there at once.</param>
    public IEnumerable<Wait> Show(bool initial)
    {
        const ComplexEntries lines = ComplexEntries.SplashTexts;
        loadingTextScroll.SetText(Entries.Loading.Text());
        loadingInfoScroll.SetText(
            Localization.GetComplexEntryByIndex(lines, Localization.GetRandomComplexEntryIndex(lines))
        );
        Tweens.Kill(this);
        if (Node.Active)
        {
            // This reset has cut a fade short, and the scene is about to be emptied behind the picture.
            SetAlphas(splash: 1, scrolls: 1);
            yield break;
        }

        Node.Active = true;
        LayOut(initial);
        SetAlphas(splash: initial ? 1 : 0, scrolls: 0);
        yield return initial ? Wait.Frame : FadeSplash(to: 1);
        yield return Fade(loadingTextScroll, to: 1);
        yield return Fade(loadingInfoScroll, to: 1);
    }

    public IEnumerable<Wait> Hide()
    {
        yield return Fade(loadingInfoScroll, to: 0);
        yield return Fade(loadingTextScroll, to: 0);
        yield return FadeSplash(to: 0);
        Node.Active = false;
    }

    protected override void OnCreated()
    {
        Node.Active = false;
        splashSprite = Node.Add(new Sprite());
        Node.Add(new TouchBox { Size = Screen.Size });
        loadingTextScroll = Node.AddScroll("", size: 72, z: -1, style: ScrollStyle.Title, maxWidth: 10);
        loadingTextScroll.Node.Name = "LoadingTextScroll";
        loadingInfoScroll = Node.AddScroll("", size: 42, z: -1, maxWidth: 11.6f);
        loadingInfoScroll.Node.Name = "LoadingInfoScroll";
    }

    private void LayOut(bool initial)
    {
        splashSprite.Set(Engine.Resources.Sprites("LoadingAtlas"), initial ? "splash" : "loading2");
        loadingTextScroll.Top = initial ? TitleTopAtStart : TitleTopAtReset;
        loadingInfoScroll.Top = loadingTextScroll.Bottom - loadingInfoScroll.GetMainScrollHeight() / 2;
    }

    private void SetAlphas(float splash, float scrolls)
    {
        splashSprite.Alpha = splash;
        loadingTextScroll.SetAlpha(scrolls);
        loadingInfoScroll.SetAlpha(scrolls);
    }

    private Wait FadeSplash(float to) => Tweens.Fade(splashSprite, to, SplashFadeSeconds).Named(this).Unscaled();

    private Wait Fade(ScrollWithText scroll, float to) =>
        Tweens.Value(scroll, () => scroll.Label.Alpha, scroll.SetAlpha, to, ScrollFadeSeconds).Named(this).Unscaled();
}
