namespace Torvel;

/// <summary>The kingdoms from the first at the bottom to the last at the top, with the hero on his way through them.</summary>
public sealed partial class UIMapSection : Component
{
    private const float FOG_PARALLAX = 0.3f;
    private const float FOG2_PARALLAX = 0.5f;

    /// <summary>The distance from the hero to the fog's lower edge.</summary>
    private const float Sight = 10;
    private const float HalfKingdom = KingdomRoads.Side / 2;
    private const string RipTween = "megabossRip";

    private readonly List<MapKingdom> kingdoms = [];

    /// <summary>The height of the fog's middle on the map.</summary>
    private float fogPosition;

    /// <summary>Comes one frame after the section was hidden.</summary>
    public event Action? OnDisableCalled;

    public Button BackButton { get; private set; } = null!;
    public Button ArmorButton { get; private set; } = null!;
    public Button RatingButton { get; private set; } = null!;
    public Button SocialButton { get; private set; } = null!;
    public Button AdvancedButton { get; private set; } = null!;
    public Button RessurrectionCrossButton { get; private set; } = null!;
    public Button PrestigeSignButton => prestigeSign.Button;

    /// <summary>The scroll position at which the last kingdom ends with the screen.</summary>
    private static float PositionOfLastKingdom => Screen.Top + HalfKingdom - MAX_MEGABOSSES * KingdomRoads.Side;

    /// <summary>Builds the kingdoms. Only this one and the next get a path: a travel builds the scene anew.</summary>
    public void PostInit(int currentMegabossLevel)
    {
        for (var number = 1; number <= MAX_MEGABOSSES; number++)
        {
            var kingdom = mapContainer.AddPart(new MapKingdom(number, pictures), y: MiddleOf(number));
            if (number == currentMegabossLevel || number == currentMegabossLevel + 1)
                kingdom.LayPath();
            kingdom.Visible = false;
            kingdoms.Add(kingdom);
        }
        ResetScrollLimits();
    }

    public void SetPlayerEquipment(ArmorData equippedArmor, EquipmentData? equippedSword)
    {
        hero.Dress(equippedArmor.SpriteType);
        hero.Weapon.Picture = HeroLook.SwordPicture(equippedSword);
    }

    /// <summary>Shows how far the hero has come, and scrolls to him or, while it is being cleared, to his kingdom.</summary>
    public void SetPlayerProgress(
        int bossLevel,
        int megabossLevel,
        int initialMegabossLives,
        int currentMegabossLives,
        bool kingdomLandsCleared,
        bool clearingKingdomLandsNow,
        int worldLevel,
        int skullsBonus
    )
    {
        var lost = initialMegabossLives - currentMegabossLives;
        foreach (var kingdom in kingdoms)
        {
            var isCurrent = kingdom.Number == megabossLevel;
            var isPassed = isCurrent ? kingdomLandsCleared : kingdom.Number < megabossLevel;
            kingdom.SetFreed(isPassed);
            foreach (var (life, marker) in kingdom.Markers.Index())
            {
                var isStillAlive = !isCurrent || life >= lost;
                marker.SetData(life == kingdom.Markers.Count - 1, isStillAlive, isPassed, worldLevel, skullsBonus);
            }
        }

        PlaceHero(kingdoms[megabossLevel - 1], bossLevel, initialMegabossLives, lost);
        frontLine.Node.LocalY = MiddleOf(megabossLevel) + (kingdomLandsCleared ? HalfKingdom : -HalfKingdom);
        fogPosition = playerIconContainer.LocalY + Sight + fogSprite.Height / 2;
        scroller.Min = Utils.Clamp(Screen.Top - fogPosition, PositionOfLastKingdom, scroller.Max);
        scroller.JumpTo(
            clearingKingdomLandsNow ? -MiddleOf(megabossLevel) : -Screen.Height / 4 - playerIconContainer.LocalY
        );
        ShowPrestigeSignWhileFarOff(megabossLevel);
    }

    /// <summary>Takes the reborn's line off the map, and with it the sign that points there.</summary>
    public void HideReborn() => prestigeScrollContainer.Active = false;

    public void SetRatingAvailable(bool showStar) => ratingButtonStarSprite.Visible = showStar;

    public void SetSocialFlare(bool flareIsActive) => socialButtonFlare.Visible = flareIsActive;

