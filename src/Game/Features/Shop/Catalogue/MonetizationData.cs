/*
 * Holds the shop's values as one immutable table, read from encrypted JSON and checked before use.
 * The constructor must get a usable table or it throws, while UpdateData keeps the current one if
 * the new one is refused. The properties read through to the table of the moment, so whoever keeps
 * this object sees an update without fetching it again. UpdateData tells no one of the change; the
 * records of the catalogue follow when they are filled again.
 */
using System.Text.Json.Nodes;
using static Torvel.MonetizationJson;

namespace Torvel;

/// <summary>What money and videos buy: the shop's built-in table, or a remote one that has replaced it.</summary>
public sealed class MonetizationData
{
    public const string TableResource = "Data/monEnc";
    public const string CheckResource = "Data/monSha";

    private const int DiamondPacks = 6;
    private const ulong FirstVersionWithArtefactPrices = 3;
    private const ulong FirstVersionWithAdvertInterval = 4;
    private const int DefaultAdvertInterval = 16;

    private readonly string password;
    private Table table;

    /// <exception cref="InvalidDataException">The table can't be read; the game has no values without it.</exception>
    public MonetizationData(string data, string sha, string password)
    {
        // Set before Read, which uses it, and kept because later tables are read with the same
        // one.
        this.password = password;
        table =
            Read(data, sha) ?? throw new InvalidDataException("The shop's table is damaged or has another password.");
    }

    public ulong Version => table.Version;

    /// <summary>The diamonds of the six packs, smallest first.</summary>
    public IReadOnlyList<BigInteger> InAppProfitsList => table.Profits;

    /// <summary>The diamonds for a watched video.</summary>
    public BigInteger FreeInAppProfit => table.FreeProfit;

    public IAPPacksMonetizationData StarterPackData => table.StarterPack;
    public IAPPacksMonetizationData MegaPackData => table.MegaPack;
    public IAPDamageMonetizationData DamageData => table.Damage;
    public float ArtefactsPriceMultiplier => table.ArtefactPrices;

    /// <summary>An advert is due at every so-many-th kill of a ghost or mega-boss. At least 1.</summary>
    public int InterstitialAdsMegaBossInterval => table.AdvertInterval;

    public static MonetizationData BuiltIn(Resources resources, GameSettings settings) =>
        new(resources.Text(TableResource), resources.Text(CheckResource), settings.MonetizationPassword);

    /// <summary>Replaces all values at once, or none when anything about the new table is wrong.</summary>
    public void UpdateData(string data, string sha) => table = Read(data, sha) ?? table;

    public override string ToString() =>
        $"[MonetizationData: Version={Version}, InAppProfitsList={string.Join(" ", InAppProfitsList)}, "
        + $"FreeInAppProfit={FreeInAppProfit}, StarterPackData={StarterPackData}, MegaPackData={MegaPackData}, "
        + $"DamageData={DamageData}, ArtefactsPriceMultiplier={ArtefactsPriceMultiplier}, "
        + $"InterstitialAdsMegaBossInterval={InterstitialAdsMegaBossInterval}]";

    private Table? Read(string data, string sha)
    {
        // Text that doesn't give a JSON object counts as a refused table, not as an error.
        if (Json.Parse(CryptoHelper.ExtractEncryptedData(data, sha, password)) is not { } json)
            return null;

        try
        {
            var read = Read(json);
            return
                read
                    is {
                        // The catalogue maps these to six products by position, so five or seven
                        // would not fit.
                        Profits.Count: DiamondPacks,
                        ArtefactPrices: > 0,
                        AdvertInterval: >= 1,
                        Damage.HasSoundDurations: true
                    }
                ? read
                : null;
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            // A missing key or a malformed amount ends here, so one bad value refuses the whole
            // table. Exceptions of other kinds go on to the caller.
            return null;
        }
    }

    private static Table Read(JsonObject json)
    {
        // Read first, because it decides which keys must exist. A version 2 table gets artefact
        // factor 1 and interval 16; version 3 must have "am" but still gets 16; version 4 must
        // have both, and lacking one throws.
        var version = (ulong)Number(json["v"]);
        return new Table(
            version,
            [.. As<JsonArray>(json["i"]).Select(Amount)],
            Amount(json["f"]),
            new IAPPacksMonetizationData(As<JsonObject>(json["sp"])),
            new IAPPacksMonetizationData(As<JsonObject>(json["mp"])),
            new IAPDamageMonetizationData(As<JsonObject>(json["dmgiap"])),
            version >= FirstVersionWithArtefactPrices ? (float)Number(json["am"]) : 1,
            version >= FirstVersionWithAdvertInterval ? (int)Number(json["ambi"]) : DefaultAdvertInterval
        );
    }

    /// <summary>
    /// One object for all values, so that an update is a single assignment and readers can't meet a
    /// mix of old and new.
    /// </summary>
    private sealed record Table(
        ulong Version,
        IReadOnlyList<BigInteger> Profits,
        BigInteger FreeProfit,
        IAPPacksMonetizationData StarterPack,
        IAPPacksMonetizationData MegaPack,
        IAPDamageMonetizationData Damage,
        float ArtefactPrices,
        int AdvertInterval
    );
}
