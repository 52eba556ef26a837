/*
 * Builds the content that the engine tests load, as real files in a fresh temporary folder. NUnit
 * runs WriteAll once before the first test of this namespace and DeleteAll after the last, so the
 * tests share the files and should only read them. WriteAll sets Folder, then hands the bytes of
 * each file to Write. Collection and Font serialise anonymous objects, whose property names become
 * the JSON keys, so renaming a property changes the format.
 */
using System.Text.Json;

namespace Torvel.Engine.Tests;

/// <summary>
/// A tiny content folder, written once for all tests. The engine never opens the pages, so there are none.
/// </summary>
[SetUpFixture]
public sealed class TestContent
{
    /// <summary>Every glyph of the font "4" is this wide, and a line twice as high.</summary>
    public const float LetterWidth = 0.25f;

    public static string Folder { get; private set; } = "";

    /// <summary>The start of a PNG file of 300 x 200 pixels.</summary>
    public static byte[] Png => Convert.FromHexString("89504E470D0A1A0A0000000D494844520000012C000000C8");

    [OneTimeSetUp]
    public void WriteAll()
    {
        // Has to come first, as Write resolves its paths against Folder.
        Folder = Directory.CreateTempSubdirectory("torvel-content").FullName;
        // A unit is 50 pixels in one set and 100 in the other: pages are 100 x 50 or 200 x 100,
        // while bounds in units stay alike.
        foreach (var (set, pixels) in new[] { ("1x", 50), ("2x", 100) })
        {
            Write($"Sprites/{set}/Things.json", Collection($"Things-{set}.png", pixels));
            Write($"Sprites/{set}/Others.json", Collection($"Others-{set}.png", pixels));
        }
        Write("Fonts/4.json", Font(1));
        Write("Fonts/2.json", Font(0.5f));
        Write("GFX/poster.png", Png);
        Write("Data/Lines.txt", "é\r\n龙"u8.ToArray());
        // Only a header: 44100 samples of 4 bytes announce 176400 bytes of data, and none follow.
        Write("Audio/second.wav", StereoWavHeader(samples: 44100));
        Write("Audio/music.qoa", [.. "qoaf"u8, .. Convert.FromHexString("0001588802005622")]);
        // Opens like a WAV file but ends before any chunk.
        Write("Audio/noise.wav", "RIFF, but no more"u8.ToArray());
    }

    [OneTimeTearDown]
    public void DeleteAll() => Directory.Delete(Folder, recursive: true);

    // The page is two units wide: all pictures lie on its left half, the grey twin of "square" on the right.
    private static byte[] Collection(string page, int unit) =>
        JsonSerializer.SerializeToUtf8Bytes(
            new
            {
                pages = new[]
                {
                    new
                    {
                        file = page,
                        width = 2 * unit,
                        height = unit,
                    },
                },
                pictures = new
                {
                    square = new
                    {
                        page = 0,
                        place = new[] { 0, 0, unit, unit },
                        bounds = new[] { -0.5, -0.5, 1, 1 },
                        frame = new[] { -0.5, -0.5, 1, 1 },
                        borders = new[] { 0.1, 0.2, 0.3, 0.4 },
                        grey = new { page = 0, place = new[] { unit, 0, unit, unit } },
                    },
                    figure = new
                    {
                        page = 0,
                        place = new[] { 0, 0, unit, unit },
                        bounds = new[] { -0.25, 0, 1, 1 },
                        frame = new[] { -1, 0, 2, 1.5 },
                    },
                },
            }
        );

    private static byte[] Font(float size)
    {
        var advance = LetterWidth * size;
        var glyphs = "abcdC^-01F/龙骑士，（".ToDictionary(
            character => (int)character,
            object (_) =>
                new
                {
                    page = 0,
                    place = new[] { 0, 0, 25 * size, 50 * size },
                    x = 0,
                    y = 0,
                    advance,
                }
        );
        // The space has an advance but no picture, so it takes width without a quad. The values
        // are typed as object so that this second shape fits in.
        glyphs[' '] = new { advance };
        var pages = new[]
        {
            new
            {
                file = "font.png",
                width = 64,
                height = 64,
            },
        };
        return JsonSerializer.SerializeToUtf8Bytes(
            new
            {
                pages,
                lineHeight = 2 * advance,
                glyphs,
            }
        );
    }

    /// <summary>
    /// The LIST chunk of three bytes is followed by the pad byte that RIFF puts after an odd
    /// length, so a reader that steps by the bare length misses the data chunk.
    /// </summary>
    private static byte[] StereoWavHeader(int samples) =>
        [
            .. "RIFF\0\0\0\0WAVEfmt "u8,
            .. Convert.FromHexString("100000000100020044AC000010B1020004001000"),
            .. "LIST\u0003\0\0\0odd\0data"u8,
            .. BitConverter.GetBytes(samples * 4),
        ];

    private static void Write(string path, byte[] bytes)
    {
        var file = Path.Combine(Folder, path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, bytes);
    }
}
