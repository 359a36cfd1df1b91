using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class DaysOnceTests
{
    [Theory]
    // the days that come, and the numbers of those that count
    [InlineData("26 27 27 28", "26 27 28")]
    [InlineData("26 30 31 26 27 28 30 31", "26 30 31 27 28")]      // a clock that was ahead for two days
    [InlineData("26 20 26 27", "26 20 27")]
    public void Each_day_counts_once_and_keeps_its_place_when_the_program_starts_anew(string come, string count)
    {
        var days = new DaysOnce();
        var counted = new List<string>();
        foreach (string day in come.Split(' '))
        {
            if (days.Add(Of(day))) counted.Add(day);
            days = new(days.ToString());
        }
        Assert.Equal(count, string.Join(' ', counted));
        Assert.Equal(Enumerable.Range(0, counted.Count), counted.Select(day => days.PlaceOf(Of(day))));
        Assert.Equal((counted.Count, -1), (days.Count, days.PlaceOf(Of("01"))));
    }

    static DateTime Of(string day) => new(2026, 12, int.Parse(day), 20, 0, 0);
}
