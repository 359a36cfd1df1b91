using Xunit;

namespace Nimbrook.Tests;

public class HalfWeekTests
{
    const string FirstSunday = "2026-01-04";

    [Theory]
    // the last moment of each part of the week, what it is, and when its half ends; the next moment belongs to the next part
    [InlineData(true, "2026-01-11 11:59:59", "plus notice", "2026-01-14 12:00")]
    [InlineData(true, "2026-01-14 11:59:59", "plus scores", "2026-01-14 12:00")]
    [InlineData(true, "2026-01-14 23:59:59", "notice", "2026-01-18 00:00")]
    [InlineData(true, "2026-01-17 23:59:59", "scores", "2026-01-18 00:00")]
    [InlineData(false, "2026-01-13 23:59:59", "", "2026-01-18 00:00")]
    [InlineData(false, "2026-01-14 23:59:59", "notice", "2026-01-18 00:00")]
    [InlineData(false, "2026-01-17 23:59:59", "scores", "2026-01-18 00:00")]
    public void The_week_has_its_parts(bool plusOn, string last, string kind, string end)
    {
        var moment = DateTime.Parse(last);
        var now = HalfWeek.At(moment, DateTime.Parse(FirstSunday), plusOn);
        Assert.Equal((1, kind, DateTime.Parse(end), moment.AddSeconds(1)), (now.Week, Kind(now), now.End, now.NextChange));
        Assert.NotEqual(kind, Kind(HalfWeek.At(now.NextChange, DateTime.Parse(FirstSunday), plusOn)));
    }

    static string Kind(HalfWeek half) => string.Join(' ', new[] { half.Plus ? "plus" : "", half.Scores ? "scores" : "", half.Notice ? "notice" : "" }.Where(static word => word != ""));

    [Theory]
    [InlineData("2025-12-30", 0)]
    [InlineData("2026-01-10", 0)]
    [InlineData("2026-01-11", 1)]
    [InlineData("2027-01-03", 52)]
    public void Weeks_are_counted_from_the_first_Sunday(string day, int week) => Assert.Equal(week, HalfWeek.At(DateTime.Parse(day), DateTime.Parse(FirstSunday), true).Week);
}
