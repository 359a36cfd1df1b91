using System.Numerics;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class TradeTests
{
    const int Trades = 3;
    static readonly DateTime may = new(2031, 5, 2, 12, 0, 0);

    static DailyQuestManager Trade => DailyQuestManager.Instance;

    /// <summary>One trade is handed in, some gifts are taken, the paid side is bought late, and the rest waits until the period is over.</summary>
    [Fact]
    public void What_is_given_and_what_it_brings_counts_once_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            Trade.TradeSomeDays(0);
            Trade.PutRequestedItems();
            foreach (string gift in Gifts)
                foreach (var other in OnLand(gift).ToList()) other.DestroyDrawnObject_Immediate();
            Assert.True(OfferClaim.Run(static () => { }));
            File.WriteAllText(Path.Combine(folder, "expected"), Tell(Trade.RewardDataItems.Take(Trades).Concat(Trade.VipRewardDataItems.Take(Trades)).Select(static row => row.First)
                .GroupBy(static goods => goods.goodsType == GoodsType.Premium ? "gems" : goods.goodsName).ToDictionary(static kind => kind.Key, static kind => kind.Sum(static goods => goods.goodsCount))));
            store.IsCopying = true;
            File.WriteAllText(Path.Combine(folder, "end"), PlayPeriod(game));
        });

        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *").Order()];
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            File.WriteAllText(Path.Combine(stop, "end"), PlayPeriod(game));
        });
        Assert.True(stops.Length > 5);
        string expected = File.ReadAllText(folder["expected"]);
        Assert.All([folder.Path, .. stops], stop => Assert.Equal($"{stop}: {expected}", $"{stop}: {File.ReadAllText(Path.Combine(stop, "end"))}"));
    }

    static string PlayPeriod(GameHost game)
    {
        if (Trade.VipRewardGroupIndex == 0)
        {
            if (Trade.FinishedRewardCount == 0) Do(game, static () => Assert.Equal((Trade.GetRequestItemCount, 0), (Trade.CollectAvailableItemsFromCamp(), Trade.CollectAvailableItemsFromCamp())));
            Assert.Equal(0, DrawnObject.GetDefObject("Fruit_Berries")?.Count ?? 0);
            if (Trade.FinishedRewardCount == 1) Do(game, static () => Trade.ReceiveAll());
            while (Trade.FinishedRewardCount < Trades)
                Do(game, static () =>
                {
                    Trade.ChooseNewQuest();
                    Trade.CompleteQuest();
                });
            if (!Trade.IsBuyVip)
                Do(
                    game,
                    static () => OfferClaim.Run(static () => Billing.Instance.OnPaymentWithPayloadResult(
                        QuenbySdk.PaymentResult.Success, DailyQuestManager.BillingID, """{"billingId":428}""")));
            SetDate(may.AddDays(DailyQuestManager.BP_TimeKeeping_Days));
            Trade.CheckReclaim();
        }
        Do(game, Trade.CheckReclaim);
        Assert.Equal((1, 0, false), (Trade.VipRewardGroupIndex, Trade.FinishedRewardCount, Trade.IsBuyVip));
        Assert.Empty(game.Errors);
        PlayedStart.OpenPost();
        var all = new Dictionary<string, int>(GoodsShipManager.Instance.GetPrefabNameFromGoodsShip()) { ["gems"] = Currencies.Premium };
        foreach (string gift in Gifts)
            if (OnLand(gift).Count() is > 0 and var thrown) all[gift] = all.GetValueOrDefault(gift) + thrown;      // by her, for the trade that was handed in there
        return Tell(all);
    }

    static string[] Gifts => [.. Trade.RewardDataItems.Concat(Trade.VipRewardDataItems).Select(static row => row.First.goodsName).Distinct()];
    static IEnumerable<DrawnObject> OnLand(string kind) => DrawnObject.GetDefObject(kind)?.Where(static one => one is { InFog: false, Dead: false }) ?? [];

    static void Do(GameHost game, Action deed)
    {
        deed();
        game.Seconds(3);                                                // until it is stored
    }

    static string Tell(Dictionary<string, int> things) => string.Join(", ", things.OrderBy(static thing => thing.Key, StringComparer.Ordinal).Select(static thing => $"{thing.Value} {thing.Key}"));

    [Fact]
    public void Each_day_she_wants_something_else_and_rests_when_she_has_it() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        Trade.OnEnterCamp();
        Assert.False(Trade.HasQuest);                                   // nobody has won yet

        LetHerCome();
        Trade.OnEnterCamp();
        var told = new List<string>();
        foreach (string day in (string[])["05-02 23:59", "05-03 00:01", "05-03 23:59", "05-04", "05-03", "05-05"])
        {
            SetDate(DateTime.Parse($"2031-{day}"));
            string before = Trade.quest.activeQuestInfo?.questId ?? Trade.quest.previousQuestId;
            bool isNew = Trade.CheckAndChooseNewQuest();
            Assert.False(isNew && before == Trade.quest.activeQuestInfo!.questId, day);
            told.Add(isNew ? "new" : Trade.HasQuest ? "the same" : "rests");
            if (day is "05-03 00:01" or "05-04") Trade.CompleteQuest();
        }
        Assert.Equal("the same, new, rests, new, rests, new", string.Join(", ", told));
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void What_she_has_taken_is_never_forgotten() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        Trade.TradeSomeDays(0);
        var begun = Trade.quest.activeQuestInfo!;
        (begun.requestedItemId, begun.requestedItemCount) = ("Fruit_Berries", 3);
        var bush = DrawnObject.CreateInFreeCell("Green_Tree_3").Result!;
        Give();
        foreach (int days in (int[])[1, 2, 40])
        {
            SetDate(may.AddDays(days));
            Assert.False(Trade.CheckAndChooseNewQuest());
        }
        Assert.Same(begun, Trade.quest.activeQuestInfo);
        Give();
        Give();
        Assert.True(Trade.CheckAndChooseNewQuest());            // a day was not lost by it

        begun = Trade.quest.activeQuestInfo!;
        begun.requestedItemCount = 2;
        Give();
        begun.questId = "no longer asked for";
        LetHerCome();
        Trade.OnEnterCamp();
        Assert.Equal((0, 1), (Trade.GetCollectedItemCount, DrawnObject.GetDefObject(begun.requestedItemId)?.Count));       // it lies on the land again
        Assert.NotSame(begun, Trade.quest.activeQuestInfo);

        begun = Trade.quest.activeQuestInfo!;
        (begun.requestedItemId, begun.requestedItemCount) = ("Fruit_Berries", 3);
        Give();
        bush.DestroyDrawnObject_Immediate();                    // no berries will come any more
        SetDate(may.AddDays(41));
        Trade.OnEnterCamp();
        Assert.Same(begun, Trade.quest.activeQuestInfo);
        SetDate(may.AddDays(42));
        Trade.OnEnterCamp();
        Assert.NotSame(begun, Trade.quest.activeQuestInfo);
        Assert.Single(DrawnObject.GetDefObject("Fruit_Berries")!);
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void She_asks_for_what_the_camp_can_give() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        Trade.TradeSomeDays(0);
        foreach (var level in LevelDataManager.LevelData.Values)
            if (LevelDataManager.GetNumLevelsWon() < 10) level.TimesWon = 1;
        foreach (string thing in (string[])["Mushroom_2", "Dreamflower_4", "Dreamflower_2", .. Enumerable.Repeat("Fruit_Berries", 5)]) Assert.True(DrawnObject.CreateInFreeCell(thing).IsCompletedSuccessfully);

        var asked = Enumerable.Range(0, 30).Select(static _ => Trade.ChooseNewQuest()!.requestedItemId).ToHashSet();
        Assert.Equal(["Dreamflower_2", "Fruit_Berries"], asked.Order());         // a mushroom lies there, too, but nothing brings more
        Assert.Empty(game.Errors);
    });

    /// <summary>There the finger would be hers.</summary>
    [Theory]
    [InlineData("")]                                    // the chest of the day
    [InlineData("Dreamflower_2")]
    public void What_can_be_tapped_or_merged_comes_out_from_behind_her_barge(string thing) => Fresh.Start(thing, static thing =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        while (Board.Instance.FindMinFirstFogAreaInAHomeArea() is { } next && Board.Instance.EmptyLivingCells.Count() < 60) next.Unfog();
        game.Seconds(12);
        Trade.TradeSomeDays(0);
        game.Seconds(3);
        var barge = DrawnObject.GetDefObject(MapElementsManager.DailyQuestPrefabName)![0];
        var behind = Board.Instance.EmptyLivingCells.MinBy(cell => Vector2.Distance(cell.Center, barge.Position2D + new Vector2(0, 0.5f)))!;
        var stone = DrawnObject.CreateInFreeCell(thing == "" ? QmDailyChestsManager.Daily_Chest_Prefab : thing).Result!;
        Assert.True(stone.OccupyMetaCell(Board.Instance.GetMetaCell(behind.m_xIndex, behind.m_yIndex, 1, 1)!));
        stone.SetRootPosition(behind.Center);

        HiddenLand.ClearBarge();
        Assert.NotSame(behind, stone.m_metaCell!.Anchor);
        var place = stone.m_metaCell.Anchor;
        game.Seconds(5);
        HiddenLand.ClearBarge();
        Assert.Same(place, stone.m_metaCell.Anchor);
        Assert.Empty(game.Errors);
    });

    /// <summary>On the morning after the first victory.</summary>
    static void LetHerCome()
    {
        LevelDataManager.GetLevel1Data()!.TimesWon = 1;
        LocalDB.SetLoginDayCount(2);
        LocalDB.SetFirstLoginTime(TimeC.Cn.Now.AddHours(-10));
    }

    static void Give()
    {
        foreach (var other in DrawnObject.GetDefObject(Trade.GetRequestItemPrefab)?.ToList() ?? []) other.DestroyDrawnObject_Immediate();
        Assert.True(DrawnObject.CreateInFreeCell(Trade.GetRequestItemPrefab).IsCompletedSuccessfully);
        Assert.Equal(1, Trade.CollectAvailableItemsFromCamp());
    }

    /// <summary>With the golden row each trade brings more. He goes on playing all the same.</summary>
    [Fact]
    public void What_a_trade_brings_opens_no_window() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        Trade.TradeSomeDays(0);
        Trade.OwnVip();
        Trade.ChooseNewQuest();
        Trade.CompleteQuest();
        int before = DrawnObject.GetAllDrawnObjects().Count;
        UIPanel_DailyQuest_new.ReceiveFinished();
        game.Seconds(3);
        Assert.False(UIManager.HasUI());
        Assert.NotEqual(before, DrawnObject.GetAllDrawnObjects().Count);
    });

    [Fact]
    public void The_pass_goes_on_from_every_record() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Start(new MemoryStore(), folder.Path);
        Trade.TradeSomeDays(0);
        // period, groups at that time, days ago, trades, paid, what was taken → period now, what can be taken, whether it is over, what would come by mail
        foreach (var (period, groups, days, trades, paid, status, now) in new[]
        {
            (4, 3, 1, 3, true, "1,0;0,0;1,1", "4: 1vip 2free 2vip, goes on, 3"),
            (6, 0, 1, 2, false, "1,0", "5: 2free, goes on, 1"),         // from when there were four groups
            (12, 5, 1, 1, false, "broken", "8: , goes on, 0"),
            (4, 3, 21, 1, false, "0,0", "4: 1free, over, 1"),
            (4, 3, 41, 1, false, "0,0", "4: 1free, over, 1"),
            (4, 3, 1, 14, false, string.Join(';', Enumerable.Repeat("1,0", 14)), "4: , over, 0"),
        })
        {
            var record = new SaveData_DailyQuest
            {
                quest = Trade.quest,
                VipRewardGroupIndex = period,
                LastRewardGroupCount = groups,
                LastBPRefreshTime = TimeC.Cn.Now.AddDays(-days),
                FinishedRewardCount = trades,
                IsBuyVip = paid,
                RewardStatus = status,
            };
            Trade.OnLoad(new() { m_dailyQuest = SyncKeys.Read<SaveData_DailyQuest>(record.Export()) });
            Assert.Equal(
                now,
                $"{Trade.VipRewardGroupIndex}: {string.Join(' ', Trade.Waiting().Select(static one => $"{one.Row + 1}{(one.IsVip ? "vip" : "free")}"))}, {(Trade.ReclaimReady ? "over" : "goes on")}, {Trade.Leftovers().Count}");
        }
    });

    static GameHost Start(ISettingsStore store, string folder)
    {
        bool isFirstStart = !store.Has(LocalSaveManager.Single.StatePolicy);
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform")), Settings = store, Seed = 5 });
        SetDate(may);
        if (isFirstStart) PlayedStart.Enter(game);
        Assert.True(game.Until(PlayedStart.IsHome));
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        if (isFirstStart) PlayedStart.SkipLessons(game);
        return game;
    }

    static void SetDate(DateTime date)
    {
        Time.Ahead += date - TimeC.Cn.Now;
        TimeC.Server.GetServerTimeSuccess(TimeC.Cn.GetTimeStamp(date, second: false));
    }
}
