using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>The operator may give players another camp and another set of levels.</summary>
public class LevelSetTests
{
    [Theory]
    // what he says of the levels, what was chosen last → the choice, and what is remembered
    [InlineData("None", null, "other, ")]
    [InlineData("None", 0, "usual, 0")]
    [InlineData("true", 0, "other, 1")]
    [InlineData("False", 1, "usual, 0")]
    [InlineData("perhaps", 1, "usual, 0")]
    public void The_choice_of_levels_stays(string said, int? last, string expected) => Fresh.Start(said, last, expected, static (said, last, expected) =>
    {
        App.Settings = new MemoryStore();
        if (last is { } chosen) LocalSaveManager.SetInt("LevelABTest", chosen);
        RemoteCfgC.Instance.RequestSuccess(new() { ["level"] = new Dictionary<string, object?> { ["show"] = said } });

        LevelManager.Instance.ChooseVariants();
        Assert.Equal(expected, $"{(LevelManager.Level_BTest ? "other" : "usual")}, {(LocalSaveManager.HasKey("LevelABTest") ? LocalSaveManager.GetInt("LevelABTest", 0) : "")}");
    });

    /// <summary>The other set has a first and a second islet of its own, and goes on with the third one that all have.</summary>
    [Theory]
    [InlineData("false", "Level_1_1 Level_1_2 Level_1_3")]
    [InlineData("true", "Level_1_1B Level_1_2B Level_1_3")]
    public void Each_set_leads_from_islet_to_islet(string said, string expected) => Fresh.Start(said, expected, static (said, expected) =>
    {
        App.Settings = new MemoryStore();
        RemoteCfgC.Instance.RequestSuccess(new() { ["level"] = new Dictionary<string, object?> { ["show"] = said } });
        LevelDataManager.ReloadFromSave();

        var played = new List<string>();
        for (int place = 1; place <= 3; place++)
        {
            Assert.Equal(place, LevelManager.Instance.GetUnlockLevelData().maxCanPlayLevelIndex);
            var islet = LevelManager.Instance.GetActiveLevelData(place)!;
            played.Add(islet.LevelID);
            islet.TimesWon++;
        }
        Assert.Equal(expected, string.Join(' ', played));

        // What the sets have taken over from each other is not won twice.
        QmSaveLoad.SaveTogether(played.ToDictionary(QmSaveLoad.GetLevelStatsFileName, static id => (object)LevelDataManager.LevelData[id]!.GetSaveDataObject()));
        LevelDataManager.ReloadFromSave();
        Assert.Equal((true, true, 3), (LevelDataManager.LevelData["Level_1_1"]!.EverCompleted, LevelDataManager.LevelData["Level_1_1B"]!.EverCompleted, LevelDataManager.GetNumLevelsWon()));
    });

    [Theory]
    [InlineData("Level_Home_Ex", false)]
    [InlineData("Level_1_2", true)]                 // any map that there is
    [InlineData("Level_Home_Moon", false)]          // one that this program does not know
    public void Another_camp_needs_a_map(string said, bool isTaken) => Fresh.Start(said, isTaken, static (said, isTaken) =>
    {
        App.Settings = new MemoryStore();
        RemoteCfgC.Instance.RequestSuccess(new() { ["garden_curse"] = new Dictionary<string, object?> { ["show"] = said } });

        LevelManager.Instance.ChooseVariants();
        Assert.Equal(isTaken ? said : Consts.LEVEL_HOME, LevelManager.HomeMap);
        Assert.Equal(said != Consts.LEVEL_HOME, LevelManager.SetNewHomeName);
    });

    /// <summary>Wins and stars of the same place in both sets, before and after the game has started.</summary>
    [Theory]
    [InlineData("2 1", "5 3", "", "5 1", "5 3")]    // each set has its own tasks, so stars stay
    [InlineData("2 1", "5 3", "Fallen_Star_1", "5 3", "5 3")]
    [InlineData("4 2", "0 0", "", "4 2", "4 0")]
    public void Who_changes_the_set_goes_on_where_he_was(string one, string other, string reward, string oneAfter, string otherAfter) => Fresh.Start(one, other, reward, oneAfter, otherAfter, static (one, other, reward, oneAfter, otherAfter) =>
    {
        App.Settings = new MemoryStore();
        string[] ids = ["Level_1_1", "Level_1_1B"];
        for (int i = 0; i < ids.Length; i++)
        {
            int[] numbers = [.. (i == 0 ? one : other).Split(' ').Select(int.Parse)];
            LevelDataManager.LevelData[ids[i]] = new() { LevelID = ids[i], GoalRewardPrefab = reward, TimesWon = numbers[0], MaxStarsAchieved = numbers[1] };
        }
        LevelDataManager.LevelIndexInfoDict[1] = [ids[0], "", ids[1], ""];

        LevelDataManager.AlignSets();
        Assert.Equal([oneAfter, otherAfter], ids.Select(static id => LevelDataManager.LevelData[id]!).Select(static level => $"{level.TimesWon} {level.MaxStarsAchieved}"));
    });
}
