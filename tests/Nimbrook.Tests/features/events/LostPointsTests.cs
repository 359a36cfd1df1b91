using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class LostPointsTests
{
    /// <summary>Points are what the gifts that came say, when nothing else knows them. Who has been taken off the lists has none.</summary>
    [Fact]
    public void Points_that_were_lost_come_back_with_the_player_to_his_land()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = DriftlandTests.Start(new(), folder);
            DriftlandTests.Visit(game);
            var track = EventArea.Event.Track;
            int[] goals = [.. track.Steps.Select(static step => step.goalScore)];

            int After(int points, int highScore, params int[] received)
            {
                for (int i = 0; i < goals.Length; i++) track.scoreRewardList[i].rewardReceivedTimes = received.Contains(i) ? 1 : 0;
                var land = Game.Instance.CurrentLevel!;
                land.UpdateEventLevelScore(points - land.Points, autoSave: false);
                land.Data!.HighScore = highScore;
                EventVisit.Begin();
                return land.Points;
            }

            Assert.Equal(0, After(0, 0));
            Assert.Equal(goals[0] + goals[1] + goals[2] / 2, After(0, 0, 0, 1));
            Assert.Equal(goals.Sum(), After(0, 0, [.. Enumerable.Range(0, goals.Length)]));
            Assert.Equal(1, After(1, 1, 0, 1));
            Assert.Equal(7, After(0, 7, 0, 1));

            MailC.Instance.mailDataList.Add(new() { mailFrom = nameof(MailFromType.OuterSpaceControlMsg), mailTitle = "EventRankDeniedFromOuterSpace" });
            Assert.Equal((0, -1), (After(500, 500, 0, 1), Game.Instance.CurrentLevel!.Data!.HighScore));
            Game.Instance.CurrentLevel.UpdateEventLevelScore(100, autoSave: false);
            Assert.Equal((0, 0), (Game.Instance.CurrentLevel.Points, track.ReachedSteps));
        });
    }
}
