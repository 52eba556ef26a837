namespace Torvel;

/// <summary>Moves a row of evenly spaced elements sideways, so that one at a time stands at its node.</summary>
/// <param name="touchBounds">Where the row can be dragged, once <see cref="TouchArea"/> is switched on.</param>
public sealed class UIHorizontalScrollBar(Rect touchBounds) : Component
{
    private const float FlickSeconds = 0.5f;

    /// <summary>The shortest flick, as a share of the distance between two elements.</summary>
    private const float ShortestFlick = 0.2f;

    private int totalElements;
    private float elementsInterval;
    private int startTouchIndex;
    private float startTranslationX;
    private float deltaTouchX;
    private double touchedAt;

    public event Action? OnScroll;

    /// <summary>Comes before anything has moved, and also when the same index is set again.</summary>
    public event Action? OnIndexChanged;

    public int CurrentIndex { get; private set; }

    /// <summary>Element i belongs at local x = i times the interval.</summary>
    public Node ContentContainer { get; private set; } = null!;

    /// <summary>Off after <see cref="Init"/>.</summary>
    public TouchItem TouchArea { get; private set; } = null!;

    public void Init(int totalElements, float elementsInterval)
    {
        (this.totalElements, this.elementsInterval) = (totalElements, elementsInterval);
        CurrentIndex = 0;
        TouchArea.Visible = false;
    }

    public void SetIndex(int index, bool immediate)
    {
        CurrentIndex = WithinRow(index);
        OnIndexChanged?.Invoke();

        Tweens.Kill(ContentContainer);
        var x = -CurrentIndex * elementsInterval;
        if (immediate)
            MoveTo(x);
        else
            Tweens.Value(ContentContainer, () => ContentContainer.LocalX, MoveTo, x, seconds: 0.2f);
    }

    protected override void OnCreated()
    {
        ContentContainer = Node.AddChild("Content");
        TouchArea = Node.AddTouchArea("TouchArea", touchBounds);
        TouchArea.Down += BeginDrag;
        TouchArea.Up += CompleteScrolling;
    }

    protected override void OnUpdate()
    {
        if (TouchArea.Touch is not { } touch)
            return;

        deltaTouchX = touch.Position.X - touch.StartPosition.X;
        MoveTo(startTranslationX + deltaTouchX);
        var nearest = NearestIndex();
        if (nearest == CurrentIndex)
            return;

        CurrentIndex = nearest;
        OnIndexChanged?.Invoke();
    }

    private void BeginDrag()
    {
        Tweens.Kill(ContentContainer);
        (startTouchIndex, startTranslationX) = (CurrentIndex, ContentContainer.LocalX);
        (deltaTouchX, touchedAt) = (0, Time.Real);
    }

    private void CompleteScrolling()
    {
        var elements = MathF.Abs(deltaTouchX) / elementsInterval;
        var isFlick = elements is > ShortestFlick and < 1 && Time.Real - touchedAt < FlickSeconds;
        SetIndex(isFlick ? startTouchIndex - MathF.Sign(deltaTouchX) : NearestIndex(), immediate: false);
    }

    private int NearestIndex() => WithinRow(startTouchIndex - (int)MathF.Round(deltaTouchX / elementsInterval));

    private int WithinRow(int index) => Utils.Clamp(index, 0, totalElements - 1);

    private void MoveTo(float x)
    {
        ContentContainer.LocalX = x;
        OnScroll?.Invoke();
    }
}
