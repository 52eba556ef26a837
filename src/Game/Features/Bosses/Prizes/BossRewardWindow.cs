namespace Torvel;

/// <summary>
/// A chest rises, trembles and bursts open, and its prizes fan out above it; a tap anywhere takes them. It runs on game
/// time, and is filled before it is shown.
/// </summary>
public sealed partial class BossRewardWindow : UIWindowBase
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

    /// <summary>The prizes have landed and wait for a tap.</summary>
    public bool AwaitsTap => Node.Active && okButton.Enabled;

    /// <summary>Where the chest's foot stands.</summary>
    private static float FloorY => Screen.Bottom / 2;

    private float BelowScreenY => Screen.Bottom - treasureSprite.Bounds.Top;

    public override void Init(float containerLocalPositionY)
    {
        base.Init(containerLocalPositionY);
        Container.Scale = Vector2.One;
    }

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
        okButton.Enabled = false;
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
        show.Completed(() => okButton.Enabled = true);
    }

    /// <summary>Nothing is left to see by then.</summary>
    public override void HideContainer(Action? callback)
    {
        activeItemsList = [];
        callback?.Invoke();
    }

    /// <summary>Puts the chest away, and calls back as the prizes begin to shrink.</summary>
    public void HideOKButton(Action onComplete)
    {
        okButton.Enabled = false;
        foreach (var burst in bursts)
        {
            burst.ScaleLife(0.1f);
            burst.Emitting = false;
        }

        Tweens
            .Sequence(this)
            .Insert(0, MoveChest(BelowScreenY, MoveSeconds))
            .Insert(0, FadeBackground(from: 1, to: 0))
            .Completed(() =>
            {
                foreach (var item in activeItemsList)
                    Tweens.Scale(item.Node, Vector2.Zero, ShrinkSeconds).Eased(Ease.InQuad).Named(ItemTweens);
                onComplete();
            });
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
        foreach (var burst in bursts)
        {
            burst.Emitting = true;
            burst.Emit();
        }
        foreach (var item in activeItemsList)
            item.Visible = true;
    }

    private void HandleOkButtonOnClick()
    {
        if (activeItemsList is [{ UnlockableData: { } feature } prize])
            OnGetBossReward?.Invoke(feature, TakeOff(prize));
        else if (activeItemsList is [{ CurrencyData: { } coins }, { CurrencyData: { } skulls }])
            OnGetGhostReward?.Invoke(coins.Amount, TakeOff(currencyItem), skulls.Amount, TakeOff(currencyItem2));

        static Vector3 TakeOff(RewardWindowItem item) => item.Node.Position - Vector3.UnitZ;
    }

    private Tween MoveChest(float y, float seconds) =>
        Tweens.MoveLocal(treasureSprite.Node, y * Vector3.UnitY, seconds, Axes.Y).Eased(Ease.InQuad);

    private Tween FadeBackground(float from, float to) =>
        Tweens.Value(null, () => from, SetBackgroundAlpha, to, MoveSeconds).Eased(Ease.InQuad);

    private void SetBackgroundAlpha(float alpha) => background.ForEach(layer => layer.Alpha = alpha);
}
