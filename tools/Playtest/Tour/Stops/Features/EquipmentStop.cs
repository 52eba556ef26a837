/*
 * Shows the swords and the rings of the equipment section, each after a purchase, and films one
 * purchase. Open applies the caller's change on top of the middle save and opens the section.
 * Items are found by their id, which is also the name of their node.
 */
namespace Torvel.Playtest;

/// <summary>The swords while the rings are still locked, and the rings.</summary>
internal sealed class EquipmentStop : TourStop
{
    public override void Visit(Studio studio)
    {
        var game = Open(studio, save => save.equipmentRingsAvailable = false);
        Buy(game, "SW_3");
        studio.Shot("equipment-swords");

        // World 3 goes with armor index 2, one less, as in the map's saves.
        game = Open(studio, save => (save.skulls, save.equippedArmorIndex, save.worldLevel) = (31, 2, 3));
        game.Press(game.FindNode("RingItemsToggleButton/MainButton"));
        Buy(game, "RN_3");
        studio.Shot("equipment-rings");
    }

    public override void Film(Studio studio)
    {
        var game = Open(studio, _ => { });
        game.Press(ButtonOf(game, "SW_4"));
        studio.Film("equipment-buy", pictures: 12, seconds: 0.12f, area: new Rect(-6.4f, 3, 12.8f, 8.3f));
    }

    private static GameDriver Open(Studio studio, Action<SaveContainer> change)
    {
        var game = studio.Start(save =>
        {
            StartingSaves.Middle(save);
            change(save);
        });
        game.PressAndWait(game.FindNode("EquipmentButton"), seconds: 0.5f);
        return game;
    }

    /// <summary>
    /// Waits two seconds, so the still shows the section after the purchase, while Film presses
    /// without waiting to catch it.
    /// </summary>
    private static void Buy(GameDriver game, string id)
    {
        game.PressAndWait(ButtonOf(game, id), seconds: 2);
    }

    /// <summary>
    /// The node must carry an EquipmentItem, or this fails.
    /// </summary>
    private static Button ButtonOf(GameDriver game, string id) => game.FindNode(id).Get<EquipmentItem>()!.MainButton;
}
