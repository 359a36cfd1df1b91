using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class WinScreenTests
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(2, 1)]
    [InlineData(3, 3)]
    public void Each_goal_has_its_star(int goals, int done)
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, goals, done, static (folder, goals, done) =>
        {
            using var game = PlayedStart.EnterIslet(folder, "Level_1_1");
            game.Seconds(4);
            var shown = Game.Instance.CurrentLevel!.Data!.ActiveStarGoals;
            shown.RemoveRange(goals, shown.Count - goals);
            foreach (var goal in shown[..done]) goal.Skip();
            Game.Instance.LevelCompleted();

            var screen = CommonUISystem.Instance.uiPanel_LevelComplete!;
            Assert.True(game.Until(() => screen.IsAsking, atMostSeconds: 20));
            Assert.Equal((goals, done), (screen.Win_Star_Empty.Count(static star => star.IsOn), screen.Win_Star_Full.Count(static star => star.IsOn)));
            Assert.Empty(game.Errors);
        });
    }

    /// <summary>Points, seconds and stars; the win has 500 points, a minute and one star.</summary>
    [Theory]
    [InlineData("1000 points, 1 s, 3 stars", "1000 points, 1 s, 3 stars")]      // of a better visit
    [InlineData("0 points, 999 s, 0 stars", "better")]
    public void The_record_of_an_islet_only_rises(string record, string after)
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, record, after, static (folder, words, after) =>
        {
            using var game = PlayedStart.EnterIslet(folder, "Level_1_1");
            game.Seconds(4);
            var level = Game.Instance.CurrentLevel!;
            var islet = level.Data!;
            int[] record = [.. words.Split(", ").Select(static part => int.Parse(part.Split(' ')[0]))];
            (islet.TimesWon, islet.HighScore, islet.BestTime, islet.MaxStarsAchieved) = (3, record[0], record[1], record[2]);
            level.UpdatePointsCount(500);
            level.PlayerTime = 60;
            islet.ActiveStarGoals[0].Skip();
            Game.Instance.LevelCompleted();
            Assert.True(game.Until(static () => CommonUISystem.Instance.uiPanel_LevelComplete!.IsAsking, atMostSeconds: 20));
            level.BringHomeMenuDone();
            var saved = QmSaveLoad.LoadLevelStats("Level_1_1")!;
            if (after == "better") Assert.True(saved is { m_highScore: >= 500, m_bestTime: < 999, m_maxStarsAchieved: > 0 });
            else Assert.Equal(after, $"{saved.m_highScore} points, {saved.m_bestTime} s, {saved.m_maxStarsAchieved} stars");
            Assert.Equal(4, saved.m_timesWon);
        });
    }
}
