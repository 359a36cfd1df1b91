using Xunit;

namespace Nimbrook.Tests;

public class SkippedGoalTests
{
    [Fact]
    public void The_first_film_of_a_day_does_it_and_two_more_make_it_cheaper() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path, "clips=watched");

        Assert.Equal("done", Watch(new() { LocalID = "first", SkipCostGems = 20 }));
        var second = new Goal { LocalID = "second", SkipCostGems = 20 };
        Assert.Equal("17", Watch(second));
        Assert.Equal("14", Watch(second));
        Assert.Equal("14", Watch(second));                              // enough for today
        SkipGoalVideoAD.BeginDay();
        Assert.Equal("done", Watch(second));
        Assert.Equal("done", Watch(new() { LocalID = "cheap", SkipCostGems = 3 }));
        Assert.Empty(game.Errors);

        string Watch(Goal goal)
        {
            SkipGoalVideoAD.Instance.ShowAD(goal);
            game.Seconds(1);
            return goal.Complete ? "done" : $"{goal.PriceToSkip}";
        }
    });
}
