/*
 * Drives both directions of the settings file from one table of rows. SettingsFile.Parse looks a
 * row up by key and lets its Apply return a changed copy of the settings, or null for a wrong
 * value; SettingsFile.Write walks the groups in order and prints explanation, default and present
 * value. The factory methods at the end build rows of the same kind, so that check and wording
 * stay together. A wrong value makes SettingsFile apply the row's own default without a null
 * check, so every default has to pass the check of its row.
 */
namespace Torvel;

/// <summary>Every setting with its explanation and its check, in the order and the groups of the file.</summary>
internal static class SettingsTable
{
    /// <summary>
    /// Feeds both the wording of demoMode's row and its check, so the two can't drift apart.
    /// </summary>
    private const int HighestDemoMode = 2;
    /// <summary>
    /// Counted in characters of the trimmed text: seven are refused, eight are taken. The built-in
    /// salt has to reach it too, being the value applied after a refusal.
    /// </summary>
    private const int ShortestSalt = 8;

    /// <summary>A shell would expand or strip what begins with these. Here it would name an odd folder.</summary>
    private const string ShellSigns = "~$%\"'";

    /// <summary>
    /// The order here is the order in a newly written file. A new setting needs a property in
    /// GameSettings and a row here whose reader and setter name that same property; otherwise the
    /// written file shows one value and reading changes another. Keys must differ by more than
    /// case, because Find stops at the first match.
    /// </summary>
    public static IReadOnlyList<(string Heading, Setting[] Settings)> Groups { get; } =
    [
        (
            "Files. A path that isn't absolute starts at the folder of this file.",
            [
                Path(
                    "cloudFolder",
                    "A folder that several computers share. The game keeps a copy of the save there and asks which\n"
                        + "to use when another computer is further. Empty: no copy is kept.",
                    s => s.CloudFolder,
                    (s, value) => s with { CloudFolder = value }
                ),
                Path(
                    "analyticsFile",
                    "A file that gets one line of JSON for each thing that happens in the game. Empty: nothing is noted.",
                    s => s.AnalyticsFile,
                    (s, value) => s with { AnalyticsFile = value }
                ),
            ]
        ),
        (
            "Addresses. Each begins with https://. An empty one opens and sends nothing.",
            [
                Address(
                    "storePageAddress",
                    "The page that opens for rating the game.",
                    s => s.StorePageAddress,
                    (s, value) => s with { StorePageAddress = value }
                ),
                Address(
                    "socialPageAddress",
                    "The game's page at a social network.",
                    s => s.SocialPageAddress,
                    (s, value) => s with { SocialPageAddress = value }
                ),
                Address(
                    "statisticsAddress",
                    "Where test builds send their play statistics.",
                    s => s.StatisticsAddress,
                    (s, value) => s with { StatisticsAddress = value }
                ),
            ]
        ),
        (
            "For developers.",
            [
                Switch(
                    "sandboxStore",
                    "true: the shop's products can be bought from a pretend store, without money.",
                    s => s.SandboxStore,
                    (s, value) => s with { SandboxStore = value }
                ),
                Switch(
                    "developerPanel",
                    "true: the game's settings screen offers the developer panel.",
                    s => s.DeveloperPanel,
                    (s, value) => s with { DeveloperPanel = value }
                ),
                new(
                    "demoMode",
                    "1 or 2: takes the place of the balance table's demoMode, so that a new game begins with the demo.\n"
                        + "0: the table decides.",
                    $"a whole number from 0 to {HighestDemoMode}",
                    s => $"{s.DemoMode}",
                    (s, text) =>
                        int.TryParse(text, out var mode) && mode is >= 0 and <= HighestDemoMode
                            ? s with
                            {
                                DemoMode = mode,
                            }
                            : null
                ),
            ]
        ),
        (
            "How the game names itself to outside services. The desktop's own services accept any key.",
            [
                Text(
                    "packageId",
                    "The identifier of each product of the shop begins with this.",
                    s => s.PackageId,
                    (s, value) => s with { PackageId = value }
                ),
                Text(
                    "analyticsAppId",
                    "The game's name at the analytics service.",
                    s => s.AnalyticsAppId,
                    (s, value) => s with { AnalyticsAppId = value }
                ),
                Text(
                    "analyticsDevelopmentKey",
                    "The analytics key of development builds.",
                    s => s.AnalyticsDevelopmentKey,
                    (s, value) => s with { AnalyticsDevelopmentKey = value }
                ),
                Text(
                    "analyticsProductionKey",
                    "The analytics key of all other builds.",
                    s => s.AnalyticsProductionKey,
                    (s, value) => s with { AnalyticsProductionKey = value }
                ),
                Text(
                    "advertKey",
                    "The key of the ad service.",
                    s => s.AdvertKey,
                    (s, value) => s with { AdvertKey = value }
                ),
                Text(
                    "attributionToken",
                    "The game's token at the attribution service.",
                    s => s.AttributionToken,
                    (s, value) => s with { AttributionToken = value }
                ),
            ]
        ),
        (
            "Encryption. Leave these alone: what was written with one value can't be read with another.",
            [
                new(
                    "salt",
                    "Goes into every key. With another one, neither the saves nor the game's tables can be read.",
                    $"at least {ShortestSalt} characters",
                    s => s.Salt,
                    (s, text) => text.Length >= ShortestSalt ? s with { Salt = text } : null
                )
                {
                    // WrongValue hands the default to whichever complaint the row names, and a
                    // built-in secret must not be repeated to the player. Rows with secrets
                    // therefore name an entry of their own, here and in Password.
                    Complaint = Entries.SecretSettingIsWrong,
                },
                Password(
                    "savePassword",
                    "With another one, the present save is put aside and a new game begins.",
                    s => s.SavePassword,
                    (s, value) => s with { SavePassword = value }
                ),
                Password(
                    "balancePassword",
                    "The one that the balance table was packed with.",
                    s => s.BalancePassword,
                    (s, value) => s with { BalancePassword = value }
                ),
                Password(
                    "monetizationPassword",
                    "The one that the shop's table was packed with.",
                    s => s.MonetizationPassword,
                    (s, value) => s with { MonetizationPassword = value }
                ),
            ]
        ),
    ];

