/*
 * Checks what a won level offers to take home, and what becomes of those offers afterwards.
 * TakeHomeDraw.From makes numbered offers out of a level's data, and the first two tests compare
 * them as one line of text. The other two follow a LevelWin: one is settled when the level's save
 * is deleted, the other goes through export and import before an offer is taken. The chances are
 * static fields, set to 1 or -1 so that no draw is left to luck.
 */
using Xunit;

namespace Nimbrook.Tests;

public class TakeHomeTests
{
    /// <summary>Places 1 to 3 are for nothing, 4 to 6 for gems. The level offers an egg for sure; "drop" is the gift of the first win.</summary>
    [Theory]
    // place of the level, wins before, whether chests are unlocked, whether it has a rare egg → what is offered where
    [InlineData("1 0 - x", "1:drop*3")]
    [InlineData("3 0 x x", "1:drop*3 2:coin*2 3:grass*1 4:rare*1 5:rare*1 6:rare*1")]
    [InlineData("3 1 x x", "1:egg*1 2:coin*2 3:grass*1 4:rare*1 5:rare*1 6:rare*1")]
    [InlineData("3 1 - x", "1:egg*1 2:coin*2 3:grass*1")]
    [InlineData("3 1 x -", "1:egg*1 2:coin*2 3:grass*1")]
    public void Each_win_has_its_offers(string level, string expected) => Fresh.Start(level, expected, static (level, expected) =>
    {
        // The four parts are the place of the level, its wins before, the chests and the rare egg.
        // "3 1 - x" is the third level, won once, chests locked, with a rare egg: places 1 to 3
        // only.
        string[] of = level.Split(' ');
        _ = new PlayedBoard(".");
        (Globals.k_pickAndChoose_BasicEggIsFreeChance_VictoryChest, Globals.k_rareEggChance) = (1, -1);
        // Whether chests are unlocked is told by a win on Level_2_2. Places 4 to 6 need both this
        // and a rare egg; either one missing leaves them out.
        LevelDataManager.LevelData["Level_2_2"] = new() { TimesWon = of[2] == "x" ? 1 : 0 };
        // With no win before, the first place holds the drop, three of it; after a win it holds
        // the egg. The coin range of 2 to 2 fixes the count, and stone is never expected, since
        // grass fills the third place.
        var offers = TakeHomeDraw.From(new()
        {
            LevelID = "Level_Test", LevelIndex = int.Parse(of[0]), TimesWon = int.Parse(of[1]),
            FreeRewardEgg = Kind("egg"), RareRewardEgg = of[3] == "x" ? Kind("rare") : null, FreeCoin1 = Kind("coin"), FreeCoin_CountRange = new(2, 2),
            FreeReward_Chance1 = Kind("grass"), FreeReward_Chance2 = Kind("stone"), FirstDropReward = Kind("drop"), FirstDropRewardCount = 3,
        });
        Assert.Equal(expected, string.Join(' ', offers.Select(static offer => $"{offer.Slot}:{offer.PrefabName}*{offer.Count}")));
    });

