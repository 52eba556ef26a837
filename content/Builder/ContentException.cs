namespace Torvel.Builder;

/// <summary>A fault in a content source. Its message has the form that build logs and editors link to the file.</summary>
/// <param name="source">The file, with "(line)" after it where that is known.</param>
internal sealed class ContentException(string source, string reason) : Exception($"{source}: error CONTENT: {reason}")
{
    /// <summary>One line for each fault within an exception, with the innermost place that has a file.</summary>
    public static IEnumerable<string> Describe(Exception exception) =>
        exception switch
        {
            ContentException => [exception.Message],
            AggregateException several => several.InnerExceptions.SelectMany(Describe).Distinct(),
            _ => [At(exception, "content", "").Message],
        };

    /// <summary>Blames the line of a content source that threw, or else the given one.</summary>
    public static ContentException At(Exception exception, string source, string subject)
    {
        var cause = exception.GetBaseException();
        var frame = new System.Diagnostics.StackTrace(cause, fNeedFileInfo: true)
            .GetFrames()
            .FirstOrDefault(frame => frame.GetFileName() is { } file && !IsShared(file));
        return new(
            frame == null ? source : $"{frame.GetFileName()}({frame.GetFileLineNumber()})",
            subject + cause.Message.ReplaceLineEndings(" ")
        );
    }

    private static bool IsShared(string file) => Path.GetFileName(Path.GetDirectoryName(file)) is "Kit" or "Catalogue";
}