    /// <summary>
    /// Case doesn't matter: "CLOUDFOLDER" finds cloudFolder. The result is null for an unknown key,
    /// also for the empty one that a line such as "= 5" yields, and SettingsFile then reports the
    /// line by its number alone.
    /// </summary>
    public static Setting? Find(string key) =>
        Groups
            .SelectMany(group => group.Settings)
            .FirstOrDefault(setting => setting.Key.Equals(key, StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// The setter can't refuse a value, so the check happens before it is called. SettingsFile
    /// trims the value first, which means that "packageId =" followed by blanks arrives empty,
    /// gives null and falls back to the default.
    /// </summary>
    private static Setting Text(
        string key,
        string explanation,
        Func<GameSettings, string> read,
        Func<GameSettings, string, GameSettings> set
    ) => new(key, explanation, "a text that isn't empty", read, (s, text) => text.Length > 0 ? set(s, text) : null);

    /// <summary>
    /// Copies the row that Text builds and exchanges the complaint; the check for an empty text
    /// stays the same.
    /// </summary>
    private static Setting Password(
        string key,
        string explanation,
        Func<GameSettings, string> read,
        Func<GameSettings, string, GameSettings> set
    ) => Text(key, explanation, read, set) with { Complaint = Entries.SecretSettingIsWrong };

    /// <summary>
    /// The test for an empty text must come first, since IsPlainPath reads the first character.
    /// Nothing here touches the disk: a folder that doesn't exist passes. PlatformServices later
    /// joins the path to the data folder and leaves an empty one empty, which is how a feature
    /// stays off. Inside this class the name Path means this method, not the one from System.IO.
    /// </summary>
    private static Setting Path(
        string key,
        string explanation,
        Func<GameSettings, string> read,
        Func<GameSettings, string, GameSettings> set
    ) =>
        new(
            key,
            explanation,
            "a path without ~, variables or quotes, or empty",
            read,
            (s, text) => text.Length == 0 || IsPlainPath(text) ? set(s, text) : null
        )
        {
            Complaint = Entries.PathSettingIsWrong,
        };

    /// <summary>
    /// Empty is a right value here, unlike in Text, and means that there is no address. Anything
    /// else must pass IsHttps, or the result is null.
    /// </summary>
    private static Setting Address(
        string key,
        string explanation,
        Func<GameSettings, string> read,
        Func<GameSettings, string, GameSettings> set
    ) =>
        new(
            key,
            explanation,
            "an https address, or empty",
            read,
            (s, text) => text.Length == 0 || IsHttps(text) ? set(s, text) : null
        );

    /// <summary>
    /// Parsing ignores case, so "TRUE" is taken, while "1" and "yes" give null. The value is
    /// spelled out in lower case because bool's own text would be "True", unlike the wording of the
    /// explanations.
    /// </summary>
    private static Setting Switch(
        string key,
        string explanation,
        Func<GameSettings, bool> read,
        Func<GameSettings, bool, GameSettings> set
    ) =>
        new(
            key,
            explanation,
            "true or false",
            s => read(s) ? "true" : "false",
            (s, text) => bool.TryParse(text, out var value) ? set(s, value) : null
        );

    /// <summary>
    /// Needs a text that isn't empty. The shell signs count at the start alone: "~/saves" fails and
    /// "my~saves" passes. A control character, such as a tab, fails anywhere.
    /// </summary>
    private static bool IsPlainPath(string text) => !ShellSigns.Contains(text[0]) && !text.Any(char.IsControl);

    /// <summary>
    /// The text must parse as an absolute address before its scheme is looked at, as there is no
    /// address object otherwise. The scheme is compared in the lower case that Uri gives it, so
    /// "HTTPS" in capitals passes and "http" doesn't.
    /// </summary>
    private static bool IsHttps(string text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme == Uri.UriSchemeHttps;
}
