namespace Torvel;

/// <summary>A boss's portrait on a medal; that of a mega-boss has a spiked frame.</summary>
public sealed class BossCarouselItem : Component, IHasBounds
{
    private const int LastBossOfFirstAtlas = 30;
    private const int MegaBossPortraits = 10;
    private const float PortraitSize = 1.32f;

    private Sprite underlaySprite = null!;
    private Sprite bossSprite = null!;
    private Sprite megabossFrameSprite = null!;

    public Rect Bounds => underlaySprite.Bounds;

    public void SetBoss(int type, bool isCentered) =>
        Show(
            type <= LastBossOfFirstAtlas ? Root.BossesAtlas : Root.BossesAtlas2,
            $"boss_{type:00}",
            isCentered,
            framed: false
        );

    public void SetMegaBoss(int type, bool isCentered) =>
        Show(
            Root.MegaBossesAtlas,
            $"megaboss_{Math.Max(type - 1, 0) % MegaBossPortraits + 1:00}",
            isCentered,
            framed: true
        );

    protected override void OnCreated()
    {
        underlaySprite = Node.AddSprite("bossMedal");
        megabossFrameSprite = Node.AddSprite("megabossFrame");
        bossSprite = Node.AddPart(new Sprite(), name: "Portrait");
    }

    // The pictures are those of the battle, which stand on their feet and come in all sizes.
    private void Show(SpriteCollection collection, string picture, bool isCentered, bool framed)
    {
        bossSprite.Set(collection, picture);
        bossSprite.FitInto(PortraitSize);
        bossSprite.Node.LocalPosition = new Vector3(-bossSprite.Bounds.Center, isCentered ? -3.01f : -0.01f);
        megabossFrameSprite.Visible = framed;
    }
}
