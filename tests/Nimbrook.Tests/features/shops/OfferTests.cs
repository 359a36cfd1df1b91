using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class OfferTests
{
    static readonly string[] kinds = ["Dreamflower_1", "Dreamflower_2", "Green_Tree_2", "Mushroom_2"];

    /// <summary>Something of today from the shop and from the board beside the land, the monthly card, three free steps of the endless gifts and a bought one.</summary>
    [Fact]
    public void What_is_bought_and_taken_is_there_once_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            Grow(game);
            var told = new List<string> { Tell() };

            store.IsCopying = true;
            game.Tap("UberShopButton");
            game.Seconds(1);
            game.Tap("TodayTab");
            game.Seconds(1);
            Do("Today/Shelves/Cards/Card/Plate");
            game.Tap("UIPanel_UberShop/Container/Close");
            Assert.True(game.Until(static () => !UIManager.HasUI()));
            game.Seconds(1);
            PlayedStart.Press(game, "DailySale");           // leads to the same shelf
            game.Seconds(1);
            Do("Today/Shelves/Cards/Card/Plate");
            Pay(DailyPass.BillingID, null);
            for (int step = 0; step < 3; step++)
            {
                Assert.True(UI_EndlessTreasureBtn.TakeFree(UI_EndlessTreasureBtn.Step(0)));
                Assert.False(UI_EndlessTreasureBtn.TakeFree(UI_EndlessTreasureBtn.Step(0) with { Index = 99 }));
                told.Add(Tell());
            }
            Pay(UI_EndlessTreasureBtn.Step(0).BillingID, UI_EndlessTreasureBtn.Step(0).Goods);
            store.IsCopying = false;

            Assert.Empty(game.Errors);
            Assert.Equal(8, told.Distinct().Count());
            Assert.Equal((825, 500 + 30 + 3 * 5 + 120, 4, 29), (Currencies.Emblems, Currencies.Premium, UI_EndlessTreasureBtn.Open, DailyPass.Instance!.DaysLeftToCollect));
            File.WriteAllLines(Path.Combine(folder, "expected"), told);

            void Do(string button)
            {
                game.Tap(button);
                told.Add(Tell());
            }

            void Pay(int id, List<GoodsData>? goods)
            {
                bool isPaid = false;
                Billing.Instance.MainPayWithCallBack(id, goods, () => isPaid = true);
                Assert.True(game.Until(() => isPaid));
                told.Add(Tell());
            }
        });

        string[] expected = File.ReadAllLines(folder["expected"]), stops = Directory.GetDirectories(folder.Path, "stop *");
        Assert.True(stops.Length > 8);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            Assert.True(game.Until(PlayedStart.IsHome));
            game.Seconds(2);                                // what was paid comes after the start
            File.WriteAllText(Path.Combine(stop, "end"), Tell());
        });
        Assert.All(stops, stop => Assert.Contains(File.ReadAllText(Path.Combine(stop, "end")), expected));
    }

    static GameHost Start(ISettingsStore store, string folder)
    {
        var options = new LocalOptions();
        options.TrySet("shop", "buy");
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform"), options), Settings = store, Seed = 5 });
        game.Tap("Btn_Enter");
        return game;
    }

    /// <summary>Somebody who has played for a while.</summary>
    static void Grow(GameHost game)
    {
        Assert.True(game.Until(PlayedStart.IsHome));
        PlayedStart.SkipLessons(game);
        NewTutorTaskSystem.Instance.FinishAllNewTutorTask();
        var first = LevelDataManager.GetLevel1Data()!;
        first.TimesWon = 1;
        QmSaveLoad.SaveLevelStats(first.GetSaveDataObject(), first.LevelID);
        LocalSaveManager.SetInt("LoginDayCount", 9);
        (Currencies.Emblems, Currencies.Premium) = (900, 500);
        QmSaveLoad.SaveAllTogether();
        game.Seconds(2);
    }

    static string Tell() => $"{Currencies.Emblems} coins, {Currencies.Premium} gems, {string.Join(' ', kinds.Select(Owned))} things, "
        + $"{string.Join(' ', Component_Vexa_TimedShopMenu.RegularItems.Select(static item => item.Left))} left today, "
        + $"step {LocalSaveManager.GetInt("ET_Index", 0)}, {DailyPass.Instance?.DaysLeftToCollect} days";

    static int Owned(string kind) => (DrawnObject.GetDefObject(kind)?.Count ?? 0) + GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().GetValueOrDefault(kind);

    [Fact]
    public void Each_day_brings_its_own() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.Enter(game);
        Grow(game);

        // Today's goods stay until they are sold out, then the fourth one shows itself.
        Assert.False(Component_Vexa_TimedShopMenu.EnsureToday());
        var today = Component_Vexa_TimedShopMenu.Offered.ToList();
        Assert.Equal(["1", "2", "3"], today.Select(static item => item.Slot));
        int price = today[0].GetCurrentCost();
        Assert.Equal(TradeResult.Done, today[0].Buy(price));
        Assert.Equal(price + today[0].CostIncrement, today[0].GetCurrentCost());
        ShopSaveManager.Record.SmartTimedShopEntries.Reverse();    // a save keeps no order
        Assert.Equal(today, Component_Vexa_TimedShopMenu.Offered);
        foreach (var item in today)
            while (item.Left > 0) Assert.Equal(TradeResult.Done, item.Buy(item.GetCurrentCost()));
        Assert.Equal((4, TradeResult.SoldOut), (Component_Vexa_TimedShopMenu.Offered.Count(), today[0].Buy(0)));

        DailyPass.NewDailyPassPurchased(DailyPass.BillingID, []);
        // days later | whether gems are due | how many days are left after they were taken
        foreach (var (later, isDue, left) in new[] { (0, false, 29), (1, true, 28), (3, true, 25), (1, true, 24), (23, true, 1), (1, true, 0), (1, false, 0) })
        {
            Pass(later);
            int gems = Currencies.Premium;
            Assert.Equal((later, isDue), (later, DailyPass.HasGemsToCollectToday()));
            UI_VipClaim_Btn.Pressed();
            UI_VipClaim_Btn.Pressed();
            Assert.Equal((later, gems + (isDue ? 30 : 0), left), (later, Currencies.Premium, DailyPass.Instance!.DaysLeftToCollect));
            Assert.Equal(later > 0, Component_Vexa_TimedShopMenu.EnsureToday());
        }
        Assert.Null(ShopSaveManager.Record.Copy().m_dailyPass);
        Assert.Equal(3, Component_Vexa_TimedShopMenu.Offered.Count());

        // Who is asked before midnight and answers after it gets what he was asked about.
        var questions = Component_Vexa_TimedShopMenu.Offered.Select(static ware => (Ware: ware, Asked: ware.AsShown, Thing: ware.PrefabName, Cost: ware.GetCurrentCost())).ToList();
        do
        {
            Pass(1);
            Component_Vexa_TimedShopMenu.EnsureToday();
        }
        while (questions.TrueForAll(static one => one.Ware.PrefabName == one.Thing));
        var (ware, asked, thing, cost) = questions.Find(static one => one.Ware.PrefabName != one.Thing);
        int had = Owned(thing);
        Assert.Equal((TradeResult.Done, had + 1, false), (asked.Buy(cost), Owned(thing), ware.WasBoughtToday));

        // The chain ends in a circle, and another cycle begins at its first step.
        UI_EndlessTreasureBtn.Look();
        int last = UI_EndlessTreasureBtn.EndlessRewardItems.Count - 1;
        LocalSaveManager.SetInt("ET_Index", last);
        Assert.Equal([last, last - 2, last - 1, last], Enumerable.Range(0, 4).Select(static after => UI_EndlessTreasureBtn.Step(after).Index));
        Assert.True(UI_EndlessTreasureBtn.TakeFree(UI_EndlessTreasureBtn.Step(0)));
        UI_EndlessTreasureBtn.BuySucceedCallBack(501, []);  // not the open one: it was paid for twice
        Assert.Equal(508, UI_EndlessTreasureBtn.Step(0).BillingID);
        UI_EndlessTreasureBtn.BuySucceedCallBack(508, []);
        Assert.Equal(last - 1, UI_EndlessTreasureBtn.Step(0).Index);
        LocalSaveManager.SetInt("ET_Index", last - 2);      // where nothing costs money, the next one that does is given tomorrow
        Assert.True(UI_EndlessTreasureBtn.WaitsForTomorrow);
        Pass(1);
        Assert.False(UI_EndlessTreasureBtn.WaitsForTomorrow);
        Pass(6);
        UI_EndlessTreasureBtn.Look();
        Assert.Equal(0, UI_EndlessTreasureBtn.Step(0).Index);
        Assert.Empty(game.Errors);

        static void Pass(int days) => TimeC.Server.GetServerTimeSuccess(TimeC.Server.ServerTime + days * 86_400_000L);
    });

    [Fact]
    public void Packs_have_one_order_and_the_starter_pack_goes_once_it_is_bought() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        var table = new ExcelTextDatabase();
        table.Read("packs", SheetText.Write(["Save ID", "AppleID", "Orrin ID", "Cost", "Subscription Days", "Limite to One?", "Tag"],
            [["cheap", "a", "1", "6", "", "", "b"], ["card", "a", "2", "30", "30", "", "monthcard"], ["today", "a", "3", "30", "", "x", "exchage"], ["dear", "a", "4", "30", "", "", "exchage"],
                ["like", "a", "5", "30", "", "", "exchage"], ["StarterPack_1", "a", "6", "6", "", "", "LifeOneTime"], ["big", "a", "7", "68", "", "", "c"], ["other", "a", "8", "68", "", "", "elsewhere"]]));
        PremiumCurrencyPackDefinition.LoadDefinitions(table);
        Assert.Equal("card dear like StarterPack_1 PrimaryPack big cheap", Order());
        LocalDB.BuyStarterPack();
        Assert.Equal("card dear like today PrimaryPack big cheap", Order());

        static string Order() => string.Join(' ', PremiumShopSystem.Packs.Select(static pack => pack.SaveID));
    });
}
