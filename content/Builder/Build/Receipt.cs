using System.Security.Cryptography;

namespace Torvel.Builder;

/// <summary>Remembers from which inputs a kind was last made, in its first line, and which files came of it.</summary>
internal sealed class Receipt(string file, string contentFolder)
{
    private readonly string[] lines = File.Exists(file) ? File.ReadAllLines(file) : [];

    private IEnumerable<string> Files => lines.Skip(1).Select(line => Path.Combine(contentFolder, line));

    /// <summary>Stands for the code of a type's whole assembly: equal sources compile to the same id.</summary>
    public static byte[] CodeOf(Type type) => type.Module.ModuleVersionId.ToByteArray();

    public static string Fingerprint(IEnumerable<byte[]> inputs)
    {
        byte[] digests = [.. inputs.Append(CodeOf(typeof(Receipt))).SelectMany(SHA256.HashData)];
        return Convert.ToHexString(SHA256.HashData(digests));
    }

    public bool Covers(string fingerprint) => lines.FirstOrDefault() == fingerprint && Files.All(File.Exists);

    /// <summary>Deletes the files too, so that nothing stays of a source that is gone.</summary>
    public void Withdraw()
    {
        foreach (var made in Files.Append(file).Where(File.Exists))
            File.Delete(made);
    }

    public void Write(string fingerprint, IEnumerable<string> files) =>
        File.WriteAllLines(file, [fingerprint, .. files.Order(StringComparer.Ordinal)]);
}
