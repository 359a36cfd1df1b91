using System.Numerics;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;
using static Nimbrook.Tests.PackTests;
using LandId = Nimbrook.ExLandC.LandId;

namespace Nimbrook.Tests;

public class RichLandTests
{
    const string Islet = "Level_1_1";
    const int GemsBefore = 1000, MistsBefore = 5;

    /// <summary>For money, for gems, and on a lucky day from an islet.</summary>
    static readonly (LandId Land, bool IsLucky, string Where)[] wanted = [(LandId.PremiumLand0, false, Consts.LEVEL_HOME), (LandId.GemLand1, false, Consts.LEVEL_HOME), (LandId.PremiumLand2, true, Islet)];

    [Fact]
    public void Land_that_is_paid_opens_once_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            PlayedStart.SkipLessons(game);
            Currencies.SetCurrencyAmount(CurrencyID.Premium, GemsBefore, true);
            OfferClaim.Run(static () => { });

            Game.NoPurchaseModeOn = true;                       // the player's own lock
            ExLandC.Instance.Purchase(PremiumCurrencyPackDefinition.PremiumLand0);
            ExLandC.Instance.Purchase(PremiumCurrencyPackDefinition.GemLand1);
            game.Seconds(3);
            Assert.False(IsOwned(LandId.PremiumLand0) || IsOwned(LandId.GemLand1));
            Game.NoPurchaseModeOn = false;
            BuyAll(game, store);
        });
        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *").Order()];
        Assert.True(stops.Length > 4);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            BuyAll(game);
        });
    }

    static GameHost Start(ISettingsStore store, string folder)
    {
        var options = new LocalOptions();
        Assert.True(options.TrySet("shop", "buy"));
        bool isFirstStart = !store.Has(LocalSaveManager.Single.StatePolicy);
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform"), options), Settings = store, Seed = 5 });
        if (isFirstStart) PlayedStart.Enter(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        return game;
    }

    /// <summary>Buys what is missing, each where it is wanted. At the end all of it lies open, and was paid once.</summary>
    static void BuyAll(GameHost game, StoppableStore? copied = null)
    {
        game.Until(static () => OrderBook.Mine.Count == 0, atMostSeconds: 90);
        foreach (var (land, isLucky, place) in wanted)
        {
            if (IsOwned(land)) continue;

            GoTo(game, place);
            game.Seconds(1);
            copied?.IsCopying = true;
            if (isLucky) ExLandC.Instance.PurchaseLucky(land);
            else ExLandC.Instance.Purchase(ExLandC.Instance.GetOriginSaveId(land));
            ExLandC.Instance.PurchaseLucky(land);               // once more, before anything has come
            Assert.True(game.Until(() => IsOwned(land), atMostSeconds: 90));
            copied?.IsCopying = false;
        }
        GoTo(game, Consts.LEVEL_HOME);
        Assert.True(game.Until(static () =>
        {
            UIManager.Instance.CloseAllUI();
            return Mists == MistsBefore - wanted.Length;
        }, atMostSeconds: 60));
        Assert.Equal((GemsBefore - 399, 2), (Currencies.Premium, InnerMetrics.NumPurchasesMade));
        Assert.Empty(game.Errors);
    }

    static int Mists => Board.Instance.m_fogMap!.FogAreas.Values.Count(static area => area.IsAnyPremiumType);
    static bool IsOwned(LandId land) => ExLandC.Instance.LandIsUnlock(ExLandC.Instance.GetOriginSaveId(land));

    static void GoTo(GameHost game, string place)
    {
        if (Game.CurrentLevelID != place) Game.Instance.LoadLevel(place);
        Assert.True(game.Until(() => Game.CurrentLevelID == place && !QmSaveLoad.BlockSave(true)));
    }

    [Fact]
    public void The_next_land_follows_from_the_Glow_and_what_is_owned() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        SetClock(2);
        Assert.Equal("- 3 3 3 1", string.Join(' ', new[] { 3, 4, 5, 10, 26 }.Select(static glow => Next(glow))));
        LocalDB.SetFirstLoginTime(TimeC.Cn.Now.AddDays(-9));
        Assert.Equal(["free: True", "for gems: False"], new[] { ("free", LandId.PremiumLand3), ("for gems", LandId.GemLand1) }.Select(static land =>
        {
            var golden = Board.Instance.m_fogMap!.FogAreas.Values.Single(area => ExLandC.Under(area)?.Id == land.Item2);
            golden.SetVisibilityBasedOnChainFog();
            return $"{land.Item1}: {golden.m_drawnObject.m_root!.IsOn}";
        }));
        var sign = Board.Instance.m_fogMap!.FogAreas.Values.Single(static area => ExLandC.Under(area)?.Id == LandId.PremiumLand3).TextObjectToggler!;
        Assert.Equal([false, true, false], new[] { 3, 40, 3 }.Select(glow =>         // also when the camp has lost some
        {
            DrawnObject.TotalDragonPower = glow;
            GoalManager.Instance.DragonPowerChanged();
            return sign.Text == "Look!";
        }));
        Assert.Equal("1 3 2 G 0 .", string.Join(' ', Enumerable.Range(0, 6).Select(static _ =>
        {
            string next = Next(26);
            if (ExLandC.Instance.GetMaxUnlockLand() is { } land) ShopSaveManager.TryBuyLand(ExLandC.Instance.GetOriginSaveId(land));
            return next;
        })));
        foreach (var land in ExLandC.Lands)         // its size stands on the panel
            Assert.Equal(land.Pieces, Board.Instance.m_fogMap!.FogAreas.Values.Single(area => ExLandC.Under(area) == land).Fog.Count);

        static string Next(int glow)
        {
            DrawnObject.TotalDragonPower = glow;
            return ExLandC.Instance.GetMaxUnlockLand() switch { null => "-", LandId.None => ".", LandId.GemLand1 => "G", LandId.PremiumLand0 => "0", { } land => $"{(int)land}" };
        }
    });

    /// <summary>Before it is for sale it says how much Glow is missing.</summary>
    [Fact]
    public void Its_mist_answers_a_touch_on_any_day() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        DrawnObject.TotalDragonPower = 3;
        foreach (var land in ExLandC.Lands)
        {
            Component_FogArea.TapAt(Board.Instance.m_fogMap!.FogAreas.Values.Single(area => ExLandC.Under(area) == land).Fog[0].Position2D);
            Assert.True(game.Until(static () => UIManager.IsShown(Consts.UIPanel_PremiumLandInfo)), $"{land.Id}");
            Assert.Matches(@"^3 / \d+$", ((Component_Vexa_PremiumLand)UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_PremiumLandInfo)!).NeedsGlowText.Text);
            UIManager.Instance.CloseAllUI();
            game.Seconds(1);
        }
    });

    [Fact]
    public void Lucky_days_bring_a_land_for_less_or_gems_on_top() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        Configure("""{"common": {"lucky_pack_ex": "20310610,20310612"}}""");
        // the first week has its seventh day, then come the end of the month and what the backend names
        Assert.Equal([6, 24, 34, 35], new[] { 5, 6, 7, 23, 24, 25, 33, 34, 35, 36 }.Where(IsLucky));

        Assert.True(IsLucky(34));
        string offered = LuckyPackManager.Instance.GetLandSaveID();
        ShopSaveManager.TryBuyLand(offered);                        // for its usual price
        Assert.NotEqual(offered, LuckyPackManager.Instance.GetLandSaveID());
        int billingId = LuckyPackManager.Instance.GetCurrentBillingID(), gems = Currencies.Premium;
        LuckyPackManager.Instance.StartPay(billingId);
        Pay(billingId, "");
        Assert.False(LuckyPackManager.Instance.IsOpen);

        foreach (var land in ExLandC.Lands) ShopSaveManager.TryBuyLand(land.SaveId);
        LocalSaveManager.SetString(Consts.CKey_LastPay_LuckPackDate, $"0,128,25,{TimeC.Cn.GetEpochTimestampFromNow()}");
        LuckyPackManager.Instance.Reset();
        Assert.Equal((128, true, false), (LuckyPackManager.Instance.PushFlag, LuckyPackManager.Instance.AddsGemsTo(128), LuckyPackManager.Instance.AddsGemsTo(68)));
        foreach (int id in new[] { 3, 8, 8 }) LuckyPackManager.Instance.StartPay(id);       // 68 yuan, 128, 128
        LuckyPackManager.Instance.StartPay(571);
        LuckyPackManager.Instance.Reset();                          // the program is started anew before the orders are granted
        Pay(3, "gems,1");
        Assert.Equal(gems + 1, Currencies.Premium);
        Pay(8, "gems,1");
        Assert.Equal(gems + 2 + 150, Currencies.Premium);
        LuckyPackManager.Instance.StartPay(8);
        Pay(8, "gems,1");
        Assert.Equal((gems + 3 + 150, false), (Currencies.Premium, LuckyPackManager.Instance.IsOpen));

        static bool IsLucky(int day)
        {
            SetClock(day);
            LuckyPackManager.Instance.Reset();
            return LuckyPackManager.Instance.IsOpen;
        }
    });

    [Fact]
    public void An_old_camp_makes_room_for_rich_land() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        QmSaveLoad.SaveCamp(Game.Instance.CurrentLevel!);
        Assert.True(game.Until(static () => QmSaveLoad.LoadLevelData(Consts.LEVEL_HOME) != null));
        SaveData_Level now = QmSaveLoad.LoadLevelData(Consts.LEVEL_HOME)!, old = QmSaveLoad.LoadLevelData(Consts.LEVEL_HOME)!;
        var map = Game.Instance.HomeMap().Result;
        int added = map.m_heightInCells - 25;
        var mist = old.m_boardData!.m_fogMapData!.m_fogGroupIDMap!;
        for (int x = 0; x < mist.Length; x++) mist[x] = mist[x]![added..];
        foreach (var cell in old.m_boardData.m_cellsData!) cell.m_yIndex -= added;
        foreach (var thing in old.m_drawnObjectsData!) thing.m_position -= new Vector3(Board.MapGridToWorld(0, added), 0);

        Assert.Equal((true, false), (Level.NeedsMigrationForPremiumLand(Consts.LEVEL_HOME, old), Level.NeedsMigrationForPremiumLand(Consts.LEVEL_HOME, now)));
        Level.MigrateCampForPremiumLand(old, map);
        Assert.Equal(Tell(now), Tell(old));

        static string Tell(SaveData_Level camp) => string.Join('\n', camp.m_boardData!.m_fogMapData!.m_fogGroupIDMap!.Select(static column => string.Join(' ', column!)))
            + string.Join(' ', camp.m_boardData.m_cellsData!.Select(static cell => cell.GUID))
            + string.Join(' ', camp.m_drawnObjectsData!.Select(static thing => $"{thing.m_position.X:0.00},{thing.m_position.Y:0.00}"));
    });
}
