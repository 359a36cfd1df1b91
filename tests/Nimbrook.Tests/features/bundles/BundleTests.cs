using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class BundleTests
{
    [Theory]
    [InlineData(71, false, BundleStatus.ACTIVE)]
    [InlineData(73, false, BundleStatus.EXPIRED)]
    [InlineData(71, true, BundleStatus.PURCHASED)]
    [InlineData(73, true, BundleStatus.PURCHASED)]          // the payment was slow
    public void The_basket_comes_once_for_three_days(int hours, bool isBought, BundleStatus expected) => Fresh.Start(hours, isBought, expected, static (hours, isBought, expected) =>
    {
        App.Settings = new MemoryStore();
        var now = new DateTimeOffset(2026, 5, 1, 4, 0, 0, TimeSpan.Zero);
        TimeC.Server.GetServerTimeSuccess(now.ToUnixTimeMilliseconds());
        Assert.Equal(BundleStatus.DEACTIVE, BundleService.Status);

        BundleService.Begin();
        TimeC.Server.GetServerTimeSuccess(now.AddHours(hours).ToUnixTimeMilliseconds());
        if (isBought) BundleService.BuySucceedCallBack(BundleService.BillingId, []);
        Assert.Equal(expected, BundleService.Status);

        TimerService.Instance.Reset();                      // as after a restart
        Assert.Equal(expected, BundleService.Status);
    });

    [Fact]
    public void The_basket_can_be_bought()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder, "shop=cancel|buy");
            PlayedStart.PlayUntilHome(game);
            PlayedStart.SkipLessons(game);
            Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true) && !UIManager.HasUI()));
            foreach (var level in LevelDataManager.LevelData.Values) level.TimesWon = 1;
            DrawnObject.TotalDragonPower = 13;
            AutoPanelC.Instance.AutoShow();                     // as whenever he comes home
            game.Seconds(5);
            PlayedStart.Press(game, "ManualTimedOfferBtn");
            game.Seconds(2);
            game.Tap("UIPanel_TimedBundle/Container/Buy");
            game.Seconds(1);
            Assert.Equal((0, BundleStatus.ACTIVE, true), (InnerMetrics.NumPurchasesMade, BundleService.Status, UIManager.HasUI()));

            game.Tap("UIPanel_TimedBundle/Container/Buy");
            game.Seconds(3);
            Assert.Equal((1, BundleStatus.PURCHASED, false), (InnerMetrics.NumPurchasesMade, BundleService.Status, Places.TryFind("UIPanel_TimedBundle/Container/Buy", true, out _)));
            Assert.Empty(game.Errors);
        });
    }

    [Theory]
    // stars before and now, what is done → chests that fell, gems that were paid, status
    [InlineData(9, 12, "pay", 1, 100, BundleStatus.PURCHASED)]
    [InlineData(9, 12, "pay dear", 1, 200, BundleStatus.PURCHASED)]
    [InlineData(9, 12, "wait", 1, 0, BundleStatus.EXPIRED)]
    [InlineData(3, 9, "", 0, 0, BundleStatus.DEACTIVE)]
    [InlineData(12, 24, "", 0, 0, BundleStatus.DEACTIVE)]      // long ago
    public void A_chest_falls_for_stars_and_can_be_bought_for_a_while(int before, int stars, string then, int fallen, int paid, BundleStatus status) =>
        Fresh.Start(before, stars, then, fallen, paid, status, static (before, stars, then, fallen, paid, status) =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        foreach (var land in new[] { FogGroupID.A0, FogGroupID.A }) Board.Instance.OpenLand(land);
        Currencies.Premium = 500;

        StarChests.Look(before);
        RemoteCfgC.Instance.RequestSuccess((Dictionary<string, object?>)QuenbyJson.Deserialize($$$"""{"switches":{"premium_timed_bundle_chests_state":{{{(then.EndsWith("dear") ? 2 : 1)}}}}}""")!);
        StarChests.Look(stars);
        game.Seconds(2);
        var chests = DrawnObject.GetAllDrawnObjects().FindAll(static thing => thing.Definition!.PrefabName.StartsWith("TimedBundleChest_"));
        string deed = then.Split(' ')[0];
        if (deed == "wait")
        {
            Time.Ahead += TimeSpan.FromMinutes(21);
            game.Seconds(2);
            Assert.Equal((0, false), (chests[0].TapPrice, chests[0].HasCustomLoot));
        }
        if (deed == "pay") Assert.Contains("Dreamflower_5", chests[0].CustomLootBundle.GetAllListPrefabNames());
        if (deed != "") chests[0].TapPaymentConfirmed();
        game.Seconds(2);
        Assert.Equal((fallen, paid, status), (chests.Count, 500 - Currencies.Premium, StarChests.StatusOf("TimedBundleChest_1")));
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void A_vault_opens_by_itself_when_it_was_paid_for() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path, "shop=buy");
        PlayedStart.SkipLessons(game);
        foreach (var land in new[] { FogGroupID.A0, FogGroupID.A }) Board.Instance.OpenLand(land);
        DrawnObject.CreateInFreeCell("Gold_Vault_1").Forget();
        game.Seconds(1);

        DrawnObject.GetDefObject("Gold_Vault_1")![^1].Tapped();
        Assert.True(game.Until(static () => UIManager.Instance.GetLastShowingUI() is Modal_TimedBundle { isShowUI: true }));
        ((Modal_TimedBundle)UIManager.Instance.GetLastShowingUI()!).OnPurchase();
        Assert.True(game.Until(static () => DrawnObject.GetDefObject("Gold_Vault_1") is not { Count: > 0 } && DrawnObject.GetDefObject("Dragon_Zephyr_0") is { Count: 3 }, atMostSeconds: 10));
        Assert.Empty(game.Errors);
    });

    /// <summary>What was paid for is in the vault or, when that is gone, in the camp's next bubble. Unpaid it opens with little in it.</summary>
    [Theory]
    [InlineData("buy", "3 Dragon_Grass_0, 3 Dragon_Zephyr_0, 2 GoldStorage_1")]
    [InlineData("lose, buy", "3 Dragon_Grass_0, 3 Dragon_Zephyr_0, 2 GoldStorage_1")]
    [InlineData("wait", "1 Grass_1, 2 PlainGrass")]
    public void A_vault_keeps_what_was_paid(string deeds, string contents) => Fresh.Start(deeds, contents, static (deeds, contents) =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path, "shop=buy");
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        DrawnObject.CreateInFreeCell("Gold_Vault_1").Forget();
        game.Seconds(1);
        var vault = DrawnObject.GetDefObject("Gold_Vault_1")![^1];
        Assert.False(vault.HasCustomLoot);

        if (deeds.StartsWith("lose", StringComparison.Ordinal)) vault.DestroyDrawnObject_Immediate();
        if (deeds.EndsWith("buy", StringComparison.Ordinal)) Billing.Instance.TryMakePurchase(PremiumCurrencyPackDefinition.GetStarterPackDefinition()!);
        else Time.Ahead += TimeSpan.FromMinutes(11);
        game.Seconds(2);

        var inside = vault.IsDestroyed
            ? GoodsShipManager.Instance.AllShipDataList
                .SelectMany(static ship => ship.ownedLevelList)
                .SelectMany(static level => level.dataDict)
                .SelectMany(static kind => Enumerable.Repeat(kind.Key.prefabName, kind.Value))
            : vault.CustomLootBundle.GetAllListPrefabNames();
        Assert.Equal(contents, string.Join(", ", inside.GroupBy(static name => name).OrderBy(static kind => kind.Key).Select(static kind => $"{kind.Count()} {kind.Key}")));
        Assert.Empty(game.Errors);
    });
}
