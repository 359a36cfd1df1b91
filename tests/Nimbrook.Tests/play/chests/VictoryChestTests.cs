using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class VictoryChestTests
{
    const string Chest = "Victory_Chest_T1";            // an hour, 60 gems

    static void SecondsLater(int seconds) => TimeC.Server.GetServerTimeSuccess(1700000000000 + seconds * 1000L);

    static void Camp(string picture)
    {
        MatchObjectDefinition.Load(DrawnSheet.Of($"""
            Prefab | W | H | Off-Grid | Saves | Can Drag | Can Select | Categories | On Tap: Num Taps | On Tap: Create | On Tap: Die | On Tap: Gem Cost | Unlock Hours
            {Chest} | 1 | 1 |  | x | x | x | TreasureChests | 1 | {Chest} | x | 60 | 1
            Loot_Orb_1_Root | 1 | 1 | x | x | x | x | LootOrbs | 1 | | | |
            """));
        new PlayedBoard(picture).LetSave();
        Game.Instance.CurrentLevel!.Data!.LevelID = Consts.LEVEL_HOME;
        Game.Instance.CurrentLevel.Data.IsAHomeArea = true;
        new Node("Interface").Add<UIManager>();
        Currencies.Init();
        SecondsLater(0);
    }

    [Theory]
    [InlineData(199, 0)]
    [InlineData(200, 1)]
    [InlineData(374, 1)]
    [InlineData(375, 2)]
    public void Healed_land_brings_better_chests(int healed, int tier) => Fresh.Start(healed, tier, static (healed, tier) =>
    {
        LevelDataManager.LevelData[Consts.LEVEL_HOME] = new() { HomeStats = new() { m_healedLand = healed } };
        Assert.Equal(tier, VictoryChestManager.GetCurrentTierIndex());
    });

    /// <summary>Also after a save, and when the clock was set back to before the start.</summary>
    [Fact]
    public void The_price_falls_with_the_time_that_is_left() => Fresh.Start(static () =>
    {
        Camp(".");
        VictoryChestManager.AddNewChestToInventory(Chest);
        Assert.Equal(60, VictoryChestManager.GetPrice(0));

        VictoryChestManager.StartUnlocking(0);
        var prices = new List<int>();
        foreach (int second in (int[])[0, 1800, 3599, 3600, -100, 1700])
        {
            SecondsLater(second);
            prices.Add(VictoryChestManager.GetPrice(0));
            var record = new SaveData_PlayerData();
            VictoryChestManager.OnSave(record);
            VictoryChestManager.OnLoad(SyncKeys.Read<SaveData_PlayerData>(record.Export()));
        }
        Assert.Equal([60, 30, 1, 0, 60, 30], prices);
    });

    [Fact]
    public void One_opens_at_a_time_and_a_full_room_takes_no_more() => Fresh.Start(static () =>
    {
        Camp(". .");
        Assert.Equal("True True True False", string.Join(' ', Enumerable.Range(0, 4).Select(static _ => VictoryChestManager.AddNewChestToInventory(Chest))));
        Assert.True(VictoryChestManager.WantsStart);
        Assert.Equal((true, false), (VictoryChestManager.StartUnlocking(1), VictoryChestManager.StartUnlocking(2)));
        Assert.False(VictoryChestManager.WantsStart);

        SecondsLater(3600);
        Assert.True(VictoryChestManager.StartUnlocking(2));
        Assert.Equal(("Locked Ready Unlocking", 1), (States(), VictoryChestManager.CountOfReady));

        VictoryChestManager.CollectAllReady();
        Assert.Equal(("Locked Empty Unlocking", 0), (States(), VictoryChestManager.CountOfReady));

        static string States() => string.Join(' ', VictoryChestManager.chestsInventory.Select(static chest => chest.GetState()));
    });

    /// <summary>Two quick presses give one chest and take one price. What has no room on the board lies in an orb.</summary>
    [Theory]
    [InlineData(". .", 100, 40, 1, 0)]
    [InlineData("a a", 100, 40, 0, 1)]
    [InlineData(". .", 59, 59, 0, 0)]
    public void A_chest_is_taken_once(string board, int gems, int left, int chests, int orbs) => Fresh.Start(board, gems, left, chests, orbs, static (board, gems, left, chests, orbs) =>
    {
        Camp(board);
        Currencies.Premium = gems;
        VictoryChestManager.AddNewChestToInventory(Chest);
        bool isTaken = VictoryChestManager.CollectChest(0);
        VictoryChestManager.CollectChest(0);

        var made = DrawnObject.GetDefObject(Chest) ?? [];
        Assert.Equal($"{left}|{chests}|{orbs}", $"{Currencies.Premium}|{made.Count}|{DrawnObject.GetDefObject("Loot_Orb_1_Root")?.Count ?? 0}");
        Assert.Equal(!isTaken, VictoryChestManager.chestsInventory[0].IsNotEmpty());
        Assert.DoesNotContain(made, static chest => chest.OnTapRequiresPayment);
    });
}
