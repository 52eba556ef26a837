/*
 * Turns two JSON tables into text files under Data: each is read, checked, encrypted with its own
 * password and written as a blob and a check string. The raw bytes of both sources are the inputs,
 * so a change to either makes both anew. Texts uses CheckJson too, for language files that start
 * with a brace.
 */
using System.Text.Json;

namespace Torvel.Builder;

/// <summary>The balance and monetization tables, each encrypted to a blob and its check string.</summary>
internal sealed class Tables(string folder) : IContentKind
{
    private static readonly (string Source, string Prefix, string Password)[] All =
    [
        ("balance.json", "bal", BuiltInKeys.BalancePassword),
        ("monetization.json", "mon", BuiltInKeys.MonetizationPassword),
    ];

    public string Name => "tables";

    /// <summary>Stops the build unless the text is well-formed JSON in which no object has a key twice.</summary>
    public static void CheckJson(string file, string text)
    {
        try
        {
            // Parsed only for the exception it may throw; the text itself goes on unchanged.
            JsonDocument.Parse(text, new JsonDocumentOptions { AllowDuplicateProperties = false }).Dispose();
        }
        catch (JsonException fault)
        {
            throw new ContentException($"{file}({fault.LineNumber + 1 ?? 1})", fault.Message);
        }
    }

    public IEnumerable<byte[]> Inputs() => All.Select(table => File.ReadAllBytes(Path.Combine(folder, table.Source)));

    public string Make(Output output)
    {
        foreach (var (source, prefix, password) in All)
        {
            var file = Path.Combine(folder, source);
            var text = File.ReadAllText(file);
            CheckJson(file, text);
            CryptoHelper.PackEncryptedData(text, password, out var blob, out var check);
            if (blob == null || check == null)
                throw new ContentException(file, "It could not be encrypted.");

            output.Write($"Data/{prefix}Enc.txt", blob);
            output.Write($"Data/{prefix}Sha.txt", check);
        }
        return $"{All.Length} tables";
    }
}
