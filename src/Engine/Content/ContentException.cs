namespace Torvel.Engine;

/// <summary>A file of the content is missing or damaged. The message names it, for the player.</summary>
public sealed class ContentException(string message, Exception? inner = null) : Exception(message, inner)
{
    /// <summary>Reads a file of the content; whatever goes wrong in that is this exception.</summary>
    public static T Guard<T>(string file, Func<string, T> read)
    {
        if (!File.Exists(file))
            throw new ContentException($"One of its files is missing: {file}");

        try
        {
            return read(file);
        }
        catch (Exception exception)
        {
            throw new ContentException($"One of its files can't be read: {file}", exception);
        }
    }
}
