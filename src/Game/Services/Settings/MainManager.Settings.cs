namespace Torvel;

// Telling the player what is wrong with the settings file. The game starts all the same.
public sealed partial class MainManager
{
    /// <summary>More wouldn't fit the dialog; the log has them all.</summary>
    private const int MaxSettingsProblemsShown = 3;

    private void ReportSettingsProblems(IReadOnlyList<SettingsProblem> problems)
    {
        if (problems.Count == 0)
            return;

        foreach (var problem in problems)
            Fabric.Log($"{SettingsFile.Name}: {problem.Details}");
        var message = string.Join("\n\n", problems.Take(MaxSettingsProblemsShown).Select(problem => problem.Message));
        NativeUI.ShowNativeWindow(SettingsFile.Name, message, [Entries.OK.Text()], _ => { });
    }
}
