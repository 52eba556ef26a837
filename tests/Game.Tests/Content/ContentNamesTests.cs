/*
 * Starts the game without a window, once for each of two surface heights, and asks its loaded
 * content for the names that code, records and enums can produce. Names written out in the code
 * are found by a regular expression run over source files embedded in the test assembly; names
 * built from a type or number are produced by calling the same helpers as the game. The tests
 * share one game, and some change its backgrounds, monster or reward item, so no test may count on
 * the state another leaves. Several have no assertion for a load and fail only when it throws.
 */
using System.Text.RegularExpressions;

namespace Torvel.Tests;

/// <summary>
/// Whatever the code or the balance table can ask for exists, in the small and in the large set. What the scenes ask for
/// while they are built throws at the start; clips are checked by <see cref="LookTests"/>.
/// </summary>
[TestFixture(1136)]
[TestFixture(2272)]
public sealed partial class ContentNamesTests(int surfaceHeight)
{
    private TestGame game = null!;

    private Resources Resources => game.Engine.Resources;

    [OneTimeSetUp]
    public void StartGame()
    {
        // The width follows from the height at a fixed ratio: 1136 gives about 640, and 2272 about
        // 1280.
        var window = new NoWindow { SurfaceSize = new Vector2(surfaceHeight * 0.5634f, surfaceHeight) };
        game = TestGame.Start(setup: new GameSetup { Platform = window });
    }

    [OneTimeTearDown]
    public void StopGame() => game.Dispose();

    [Test]
    public void Every_picture_and_collection_and_clip_that_the_code_spells_out_exists()
    {
        var folder = Path.Combine(game.Engine.Options.ContentFolder, "Sprites", Resources.PictureSet);
        // Each collection is loaded by its file name, so a new .json file in the folder joins the
        // search without a change here.
        var collections = Array.ConvertAll(
            Directory.GetFiles(folder, "*.json"),
            file => Resources.Sprites(Path.GetFileNameWithoutExtension(file))
        );
        // Clip names come from the animators in the running game, so a clip counts only if some
        // animator found there has it.
        var clips = game.FindAll<Animator>().SelectMany(animator => animator.ClipNames);

        // Captures is read in place of the group's value because a choice such as x ? "A" : "B"
        // fills the group "name" twice, and the value would give only "B". Interpolated names
        // don't match the pattern, so they need a test of their own.
        var spelled = Sources()
            .SelectMany(source => UseOfName().Matches(source))
            .SelectMany(use => use.Groups["name"].Captures.Select(name => name.Value))
            .ToHashSet();

        // Without this guard, a pattern that matches nothing would leave an empty set, and the
        // next assertion would pass without checking a name.
        Assert.That(spelled, Has.Count.GreaterThan(100), "The search no longer fits the code.");
        // A name may be a clip, a collection or a picture in any collection. This finds misspelt
        // names, but not a picture that is requested from the wrong collection.
        Assert.That(
            spelled.Except(clips).Where(name => !collections.Any(each => each.Name == name || each.Has(name))),
            Is.Empty
        );
    }

    [Test]
    public void Every_record_has_its_icon()
    {
        var dragons = Enum.GetValues<UpgradeTypes>()
            .Where(type => $"{type}".StartsWith("Dragon", StringComparison.Ordinal));
        string[] icons =
        [
            .. Root.SwordsDataDictionary.Values.Concat(Root.RingsDataDictionary.Values).Select(item => item.Picture),
            .. Root.PotionsDataList.Select(potion => GetPotionSpriteName(potion.Type)),
            .. INGREDIENT_TYPES.Select(type => GetIngredientSpriteName(type)!),
            .. INGREDIENT_GROUPS.Select(GetIngredientGroupSpriteName),
            .. game.FindAll<AchievementItem>().Select(row => AchievementFace.IconOf(row.AssociatedType)),
            .. Balance.ReturnRouletteRewards.Select(reward => reward.SpriteID),
            .. dragons.Select(DragonBadges.Egg),
            .. dragons.Select(DragonBadges.Portrait),
        ];

        // Each icon is sought in the one collection that Atlases.Holding gives for it, so an icon
        // that lies only in another collection is reported.
        Assert.That(icons.Where(icon => !Atlases.Holding(icon).Has(icon)), Is.Empty);
    }

