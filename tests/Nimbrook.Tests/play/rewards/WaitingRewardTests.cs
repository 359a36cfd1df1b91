/*
 * Checks that moving waiting rewards onto the board can be cut off after any write without loss or
 * doubling. StoppableStore leaves a folder for each stop, and the test reads every one as a new
 * start would, counting flowers in the level's save and in the player's list.
 */
using System.Text.RegularExpressions;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class WaitingRewardTests
{
    const string Flower = "Dreamflower_1", Bud = "Dreamflower_2";

    /// <summary>A program that is stopped after any of its writes finds each flower once: on the board, or among what waits.</summary>
    [Theory]
    [InlineData(Consts.LEVEL_HOME)]
    [InlineData(Consts.LEVEL_ISLAND)]
    public void Stopped_anywhere_nothing_is_lost_or_doubled(string where) => Fresh.Start(where, static where =>
    {
        using var folder = new TemporaryFolder();
        Directory.CreateDirectory(folder["platform"]);
        var store = new StoppableStore(folder.Path);
        // The store is put in before the gifts are given, so that they are written to it too.
        App.Settings = store;
        MatchObjectDefinition.Load(DrawnSheet.Of($"""
            Prefab | W | H | Saves | Can Drag
            {Flower} | 1 | 1 | x | x
            {Bud} | 1 | 1 | x | x
            """));
        var board = new PlayedBoard(". . . . . . . .");
        Camera.Main!.Node.Add<CameraManager>();
        var place = Game.Instance.CurrentLevel!.Data!;
        (place.LevelID, place.IsAHomeArea, place.Saves, Game.HasResetMainPanel) = (where, true, true, true);
        Rewards.Give([new(Flower, 2), new(Bud, 1)], RewardFromType.Mail, new RewardPlace(where).Loose);
        Rewards.Give([new(Flower, 3)], RewardFromType.Mail, new RewardPlace(where).Loose);
        QmSaveLoad.SaveCamp(Game.Instance.CurrentLevel);

        // Copying begins only now, when all six are saved as waiting. That is why the first stop
        // reads 0+6.
        store.IsCopying = true;
        // The task is not awaited; the frames that follow carry it to its end.
        Level.TakeLooseRewards().Forget();
        board.Frames(120);
        QmSaveLoad.SaveEssentials();
        var seen = new List<string>();
        foreach (string stop in Directory.GetDirectories(folder.Path, "stop *").Order())
        {
            var left = StoppableStore.Read(stop);
            int onBoard = Regex.Count(left.GetText(QmSaveLoad.GetLevelFileName(where), ""), "\"Dreamflower_\\d\"");
            // The amount is read as a single digit, so a gift in this test must stay below ten.
            int inList = Regex.Matches(left.GetText(QmSaveLoad.PLAYER, ""), "1,Dreamflower_\\d,2,,3,y;(\\d)").Sum(static match => int.Parse(match.Groups[1].Value));
            seen.Add($"{onBoard}+{inList}");
        }
        // Each pair adds up to 6. The gifts move whole, in the order given: two flowers, one bud,
        // then three flowers. Board and list must change in the same write, or a stop between them
        // would show another sum.
        Assert.Equal(["0+6", "2+4", "3+3", "6+0"], seen.Distinct());
    });
}
