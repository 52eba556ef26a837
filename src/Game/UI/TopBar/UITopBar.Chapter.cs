/*
 * Both ways of showing a chapter write the text first and end in ShowBannerForAWhile, which keeps
 * the banner up and then fades it out. The big title first covers the screen with the flash, flies
 * the banner to its resting height and hands over in LandTitle. Two tween fields hold what is
 * running, so that a new call can stop or respect it. While the banner shows, the active potions
 * hang lower to make room.
 */
namespace Torvel;

// The banner that names a chapter, and the big title with which it can arrive.
public sealed partial class UITopBar
{
    private const float BannerDepth = -7;
    private const float FlashDepth = -12;
    private const float BannerSeconds = 5;
    private const float TitleHoldSeconds = 0.5f;
    private const float TitleFlightSeconds = 0.75f;
    private const float FlashFadeSeconds = 1;

    /// <summary>The size to which the keep grows while it shows, as if the hero rode up to it.</summary>
    private const float KeepLoom = 1.12f;

    private static readonly Color ChapterFlashColor = Color.FromHex("FFF3D6");
    private static readonly Color KeepFlashColor = Color.FromHex("120919");

    private ScrollWithText chapterScroll = null!;
    /// <summary>
    /// The banner's resting height, read once in BuildChapterBanner; the big title flies back to
    /// it.
    /// </summary>
    private float chapterScrollY;
    private SlicedSprite fullscreenFlash = null!;
    private Sprite flashRays = null!;
    private Sprite keepSky = null!;
    private Sprite keep = null!;
    private Tween? chapterNameHideSequence;
    private Tween? chapterNameInYourFaceSequence;

    /// <summary>Shows the banner for a while, unless the big title is playing. Level 0 is the mega-boss's arena.</summary>
    public void ShowChapterName(int environmentLevel, string chapterName)
    {
        // The call is dropped, not postponed, for as long as the title and the fading of its flash
        // last: 0.5 + 0.75 + 1 = 2.25 seconds.
        if (chapterNameInYourFaceSequence is { IsPlaying: true })
            return;

        WriteChapterName(environmentLevel, chapterName);
        ShowBannerForAWhile();
    }

    /// <summary>Shows the banner large in the middle of a flash, from where it slams into its place.</summary>
    public void ShowChapterNameInYourFace(int environmentLevel, string chapterName, bool playDramaticSound)
    {
        // A fade still pending from an earlier banner would otherwise make the new title vanish
        // midway.
        chapterNameHideSequence?.Kill();
        chapterNameInYourFaceSequence?.Kill();
        WriteChapterName(environmentLevel, chapterName);
        DressFlash(isArena: environmentLevel <= 0);
        FillScreenWithTitle();

        var banner = chapterScroll.Node;
        // The banner holds still until 0.5 s, shrinks and moves until 1.25 s and lands there; then
        // the flash fades until 2.25 s.
        chapterNameInYourFaceSequence = Tweens
            .Sequence(banner)
            .Insert(TitleHoldSeconds, Tweens.Scale(banner, Vector2.One, TitleFlightSeconds).Eased(Ease.InCubic))
            .Insert(
                TitleHoldSeconds,
                Tweens.MoveLocal(banner, chapterScrollY * Vector3.UnitY, TitleFlightSeconds, Axes.Y).Eased(Ease.InCubic)
            )
            .Append(LandTitle)
            .Append(Tweens.Value(null, () => 1, SetFlashAlpha, 0, FlashFadeSeconds).Eased(Ease.InQuad))
            .Completed(() =>
            {
                // Only now, with the flash gone: at its own depth of -7 the banner would be hidden
                // behind the flash at -12.
                banner.LocalZ = BannerDepth;
                fullscreenFlash.Visible = false;
            });

        if (playDramaticSound)
            Sound.PlaySoundExclusively(Sounds.NewChapter);
        if (environmentLevel <= 0)
            Sound.PlaySound(Sounds.MegaBossRoomEnter, delay: 2.75f);
    }

    private void WriteChapterName(int environmentLevel, string chapterName)
    {
        chapterScroll.SetChapterBackground(special: environmentLevel <= 0);
        chapterScroll.SetText(chapterName);
        chapterScroll.SetAlpha(1);
        chapterScroll.Visible = true;
    }

    /// <summary>A new land opens in sunshine, the mega-boss's arena by night.</summary>
    private void DressFlash(bool isArena)
    {
        fullscreenFlash.Color = isArena ? KeepFlashColor : ChapterFlashColor;
        flashRays.Visible = !isArena;
        keepSky.Visible = isArena;
        // A growth left from an earlier title is stopped, so that the keep starts from its plain
        // size and grows through all 2.25 seconds.
        Tweens.Kill(keep);
        keep.Scale = Vector2.One;
        Tweens.Scale(keep, new Vector2(KeepLoom), TitleHoldSeconds + TitleFlightSeconds + FlashFadeSeconds);
    }

    private void FillScreenWithTitle()
    {
        chapterScroll.Node.LocalPosition = new Vector3(0, 0, FlashDepth - 0.1f);
        // Doubles the scroll unless it would then cross the margins. With a screen 10 wide,
        // margins of 0.2 and a scroll 6 wide, the scale is 9.6 / 6 = 1.6. The width is that of the
        // new text, so the text must be written before.
        chapterScroll.Node.Scale = new Vector2(
            MathF.Min(2, (Screen.Width - 2 * Margin) / chapterScroll.GetTotalWidth())
        );
        fullscreenFlash.Visible = true;
        SetFlashAlpha(1);
        Root.DisableCameraShaking(true);
    }

    private void SetFlashAlpha(float alpha) =>
        fullscreenFlash.Alpha = flashRays.Alpha = keepSky.Alpha = keep.Alpha = alpha;

    private void LandTitle()
    {
        ShowBannerForAWhile();
        // Shaking comes back even if the bar is hidden, or it would stay off after
        // FillScreenWithTitle; only the shake and its sound need a visible bar.
        Root.DisableCameraShaking(false);
        if (!IsVisibleNow)
            return;

        Root.ShakeCamera(length: 1, strength: 1);
        Sound.PlaySoundExclusively(Sounds.HardLandShake);
    }

    private void ShowBannerForAWhile()
    {
        // Restarts the countdown, so that the fade of an earlier banner can't cut this one short.
        chapterNameHideSequence?.Kill();
        DropActivePotionsBy(chapterScroll.GetTotalHeight() + Margin);
        chapterNameHideSequence = Tweens
            .Value(chapterScroll, () => 1, chapterScroll.SetAlpha, 0, 1)
            .Delayed(BannerSeconds)
            .Completed(() =>
            {
                chapterScroll.Visible = false;
                DropActivePotionsBy(0);
            });
    }
}
