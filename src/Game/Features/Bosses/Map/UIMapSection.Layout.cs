/*
 * Builds the map screen's fixed parts in one pass of LayOut and keeps those that are changed
 * later. Whatever belongs to the land hangs under mapContainer, which the scroller moves; the sign
 * and the hub buttons hang under gameplayContainer, which stands still. Depth falls towards the
 * viewer: backdrop 10, ribbon -3, hero -6, fog -9, buttons -11.
 */
namespace Torvel;

public sealed partial class UIMapSection
{
    /// <summary>
    /// Must match the number of AddHubButton calls, whose places run from 0 to one less than this.
    /// </summary>
    private const int HubButtons = 5;

    private SpriteCollection pictures = null!;
    private Node mapContainer = null!;
    private MapScroller scroller = null!;
    private TiledSprite frontLine = null!;
    private Sprite fogSprite = null!;
    private Sprite fogSprite2 = null!;
    private Node playerIconContainer = null!;
    private HeroLook hero = null!;
    private Node prestigeScrollContainer = null!;

    /// <summary>What stands still in front of the map, except during the intro.</summary>
    private Node gameplayContainer = null!;
    private Sprite buttonsUnderlay = null!;
    private Sprite armorButtonIcon = null!;
    private Sprite armorExclamation = null!;
    private Sprite ratingButtonStarSprite = null!;
    private Sprite socialButtonFlare = null!;
    private MapPrestigeSignController prestigeSign = null!;

    /// <summary>
    /// The order matters: the atlas comes before the sprites cut from it, and both containers
    /// before their children.
    /// </summary>
    private void LayOut()
    {
        pictures = Engine.Resources.Sprites("MapAtlas");
        // Covers the screen from the very back, so the map can be dragged wherever nothing in
        // front takes the press.
        var dragArea = Node.AddTouchArea("TapBlocker", Screen, z: 10);
        Node.AddTiled(Skin.Backdrop, Screen.Width, Screen.Height, z: 10);
        mapContainer = Node.AddChild("MapContainer", y: Screen.Bottom);
        scroller = Node.Add(new MapScroller(dragArea, mapContainer));
        scroller.Moved += HandleScrollerOnMoved;

        // The lower palisade is kept in a field; the upper one stays on the far border of the last
        // kingdom, so no reference is needed.
        frontLine = AddPalisade(-HalfKingdom);
        AddPalisade(MiddleOf(MAX_MEGABOSSES) + HalfKingdom);
        LayOutPrestigeScroll();
        LayOutHero();
        // Children of the map, so both scroll with it and cover lands, ribbon and hero alike.
        fogSprite2 = mapContainer.AddSprite(pictures, "mapMist", z: -9);
        fogSprite = mapContainer.AddSprite(pictures, "mapFog", z: -9);

        gameplayContainer = Node.AddChild("GameplayContainer", z: -11);
        prestigeSign = gameplayContainer.AddPart(new MapPrestigeSignController());
        LayOutButtons();
    }

    private TiledSprite AddPalisade(float y)
    {
        // As wide as a land and as high as one frame of the picture.
        var size = Placing.Pixels(KingdomRoads.Side, pictures["mapPalisade"].Frame.Height);
        return mapContainer.AddPart(new TiledSprite(pictures, "mapPalisade") { Size = size }, y: y, z: -0.5f);
    }

    private void LayOutPrestigeScroll()
    {
        // The upper border of the last kingdom that must fall before a reborn.
        var y = MiddleOf(Balance.ResetAvailableAfterMegabosses) + HalfKingdom;
        prestigeScrollContainer = mapContainer.AddChild("PrestigeScroll", y: y, z: -3);
        var ribbon = prestigeScrollContainer.AddSprite(pictures, "mapRibbon");
        // Only the width is stretched: a ribbon 10 wide on a screen of 12 gets 1.2, and its height
        // stays.
        ribbon.Scale = new Vector2(Screen.Width / ribbon.Width, 1);
        prestigeScrollContainer.AddText(Entries.PrestigeLine, 42, x: 3.1f, maxWidth: 6);

        var x = Screen.Left + 1.3f;
        prestigeScrollContainer.AddFlare(1.5f, x);
        RessurrectionCrossButton = prestigeScrollContainer.AddButton("RessurrectionCrossButton", "phoenixBtn", x);
    }

    private void LayOutHero()
    {
        // The container carries the hero's place on the map, while the figure inside holds the
        // offset and scale, so moving one leaves the other alone.
        playerIconContainer = mapContainer.AddChild("PlayerIcon", z: -6);
        var figure = playerIconContainer.AddChild("Figure", y: -0.4f);
        figure.AddSprite(pictures, "mapHeroRing", x: -0.1f, z: 0.5f).Node.Pulse(1.12f, seconds: 0.7f);
        figure.Scale = new Vector2(0.68f);
        hero = new HeroLook(figure);
    }

    private void LayOutButtons()
    {
        buttonsUnderlay = gameplayContainer.AddSprite("bottomBoard");
        buttonsUnderlay.Top = Screen.Bottom + 2.45f;
        // Keeps presses on the board between the buttons from reaching the drag area behind.
        gameplayContainer.AddBlocker(buttonsUnderlay.Area);

        (BackButton, _) = AddHubButton(0, "BackButton", "hubBack");
        (ArmorButton, armorButtonIcon) = AddHubButton(1, "ArmorButton", "hubArmor", "hubBtnViolet");
        (RatingButton, _) = AddHubButton(2, "RatingButton", "hubStats");
        (SocialButton, _) = AddHubButton(3, "SocialButton", "hubFriends");
        (AdvancedButton, _) = AddHubButton(4, "AdvancedButton", "hubSettings");

        BackButton.Content.AddScroll(Entries.Back.Text(), 30, y: -0.72f, maxWidth: 1.6f);
        armorExclamation = ArmorButton.AddMark();
        ratingButtonStarSprite = RatingButton.AddMark();
        ratingButtonStarSprite.Show("star");
        // Fitted after Show, since the size to fit is that of the star picture.
        ratingButtonStarSprite.FitInto(0.8f);
        socialButtonFlare = SocialButton.Node.AddFlare(1.7f, z: 0.5f);
        socialButtonFlare.Visible = false;
    }

    private (Button Button, Sprite Icon) AddHubButton(int place, string name, string icon, string face = "hubBtn")
    {
        var button = gameplayContainer.AddButton(name, face, z: -1);
        // Leaves four offsets free at each side. On a screen 10 wide, with an offset of 0.1 and
        // buttons of 1.2, the step is (10 - 0.8 - 1.2) / 4 = 2.
        var step = (Screen.Width - 8 * UIScreenOffset - button.Width) / (HubButtons - 1);
        // Half the width serves as half the height too, so the button is placed as a square
        // resting one offset above the screen's bottom.
        button.Node.PlaceAt(Placing.Spread(place, HubButtons, step), Screen.Bottom + button.Width / 2 + UIScreenOffset);
        return (button, button.Content.AddSprite(pictures, icon, y: 0.1f));
    }
}
