using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class NextIsletTests
{
    /// <summary>The win counts and the gifts go home, though the player does not; so does what the stars have dropped, or were about to.</summary>
    [Fact]
    public void The_next_islet_can_follow_at_once()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.EnterIslet(folder, "Level_2_2");
            Game.TutorialOn = false;
            Assert.True(game.Until(static () => !UIManager.HasUI()));
            LevelDataManager.LevelData["Level_1_1"]!.TimesWon = 1;
            var stars = Game.Instance.CurrentLevel!.Data!.ActiveStarGoals;
            foreach (var goal in stars.Take(2)) goal.ForceComplete();
            stars[0].DropReward();
            Game.Instance.LevelCompleted();
            Assert.True(game.Until(static () => CommonUISystem.Instance.uiPanel_LevelComplete!.IsAsking, atMostSeconds: 30));
            CommonUISystem.Instance.uiPanel_LevelComplete!.ContinueTapped();
            var menu = CommonUISystem.Instance.bringHomeMenu!;
            Assert.True(game.Until(() => menu.isShowUI && !UIManager.IsShowingPanel, atMostSeconds: 5));
            var gifts = Game.Instance.CurrentLevel!.Win!.Offers.FindAll(static offer => offer is { Free: true, Taken: false });
            foreach (var gift in gifts) Game.Instance.CurrentLevel!.Win!.TryTake(gift.Slot);
            game.Seconds(0.5f);
            game.Tap("NextIslet");
            Assert.True(game.Until(static () => Game.CurrentLevelID == "Level_2_3" && Game.HasResetMainPanel, atMostSeconds: 30));
            Assert.Equal((1, false), (LevelDataManager.LevelData["Level_2_2"]!.TimesWon, LocalSaveManager.HasKey(LevelWin.Key) || QmSaveLoad.HasGameData("Level_2_2")));
            Assert.InRange(GoodsShipManager.Instance.AllShipDataList.Sum(static ship => ship.GetOwnedLevel(Consts.LEVEL_HOME)?.GetDataCount() ?? 0), gifts.Count, int.MaxValue);
            Assert.Equal(2, GoodsShipManager.Instance.WaitingAt(Consts.LEVEL_HOME).Where(static gift => gift.Key.prefabName.Contains("_Star_")).Sum(static gift => gift.Value));
            LevelDataManager.LevelData["Level_2_3"]!.TimesWon = 1;
            Assert.Null(LevelManager.Instance.NextIslet(LevelDataManager.LevelData["Level_2_3"]!));      // a round against the clock, which begins on the map
            Assert.Empty(game.Errors);
        });
    }
}
