using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>One islet after the other is won, and the player wants to go home at once.</summary>
public class LastIsletTests
{
    /// <summary>What is free comes along, whether he has picked it or not. After the last one Wick has something to say.</summary>
    [Fact]
    public void Home_pressed_at_once_loses_no_gift_that_was_picked()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.Enter(game);
            Assert.True(game.Until(static () => Game.InAHomeArea && Game.HasResetMainPanel && !Game.IsChangingScenes));
            PlayedStart.SkipLessons(game);
            var menu = CommonUISystem.Instance.bringHomeMenu!;
            int picked = 0;
            GoodsShipManager.mostInBall = 0;                            // what was found there comes in orbs, and stays in them
            foreach (int place in LevelDataManager.LevelIndexInfoDict.Keys.ToArray())
            {
                var level = LevelManager.At(place).Level!;
                Currencies.Credit(CurrencyID.Energy, 10, forceAdd: true, "");
                LevelManager.Instance.EnterLevelAndChargeEnergy(level.LevelID);
                Assert.True(game.Until(() => Game.CurrentLevelID == level.LevelID && Game.HasResetMainPanel && !UIManager.HasUI(), atMostSeconds: 30), $"{level.LevelID} does not begin");
                Game.Instance.LevelCompleted();
                Assert.True(game.Until(static () => CommonUISystem.Instance.uiPanel_LevelComplete!.IsAsking, atMostSeconds: 30));
                CommonUISystem.Instance.uiPanel_LevelComplete!.ContinueTapped();
                Assert.True(game.Until(() => menu.isShowUI && !UIManager.IsShowingPanel, atMostSeconds: 5), $"no gifts after {level.LevelID}");

                var win = Game.Instance.CurrentLevel!.Win!;
                picked += win.Offers.Where(static offer => offer is { Free: true, Taken: false }).Sum(static offer => offer.Count);
                if (place % 2 == 0 && win.Offers.Find(static offer => offer is { Free: true, Taken: false }) is { } one) Assert.True(win.TryTake(one.Slot));
                game.Seconds(0.5f);
                game.Tap("Home");
                Assert.True(game.Until(static () => Game.InAHomeArea && Game.HasResetMainPanel && !Game.IsChangingScenes, atMostSeconds: 30));
                Assert.True(level.EverCompleted);
                game.Seconds(6);
                Assert.Equal(place == LevelDataManager.LevelIndexInfoDict.Keys.Max(), TomeTip.GetTip("Tip_AllIslets")!.IsOnDisplay);
            }
            Assert.Equal(picked, GoodsShipManager.Instance.AllShipDataList.Sum(static ship => ship.ownedLevelList.Sum(static level => level.GetDataCount())));
            Assert.Empty(game.Errors);
        });
    }
}
