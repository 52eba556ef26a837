namespace Torvel;

/// <summary>
/// The world z of the layers of the interface, far to near. What is inside a layer stays within 15 of it.
/// </summary>
public static class Depths
{
    /// <summary>Behind the battle, so that whatever can be tapped there comes first.</summary>
    public const float AttackArea = 50;

    public const float BottomBars = -40;
    public const float TopBar = -60;
    public const float Notifications = -80;
    public const float Sections = -120;
    public const float Fade = -180;
    public const float ClosingWindows = -200;
    public const float Windows = -220;
    public const float Tutorial = -250;
    public const float TouchBlocker = -280;
    public const float LoadingScreen = -300;
}
