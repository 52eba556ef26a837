namespace Torvel;

/// <summary>A pointing finger with a ring that spreads from its tip. The game goes on while it shows.</summary>
public sealed class DemoTutorial : Component
{
    private Node finger = null!;
    private Sprite waveSprite = null!;

    public bool IsActive => finger.Active;

    /// <summary>The place is local. At angle 0 the finger points up. A hint that shows stays as it is.</summary>
    public void Show(Vector3 newFingerPosition, float newFingerAngle)
    {
        if (IsActive)
            return;

        finger.Active = true;
        finger.PlaceAt(newFingerPosition.X, newFingerPosition.Y);
        finger.Point(newFingerAngle);
        waveSprite.Ripple(unscaled: false);
    }

    public void Hide()
    {
        if (!IsActive)
            return;

        Tweens.Kill(finger);
        Tweens.Kill(waveSprite);
        finger.Active = false;
    }

    protected override void OnCreated()
    {
        finger = Node.AddSprite("tutorHand", z: -0.4f).Node;
        waveSprite = finger.AddSprite("tutorWave", z: 0.1f);
        finger.Active = false;
    }
}
