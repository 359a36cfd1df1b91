using System.Text.RegularExpressions;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class WaitingRewardTests
{
    const string Flower = "Dreamflower_1";

    /// <summary>A program that is stopped after any of its writes finds each flower once: on the board, or in the list.</summary>
    [Theory]
    [InlineData("home")]
    [InlineData("island")]
    public void Stopped_anywhere_nothing_is_lost_or_doubled(string where) => Fresh.Start(where, static where =>
    {
        using var folder = new TemporaryFolder();
        Directory.CreateDirectory(folder["platform"]);
        var store = new StoppableStore(folder.Path);
        App.Settings = store;
        MatchObjectDefinition.Load(DrawnSheet.Of($"""
            Prefab | W | H | Saves | Can Drag
            {Flower} | 1 | 1 | x | x
            """));
        var board = new PlayedBoard(". . . . . . . .");
        Camera.Main!.Node.Add<CameraManager>();
        var place = Game.Instance.CurrentLevel!.Data!;
        (place.LevelID, place.IsAHomeArea, place.Saves, Game.HasResetMainPanel) = (Consts.LEVEL_HOME, true, true, true);
        Rewards.Give([new(Flower, 2), new(Flower, 1)], RewardFromType.Mail, (where == "home" ? RewardPlace.Home : RewardPlace.Shore).Loose);
        Rewards.Give([new(Flower, 3)], RewardFromType.Mail, (where == "home" ? RewardPlace.Home : RewardPlace.Shore).Loose);
        QmSaveLoad.SaveCamp(Game.Instance.CurrentLevel);

        store.IsCopying = true;
        (where == "home" ? RewardItem.TakeHomeRewardItemDrop(false) : RewardItem.TakeIslandRewardItemDrop()).Forget();
        board.Frames(120);
        QmSaveLoad.SaveEssentials();
        var seen = new List<string>();
        foreach (string stop in Directory.GetDirectories(folder.Path, "stop *").Order())
        {
            var left = StoppableStore.Read(stop);
            int onBoard = Regex.Count(left.GetText(QmSaveLoad.GetLevelFileName(Consts.LEVEL_HOME), ""), $"\"{Flower}\"");
            string waiting = where == "home" ? left.GetText(QmSaveLoad.HOME_REWARD_LIST, "") : left.GetText(Consts.SendItemsToDemonIsland, "");
            int inList = Regex.Matches(waiting, where == "home" ? "\"1\":(\\d)" : ",(\\d),0").Sum(static match => int.Parse(match.Groups[1].Value));
            seen.Add($"{onBoard}+{inList}");
        }
        Assert.Equal(["0+6", "2+4", "3+3", "6+0"], seen.Distinct());
    });
}
