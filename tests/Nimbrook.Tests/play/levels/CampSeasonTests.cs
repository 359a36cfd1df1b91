using System.Globalization;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class CampSeasonTests
{
    /// <summary>The last day of a season belongs to what follows it, also over the turn of the year.</summary>
    [Theory]
    [InlineData("03-19", "")]
    [InlineData("03-20", "Spring")]
    [InlineData("04-21", "")]
    [InlineData("10-10", "Autumn")]
    [InlineData("12-15", "")]
    [InlineData("12-31", "Winter")]
    [InlineData("01-31", "Winter")]
    [InlineData("02-01", "")]
    public void The_camp_dresses_for_the_season(string day, string season) => Fresh.Start(day, season, static (day, season) =>
    {
        CampSeason.Load();
        Assert.Equal(season, CampSeason.On(DateTime.ParseExact("2026-" + day, "yyyy-MM-dd", CultureInfo.InvariantCulture))?.Name ?? "");
    });
}
