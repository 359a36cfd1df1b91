using CorvaneGames.Nimbrook.Goals;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class MergeChallengeTests
{
    const int Reached = 5;
    static readonly DateTime monday = new(2031, 5, 19, 12, 0, 0);        // a week of harvests and eggs; coins and dew follow

    static MiniBattlePassSystem Pass => MiniBattlePassSystem.Instance;

    [Theory]
    [InlineData(GameActionTypeID.Match, CategoryID.LifeFlowers, 1, 0)]
    [InlineData(GameActionTypeID.Match, CategoryID.LifeFlowers, 2, 2)]
    [InlineData(GameActionTypeID.Match, CategoryID.LifeFlowers, 13, 86)]
    [InlineData(GameActionTypeID.Match, CategoryID.LifeFlowers, 22, 576)]
    [InlineData(GameActionTypeID.Match, CategoryID.LifeFlowers, 23, 0)]
    [InlineData(GameActionTypeID.Match, CategoryID.LifeOrbs, 1, 2)]
    [InlineData(GameActionTypeID.Match, CategoryID.LifeOrbs, 5, 16)]
    [InlineData(GameActionTypeID.Match, CategoryID.Coins, 12, 88)]
    [InlineData(GameActionTypeID.Match, CategoryID.Eggs, 4, 13, true, RarityID.Legendary)]
    [InlineData(GameActionTypeID.Match, CategoryID.Eggs, -1, 4, true, RarityID.Rare)]
    [InlineData(GameActionTypeID.Harvest, CategoryID.ANY, 11, 112)]
    [InlineData(GameActionTypeID.Harvest, CategoryID.ANY, 12, 2)]
    [InlineData(GameActionTypeID.Harvest, CategoryID.ANY, 3, 44, false, RarityID.Common, true)]
    public void Greater_things_bring_more(GameActionTypeID action, CategoryID target, int place, int points, bool isEgg = false, RarityID rarity = RarityID.Common, bool isFruit = false) =>
        Assert.Equal(points, MiniBattlePassSystem.GetScoreRewardByChainLevel(action, target, place, isEgg, rarity, isFruit));

    [Fact]
    public void Each_half_has_a_kind_of_its_own_that_counts() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        foreach (var (time, thing, counts) in new[]
        {
            ("2031-05-20 12:00", "Dreamflower_4", false),
            ("2031-05-25 11:00", "Magic_Coin_3_Root", false), ("2031-05-25 13:00", "Magic_Coin_3_Root", true), ("2031-05-25 13:00", "Life_Orb_3_Root", false),
            ("2031-05-28 18:00", "Magic_Coin_3_Root", false),                               // between the halves
            ("2031-05-29 00:01", "Magic_Coin_3_Root", false), ("2031-05-29 00:01", "Life_Orb_3_Root", true),
            ("2031-06-26 00:01", "Dreamflower_4", true), ("2031-06-26 00:01", "LifeTree_2", true), ("2031-06-26 00:01", "Life_Orb_3_Root", false),
        })
        {
            SetDate(DateTime.Parse(time));
            Pass.CheckReclaim();
            int before = Pass.MiniBattlePassScore;
            var merged = DrawnObject.CreateInFreeCell(thing);
            Assert.True(game.Until(() => merged.IsCompleted));
            merged.Result!.CreatedByMatch = true;
            GameActionHandler.RegisterAction(GameActionTypeID.Create, merged.Result);
            Assert.Equal((time, thing, counts), (time, thing, Pass.MiniBattlePassScore > before));
        }
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void No_half_is_like_the_last_and_no_week_like_that_of_a_month_ago() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        var themes = new List<string>();
        for (int half = 0; half < 2 * 18; half++)
        {
            SetDate(monday.AddDays(half / 2 * 7 + (half % 2 == 0 ? 1 : 4)));
            Pass.CheckReclaim();
            themes.Add(Pass.MiniBattlePassDataGroup!.Key_Title);
            if (half > 0) Assert.NotEqual(themes[^2], themes[^1]);
            if (half % 2 == 1 && half > 8) Assert.NotEqual(themes[^2..], themes[^10..^8]);
        }
    });

    [Fact]
    public void Each_half_sells_two_heaps_of_its_own_once() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        for (int half = 0; half < 8; half++)
        {
            SetDate(monday.AddDays(half / 2 * 7 + (half % 2 == 0 ? 1 : 4)));
            Pass.CheckReclaim();
            var gifts = UI_MergeChallengeGift_Btn.Gifts;
            Assert.Equal((Pass.GetTheme, 2, true), (Pass.GetTheme, gifts.Count, UI_MergeChallengeGift_Btn.IsRunning));
            Assert.All(gifts.SelectMany(static gift => gift).Where(static goods => goods.goodsType == GoodsType.Item),
                static goods => Assert.True(MatchObjectDefinition.ContainsKey(goods.goodsName), goods.goodsName));
            Assert.False(UI_MergeChallengeGift_Btn.IsBought(0));
            PackTests.Pay(-33, "gems,1");
            Assert.Equal((true, false), (UI_MergeChallengeGift_Btn.IsBought(0), UI_MergeChallengeGift_Btn.IsBought(1)));
        }
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void What_was_reached_comes_once_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            int gems = Currencies.Premium;
            store.IsCopying = true;
            File.WriteAllText(Path.Combine(folder, "end"), PlayUntilWednesday(game));
            store.IsCopying = false;
            File.WriteAllText(
                Path.Combine(folder, "expected"),
                Tell(MiniBattlePassData.MiniBattlePassPlusDataGroups[0].MiniBattlePassDataItems
                    .Take(Reached)
                    .SelectMany(static step => step.RewardList(false).Concat(step.RewardList(true)))
                .Append(new("Premium_Currency_Root", gems)).GroupBy(static gift => gift.name).ToDictionary(static kind => kind.Key, static kind => kind.Sum(static gift => gift.count))));
        });

        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *").Order()];
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            File.WriteAllText(Path.Combine(stop, "end"), PlayUntilWednesday(game));
        });
        Assert.True(stops.Length > 6);
        string expected = File.ReadAllText(folder["expected"]);
        Assert.All([folder.Path, .. stops], stop => Assert.Equal($"{stop}: {expected}", $"{stop}: {File.ReadAllText(Path.Combine(stop, "end"))}"));
    }

    /// <summary>The usual way in which it ends. What was near is kept by Odda, also over the next start.</summary>
    [Fact]
    public void What_was_reached_comes_also_when_the_half_ended_while_the_game_was_closed()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var store = new JournalStore(Path.Combine(folder, "save"));
            using var game = Start(store, folder);
            while (Pass.GetLevelByScoreNow() < 3) Do(game, Pass.ForceFinishLevel);
            LocalSaveManager.SetInt(Consts.MBP_BPScore, Pass.Steps[3].ScoreToFinish - 1);
            game.Seconds(3);
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var store = new JournalStore(Path.Combine(folder, "save"));
            using var game = Start(store, folder, monday.AddDays(4));
            Do(game, static () => { });
            Assert.Equal(0, Pass.MiniBattlePassScore);
            PlayedStart.OpenPost();
            var things = GoodsShipManager.Instance.GetPrefabNameFromGoodsShip();
            Assert.All(MiniBattlePassData.MiniBattlePassPlusDataGroups[0].MiniBattlePassDataItems
                .Take(3)
                .SelectMany(static step => step.RewardList(false))
                .Where(static gift => gift.ToGoods().goodsType == GoodsType.Item),
                gift => Assert.True(things.GetValueOrDefault(gift.name) >= gift.count, gift.name));
            Assert.True(AutoPanelC.Instance.HasAside);
        });
        Fresh.Start(folder.Path, static folder =>
        {
            using var store = new JournalStore(Path.Combine(folder, "save"));
            using var game = Start(store, folder, monday.AddDays(4));
            Assert.True(AutoPanelC.Instance.HasAside);
            AutoPanelC.Instance.OpenAside();
            Assert.True(game.Until(static () => UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_ReclaimPanel_MiniBP) is { isShowUI: true }));
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>Somebody plays on Monday, buys the golden row while the clock shows July, and plays on.</summary>
    [Fact]
    public void What_was_bought_by_a_wrong_clock_is_there_when_it_is_right_again()
    {
        using var folder = new TemporaryFolder();
        foreach (string day in new[] { "05-19", "07-14", "05-20" }) Fresh.Start(folder.Path, day, static (folder, day) =>
        {
            Endings.TrustsClock = false;
            using var store = new JournalStore(Path.Combine(folder, "save"));
            using var game = Start(store, folder, DateTime.Parse($"2031-{day} 12:00"));
            if (day == "05-19") while (Pass.GetLevelByScoreNow() < 2) Do(game, Pass.ForceFinishLevel);
            game.Seconds(4);
            if (day == "07-14") Do(game, Pay);
            Assert.Equal((day, day == "07-14" ? 0 : 2, day != "05-19"), (day, Pass.GetLevelByScoreNow(), Pass.isBuyVip));
            Assert.Empty(game.Errors);
        });
    }

    [Fact]
    public void Each_missed_thing_has_a_price() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        foreach (var gift in MiniBattlePassData.MiniBattlePassPlusDataGroups
            .Concat(MiniBattlePassData.MiniBattlePassDataGroups)
            .SelectMany(static group => group.MiniBattlePassDataItems)
            .Select(static step => step.RewardList(false)[0].ToGoods()))
            Assert.Equal((gift.goodsName, gift.goodsType == GoodsType.Item), (gift.goodsName, new MissedStep("", 1, 1, gift, null, null, static () => { }).Price > 0));
    });

    [Fact]
    public void The_golden_row_brings_at_once_what_was_reached() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        while (Pass.GetLevelByScoreNow() < 3) Do(game, Pass.ForceFinishLevel);
        Do(game, static () => Pass.OpenMainPanel(auto: false));
        Do(game, static () => Pass.OfferVip("click_purchasevip"));
        Do(game, static () => ((PassTips)UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_BuyMiniBP_Tips)!).ClickBuyBtn());
        Do(game, Pay);
        Assert.True(Pass.isBuyVip);
        Assert.Empty(PassStep.WaitingIn(Pass.Steps));
        Assert.Null(UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_BuyMiniBP_Tips).Alive());
    });

    /// <summary>Takes some gifts, leaves others, buys the golden row late and comes back when the half is over.</summary>
    static string PlayUntilWednesday(GameHost game)
    {
        if (Pass.PlusBattlePassNow)
        {
            while (Pass.GetLevelByScoreNow() < 3) Do(game, Pass.ForceFinishLevel);
            if (Pass.GetLevelByScoreNow() == 3) Do(game, static () => Pass.ReceiveAll());
            while (Pass.GetLevelByScoreNow() < Reached) Do(game, Pass.ForceFinishLevel);
            if (!Pass.isBuyVip) Do(game, Pay);
            SetDate(monday.Date.AddDays(2).AddHours(13));
            Assert.True(game.Until(static () => !Pass.PlusBattlePassNow));
        }
        Do(game, static () => { });
        Assert.Equal((0, false), (Pass.MiniBattlePassScore, Pass.isBuyVip));
        Assert.Empty(game.Errors);
        PlayedStart.OpenPost();
        var things = GoodsShipManager.Instance.GetPrefabNameFromGoodsShip();
        things["Premium_Currency_Root"] = Currencies.Premium;
        return Tell(things);
    }

    static void Pay() => OfferClaim.Run(static () => Billing.Instance.OnPaymentWithPayloadResult(QuenbySdk.PaymentResult.Success, Pass.BillingId, $$"""{"billingId":{{Pass.BillingId}}}"""));

    static void Do(GameHost game, Action deed)
    {
        deed();
        game.Seconds(3);                                                // until it is stored
    }

    static string Tell(Dictionary<string, int> things) => string.Join(", ", things.OrderBy(static thing => thing.Key, StringComparer.Ordinal).Select(static thing => $"{thing.Value} {thing.Key}"));

    /// <summary>Somebody who has won an islet takes part from Monday on.</summary>
    internal static GameHost Start(ISettingsStore store, string folder, DateTime? on = null)
    {
        bool isFirstStart = !store.Has(LocalSaveManager.Single.StatePolicy);
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), Settings = store, Seed = 5 });
        SetDate(on ?? monday);
        if (isFirstStart) PlayedStart.Enter(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        LeafActivityTimeData.dataList.Clear();                  // its gifts come instead of others while the camp glows enough
        LeafActivityManager.Instance.UpdateActivityType();
        if (isFirstStart)
        {
            PlayedStart.SkipLessons(game);
            var islet = LevelDataManager.GetLevel1Data()!;
            islet.TimesWon = 1;
            QmSaveLoad.SaveLevelStats(islet.GetSaveDataObject(), islet.LevelID);
            DrawnObject.TotalDragonPower = MiniBattlePassSystem.SystemOpenPowerOut;
            Assert.True(Pass.Begin());
        }
        Assert.True(game.Until(static () => Pass.MiniBattlePassDataGroup != null));
        return game;
    }

    internal static void SetDate(DateTime date)
    {
        Time.Ahead += date - TimeC.Cn.Now;
        TimeC.Server.GetServerTimeSuccess(TimeC.Cn.GetTimeStamp(date, second: false));
    }
}
