/*
 * Checks that packed save text can be read back, that each packing looks different, and that
 * unreadable data comes back as null and not as an exception.
 */
namespace Torvel.Tests;

public sealed class CryptoHelperTests
{
    private const string Password = BuiltInKeys.SavePassword;

    // Packed by another implementation of the format, with a vector that is no valid UTF-8.
    private const string Blob = "RKV0kY1asI9tDjOTUVDUTXh5ent8fX5/gIGCg4SFhoc=";
    /// <summary>
    /// Belongs to this very blob: a change to the hash, the salt or the password breaks the stored
    /// pair, as it would break saves already written.
    /// </summary>
    private const string Check = "446993252161100932381791493422720918024112721820912211";

    [Test]
    public void A_stored_save_stays_readable() =>
        Assert.That(CryptoHelper.ExtractEncryptedData(Blob, Check, Password), Is.EqualTo("""{"coins":"12"}"""));

    /// <summary>
    /// A vector of 16 bytes comes with whole blocks of 16, counted in UTF-8 bytes. The third text
    /// has 15 bytes and fills one block, 17 letters need two, and an empty text leaves only the
    /// vector.
    /// </summary>
    [TestCase("", 16)]
    [TestCase("sixteen letters.", 32)] // a full block gets no padding
    [TestCase("Меч, 金币!", 32)]
    [TestCase("seventeen letters", 48)]
    public void A_packed_text_comes_back_and_never_looks_the_same(string text, int bytes)
    {
        CryptoHelper.PackEncryptedData(text, Password, out var blob, out var check);
        CryptoHelper.PackEncryptedData(text, Password, out var second, out _);

        Assert.That(CryptoHelper.ExtractEncryptedData(blob, check, Password), Is.EqualTo(text));
        Assert.That(Convert.FromBase64String(blob!), Has.Length.EqualTo(bytes));
        Assert.That(second, Is.Not.EqualTo(blob));
    }

    /// <summary>
    /// A wrong check string, a changed blob, text that is not Base64, fewer bytes than a vector,
    /// and nulls.
    /// </summary>
    [TestCase(Blob, Check + "1")]
    [TestCase("AAAA" + Blob, Check)]
    [TestCase("not Base64!", Check)]
    [TestCase("AAAA", Check)]
    [TestCase(null, Check)]
    [TestCase(Blob, null)]
    public void Damaged_data_gives_nothing(string? blob, string? check) =>
        Assert.That(CryptoHelper.ExtractEncryptedData(blob, check, Password), Is.Null);

    [Test]
    public void A_broken_block_gives_nothing_even_with_the_right_check_string()
    {
        // 16 bytes of vector leave 5, which is no whole block. The check string is computed to
        // match, so the refusal has to come from unpacking.
        var blob = Convert.ToBase64String(new byte[21]);
        var check = CryptoHelper.ComputeHash(BuiltInKeys.Salt + blob + new string('\0', 16));

        Assert.That(CryptoHelper.ExtractEncryptedData(blob, check, Password), Is.Null);
    }
}
