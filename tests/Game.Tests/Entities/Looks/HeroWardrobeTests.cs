/*
 * Dresses the hero in each armor of the game's data and looks up a grey twin for each sword, so
 * that an entry without its pictures fails here.
 */
namespace Torvel.Tests;

public sealed class HeroWardrobeTests
{
    [Test]
    public void Every_armor_can_be_worn_and_every_sword_can_be_a_ghost()
    {
        using var game = TestGame.Start();
        var hero = new HeroLook(new Node(game.Engine, "Hero"));

        foreach (var armor in Root.ArmorDataList)
        {
            hero.Dress(armor.SpriteType);
            Assert.That(hero.Helmet.Picture, Is.EqualTo($"{armor.SpriteType}_head"));
        }

        var swords = Root.SwordsDataDictionary.Values.Select(sword => $"sword_{sword.SpriteType}");
        // The spear isn't taken from the sword data, so it is appended by hand.
        foreach (var weapon in swords.Append(HeroLook.Spear))
            Assert.That(hero.Weapon.Collection[weapon].HasGreyTwin, weapon);
    }
}
