using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class GemCartTests
{
    [Fact]
    public void A_tap_on_the_cart_in_front_of_the_camp_opens_the_gems() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        LevelDataManager.WinAllStars();
        Component_Vexa_WorldPremiumShortcut.Bring();
        var cart = Node.Named("GemCloud")!.WorldPosition;
        CameraManager.Instance.SwoopTo(Globals.Vec2(cart));
        game.Seconds(3);
        UIManager.Instance.CloseAllUI();
        game.Seconds(1);
        game.Tap(Newcomer.On(Globals.Vec2(cart)));
        Assert.True(game.Until(static () => UIManager.HasUI(), atMostSeconds: 3));
        Assert.Equal(ShopTab.Premium, UberShopSystem.currentTabIndex);
    });
}