    [Test]
    public void Every_boss_has_its_picture()
    {
        // Types count from 1, and the second argument of Range is a count, so the last type is
        // included.
        var bosses = Enumerable.Range(1, TOTAL_BOSS_TYPES).Select(type => BossController.PictureOf(type, mega: false));
        var megas = Enumerable.Range(1, TOTAL_MEGABOSSES).Select(type => BossController.PictureOf(type, mega: true));

        Assert.That(bosses.Concat(megas).Where(boss => !boss.Collection.Has(boss.Picture)), Is.Empty);
    }

    [Test]
    public void Every_environment_has_its_scenery_and_monsters()
    {
        for (var environment = Background.Arena; environment <= TOTAL_ENVIRONMENTS; environment++)
        {
            foreach (var layer in game.FindAll<Background>())
                layer.SetEnvironment(environment);

            // A monster draws its look by chance.
            for (var draw = 0; draw < 100; draw++)
                game.Find<MonsterController>().SetEnvironmentType(environment);
            // The number is padded to two digits: environment 3 needs fat_03.
            Assert.That(Resources.Sprites("MonstersAtlas").Has($"fat_{environment:00}"), $"{environment}");
        }
    }

    [Test]
    public void Every_prize_can_be_presented()
    {
        var item = game.Gui!.TopGUIOverlay.BossRewardGetWindow.Node.Find<RewardWindowItem>()!;

        // One item is reused for all features, so this also covers the change from one feature to
        // the next.
        foreach (var feature in Enum.GetValues<UnlockableTypes>())
            Assert.That(() => item.SetUnlockable(feature), Throws.Nothing, $"{feature}");
    }

    [Test]
    public void Every_sound_theme_and_font_loads()
    {
        foreach (var sound in Enum.GetValues<Sounds>())
            Resources.Audio($"Audio/sounds/{sound}");
        // Files count from 1 and the enum's value is raised by one, so the theme with value 0
        // loads music1.
        foreach (var theme in Enum.GetValues<MusicThemes>())
            Resources.Audio($"Audio/music/music{(int)theme + 1}");
        // English is appended although the enum's values were already loaded, so that the shared
        // fonts end in English and not in whichever language came last.
        foreach (var language in Enum.GetValues<Languages>().Append(Languages.English))
            Root.GlobalFonts.ReloadFonts(language);
    }

    private static IEnumerable<string> Sources()
    {
        var tests = typeof(ContentNamesTests).Assembly;
        foreach (
            var name in tests.GetManifestResourceNames().Where(name => name.EndsWith(".cs", StringComparison.Ordinal))
        )
        {
            // The method is lazy: a resource is opened when the caller asks for the next text, and
            // closed when it moves on.
            using var reader = new StreamReader(tests.GetManifestResourceStream(name)!);
            yield return reader.ReadToEnd();
        }
    }

    /// <summary>A call or an assignment that takes a name of content, given as a text or as a choice of two.</summary>
    [GeneratedRegex(
        """
            ( \b(Add(Sprite|Sliced|Tiled)|FieldSprite|HeroSprite|PoolFlight|GetNextDynamicSprite|Sprites|Animator\.Play)\(
            | [sS]prite\.(Show|Set)\(
            | \bAddButton\(\s*\$?"[^"]*",
            | \bPicture\s=(?!>)
            )
            \s*([\w.]+,\s*)?
            ( "(?<name>\w+)"\s*[,;)] | [^;",?]+\?\s*"(?<name>\w+)"\s*:\s*"(?<name>\w+)" )
            """,
        RegexOptions.IgnorePatternWhitespace | RegexOptions.ExplicitCapture
    )]
    private static partial Regex UseOfName();
}
