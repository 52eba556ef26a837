using System.Text;

namespace Torvel.Engine;

/// <summary>Writes a file so that a crash leaves the old or the new content, never half of it.</summary>
public static class AtomicFile
{
    /// <summary>Writes UTF-8 to a temporary name, flushes it to the disk and renames it. Makes the folder if need be.</summary>
    public static void Write(string path, string text)
    {
        CreateFolderOf(path);
        var temporary = path + ".tmp";
        using (var stream = new FileStream(temporary, FileMode.Create, FileAccess.Write))
        {
            stream.Write(Encoding.UTF8.GetBytes(text));
            stream.Flush(flushToDisk: true);
        }
        File.Move(temporary, path, overwrite: true);
    }

    internal static void CreateFolderOf(string path) =>
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
}
