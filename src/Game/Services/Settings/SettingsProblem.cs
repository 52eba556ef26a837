namespace Torvel;

/// <summary>
/// Something wrong with the settings file. It never repeats the player's text, which may be a password, nor a
/// built-in password.
/// </summary>
public abstract record SettingsProblem
{
    /// <summary>The text for the log.</summary>
    public abstract string Details { get; }

    /// <summary>The text for the player, in the game's language.</summary>
    public abstract string Message { get; }

    internal sealed record WrongValue(Setting Setting) : SettingsProblem
    {
        public override string Details => $"{Setting.Key} must be {Setting.Expected}. The default is used.";
        public override string Message => Setting.Complaint.Text(Setting.Key, Setting.Default);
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

    public sealed record NoCloudFolder : SettingsProblem
    {
        public override string Details => "cloudFolder can't be used. The save isn't shared.";
        public override string Message => Entries.CloudFolderIsUnusable.Text();
    }
}
