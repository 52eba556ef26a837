using System.Diagnostics;
using System.Security.Cryptography;

namespace Torvel.Builder;

/// <summary>Remembers from which inputs a kind was last made, in its first line, and which files came of it.</summary>
internal sealed class Receipt(string file, string contentFolder)
{
    /// <summary>Stands for the code of a type's whole assembly: equal sources compile to the same id.</summary>
    public static byte[] CodeOf(Type type) => type.Module.ModuleVersionId.ToByteArray();

    /// <summary>Makes the kind anew if an input has changed or a file is missing. Nothing of the last time stays.</summary>
    public void Refresh(IContentKind kind)
    {
        var lines = File.Exists(file) ? File.ReadAllLines(file) : [];
        var oldFiles = lines.Skip(1).Select(line => Path.Combine(contentFolder, line)).ToList();
        var fingerprint = Fingerprint(kind.Inputs());
        if (lines.FirstOrDefault() == fingerprint && oldFiles.TrueForAll(File.Exists))
            return;

        foreach (var old in oldFiles.Append(file).Where(File.Exists))
            File.Delete(old);
        Make(kind, fingerprint);
    }

    private static string Fingerprint(IEnumerable<byte[]> inputs)
    {
        byte[] digests = [.. inputs.Append(CodeOf(typeof(Receipt))).SelectMany(SHA256.HashData)];
        return Convert.ToHexString(SHA256.HashData(digests));
    }

    private void Make(IContentKind kind, string fingerprint)
    {
        Console.WriteLine($"Content: making {kind.Name} ...");
        var clock = Stopwatch.StartNew();
        var output = new Output(contentFolder);
        var firstLine = "failed";
        try
        {
            var summary = kind.Make(output);
            firstLine = fingerprint;
            Console.WriteLine($"Content: {summary} in {clock.Elapsed.TotalSeconds:F1} s");
        }
        finally
        {
            File.WriteAllLines(file, [firstLine, .. output.Files.Order(StringComparer.Ordinal)]);
        }
    }
}
