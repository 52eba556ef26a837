/*
 * Looks each text up by its key through Get on every read, so no text is held here.
 */
namespace Torvel;

/// <summary>What the desktop's own services say on the card, in the game's language.</summary>
internal static class CardTexts
{
    public static string AdvertTitle => Get("CardAdvertTitle");
    public static string AdvertMessage => Get("CardAdvertMessage");
    public static string AdvertClose => Get("CardAdvertClose");

    public static string SandboxTitle => Get("CardSandboxTitle");
    public static string SandboxBuy => Get("CardSandboxBuy");
    public static string SandboxCancel => Get("CardSandboxCancel");

    public static string SettingsAreUnreadable => Get("CardSettingsUnreadable");

    public static string SandboxQuestion(string price) => Get("CardSandboxQuestion", price);

    /// <summary>
    /// The arguments reach the entry in this order, the key first and then the default value.
    /// </summary>
    public static string SettingIsWrong(string key, string defaultValue) => Get("CardSettingWrong", key, defaultValue);

    public static string SettingIsUnknown(int line) => Get("CardSettingUnknown", line);

    /// <summary>
    /// Entries without parameters come with an empty array, not null.
    /// </summary>
    private static string Get(string key, params object[] args) => Localization.GetStringEntry(key, args);
}
