namespace Torvel;

/// <summary>
/// A chest rises, trembles and bursts open, and its prizes fan out above it; a tap anywhere takes them. It runs on game
/// time, and is filled before it is shown.
/// </summary>
public sealed partial class BossRewardWindow : StagedRewardWindow
{
    private const string ItemTweens = "bossrewItemTween";
    private const float RiseSeconds = 1.25f;
    private const float MoveSeconds = 0.25f;
    private const float ShrinkSeconds = 0.1f;
    private const float FanRadius = 3;

    private RewardWindowItem[] activeItemsList = [];

    /// <summary>The feature, and the world point that it takes off from.</summary>
    public event Action<UnlockableTypes, Vector3>? OnGetBossReward;

    /// <summary>The coins and their world point, the skulls and theirs.</summary>
    public event Action<BigInteger, Vector3, BigInteger, Vector3>? OnGetGhostReward;

    /// <summary>Where the chest's foot stands.</summary>
    private static float FloorY => Screen.Bottom / 2;

    private float BelowScreenY => Screen.Bottom - treasureSprite.Bounds.Top;

    public void SetData(BigInteger coinsAmount, BigInteger skullsAmount)
    {
        currencyItem.SetCurrency(CurrencyTypes.Coins, coinsAmount);
        currencyItem2.SetCurrency(CurrencyTypes.Skulls, skullsAmount);
        activeItemsList = [currencyItem, currencyItem2];
    }

    public void SetData(UnlockableTypes unlockable)
    {
        unlockableItem.SetUnlockable(unlockable);
        activeItemsList = [unlockableItem];
    }

    public override void ShowContainer()
    {
        Tweens.Kill(ItemTweens);
        AwaitsTap = false;
        SetBackgroundAlpha(0);
        treasureSprite.Picture = "chestClosed";
        treasureSprite.Node.LocalY = BelowScreenY;
        PackItems();

        var show = Tweens
            .Sequence(this)
            .Insert(0, MoveChest(FloorY, RiseSeconds))
            .Insert(0, treasureSprite.Node.Tremble(RiseSeconds))
            .Append(OpenChest)
            .Insert(RiseSeconds, FadeBackground(from: 0, to: 1));
        foreach (var item in activeItemsList)
            show.Insert(RiseSeconds, Tweens.Move(item.Node, item.TargetPosition, MoveSeconds));
        show.Completed(() => AwaitsTap = true);
    }

    public override void HideContainer(Action? callback)
    {
        activeItemsList = [];
        base.HideContainer(callback);
    }

    /// <summary>Puts the chest away, and calls back as the prizes begin to shrink.</summary>
    public void HideOKButton(Action onComplete)
    {
        StrikeScene()
            .Insert(0, MoveChest(BelowScreenY, MoveSeconds))
            .Completed(() =>
            {
                foreach (var item in activeItemsList)
                    Tweens.Scale(item.Node, Vector2.Zero, ShrinkSeconds).Eased(Ease.InQuad).Named(ItemTweens);
                onComplete();
            });
    }

    protected override void HandleOkButtonOnClick()
    {
        if (activeItemsList is [{ UnlockableData: { } feature } prize])
            OnGetBossReward?.Invoke(feature, TakeOff(prize));
        else if (activeItemsList is [{ CurrencyData: { } coins }, { CurrencyData: { } skulls }])
            OnGetGhostReward?.Invoke(coins.Amount, TakeOff(currencyItem), skulls.Amount, TakeOff(currencyItem2));

        static Vector3 TakeOff(RewardWindowItem item) => item.Node.Position - Vector3.UnitZ;
    }

    /// <summary>Hides the prizes in the chest, and gives each its place on a half circle above it.</summary>
    private void PackItems()
    {
        currencyItem.Visible = currencyItem2.Visible = unlockableItem.Visible = false;
        var count = activeItemsList.Length;
        foreach (var (index, item) in activeItemsList.Index())
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * (0.5f - Placing.Spread(index, count, 1f / count)));
            item.Node.Scale = Vector2.One;
            item.Node.Position = new Vector3(0, FloorY, treasureSprite.Node.Z - 2);
            item.TargetPosition = new Vector3(FanRadius * cos, Screen.Top / 4 + FanRadius * sin, item.Node.Z);
        }
    }

    private void OpenChest()
    {
        treasureSprite.Picture = "chestOpen";
        Burst();
        foreach (var item in activeItemsList)
            item.Visible = true;
    }

    private Tween MoveChest(float y, float seconds) =>
        Tweens.MoveLocal(treasureSprite.Node, y * Vector3.UnitY, seconds, Axes.Y).Eased(Ease.InQuad);
}
