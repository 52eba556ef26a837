/*
 * Shows a message under a disc with a turning hourglass; LayOut starts the turning once, and
 * SetData only changes the text.
 */
namespace Torvel;

/// <summary>Asks the player to wait while an outside service answers.</summary>
public sealed class UIWaitWindow : UIWindowBase
{
    private ScrollWithText messageScroll = null!;

    public void SetData(string messageString) => messageScroll.SetText(messageString);

    protected override void LayOut()
    {
        var disc = Container.AddSprite("waitDisc", y: 1.5f);
        var hourglass = disc.Node.AddSprite("hourglass");
        // Each round rests for 1 and turns for 0.9. A full turn ends where it began, so the
        // restart shows no jump.
        Tweens
            .Sequence(hourglass)
            .AppendWait(1)
            .Append(Tweens.Rotate(hourglass.Node, -360, 0.9f, Turn.Add).Eased(Ease.InOutCubic))
            .Unscaled()
            .Loop(Tween.Endless, Loops.Restart);
        messageScroll = Container.AddScroll("", 56, y: -0.95f, style: ScrollStyle.Title, maxWidth: 10);
    }
}
