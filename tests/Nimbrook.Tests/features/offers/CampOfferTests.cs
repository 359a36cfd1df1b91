using Nimbrook.Engine;
using Xunit;
using static Nimbrook.Tests.PackTests;

namespace Nimbrook.Tests;

public class CampOfferTests
{
    [Fact]
    public void The_ladder_goes_up_with_each_purchase_and_takes_turns_on_each_step() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        SetClock(0);
        game.Seconds(2);
        Assert.Equal("401", Now());
        Assert.Equal("402 403", $"{Buy(401)} {Buy(402)}");
        foreach (var (after, expected) in new[] { (3 * 86400, "403"), (1, "407"), (86401, "408"), (86401, "403") })        // three days, then one day each
        {
            TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(TimeC.Cn.Now.AddSeconds(after), TimeSpan.FromHours(8)).ToUnixTimeMilliseconds());
            UIPanel_PrimaryPack.TakeTurns();
            Assert.Equal(expected, Now());
        }
        Assert.Equal("403 404 405", $"{Buy(408)} {Buy(403)} {Buy(404)}");
        Assert.Equal("405", Buy(402));                                  // paid long ago, confirmed now
        Assert.Equal("406 406 -", $"{Buy(405)} {Buy(414)} {Buy(406)}");
        Assert.False(UIPanel_PrimaryPack.IsOpen);
        Assert.Empty(game.Errors);

        static string Now() => $"{UIPanel_PrimaryPack.Current?.BillingId}" is { Length: > 0 } id ? id : "-";
        static string Buy(int id)
        {
            Pay(id, "gems,1");
            return Now();
        }
    });

    [Fact]
    public void Merges_bring_offers_but_not_one_after_the_other() => Fresh.Start(static () =>
    {
        const string somebody = "Dragon_River_1_Root";
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        SetClock(12);
        LocalDB.SetFirstLoginTime(TimeC.Cn.Now.AddDays(-2));
        while (Board.Instance.FindMinFirstFogAreaInAHomeArea() is { } mist) mist.Unfog();      // new land has an offer of its own
        game.Seconds(5);
        Merge(somebody);
        Assert.False(AutoPanelC.Instance.HasAside);                     // on his first days nobody sells

        LocalDB.SetFirstLoginTime(TimeC.Cn.Now.AddDays(-3));
        ForgetOffers(game);
        Merge(somebody);
        AutoPanelC.Instance.OpenAside();
        var friends = Panel<UIPanel_CommonPack>(Consts.UIPanel_ResourcePack);
        friends.TapBeside();
        Panel<UIPanel_SecondConfirm>(Consts.UIPanel_SecondConfirm).Event_OnCancel();
        game.Seconds(2);
        Assert.True(friends.isShowUI);
        friends.TapBeside();
        var question = Panel<UIPanel_SecondConfirm>(Consts.UIPanel_SecondConfirm);
        question.Event_OnConfirm();
        question.Event_OnConfirm();
        Assert.True(game.Until(static () => !IsOffered()));

        ResourcePack.Open(MatchObjectDefinition.GetDefinition("Dragon_River_2_Root")!, isFive: false);
        Panel<UIPanel_CommonPack>(Consts.UIPanel_ResourcePack).ClickCloseBtnEvent();
        Assert.True(game.Until(static () => !IsOffered()));             // a plain no is enough

        Merge(somebody);
        Assert.False(AutoPanelC.Instance.HasAside);

        var light = DrawnObject.CreateInFreeCell("Life_Orb_5_Root").Result!;
        for (int merge = 0; merge < 2; merge++) Component_AirShop_Item.CreateAirShop(light, default);
        Assert.Single(DrawnObject.GetDefObject(Component_AirShop_Item.Balloon)!);
        Assert.Empty(game.Errors);

        void Merge(string name)
        {
            CloseAll(game);                                             // others celebrate new folk
            var three = Enumerable.Range(0, 3).Select(_ => DrawnObject.CreateInFreeCell(name).Result!).ToArray();
            game.Seconds(2);
            foreach (var one in three) one.SetRootPosition(three[0].Position2D);
            Assert.True(three[0].TryFindAndTriggerAnyMerges(), name);
            Assert.True(game.Until(() => three[0].IsDestroyed));
            game.Seconds(5);
            Assert.False(IsOffered());                                  // it waits at Odda's
        }

        static bool IsOffered() => UIManager.Instance.HasUIShowingOrExist(Consts.UIPanel_ResourcePack);

        T Panel<T>(string name) where T : PopupUIBase
        {
            Assert.True(game.Until(() => UIManager.Instance.GetUIByPrefabName(name) is { isShowUI: true }), name);
            game.Seconds(1);
            return (T)UIManager.Instance.GetUIByPrefabName(name)!;
        }
    });

    [Fact]
    public void When_everybody_sleeps_they_can_be_woken() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        game.Seconds(120);                                          // all mist lifts first, and who was born is greeted
        SetClock(12);
        LocalDB.SetFirstLoginTime(new(2020, 1, 1));
        DrawnObject.CreateInFreeCell("MonsterHouse_3").Forget();
        for (int night = 0; night < 2; night++)
        {
            ForgetOffers(game);
            Monster.AllMonsterToSleep();
            Assert.True(game.Until(static () => Monster.AllMonstersAlseep));
            game.Seconds(3);
            Assert.Equal(night == 0, AutoPanelC.Instance.HasAside);     // not twice within the hour
            if (night == 0) AutoPanelC.Instance.OpenAside();
            Assert.Equal(night == 0, game.Until(static () => UIManager.Instance.HasUIShowingOrExist(Consts.UIPanel_PaymentPack), atMostSeconds: 2));
            Pay(701, "UnlimitedWork,60");
            Assert.True(game.Until(static () => !Monster.AllMonstersAlseep));
            game.Seconds(65);
        }
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void Work_without_a_break_is_offered_when_it_has_run_out_once_a_day() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        SetClock(12);
        LocalDB.SetFirstLoginTime(new(2020, 1, 1));
        Assert.False(IsBegun());
        LocalDB.AddLimitlessWork(TimeSpan.FromSeconds(10));
        game.Seconds(5);
        Assert.False(IsBegun());
        game.Seconds(10);
        Assert.True(IsBegun());

        Pay(-35, "UnlimitedWork,10");
        game.Seconds(25);
        Assert.Equal((false, TimeSpan.Zero), (IsBegun(), LocalDB.LimitlessTimeLeft));
        Assert.Equal(["6", "12", "30"], EnergyGift.BillingIds.Select(UIGlobal.GetOrrinIdRMB));

        static bool IsBegun() => EnergyGift.Ends > TimeC.Cn.Now;
    });

    /// <summary>A chest on the land was quicker; this is another day.</summary>
    static void ForgetOffers(GameHost game)
    {
        game.Seconds(6);
        CloseAll(game);
        LocalSaveManager.DeleteKey(Consts.CKey_AutoOpenTimes);
    }

    static void CloseAll(GameHost game)
    {
        for (int panels = 0; panels < 40 && (UIManager.HasUI() || UIManager.Instance.GetPanelDequeueCount() > 0); panels++)
        {
            UIManager.Instance.CloseAllUI();
            game.Seconds(2);
        }
    }

    [Theory]
    [InlineData(15, 9)]
    [InlineData(1, 0)]
    [InlineData(40, 24)]
    public void The_balloon_sells_for_less(int price, int expected) => Assert.Equal(expected, UIPanel_AirBalloon_Diamond.PriceOf(price));

    [Fact]
    public void Everything_that_offers_hold_exists() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        var sold = UIPanel_PrimaryPack.AllPacks.SelectMany(static pack => GoodsData.GetGoodsData($"{pack.Goods};{pack.ForDryLand}"))
            .Concat(new[] { 567, 568 }.SelectMany(static id => GlobalPackManager.Instance.GetBillingDataByPayId(id)!.goodsList!)).Concat(EnergyGift.RewardGroups.SelectMany(static size => size))
            .Concat(new[] { "elf_wakeuppack", "event_souleggpack", "event_rushpack", "event_endpack" }.Select(static key => new PaymentPackConfig(key))
                .SelectMany(static pack => new[] { 0, 2 }.SelectMany(times => pack.Find(pack.KeyFor(times))!.Value.Goods)));
        Assert.Empty(sold.Where(static goods => goods.goodsType == GoodsType.Item && !MatchObjectDefinition.ContainsKey(goods.goodsName)).Select(static goods => goods.goodsName));
    });

    [Fact]
    public void A_group_stands_for_the_same_thing_until_its_time_is_over() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        SetClock(1);
        Configure("""{"group_object_1": ["Dreamflower_1", "Dreamflower_2", "Nothing"], "group_object_2": [], "group_object_3": "neither a list", "group_object_4": ["Dreamflower_3", "Dreamflower_3"]}""");
        string first = Draw("group_object_1");
        Assert.Contains(first, new[] { "Dreamflower_1", "Dreamflower_2" });
        Assert.All(Enumerable.Range(0, 20), _ => Assert.Equal(first, Draw("group_object_1")));
        Assert.Equal(["none", "none", "none", "Dreamflower_3"], new[] { "group_object_3", "Dreamflower_4", "", "group_object_4" }.Select(Draw));
        SetClock(2);
        Assert.Contains(Enumerable.Range(0, 50).Select(static _ => GroupLibData.Instance.GetRandomName("group_object_1", GroupLibUseType.VideoShop, 0, "none")), other => other != first);       // a new one each time

        Configure("""{"group_object_1": ["Dreamflower_5", "Dreamflower_5"]}""");
        LocalSaveManager.SetString("GLDName.group_object_1DailyTask", "Long_Gone");
        Assert.Equal("Dreamflower_5", Draw("group_object_1"));

        static string Draw(string group) => GroupLibData.Instance.GetRandomName(group, GroupLibUseType.DailyTask, 3600, "none");
    });

    [Theory]
    // a player who has paid 100 in 4 purchases, and one who never paid
    [InlineData("", true, true)]
    [InlineData("nonsense;12,1,2;1,5", true, true)]
    [InlineData("2,-1,0", false, true)]
    [InlineData("1,100,-1", false, false)]
    [InlineData("1,99,100", true, false)]
    [InlineData("7,-1,25", true, false)]
    [InlineData("7,25,-1", false, false)]
    [InlineData("2,3,-1;9,-1,0", true, false)]
    public void An_offer_is_for_those_whom_its_conditions_name(string conditions, bool payer, bool other) => Fresh.Start(conditions, payer, other, static (conditions, payer, other) =>
    {
        LocalDB.SetFirstLoginTime(TimeC.Cn.Now);
        var group = GlobalPackManager.Instance.GetPackConditionConfig(conditions.Split(';'));
        Assert.Equal(other, GlobalPackManager.Instance.CheckCondition(group));
        (InnerMetrics.TotalPurchasePrice, InnerMetrics.NumPurchasesMade) = (100, 4);
        Assert.Equal(payer, GlobalPackManager.Instance.CheckCondition(group));
    });

    [Fact]
    public void Who_leaves_offers_gets_others_and_who_buys_begins_anew() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        SetClock(1);
        Configure("""
            {"event_souleggpack_isopen": true, "event_souleggpack": {"b": "few", "a": "more", "c": "many"}, "event_souleggpack_item": {
                "few": {"percent": "", "payID": "703", "item": "gems,1", "time": "60"},
                "more": {"percent": "", "payID": "704", "item": "gems,2", "time": "60"},
                "many": {"percent": "", "payID": "709", "item": "gems,3", "time": "60"}}}
            """);
        var config = new PaymentPackConfig("event_souleggpack");
        var pack = new PaymentPackData(PanelType.SoulEgg, config);
        Assert.Equal("703 703 704 704 709 709 709", string.Join(' ', Enumerable.Range(0, 7).Select(_ => Next())));

        PaymentPackManager.Instance.ReloadGame();
        SetClock(2);                                                    // its time is over when the payment is confirmed
        Pay(709, "gems,3");
        Assert.Equal((true, 0), (pack.LoadSaveData().PackIsBuy, pack.PackNotBuyTimes));
        Assert.Equal("703", Next());

        Configure("""{"event_souleggpack": {"b": "few", "a": "forgotten"}}""");
        Assert.False(config.PackIsValid);
        Assert.Empty(game.Errors);

        string Next()
        {
            pack.ResetDataAndPackDetail(end: null);
            return $"{pack.PayId}";
        }
    });

    [Fact]
    public void Wherever_the_program_stops_goods_and_marks_agree()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Camp(folder, store);
            Currencies.Credit(CurrencyID.Premium, 1000, false, "");
            PaymentPackManager.Instance.ShowNow(PanelType.SoulEgg);
            Assert.True(game.Until(static () => UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_PaymentPack) is { isShowUI: true }));
            UIManager.Instance.CloseAllUI();
            game.Seconds(2);
            Component_AirShop_Item.Launch("Life_Orb_5_Root", default);
            var balloon = DrawnObject.DrawnObjectLists[MatchObjectDefinition.GetDefinition(Component_AirShop_Item.Balloon)!].Single();
            balloon.Node.Get<Component_AirShop_Item>()!.Event_Click();
            Assert.True(game.Until(static () => Panel() is { isShowUI: true }));
            QmSaveLoad.TrySaveOrUpload(true, false);
            game.Seconds(3);
            File.WriteAllText(Path.Combine(folder, "before"), $"{Tell()}");

            store.IsCopying = true;
            var panel = Panel()!;
            panel.Event_Buy();
            panel.Event_Buy();                                          // pressed twice
            OfferClaim.Run(static () => Pay(401, "gems,100"));          // as the backend confirms it
            OfferClaim.Run(static () => Pay(703, "gems,10"));
            game.Seconds(3);
            store.IsCopying = false;
            Assert.Equal((1000 - 24 + 100 + 10, false), (Currencies.Premium, (bool)balloon));
            Assert.Empty(game.Errors);

            static UIPanel_AirBalloon_Diamond? Panel() => UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_AirBalloon_Diamond) as UIPanel_AirBalloon_Diamond;
        });
        File.WriteAllLines(folder["stops"], Directory.GetDirectories(folder.Path, "stop *").Order());
        Fresh.Start(folder.Path, static folder =>
        {
            var told = new List<string>();
            foreach (string stop in File.ReadLines(Path.Combine(folder, "stops")))
            {
                App.Settings = StoppableStore.Read(stop);
                told.Add($"{Tell()}");
            }
            Assert.True(told.Count > 3);
            Assert.Equal(told.ConvertAll(_ => File.ReadAllText(Path.Combine(folder, "before"))), told);
        });

        // gems as if nothing had been bought
        static int Tell() => QmSaveLoad.Load<SaveData_PlayerData>(QmSaveLoad.PLAYER)!.m_premium
            + (App.Settings.Entries().Any(static entry => App.Settings.GetText(entry.Key, "").Contains("Life_Orb_5_Root")) ? 24 : 0)
            - 100 * UIPanel_PrimaryPack.Progress - (App.Settings.GetText("ppm_4_all", "").Contains(",y,") ? 10 : 0);
    }
}
