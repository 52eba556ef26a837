namespace Torvel;

/// <summary>
/// Something wrong with the settings file. It never repeats the player's text, which may be a password.
/// </summary>
public abstract record SettingsProblem
{
    /// <summary>The text for the log.</summary>
    public abstract string Details { get; }

    /// <summary>The text for the player, in the game's language.</summary>
    public abstract string Message { get; }

    public sealed record WrongValue(string Key, string Expected, string Default) : SettingsProblem
    {
        public override string Details => $"{Key} must be {Expected}. The default is used: \"{Default}\"";
        public override string Message => Entries.SettingIsWrong.Text(Key, Default);
    }

    public sealed record UnknownLine(int Number) : SettingsProblem
    {
        public override string Details => $"Line {Number} names no setting.";
        public override string Message => Entries.SettingIsUnknown.Text(Number);
    }

    public sealed record NoFile(string Error) : SettingsProblem
    {
        public override string Details => $"The defaults are used: {Error}";
        public override string Message => Entries.SettingsAreUnreadable.Text();
    }
}
