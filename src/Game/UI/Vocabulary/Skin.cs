/*
 * Names shared pictures by the string they are looked up with; the names must stay constants
 * because some serve as default parameter values, such as Button in Button.SetAvailable and
 * Backdrop in the constructor of SectionFrame.
 */
namespace Torvel;

/// <summary>The pictures that many screens share.</summary>
public static class Skin
{
    public const string Plain = "whiteSquare";
    public const string Window = "window";
    public const string WoodenPlate = "woodPlate";
    public const string Backdrop = "backdrop";
    public const string TopLine = "sectionHeader";
    public const string Button = "btn";
    public const string ButtonUnavailable = "btnUnavailable";
    public const string CloseButton = "closeBtn";
    public const string BarFrame = "barFrame";
    public const string BarFill = "barFill";
    public const string Flare = "flare";
    public const string Spark = "flareNoRetina";
    public const string Shine = "shine";
}
