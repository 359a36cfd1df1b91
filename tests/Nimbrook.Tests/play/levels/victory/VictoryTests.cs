using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class VictoryTests
{
    /// <summary>Sixtieths of a second after the win.</summary>
    [Theory]
    // cells, how many of them are dead → when each has healed and when the banner shows
    [InlineData(5, 0, "150")]
    [InlineData(5, 3, "133 145 157 306")]
    public void Land_heals_before_the_banner_shows(int cells, int dead, string expected) => Fresh.Start(cells, dead, expected, static (cells, dead, expected) =>
    {
        var board = WonBoard(cells, dead);
        var seen = new List<int>();
        int left = dead;
        PlayUntilBanner(board, frame =>
        {
            if (board.Board.DeadCells.Count == left) return;
            left--;
            seen.Add(frame);
        }, out int banner);
        Assert.Equal(expected, string.Join(' ', [.. seen, banner]));
        Assert.Equal(0, MergeBoard.Count("Dreamflower_1"));         // five cells stay empty
    });

    [Fact]
    public void New_life_comes_to_empty_land_but_leaves_some_of_it() => Fresh.Start(static () =>
    {
        LootTable.Load(DrawnSheet.Of("Loot Table Name | Default Item\n" + string.Join('\n', PrefabDB.kPrefabNames_DeathToLife.Select(static name => name + " | Dreamflower_1"))));
        var board = WonBoard(30, 1);
        PlayUntilBanner(board, static _ => { }, out _);
        Assert.InRange(MergeBoard.Count("Dreamflower_1"), 1, 25);
    });

    [Fact]
    public void A_victory_that_cannot_be_written_still_leads_home() => Fresh.Start(static () =>
    {
        var board = WonBoard(5, 0);
        board.Frames();
        new Node("Interface").Add<UIManager>();
        App.Settings = new FullDisk();
        Game.Instance.CurrentLevel!.BringHomeMenuDone();
        board.Frames();
        Assert.Equal((true, false), (Game.IsChangingScenes, Game.Instance.DeleteCurrentLevel));
    });

    /// <summary>The choice of rewards is over. 0.3 s later the player goes home, unless another log-in has begun to replace the game.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Another_login_does_not_end_the_old_level(bool logsIn) => Fresh.Start(logsIn, static logsIn =>
    {
        var board = WonBoard(5, 0);
        board.Frames();
        new Node("Interface").Add<UIManager>();
        App.Settings = new MemoryStore();
        new InLevel_UIEventHandler().DoneWithBringHomeMenuClicked().Forget();
        GameLoginC.ReadyRestartGame = logsIn;
        board.Frames(30);
        Assert.Equal(!logsIn, Game.IsChangingScenes);
    });

    /// <summary>A ball of gifts was tapped just before: the board and its ships are one thing, but not any more.</summary>
    [Fact]
    public void A_level_that_is_over_is_not_written_again() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(5, 1);
        Camera.Main!.Node.Add<CameraManager>();
        App.Settings = new MemoryStore();
        Game.HasResetMainPanel = true;
        var level = Game.Instance.CurrentLevel!;
        level.Data!.Saves = true;
        QmSaveLoad.SaveLevel(level);
        Assert.True(QmSaveLoad.HasGameData("Level_Test"));

        Game.Instance.DeleteCurrentLevel = true;
        for (int times = 0; times < 2; times++)             // on the way home the program may pause
        {
            GoodsShipManager.Instance.CollectToShip(RewardFromType.BringHomeReward, [new("Dreamflower_1", "", true)]);
            Game.Instance.SaveCurrentSceneAndPlayerData(false, false);
            Assert.False(QmSaveLoad.HasGameData("Level_Test"));
        }
    });

    sealed class FullDisk : MemoryStore
    {
        protected override void Begin(bool keepBefore) => throw new IOException("there is no room");
    }

    static PlayedBoard WonBoard(int cells, int dead)
    {
        var board = MergeBoard.Of(cells, 1);
        Camera.Main!.Node.Add<CameraManager>();
        for (int x = 0; x < dead; x++) board.Board.GetCell(x, 0)!.MakeDead(1);
        Game.Instance.LevelCompleted();
        return board;
    }

    static void PlayUntilBanner(PlayedBoard board, Action<int> eachFrame, out int banner)
    {
        for (banner = 0; Game.Instance.CurrentLevel!.CompletedState < LevelCompleteStateID.LevelWinBanner; banner++)
        {
            Game.Instance.CurrentLevel.Update();
            eachFrame(banner);
            board.Frames();
        }
        banner--;
    }
}