    /// <summary>They come in the second place for nothing, and whatever would have been the last one stays behind.</summary>
    [Theory]
    [InlineData(-1, "egg box coin")]
    [InlineData(1, "egg nest coin")]
    public void Seldom_something_with_more_eggs_comes_on_top(int chanceOfVault, string expected) => Fresh.Start(chanceOfVault, expected, static (chanceOfVault, expected) =>
    {
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H
            box | 1 | 1
            nest | 1 | 1
            """));
        _ = new PlayedBoard(".");
        // The row ties the egg to box as its chest and to nest as its vault. A vault chance of -1
        // keeps the box, and 1 puts the nest in its stead.
        EggNestChestMap.Read(DrawnSheet.Of("""
            Egg | Chest | Vault
            egg | box | nest
            """));
        Globals.k_pickAndChoose_BasicEggIsFreeChance_VictoryChest = 1;
        Globals.k_rareEggChance = -1;
        LevelData.k_chanceOfFreeEggChest = 1;
        LevelData.k_chanceOfFreeEggVaultInsteadOfChest = chanceOfVault;
        // Without the chest the free places would be egg, coin, grass. The chest takes the second,
        // coin moves to the third and grass drops out.
        var offers = TakeHomeDraw.From(new()
        {
            LevelID = "Level_Test", LevelIndex = 3, TimesWon = 1, FreeRewardEgg = Kind("egg"), FreeCoin1 = Kind("coin"), FreeCoin_CountRange = new(1, 1),
            FreeReward_Chance1 = Kind("grass"),
        });
        Assert.Equal(expected, string.Join(' ', offers.Where(static offer => offer.Free).Select(static offer => offer.PrefabName)));
    });

    [Fact]
    public void A_victory_on_a_map_that_has_changed_counts_and_its_gifts_come_home() => Fresh.Start(static () =>
    {
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H | Saves
            coin | 1 | 1 | x
            """));
        _ = new PlayedBoard(".");
        // The level now has map version 2 and one win, while the save written below is a completed
        // one of version 1.
        var level = LevelDataManager.LevelData["Level_1_3"] = new() { LevelID = "Level_1_3", MapVersion = 2, TimesWon = 1 };
        var win = new LevelWin { LevelId = "Level_1_3", WinNumber = 2, Offers = [new(1, "egg", 1, true, 0, true), new(2, "coin", 2, true, 0, false), new(4, "rare", 1, false, 5, false)] };
        win.Save();
        QmSaveLoad.SaveTogether(new Dictionary<string, object> { ["Level_1_3"] = new SaveData_Level { m_levelComplete = true, m_mapVersion = 1 } });

        // The second call must change nothing: the wins go from 1 to 2 and not to 3, and two coins
        // wait at home, not four.
        for (int times = 1; times <= 2; times++) Level.DeleteSaveFileAndBackup("Level_1_3");
        var home = Assert.Single(GoodsShipManager.Instance.AllShipDataList).GetOwnedLevel(Consts.LEVEL_HOME)!;
        // Of the three offers only the coin, free and in the second place, is found at home. The
        // rare one is not free and stays behind.
        Assert.Equal((2, "coin", 2), (level.TimesWon, Assert.Single(home.GetDiffDataList()).prefabName, home.GetDataCount()));
        // The record of the win has to go together with the level's save, or the same victory
        // could be settled again.
        Assert.False(LocalSaveManager.HasKey(LevelWin.Key) || QmSaveLoad.HasGameData("Level_1_3"));
    });

    /// <summary>He has lived on the islet, and the player knows him. The program was started anew before the choice was made.</summary>
    [Fact]
    public void Who_comes_home_keeps_his_name_and_is_not_tired() => Fresh.Start(static () =>
    {
        // The comma and the semicolon are there on purpose: the name must survive being written as
        // text among other values.
        const string name = "Ann, 2;3";
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        PlayedStart.SkipLessons(game);
        var win = new LevelWin();
        // Export and import stand for the new start: the win that is taken from knows only what
        // the text carried.
        win.Import(new LevelWin { LevelId = "Level_1_3", Offers = [new(4, "Dragon_Wood_1_Root", 1, true, 0, false, name)] }.Export());
        // The 4 is the number of the place, not an index; the list has just one offer.
        Assert.True(win.TryTake(4));
        // The ball must have come to rest before it is tapped.
        Assert.True(game.Until(static () => DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootBallReward).Exists(static ball => ball.Idle)));
        DrawnObject.GetDrawnObjectsByCategoryID(CategoryID.LootBallReward)[0].Tapped();
        Assert.True(game.Until(static () => Monster.Monsters.Exists(static one => one.FirstName == name && one.m_workCapacityLeft > 0)));
        Assert.Empty(game.Errors);
    });

    static MatchObjectDefinition Kind(string name) => new() { PrefabName = name, TakeHomeCost = 5 };
}
