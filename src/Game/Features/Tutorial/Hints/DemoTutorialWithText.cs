namespace Torvel;

/// <summary>A pointing finger with a pulsing instruction. The game goes on while it shows.</summary>
public sealed class DemoTutorialWithText : Component
{
    private Node finger = null!;
    private TextMesh instructionsText = null!;
    private bool isActive = true;

    /// <summary>The places are local. At angle 0 the finger points up. A hint that shows is only replaced by force.</summary>
    public void Show(Vector3 newFingerPosition, float newFingerAngle, string text, Vector3 textPosition, bool force)
    {
        if (isActive && !force)
            return;

        Switch(on: true);
        finger.PlaceAt(newFingerPosition.X, newFingerPosition.Y);
        finger.Point(newFingerAngle);
        instructionsText.Text = text;
        instructionsText.Node.PlaceAt(textPosition.X, textPosition.Y);
        instructionsText.Node.Pulse(0.95f);
    }

    public void Hide(bool force)
    {
        if (isActive || force)
            Switch(on: false);
    }

    protected override void OnCreated()
    {
        finger = Node.AddSprite("tutorHand", z: -0.4f).Node;
        instructionsText = Node.AddText("", 60, z: -0.5f, maxWidth: Screen.Width - 1);
    }

    private void Switch(bool on)
    {
        Tweens.Kill(finger);
        instructionsText.Node.Rest();
        isActive = finger.Active = instructionsText.Visible = on;
    }
}
