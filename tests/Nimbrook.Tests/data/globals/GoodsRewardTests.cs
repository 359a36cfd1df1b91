using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class GoodsRewardTests
{
    [Fact]
    public void A_reward_fills_the_wallet() => Fresh.Start(static () =>
    {
        Currencies.Init();
        Currencies.SetNewGameData();
        Currencies.SetBaseCurrencyCaps(CurrencyID.Emblems, 1000);
        foreach (var (kind, currency, before, given, after) in new[]
        {
            (GoodsType.Emblems, CurrencyID.Emblems, 5, 10, 15),
            (GoodsType.Premium, CurrencyID.Premium, 5, 10, 15),
            (GoodsType.Premium, CurrencyID.Premium, 5, -3, 5),
            (GoodsType.Energy, CurrencyID.Energy, 10, 10, 20),
            (GoodsType.Energy, CurrencyID.Energy, 25, 10, 30),
            (GoodsType.Energy, CurrencyID.Energy, 34, 10, 34),
            (GoodsType.HalloweenHammer, CurrencyID.Premium, 5, 10, 5),
        })
        {
            Currencies.SetCurrencyAmount(currency, before, true);
            Globals.ClaimGoodsReward([new GoodsData(kind, "", given)], RewardFromType.Mail);
            Assert.Equal((kind, before, after), (kind, before, Currencies.GetCurrencyAmount(currency)));
        }
    });

    [Fact]
    public void Things_wait_in_one_ship() => Fresh.Start(static () =>
    {
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H | Saves
            Dreamflower_1 | 1 | 1 | x
            Dreamflower_2 | 1 | 1 | x
            """));
        _ = new PlayedBoard(". . .");
        Game.Instance.CurrentLevel!.Data!.LevelID = Consts.LEVEL_HOME;
        Globals.ClaimGoodsReward([new GoodsData(GoodsType.Item, "Dreamflower_1", 3), new GoodsData(GoodsType.Item, "Dreamflower_2", 1)], RewardFromType.Mail);
        var waiting = GoodsShipManager.Instance.GetPrefabNameFromGoodsShip();
        Assert.Equal((3, 1), (waiting["Dreamflower_1"], waiting["Dreamflower_2"]));
        Assert.Single(GoodsShipManager.Instance.AllShipDataList);
    });
}
