namespace Torvel;

/// <summary>
/// The defaults of the settings for salt and passwords; the content builder packs the tables with them. They only keep
/// casual edits out of the files. Changing one makes all saves unreadable.
/// </summary>
public static class BuiltInKeys
{
    /// <summary>32 bytes in UTF-8.</summary>
    public const string Salt = "q7Vd2LxR9mKc4TzB8hWn3YfJ6sPg5EuA";

    public const string SavePassword = "#%(+7!?k*)=@";
    public const string BalancePassword = "!=*@r)#4%+?(";
    public const string MonetizationPassword = "?(2@+%)!=w#*";
}
