namespace Torvel.Tests;

/// <summary>A game with every feature open and no dragon that earns coins on the side.</summary>
public static class ShopGame
{
    public const int Diamonds = 200;

    public static TestGame Start(
        Action<SaveContainer>? prepare = null,
        Func<PlatformServices, PlatformServices>? services = null,
        bool sandbox = false
    ) =>
        TestGame.Start(
            save =>
            {
                StartingSaves.Middle(save);
                save.upgradeLevelsDictionary[GetUpgradeTypeForHelper(Balance.DragonHelpersUnlockList[0])] = 0;
                (save.coins, save.diamonds, save.skulls) = (0, Diamonds, 0);
                prepare?.Invoke(save);
            },
            new GameSetup
            {
                Settings = settings => settings with { SandboxStore = sandbox },
                Services = desktop => services?.Invoke(desktop) ?? desktop,
            }
        );

    public static void OpenShop(this TestGame game)
    {
        if (game.Gui!.CurrentSection != SectionTypes.InAppPurchases)
            game.Press(game.Gui.TopBar.InAppsButton);
        game.Step();
    }

    /// <summary>Opens the shop, scrolls to the stall or row of this name and presses its button.</summary>
    public static void Buy(this TestGame game, object item) => game.PressInShop($"{item}/BuyButton");

    public static void PressInShop(this TestGame game, string path)
    {
        game.OpenShop();
        var list = game.Gui!.InAppPurchasesSection.Node.Find<ScrollList>()!;
        var button = game.FindNode(path);
        list.ScrollTo(button.Y - list.Content.Y);
        game.PressAndWait(button);
    }
}
