/*
 * Films sceneries and particle emitters on a field of its own, laid before the running game. Film
 * builds the layers and two figures once, steps through the sceneries with ShowNext, then hands
 * each family of looks to FilmEmitters, and ends with the rage background. The field stays up
 * throughout, so whatever is added for one film must be destroyed before the next.
 */
using System.Reflection;

namespace Torvel.Playtest;

/// <summary>Every scenery, scrolled so that its seams are on the screen, and every emitter at work.</summary>
internal sealed class WorldsStop : TourStop
{
    private const float BeforeEverything = -380;
    private const float FieldY = 4.1f;
    /// <summary>
    /// Serves both as the number of pictures and as the modulus in ShowNext, so that one film goes
    /// once through the environments.
    /// </summary>
    private const int Sceneries = 7;
    private const float Gallop = 24;

    private static readonly Rect Field = new(-6.4f, -.2f, 12.8f, 8.8f);

    /// <summary>
    /// Film reads the public static fields of these classes by reflection, so a look kept as a
    /// property or a private field would not be filmed.
    /// </summary>
    private static readonly Type[] Families =
    [
        typeof(EnemyParticles),
        typeof(HeroParticles),
        typeof(ProjectileParticles),
        typeof(ScreenParticles),
        typeof(WeatherParticles),
    ];

    // The play screen's own stops show what a player sees of this.
    public override void Visit(Studio studio) { }

    public override void Film(Studio studio)
    {
        var game = studio.Start();
        var field = new Node(game.Engine, "Field") { LocalY = FieldY, LocalZ = BeforeEverything };
        game.Engine.Scenes.Keep(field);
        Background[] layers = [.. Enum.GetValues<BackgroundTypes>().Select(type => Background.Build(field, type))];
        new HeroLook(field.AddChild("Hero", -3.65f, GROUND_LOCAL_Y)).Dress("steel");
        new FoeLook(field.AddChild("Boss", 3.4f, GROUND_LOCAL_Y), boss: true).Sprite.Set(Root.BossesAtlas, "boss_01");

        var environment = 0;
        // Needed before the film: environment starts at 0 and is raised first, so this shows 1.
        // The seventh scenery is 7 % 7 = 0.
        ShowNext();
        studio.Film("sceneries", Sceneries, 0, Field, between: ShowNext);
        foreach (var family in Families)
        {
            var looks = family.GetFields(BindingFlags.Public | BindingFlags.Static).Select(look => look.GetValue(null));
            FilmEmitters(studio, field, family.Name, [.. looks.OfType<ParticleLook>()]);
        }
        FilmEmitters(studio, field, nameof(DragonParticles), [.. DragonParticles.Hits.Values]);
        // Comes last, as the rage background is not removed and would show in the other films.
        Background.BuildRage(field).SetRageMode(true);
        studio.Film("rage", 3, .5f, Field);

        void ShowNext()
        {
            environment++;
            foreach (var layer in layers)
                layer.SetEnvironment(environment % Sceneries);
            // Moves every layer by 31 times Gallop, 744 in all, which brings the seams into view.
            for (var step = 0; step < 31; step++)
            {
                game.Step();
                foreach (var layer in layers)
                    layer.PlayerTranslate(Gallop);
            }
        }
    }

    private static void FilmEmitters(Studio studio, Node field, string name, ParticleLook[] looks)
    {
        const int columns = 4;
        var sheet = field.AddChild(name, z: -5);
        // Lays the looks out in rows of four, by integer division. Look 5 stands in column 1 of
        // row 1, at x -1.8 and y 0. ToList matters, since Select is lazy and no emitter would
        // exist during the run below.
        var emitters = looks
            .Select(
                (look, i) =>
                    sheet
                        .AddChild("Emitter", -4.8f + i % columns * 3, 2.6f - i / columns * 2.6f)
                        .Add(new ParticleEmitter(look) { Emitting = true })
            )
            .ToList();
        studio.Game.Run(1);
        // An extra burst on top of the second of steady emission.
        emitters.ForEach(emitter => emitter.Emit());
        studio.Game.Run(.1f);
        studio.Film(name, 3, .13f, Field);
        sheet.Destroy();
    }
}
