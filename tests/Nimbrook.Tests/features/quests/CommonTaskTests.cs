using MyGame.Task;
using Xunit;

namespace Nimbrook.Tests;

public class CommonTaskTests
{
    [Theory]
    // the saved progress of a task for ten things, what is done, and how it is saved then
    [InlineData("8,n", "total 5", "8,n")]
    [InlineData("8,n", "total 15", "10,n")]
    [InlineData("8,n", "3", "10,n")]
    [InlineData("8,n", "1", "9,n")]
    [InlineData("3,y", "1", "4,y")]
    [InlineData("12,n", "1", "10,n")]               // the sheet asks for less than before
    [InlineData("broken", "2", "2,n")]
    public void Progress_never_falls_and_ends_at_its_target(string saved, string done, string expected)
    {
        var task = new CommonTaskData(Row("Match", "ANY"));
        task.ParseSaveData(saved);
        task.SatisfyCount(int.Parse(done.Split(' ')[^1]), isTotal: done.StartsWith("total"));
        Assert.Equal($"a;{expected};", task.GetSaveData());
    }

    static ExcelRow Row(string action, string category) => DrawnSheet.Of($"""
        Task Id | Days | Objective Type | Object Target Category | TimesToComplete | Key - Desc | Score | Reward | isNew
        a | 1 | {action} | {category} | 10 | x | 10 | gems,1 |
        """)[0];
}
