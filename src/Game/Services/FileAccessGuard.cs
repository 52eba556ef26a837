namespace Torvel;

/// <summary>A full disk or a folder that is gone must never stop the game.</summary>
internal static class FileAccessGuard
{
    public static bool IsRefusal(Exception error) => error is IOException or UnauthorizedAccessException;

    /// <summary>False when the file system refused; <paramref name="failed"/> then gets its reason.</summary>
    public static bool Try(Action access, Action<string>? failed = null)
    {
        try
        {
            access();
            return true;
        }
        catch (Exception error) when (IsRefusal(error))
        {
            failed?.Invoke(error.Message);
            return false;
        }
    }
}
