/*
 * Fixes how lengths of time are shown and how dates and rewards are read from text. Tools works on
 * plain numbers and strings, while the countdowns of UIHelper measure from the game's clock to a
 * TimeStamp, so that test sets the clock first.
 */
using Nimbrook.Engine;
using Xunit;
using XUtils;

namespace Nimbrook.Tests;

public class TimeTextTests
{
    /// <summary>
    /// 65432 ms is 1 min 5 s and 43 hundredths, the rest cut off. Minutes run past 59 where no
    /// hours are shown.
    /// </summary>
    [Theory]
    [InlineData(65432, "01:05:43", "01:05", "00:01:05")]
    [InlineData(-5, "00:00:00", "00:00", "00:00:00")]
    [InlineData(3723000, "62:03:00", "62:03", "01:02:03")]
    public void Shows_milliseconds(long time, string hundredths, string minutes, string hours) =>
        Assert.Equal((hundredths, minutes, hours), (Tools.ConvertToMinuteTimeWithMilliSec(time), Tools.ConvertToMinuteTimeNoMilliSec(time), Tools.ConvertToHourTime(time)));

    /// <summary>
    /// Eight o'clock in the game's zone is midnight UTC. A date that doesn't exist gives 0.
    /// </summary>
    [Theory]
    [InlineData("2020-1-1-8", 1577836800)]
    [InlineData("2020-2-30", 0)]
    [InlineData("", 0)]
    public void Reads_dates_with_parts_missing(string text, long seconds) => Assert.Equal(seconds, Tools.ConvertDateTimeToSecond1(text));

    /// <summary>
    /// 90061 is 86400 + 3600 + 60 + 1, one of each unit. "_hm" drops the seconds, so 59 shows as
    /// 00:00.
    /// </summary>
    [Theory]
    [InlineData(90061, "1d01h", "1:01:01", "1:01:01:01", "1d1h1m1s")]
    [InlineData(3725, "01:02:05", "01:02", "01:02:05", "1h2m5s")]
    [InlineData(59, "00:59", "00:00", "00:59", "0m59s")]
    [InlineData(-1, "00:00", "00:00", "00:00", "0m0s")]
    public void Counts_down(int seconds, string shortest, string minutes, string all, string words) =>
        Fresh.Start(seconds, shortest, minutes, all, words, static (seconds, shortest, minutes, all, words) =>
        {
            TimeC.Server.GetServerTimeSuccess(1700000000000);
            // Shortens each unit's key to its first letter in place of a translation.
            Label.Translate = static key => key["common.abbreviation.".Length..][..1];
            var end = new TimeStamp(seconds);
            string[] shown = [UIHelper.GetShowDownTime(end), .. new[] { "_hm", "_hms", "dhms" }.Select(format => UIHelper.GetShowDownTimeByFormat(end, format))];
            Assert.Equal([shortest, minutes, all, words], shown);
        });

    /// <summary>
    /// A reward with a count of 0 is left out.
    /// </summary>
    [Fact]
    public void Reads_rewards_with_any_sign_between() =>
        Assert.Equal([new("Coin", 5), new("Star", 2)], Tools.GetRewardIDs("Coin,5;Gem,0;Star|2"));
}
