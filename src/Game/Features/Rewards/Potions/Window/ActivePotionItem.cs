/*
 * Shows one running potion in a row that can be reused for another. OnCreated builds the picture
 * and texts, and SetData fills them, so it has to come later. The time is written once per call
 * and doesn't count down by itself.
 */
namespace Torvel;

/// <summary>One running potion: picture, name and time left.</summary>
public sealed class ActivePotionItem : Component
{
    private const float TextSize = 44;

    private Sprite iconSprite = null!;
    private TextMesh nameText = null!;
    private TextMesh timerText = null!;

    /// <param name="type">The potion.</param>
    /// <param name="timeout">Seconds left.</param>
    public void SetData(PotionTypes type, int timeout)
    {
        iconSprite.Show(GetPotionSpriteName(type));
        nameText.Text = Root.PotionsDataDictionary[type].NameData.GetName();
        timerText.Text = Root.GetClockString(TimeSpan.FromSeconds(timeout));
    }

    protected override void OnCreated()
    {
        // The unknown potion's picture and the empty texts stand until SetData replaces them.
        iconSprite = Node.AddSprite("potionUnknown", x: -3.72f, scale: 0.9f);
        nameText = Node.AddText("", TextSize, x: -2.9f, anchor: Anchor.MiddleLeft, maxWidth: 4.9f);
        timerText = Node.AddText("", TextSize, x: 4.25f, anchor: Anchor.MiddleRight, color: Colors.Gold);
    }
}
