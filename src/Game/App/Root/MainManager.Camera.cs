namespace Torvel;

// The camera and its shake.
public sealed partial class MainManager
{
    /// <summary>The share of the screen's size by which a shake of strength 1 moves the camera at most.</summary>
    private const float ShakeReach = 0.02f;

    private static readonly Vector3 CameraRestPosition = new(0, 0, -400);

    private bool disableCameraShaking;

    /// <summary>The one camera of all scenes.</summary>
    public required Camera GlobalScreenCamera { get; init; }

    /// <param name="length">Seconds of real time.</param>
    /// <param name="strength">1 is a hard blow.</param>
    public void ShakeCamera(float length, float strength)
    {
        if (disableCameraShaking)
            return;

        StopCameraShake();
        var reach = new Vector3(Screen.Width, Screen.Height, 0) * (ShakeReach * strength);
        Tweens
            .Shake(GlobalScreenCamera.Node, Motion.Position, reach, length, vibrato: 30, randomness: 45, fadeOut: true)
            .Eased(Ease.OutCirc)
            .Unscaled()
            .Updated(ZoomToHideEdges)
            .Completed(RestCamera);
    }

    public void StopCameraShake()
    {
        Tweens.Complete(GlobalScreenCamera.Node);
        RestCamera();
    }

    /// <summary>A shake that is already running goes on.</summary>
    public void DisableCameraShaking(bool disable) => disableCameraShaking = disable;

    private void ZoomToHideEdges()
    {
        var offset = Vector3.Abs(GlobalScreenCamera.Node.Position);
        GlobalScreenCamera.Zoom = 1 + 2 * MathF.Max(offset.X / Screen.Width, offset.Y / Screen.Height);
    }

    private void RestCamera()
    {
        GlobalScreenCamera.Node.LocalPosition = CameraRestPosition;
        GlobalScreenCamera.Zoom = 1;
    }
}
