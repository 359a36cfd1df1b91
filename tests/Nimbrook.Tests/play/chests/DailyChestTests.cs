using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class DailyChestTests
{
    const long Start = 1700000000000;                   // Unix milliseconds

    static void HoursLater(double hours) => TimeC.Server.GetServerTimeSuccess(Start + (long)(hours * 3600_000));

    static PlayedBoard Camp(string picture)
    {
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H | Off-Grid | Saves | Can Drag | Can Select | Categories | On Tap: Num Taps | On Tap: Create | On Tap: Die
            Home_Chest_1 | 1 | 1 |  | x | x | x | TreasureChests | 1 | Home_Chest_2 | x
            Home_Chest_2 | 1 | 1 |  | x | x | x | TreasureChests | 1 | Home_Chest_1 | x
            Loot_Orb_1_Root | 1 | 1 | x | x | x | x | LootOrbs | 1 | |
            """));
        DailyChestDefinition.Definitions.AddRange([new(1, "Home_Chest_1"), new(2, "Home_Chest_2")]);
        var board = new PlayedBoard(picture);
        Game.Instance.CurrentLevel!.Data!.LevelID = Consts.LEVEL_HOME;
        Currencies.Init();
        foreach (string islet in (string[])[Consts.LEVEL_START_1, "b", "c", "d", "e"]) LevelDataManager.LevelData[islet] = new() { LevelID = islet, TimesWon = 1 };     // it comes with the fourth
        return board;
    }

    static string Claim() => QmDailyChestsManager.TryClaimChest(default).Result.Alive()?.GetPrefabName ?? "-";

    /// <summary>The wait is part of the player's record. A clock that was set back makes it no longer, and gives no day a second one.</summary>
    [Fact]
    public void Each_day_has_its_chest() => Fresh.Start(static () =>
    {
        Camp(". . . . .");
        var claims = new List<string>();
        foreach (double hour in (double[])[0, 0, 22.9, 23.1, 46, 46.2, 10, 33.1, 64.9, 66])
        {
            HoursLater(hour);
            claims.Add(Claim());
            var record = new SaveData_PlayerData();
            QmDailyChestsManager.OnSave(record);
            QmDailyChestsManager.OnLoad(new());
            QmDailyChestsManager.OnLoad(record);
        }
        Assert.Equal("Home_Chest_1 - - Home_Chest_2 - Home_Chest_1 - - - Home_Chest_2", string.Join(' ', claims));
    });

    [Fact]
    public void On_a_full_board_it_comes_in_an_orb_and_without_a_win_not_at_all() => Fresh.Start(static () =>
    {
        Camp("a");
        HoursLater(0);
        LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 0;
        Assert.Equal("-", Claim());

        LevelDataManager.LevelData[Consts.LEVEL_START_1]!.TimesWon = 1;
        Assert.Equal("Loot_Orb_1_Root", Claim());
    });

    /// <summary>Rows of the table: each is tried when those before it gave nothing.</summary>
    [Theory]
    [InlineData("a 1", "a", "")]
    [InlineData("a 0.5 b 0.5", "", "a b z")]
    [InlineData("a 0.99 b 0.5", "", "a b z")]
    [InlineData("a 0.5 A 0.5", "", "a z")]              // of one category
    [InlineData("a 0.1 b 0.1 c 0.1 d 0.1 e 0.1", "", "a b c d e")]
    [InlineData("Inner 0.4 a 0.1", "", "b a z")]
    public void A_chest_tells_what_may_be_inside(string table, string certain, string possible) => Fresh.Start(table, certain, possible, static (table, certain, possible) =>
    {
        string[] entries = table.Split(' ');
        string columns = string.Join(" | ", Enumerable.Range(1, entries.Length / 2).Select(static i => $"Item {i} | Chance {i}"));
        LootTable.Load(DrawnSheet.Of($"Loot Table Name | Default Item | {columns}\nTable | z | {string.Join(" | ", entries)}"));
        LootTable.Load(DrawnSheet.Of("Loot Table Name | Default Item\nInner | b"));
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H | Categories | On Tap: Create
            chest | 1 | 1 | TreasureChests | Table
            a | 1 | 1 | Coins |
            A | 1 | 1 | Coins |
            b | 1 | 1 | |
            c | 1 | 1 | |
            d | 1 | 1 | |
            e | 1 | 1 | |
            z | 1 | 1 | |
            """));
        var contents = ChestContents.Of(MatchObjectDefinition.Definitions["chest"]!, null);
        Assert.Equal((certain, possible), (contents.Certain, string.Join(' ', contents.Possible)));
    });
}