    public void SetArmorAvailable(bool isOpen, bool rebornIsReady)
    {
        ArmorButton.Face.Alpha = armorButtonIcon.Alpha = isOpen ? 1 : 0.5f;
        armorExclamation.Visible = rebornIsReady;
    }

    /// <summary>Stamps a grave on the marker of the life just beaten, which the current lives still include.</summary>
    public void OnMegaBossKilledEffects(
        int megabossLevel,
        int initialMegabossLives,
        int currentMegabossLives,
        bool forceCompleteAnimations
    )
    {
        var marker = kingdoms[megabossLevel - 1]
            .Markers.ElementAtOrDefault(initialMegabossLives - currentMegabossLives);
        if (!forceCompleteAnimations && marker != null)
            Stamp(marker);
    }

    /// <summary>The last marker of the current kingdom.</summary>
    public MegaBossMapItem GetCurrentMegabossItem(int megaBossLevel) => kingdoms[megaBossLevel - 1].Markers[^1];

    protected override void OnCreated() => LayOut();

    protected override void OnDisabled() => Root.FrameDelayedCall($"map{GetHashCode()}", FinishHiding);

    private static float MiddleOf(int kingdom) => (kingdom - 1) * KingdomRoads.Side;

    private void FinishHiding()
    {
        if (Node.IsDestroyed)
            return;

        Tweens.Complete(RipTween);
        OnDisableCalled?.Invoke();
    }

    private void ResetScrollLimits() =>
        scroller.Min = scroller.Max = buttonsUnderlay.CenterY + 0.75f * buttonsUnderlay.Height / 2 + HalfKingdom;

    /// <summary>He has passed one point of the path for each boss and for each life that he has beaten.</summary>
    private void PlaceHero(MapKingdom kingdom, int bossLevel, int lives, int lost)
    {
        var interval = Balance.MegaBossRushInterval;
        var share = (float)(lost + bossLevel) / (lives * (interval + 1));
        var isLifeDue = bossLevel % interval == 1 && lost < bossLevel / interval;
        var place =
            isLifeDue || share >= 0.999f
                ? kingdom.Markers.AtClamped(lost).Node.Position - 0.55f * Vector3.UnitY
                : kingdom.RoadAt(share) + 0.2f * Vector3.UnitY;
        (playerIconContainer.X, playerIconContainer.Y) = (place.X, place.Y);
    }

    private void ShowPrestigeSignWhileFarOff(int megabossLevel)
    {
        var isInFog = prestigeScrollContainer.Active && fogPosition - 2.5f < prestigeScrollContainer.LocalY - 2;
        if (megabossLevel < Balance.ResetAvailableAfterMegabosses && isInFog)
            prestigeSign.Show();
        else
            prestigeSign.Hide();
    }

    private void HandleScrollerOnMoved()
    {
        var travel = scroller.Position - scroller.Min;
        fogSprite.Node.LocalY = fogPosition + travel * FOG_PARALLAX;
        fogSprite2.Node.LocalY = fogPosition + travel * FOG2_PARALLAX;
        foreach (var kingdom in kingdoms)
            kingdom.Visible = MathF.Abs(scroller.Position + kingdom.Node.LocalY) < Screen.Top + HalfKingdom;
    }

    private void Stamp(MegaBossMapItem marker)
    {
        const float Seconds = 0.75f;
        var emblem = marker.BossSprite;
        var target = emblem.Node.LocalPosition - 15 * Vector3.UnitZ;
        var start = marker.Node.ToLocal(Vector3.Zero) with { Z = target.Z };
        var stamp = Root.Pool.GetNextDynamicSprite("rip", marker.Node, start);
        stamp.Node.Scale = new Vector2(10);
        marker.SetBossSpriteAvailable(false);
        Tweens
            .Sequence()
            .Insert(0, Tweens.MoveLocal(stamp.Node, target, Seconds).Eased(Ease.InCubic))
            .Insert(0, Tweens.Scale(stamp.Node, emblem.Scale, Seconds).Eased(Ease.InCubic))
            .Named(RipTween)
            .Completed(() => LandStamp(stamp, marker));
    }

    private void LandStamp(Sprite stamp, MegaBossMapItem marker)
    {
        Root.Pool.FinishUsingSprite(stamp);
        marker.SetBossSpriteAvailable(true);
        if (!Node.Active)
            return;

        Root.ShakeCamera(length: 1, strength: 1);
        Sound.PlaySoundExclusively(Sounds.HardLandShake);
    }
}
