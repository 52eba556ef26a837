namespace Torvel;

/// <summary>A life of a mega-boss on the map's road: a war banner with its reward, or a grave under a torn one.</summary>
/// <param name="pictures">The map's own collection.</param>
public sealed class MegaBossMapItem(SpriteCollection pictures) : Component, IHasBounds
{
    private Sprite backgroundSprite = null!;
    private UIMapProfitItem skullsProfitItem = null!;

    /// <summary>The emblem on the banner.</summary>
    public Sprite BossSprite { get; private set; } = null!;

    public Rect Bounds => backgroundSprite.Bounds;

    /// <param name="isMegaBoss">The last life of a kingdom; those before it are ghosts.</param>
    /// <param name="isStillAlive">False once this life is beaten.</param>
    /// <param name="kingdomLandsCleared">Hides the marker.</param>
    /// <param name="worldLevel">Its armor adds to the reward.</param>
    /// <param name="skullsBonus">What the artefacts add.</param>
    public void SetData(bool isMegaBoss, bool isStillAlive, bool kingdomLandsCleared, int worldLevel, int skullsBonus)
    {
        Node.Active = !kingdomLandsCleared;
        if (kingdomLandsCleared)
            return;

        backgroundSprite.Picture = isStillAlive ? "tokillBgr" : "rippedBgr";
        backgroundSprite.Scale = new Vector2(isMegaBoss ? 1 : 0.75f);
        var ghostEmblemScale = isStillAlive ? 0.6f : 0.8f;
        BossSprite.Set(isStillAlive ? pictures : Root.UIAtlas, isStillAlive ? "bigSkull" : "rip");
        BossSprite.Scale = new Vector2(isMegaBoss ? 1 : ghostEmblemScale);
        BossSprite.CenterX = BossSprite.CenterY = 0;
        SetBossSpriteAvailable(true);

        var skulls = isMegaBoss ? Balance.SkullsForMegaboss : Balance.SkullsForIllusion;
        skullsProfitItem.Visible = isStillAlive;
        skullsProfitItem.SetData(skulls + skullsBonus + Balance.GetSkullsArmorIncrement(worldLevel));
        skullsProfitItem.Top = Bounds.Y + 0.3f;
        Node.X = Math.Clamp(Node.X, Screen.Left + Bounds.Width / 2, Screen.Right - Bounds.Width / 2);
    }

    public void SetBossSpriteAvailable(bool available) => BossSprite.Visible = available;

    protected override void OnCreated()
    {
        backgroundSprite = Node.AddSprite(pictures, "tokillBgr");
        BossSprite = Node.AddSprite(pictures, "bigSkull");
        skullsProfitItem = Node.AddPart(new UIMapProfitItem(pictures));
    }
}
