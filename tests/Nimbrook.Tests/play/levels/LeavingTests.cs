using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class LeavingTests
{
    /// <summary>By the house, by the settings, by Escape, and when its last land dies.</summary>
    [Theory]
    // what happens → what is kept of the level, what the way back costs, defeats, and what opens at home
    [InlineData("btn_Level_Exit Button_Camp", "saved, 2 energy, 0 defeats, ")]
    [InlineData("Escape Escape Escape Button_Camp", "saved, 2 energy, 0 defeats, ")]
    [InlineData("Btn_Settings Anew RedBtn", "gone, 1 energy, 0 defeats, map")]
    [InlineData("Escape Escape Escape Button_Reset RedBtn", "gone, 1 energy, 0 defeats, map")]
    [InlineData("lose", "gone, 1 energy, 1 defeats, ")]
    public void The_way_out_of_a_level(string way, string expected)
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, way, expected, static (folder, way, expected) =>
        {
            using var game = PlayedStart.EnterIslet(folder, "Level_1_2");
            game.Seconds(4);
            if (way == "lose") Game.Instance.Defeated();
            else
                foreach (string step in way.Split(' '))
                {
                    if (step == "Escape") game.Play("0 key Escape");
                    else game.Tap(step);
                    game.Seconds(1);
                }
            Assert.True(game.Until(static () => PlayedStart.IsHome() && !Game.IsChangingScenes, atMostSeconds: 30));
            game.Seconds(2);

            var level = LevelDataManager.LevelData["Level_1_2"]!;
            string map = UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_ChooseLevel_2021) ? "map" : "";
            Assert.Equal(expected, $"{(Level.LevelSaveFileExists("Level_1_2") ? "saved" : "gone")}, {LevelManager.Instance.GetEntryCost(level)} energy, {level.TimesLost} defeats, {map}");
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>Each exit makes the way back dearer.</summary>
    [Fact]
    public void Closing_the_game_on_an_islet_is_no_exit_each_time()
    {
        using var folder = new TemporaryFolder();
        foreach (string visit in new[] { "first", "second", "third" })
            Fresh.Start(folder.Path, visit, static (folder, visit) =>
            {
                using var game = PlayedStart.Begin(folder, level: visit == "first" ? "Level_1_2" : null);
                if (visit == "first") PlayedStart.Enter(game);
                Assert.True(game.Until(static () => PlayedStart.IsPlaying("Level_1_2"), atMostSeconds: 30));
                Game.Instance.SaveCurrentSceneAndPlayerData(false, false);
                Assert.Equal(1, LevelDataManager.LevelData["Level_1_2"]!.TimesExitedWithoutEnd);
            });
    }

    /// <summary>The three pieces are on their way to each other when the player wants to leave or to begin anew.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.1f)]
    [InlineData(0.2f)]
    public void A_victory_closes_the_question_whether_to_leave(float secondsAfterMerge)
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, secondsAfterMerge, static (folder, secondsAfterMerge) =>
        {
            using var game = PlayedStart.EnterIslet(folder, "Level_1_1");
            Assert.True(game.Until(static () => !UIManager.HasUI(), atMostSeconds: 30));
            game.Seconds(1);
            JourneyTests.MergePieces(game);
            game.Seconds(2);
            JourneyTests.MergePieces(game);
            game.Seconds(secondsAfterMerge);
            InLevel_UIEventHandler.Instance.BackKeyPressed();
            Assert.True(game.Until(static () => Game.Instance.CurrentLevel!.m_state == LevelStateID.Complete, atMostSeconds: 3));

            CommonUISystem.Instance.Modal_LevelOptions!.Event_ResetLevelConfirmed();
            game.Seconds(1);
            Assert.Equal((false, false, false), (UIManager.HasUI(), CommonUISystem.Instance.Modal_LevelOptions.isShowUI, LevelManager.Instance.isResetLevelCB));
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>The islet asks for one Keeper. The flower that needed each seed can't be made any more.</summary>
    [Fact]
    public void Throwing_something_away_does_not_win()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.EnterIslet(folder, "Level_1_2");
            Assert.True(game.Until(static () => !UIManager.HasUI(), atMostSeconds: 30));
            Assert.True(GoalManager.StarGoals.TrueForAll(static goal => goal.CanStillBeDone));

            DrawnObject.GetDefObject("Dreamflower_1")![0].TrySell();
            game.Seconds(1);
            Assert.Equal(LevelStateID.Playing, Game.Instance.CurrentLevel!.m_state);
            Assert.Equal("Dreamflower_4", Assert.Single(GoalManager.StarGoals, static goal => !goal.CanStillBeDone).PrefabName);
        });
    }
}
