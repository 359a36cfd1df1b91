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
        Fresh.Start($"{folder.Path}|{goals}|{done}", static given =>
        {
            string[] parts = given.Split('|');
            int goals = int.Parse(parts[1]), done = int.Parse(parts[2]);
            using var game = PlayedStart.EnterIslet(parts[0], "Level_1_1");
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
}
