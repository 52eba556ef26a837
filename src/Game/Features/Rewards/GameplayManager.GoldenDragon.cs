namespace Torvel;

// The golden dragon, who flies by now and then with a gift.
public sealed partial class GameplayManager
{
    private DateTime coinGhostNextAppearanceDate;
    private int coinGhostContactsCounter;
    private bool coinGhostFirstVideoAdOffered;

    private void LoadGoldenDragon(SaveContainer save)
    {
        coinGhostNextAppearanceDate = save.coinGhostNextAppearanceDate;
        coinGhostContactsCounter = save.coinGhostContactsCounter;
        coinGhostFirstVideoAdOffered = save.coinGhostFirstVideoAdOffered;
    }

    private void StoreGoldenDragon(SaveContainer save)
    {
        save.coinGhostNextAppearanceDate = coinGhostNextAppearanceDate;
        save.coinGhostContactsCounter = coinGhostContactsCounter;
        save.coinGhostFirstVideoAdOffered = coinGhostFirstVideoAdOffered;
    }
}
