namespace Torvel;

public sealed partial class LocalizationManager
{
    /// <summary>The name is that of the text file and of the flag; the number is kept in the preferences.</summary>
    public enum Languages
    {
        Undefined = -1,
        English,
        Russian,
        Ukrainian,
        French,
        German,
        Chinese,
    }
}
