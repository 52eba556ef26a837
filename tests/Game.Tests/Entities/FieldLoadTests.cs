/*
 * Guards the update methods of monsters, projectiles and the boss against allocating memory, which
 * would bring garbage collections into play. It fills the road, burns and poisons the monsters,
 * then calls the updates directly, so the engine's own work isn't counted.
 */
namespace Torvel.Tests;

public sealed class FieldLoadTests : ProvingGroundFixture
{
    [Test]
    public void Stepping_a_full_road_allocates_nothing()
    {
        var monsters = Enumerable.Range(0, 15).Select(place => Field.Spawn(10 + place)).ToList();
        var shots = Enum.GetValues<ProjectileTypes>()
            .Except([ProjectileTypes.DragonFireball])
            .Select(type => Field.Launch(type, new Vector2(-5, 8)))
            .ToList();
        var boss = Field.RushBoss(5);
        monsters.ForEach(monster => monster.PoisonDamageAbsorbed = 5);
        monsters.ForEach(monster => monster.FireComponent.SetOnFireStackable(50, 3));
        // Lets first-time work such as lazy set-up happen before the count begins.
        Game.Run(.25f);

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var step = 0; step < 10; step++)
        {
            foreach (var monster in monsters)
            {
                monster.CustomUpdate();
                monster.InfrequentUpdate();
            }
            foreach (var shot in shots)
            {
                shot.CustomUpdate();
                shot.InfrequentUpdate();
            }
            boss.CustomUpdate();
            boss.InfrequentUpdate();
        }
        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);
    }
}
