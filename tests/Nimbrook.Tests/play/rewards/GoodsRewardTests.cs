using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class GoodsRewardTests
{
    [Fact]
    public void A_reward_fills_the_wallet() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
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
            Rewards.Give([new GoodsData(kind, "", given)], RewardFromType.Mail);
            Assert.Equal((kind, before, after), (kind, before, Currencies.GetCurrencyAmount(currency)));
        }
        Assert.Equal((10, 0), (LocalDB.GetGemSourceInOneDay(GemSourceFrom.Reward), LocalDB.GetGemSourceInOneDay(GemSourceFrom.Billing)));
    });

    [Theory]
    // a text of goods, and the kind, the thing shown and the number of each
    [InlineData("gems,2;Mystery_Egg_1,1", "Premium Premium_Currency_Root 2, Item Mystery_Egg_1 1")]
    [InlineData(
        "UnlimitedWork,900,UnlimitedWork,3600,UnlimitedWork,3601",
        "UnlimitedWork Element_UnlimitedElfEnergy_1 900, UnlimitedWork Element_UnlimitedElfEnergy_2 3600, UnlimitedWork Element_UnlimitedElfEnergy_3 3601")]
    [InlineData("GEMS,x;Emblems,5;WonderFragment_2,1;Energy", "Item GEMS 0, Emblems none 5, EventMythicFragment WonderFragment_2 1")]
    [InlineData("", "")]
    public void The_name_says_what_kind_of_goods_it_is(string text, string expected) =>
        Assert.Equal(expected, string.Join(", ", GoodsData.GetGoodsData(text).Select(static goods => $"{goods.goodsType} {goods.goodsName} {goods.goodsCount}")));

    /// <summary>Several gifts, one after the other: a line for the gems of all, and one for the things.</summary>
    [Fact]
    public void What_comes_together_is_told_together() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        Assert.True(game.Until(static () => FloatingTextVexa.currentShowingCount == 0));
        foreach (string thing in (string[])["Dreamflower_1", "Dreamflower_2", "Dreamflower_3", "Life_Orb_1_Root"])
        {
            RewardItemSystem.GiveReward([new(thing, 2), new("gems", 3)], RewardFromType.Default);
            game.Seconds(0.1f);
        }
        game.Seconds(1);
        Assert.Equal(2, FloatingTextVexa.currentShowingCount);
    });

    [Fact]
    public void Things_wait_in_one_ship_or_lie_on_the_board() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H | Saves
            Dreamflower_1 | 1 | 1 | x
            Dreamflower_2 | 1 | 1 | x
            """));
        _ = new PlayedBoard("""
            . . .
            . . .
            """);
        Camera.Main!.Node.Add<CameraManager>();
        Game.Instance.CurrentLevel!.Data!.LevelID = Consts.LEVEL_HOME;
        LocalSaveManager.SetString("ElvesString268", "Dreamflower_2");
        Rewards.Give([new GoodsData("Dreamflower_1", 3), new GoodsData(GoodsType.Special_ElfRetrieve, "", 1)], RewardFromType.Special_ElfRetrieve);
        var waiting = GoodsShipManager.Instance.GetPrefabNameFromGoodsShip();
        Assert.Equal((3, 1), (waiting["Dreamflower_1"], waiting["Dreamflower_2"]));
        Assert.True(Assert.Single(GoodsShipManager.Instance.AllShipDataList).isGoldenBall);

        MatchObjectDefinition.GetDefinition("Dreamflower_2")!.CanSpawnDirectly = false;
        Globals.ClaimGoodsRewardWithoutShip([new GoodsData("Dreamflower_1", 2), new GoodsData("Dreamflower_2", 1), new GoodsData("gems", 1), new GoodsData("Nothing", 1)]);
        Game.GoodsShipOn = false;
        Globals.ClaimGoodsReward([new GoodsData("Dreamflower_2", 1)], RewardFromType.Mail, giveLevel: true);
        Assert.Equal(["Dreamflower_1", "Dreamflower_1", "Dreamflower_2"], DrawnObject.GetAllDrawnObjects().Select(static thing => thing.Definition!.PrefabName).Order());
    });

    [Fact]
    public void A_text_gives_each_of_its_rewards() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        Currencies.Init();
        Currencies.SetNewGameData();
        Currencies.SetBaseCurrencyCaps(CurrencyID.Emblems, 1000);
        Currencies.SetCurrencyAmount(CurrencyID.Energy, 25, true);
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H | Saves
            Dreamflower_1 | 1 | 1 | x
            """));
        _ = new PlayedBoard(". .");
        int gems = Currencies.Premium, coins = Currencies.GetCurrencyAmount(CurrencyID.Emblems);
        var group = RewardItemSystem.ParseRewardGroup("gems,2;Emblems,7;Energy,10;Dreamflower_1,3;Dreamflower_1;Nothing,1;UnlimitedWork,60")!.groupData;
        RewardItemSystem.GiveReward([.. group, new("gems", 1)], RewardFromType.DailyTask);
        Assert.Equal((3, 7, 30), (Currencies.Premium - gems, Currencies.GetCurrencyAmount(CurrencyID.Emblems) - coins, Currencies.Energy));
        Assert.Equal("Dreamflower_1 3", string.Join(", ", GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().Select(static thing => $"{thing.Key} {thing.Value}")));
        Assert.InRange(LocalDB.LimitlessTimeLeft.TotalSeconds, 50, 60);
        Assert.Null(RewardItemSystem.ParseRewardGroup("a"));
    });

    [Fact]
    public void A_reward_can_be_a_purchase() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        Currencies.Init();
        Globals.Packs.Add(static () => [new(44, [new("gems", 30)])]);
        Globals.InitPayWithPayloadBillingDics();
        Rewards.Give([new GoodsData(GoodsType.Billing, "44", 1), new GoodsData(GoodsType.Billing, "44", 2), new GoodsData(GoodsType.Billing, "-44", 1)], RewardFromType.Mail);
        Assert.Equal((30, 30), (Currencies.Premium, LocalDB.GetGemSourceInOneDay(GemSourceFrom.Billing)));
    });

    /// <summary>By the number of the purchase.</summary>
    [Fact]
    public void No_letter_with_a_purchase_is_empty() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        foreach (int id in new[] { 29, 401, 414, 579, 711, 712, 713 })
        {
            var before = GoodsShipManager.Instance.GetPrefabNameFromGoodsShip();
            Rewards.Give([new GoodsData(GoodsType.Billing, $"{id}", 1)], RewardFromType.Mail);
            Assert.True(GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().Any(thing => before.GetValueOrDefault(thing.Key) < thing.Value), $"{id} brings nothing");
        }
    });

    [Fact]
    public void Packs_follow_the_event_and_a_failure_leaves_them_as_they_were() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        bool fails = true;
        Globals.Packs.Add(() => fails ? throw new InvalidOperationException("no settings yet") : [new(44)]);
        Globals.EventPacks.Clear();
        Globals.EventPacks.Add(static () => [Pack(LocalDB.curEventLevelId)]);
        Globals.EventPacks.Add(static () => [Pack(LocalDB.curFestivalLevelId)]);

        LocalDB.UpdateEventLevelId(EventLevelID.Undead);
        LocalDB.UpdateFestivalLevelId(FestivalLevelID.QiXi);
        Globals.InitPayWithPayloadBillingDics();
        Assert.Null(Globals.GetBillingDataByBillingId(422, false));
        Assert.Equal("Undead QiXi", Sold());

        fails = false;
        LocalDB.UpdateEventLevelId(EventLevelID.Alice);
        Globals.InitPayWithPayloadBillingDics();
        Assert.Equal((422, 422, 44), (Globals.GetBillingDataByBillingId(422, false)!.billingId, Globals.GetBillingDataByBillingId(422, true)!.billingId, Globals.GetBillingDataByBillingId(44, false)!.billingId));
        Assert.Equal("Alice QiXi", Sold());

        static BillingData Pack(Enum level) => new(43, [new(level.ToString(), 1)]);
        static string Sold() => $"{Globals.GetBillingDataByBillingId(43, false)!.goodsList![0].goodsName} {Globals.GetBillingDataByBillingId(43, true)!.goodsList![0].goodsName}";
    });
}
