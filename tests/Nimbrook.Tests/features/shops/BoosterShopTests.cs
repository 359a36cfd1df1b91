using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class BoosterShopTests
{
    /// <summary>What is paid is what is had, also where no more would fit. Who has too little keeps it.</summary>
    [Fact]
    public void Boosters_are_sold_singly_and_by_the_handful() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        Currencies.Premium = Currencies.k_PremiumCostBomb + Currencies.k_PremiumCostBundleBomb;
        int had = Currencies.Booster_Bomb;

        Buy(game, "One");
        Assert.Equal((had + 1, Currencies.k_PremiumCostBundleBomb), (Currencies.Booster_Bomb, Currencies.Premium));
        Buy(game, "Many");
        Assert.Equal((had + 1 + Currencies.k_BombBundleSize, 0), (Currencies.Booster_Bomb, Currencies.Premium));
        Buy(game, "One");
        Assert.Equal((had + 1 + Currencies.k_BombBundleSize, 0), (Currencies.Booster_Bomb, Currencies.Premium));
    });

    static void Buy(GameHost game, string button)
    {
        Component_Vexa_Modal_BoosterShop.Open(QmBoosterType.BombSelected);
        game.Seconds(1);
        game.Tap("UIPanel_BoosterShop/Container/" + button);
        game.Seconds(1);
    }
}
