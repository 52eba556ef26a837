using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;
using System.Security.Cryptography;
using System.Text;

namespace Torvel;

/// <summary>
/// Packs a text into an encrypted blob with a check string, and back. The blob is Base64 of the AES-128-CBC cipher text
/// followed by its initialisation vector. The content builder compiles this file too, so it uses nothing of the game.
/// </summary>
[SuppressMessage("Security", "CA5350", Justification = "SHA-1 is part of the format of saves and tables.")]
public static class CryptoHelper
{
    private const int KEY_LENGTH = 16;
    private const int VectorLength = 16;
    private const int KeyIterations = 1000;

    private static readonly ConcurrentDictionary<(string Salt, string Password), byte[]> derivedKeysDictionary = [];

    /// <summary>
    /// Goes into every key and check string, as UTF-8. Set from the settings before anything is unpacked.
    /// </summary>
    public static string SALT { get; set; } = BuiltInKeys.Salt;

    /// <summary>Both results are null if the text can't be packed. No two calls give the same blob.</summary>
    public static void PackEncryptedData(string? input, string password, out string? outputData, out string? outputSHA)
    {
        try
        {
            ArgumentNullException.ThrowIfNull(input);
            Encrypt(input, password, out var iv, out var cipher);
            outputData = Convert.ToBase64String([.. cipher, .. iv]);
            outputSHA = CheckString(outputData, iv);
        }
        catch (Exception exception) when (exception is ArgumentException or CryptographicException)
        {
            outputData = outputSHA = null;
        }
    }

    /// <summary>
    /// The text, or null for missing or damaged data. A wrong password isn't noticed: it gives gibberish.
    /// </summary>
    public static string? ExtractEncryptedData(string? inputData, string? inputSHA, string password)
    {
        if (inputData == null)
            return null;

        try
        {
            var bytes = Convert.FromBase64String(inputData);
            if (bytes.Length < VectorLength)
                return null;

            var iv = bytes[^VectorLength..];
            return MatchHashes(CheckString(inputData, iv), inputSHA)
                ? Decrypt(bytes[..^VectorLength], iv, password)
                : null;
        }
        catch (Exception exception) when (exception is FormatException or ArgumentException or CryptographicException)
        {
            return null;
        }
    }

    /// <summary>The bytes of the text's SHA-1 digest as decimal numbers in a row.</summary>
    public static string ComputeHash(string input) => string.Concat(SHA1.HashData(Encoding.UTF8.GetBytes(input)));

    private static void Encrypt(string input, string password, out byte[] iv, out byte[] output)
    {
        using var cipher = CipherFor(password);
        iv = RandomNumberGenerator.GetBytes(VectorLength);
        output = cipher.EncryptCbc(Encoding.UTF8.GetBytes(input), iv, PaddingMode.Zeros);
    }

    private static string Decrypt(byte[] input, byte[] iv, string password)
    {
        using var cipher = CipherFor(password);
        return ConvertBytesToString(cipher.DecryptCbc(input, iv, PaddingMode.Zeros)).TrimEnd('\0');
    }

    private static Aes CipherFor(string password)
    {
        var cipher = Aes.Create();
        cipher.Key = derivedKeysDictionary.GetOrAdd((SALT, password), key => DeriveKey(key.Salt, key.Password));
        return cipher;
    }

    private static byte[] DeriveKey(string salt, string password) =>
        Rfc2898DeriveBytes.Pbkdf2(
            password,
            Encoding.UTF8.GetBytes(salt),
            KeyIterations,
            HashAlgorithmName.SHA1,
            KEY_LENGTH
        );

    private static string CheckString(string blob, byte[] iv) => ComputeHash(SALT + blob + ConvertBytesToString(iv));

    private static string ConvertBytesToString(byte[] bytes) => Encoding.UTF8.GetString(bytes);

    private static bool MatchHashes(string hashA, string? hashB) => hashA == hashB;
}
