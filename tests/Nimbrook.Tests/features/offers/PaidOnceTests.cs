using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class PaidOnceTests
{
    const string Chest = "Element_GiftChest_Customized_1";

    /// <summary>A chest with what was picked for it, the focus pass, its gems of the next day, a prolonged card, and a pack of the player's own.</summary>
    [Fact]
    public void Goods_and_marks_agree_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            Assert.True(game.Until(PlayedStart.IsHome));
            PlayedStart.SkipLessons(game);
            Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true) && !UIManager.HasUI()));
            DrawnObject.TotalDragonPower = 60;                           // a small camp gets small packs
            DailyPass.NewDailyPassPurchased(DailyPass.BillingID, []);
            LocalDB.SetFirstLoginTime(TimeC.Cn.Now.AddDays(-3));         // nothing on the land is sold before
            var chest = DrawnObject.CreateInFreeCell(Chest).Result!;
            game.Seconds(2);
            chest.Node.Get<LandOffer>()!.Event_ChestClicked();
            Assert.True(game.Until(static () => UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_DeluxeOptionalChest)));
            QmSaveLoad.SaveAllTogether();
            game.Seconds(2);
            var told = new List<string> { Tell() };
            store.IsCopying = true;

            game.Tap("UIPanel_DeluxeOptionalChest/Container/Buy");                      // nothing is picked yet: it leads to the things
            game.Seconds(1);
            var picker = (UIPanel_BoosterPack_SelectPool)UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_DeluxeOptionalChest_SelectPool)!;
            foreach (var thing in DrawnObject.GetDefObject(Chest)![0].Node.Get<ChestAutomaticRegister>()!.Pool) picker.Toggle(thing);      // the fourth is too much
            game.Tap("Ready");
            game.Seconds(1);
            int gems = Currencies.Premium;
            game.Tap("UIPanel_DeluxeOptionalChest/Container/Buy");
            Assert.True(game.Until(static () => !UIManager.HasUI()));
            Assert.Equal((gems + 50, 2, 0, 0), (Currencies.Premium, Owned("Life_Orb_6_Root"), Owned("RainbowFlower_4"), DrawnObject.GetDefObject(Chest)!.Count));
            told.Add(Tell());

            Pay(ConcentrateWorkC.BillingID, null);
            Pay(DailyPass.BillingID, null);
            foreach (var data in OptionalBillingData.GetBillingDataList.Take(2)) Assert.True(OwnChoice.OfShop.Pick(data));
            Pay(OwnChoice.OfShop.BillingId, OwnChoice.OfShop.Goods);
            Assert.Equal((gems + 50 + 20 + 50 + 30, 59, 2 + 1), (Currencies.Premium, DailyPass.Instance!.DaysLeftToCollect, Owned("Dreamflower_5") + Owned("Dreamflower_6")));
            store.IsCopying = false;
            Assert.Empty(game.Errors);
            Assert.Equal(5, told.Distinct().Count());
            File.WriteAllLines(Path.Combine(folder, "expected"), told);

            void Pay(int id, List<GoodsData>? goods)
            {
                bool isPaid = false;
                Billing.Instance.MainPayWithCallBack(id, goods, () => isPaid = true);
                Assert.True(game.Until(() => isPaid));
                told.Add(Tell());
            }
        });

        string[] expected = File.ReadAllLines(folder["expected"]), stops = Directory.GetDirectories(folder.Path, "stop *");
        Assert.True(stops.Length > 5);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            Assert.True(game.Until(PlayedStart.IsHome));
            game.Seconds(2);                                                            // what was paid comes after the start
            Assert.True(Tell().Contains("1 chests") || DrawnObject.GetDefObject(Chest)!.Count == 1);
            File.WriteAllText(Path.Combine(stop, "end"), Tell());
        });
        Assert.All(stops, stop => Assert.Contains(File.ReadAllText(Path.Combine(stop, "end")), expected));
    }

    [Fact]
    public void The_last_gems_of_a_pass_ask_for_more_days() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path, "shop=buy");
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true) && !UIManager.HasUI()));
        DailyPass.NewDailyPassPurchased(DailyPass.BillingID, []);
        LocalDB.SetFirstLoginTime(TimeC.Cn.Now.AddDays(-3));
        foreach (int left in new[] { 5, 3 })
        {
            DailyPass.Instance!.DaysLeftToCollect = left;
            Time.Ahead += TimeSpan.FromDays(1);
            TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(Time.Utc, TimeSpan.Zero).ToUnixTimeMilliseconds());
            UI_VipClaim_Btn.Pressed();
            game.Seconds(1);
            game.Tap("Okay");
            game.Seconds(3);
            Assert.Equal(left == 3, AutoPanelC.Instance.HasAside);
        }
        AutoPanelC.Instance.OpenAside();
        game.Seconds(1);
        DailyPass.Instance!.GemsPerDay = 100;               // it was bought when a day gave more
        int gems = Currencies.Premium;
        game.Tap("UIPanel_PayRecharge/Container/Buy");
        Assert.True(game.Until(static () => !UIManager.HasUI()));
        Assert.Equal((32, 35, gems + 50), (DailyPass.Instance.DaysLeftToCollect, DailyPass.Instance.GemsPerDay, Currencies.Premium));
        Assert.Empty(game.Errors);
    });

    static GameHost Start(ISettingsStore store, string folder)
    {
        var options = new LocalOptions();
        options.TrySet("shop", "buy");
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform"), options), Settings = store, Seed = 5 });
        game.Tap("Btn_Enter");
        return game;
    }

    static string Tell() => $"{Currencies.Premium} gems, "
        + $"{LocalSaveManager.GetInt(Consts.DeluxeOptionalChest_CountBuyTime + Billing.DeluxeOptionalChestBillingID1, 0)} chests, "
        + $"{string.Join(' ', new[] { "Life_Orb_6_Root", "Dreamflower_5", "Dreamflower_6", "Green_Tree_4", "Mushroom_5" }.Select(Owned))} things, "
        + $"focus {ConcentrateWorkC.IsBuyAndValid} {ConcentrateWorkC.HasGemsToCollectToday}, {DailyPass.Instance?.DaysLeftToCollect} days";

    static int Owned(string kind) => (DrawnObject.GetDefObject(kind)?.Count ?? 0) + GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().GetValueOrDefault(kind);
}
