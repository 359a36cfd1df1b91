/*
 * Checks how a celebration's settings become daily buffs, how often the local calendar celebrates
 * merging, and how tireless time adds up. Settings go through CelebrationBuffs.Parse, which gives
 * days that are asked with a time of the test's choosing, so the first two tests don't depend on
 * the clock. The last one runs on the real clock and allows for a few seconds.
 */
using System.Text.Json.Nodes;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class CelebrationTests
{
    /// <summary>
    /// A day opens at the hour of buff_notice plus notice_time in seconds, and stays open for
    /// buff_open seconds. Here that is 0:00 + 3600 s = 01:00, then 82800 s = 23 hours, so 12:30
    /// leaves 11.5 of 23 hours, or 50 percent. With notice 19 and 21600 s it opens at 01:00 the
    /// next night.
    /// </summary>
    const string Week = """{"start_time":"20260304","end_time":"20260311","buff_type":"3,1,2,3,1,2,3","buff_notice":0,"notice_time":3600,"buff_open":82800}""";

    /// <summary>What the backend says and the time → the day's buff and how much of it is left.</summary>
    [Theory]
    [InlineData(Week, "2026-03-04T00:59:59", "")]
    [InlineData(Week, "2026-03-04T01:00", "ElfSleep 100")]
    [InlineData(Week, "2026-03-05T12:30", "CrazyMerge 50")]
    [InlineData(Week, "2026-03-11T12:00", "")]
    [InlineData("""{"start_time":"20260304","end_time":"20260307","buff_type":"2,9","buff_notice":"19","notice_time":21600,"buff_open":21600}""", "2026-03-05T04:00", "FastHarvest 50")]   // into the night
    [InlineData("""{"start_time":"20260304","end_time":"20260307","buff_type":"2,9","buff_notice":19,"notice_time":21600,"buff_open":21600}""", "2026-03-06T04:00", "")]
    [InlineData("""{"start_time":"0","end_time":"0","buff_type":"1","buff_notice":19,"notice_time":21600,"buff_open":21600}""", "2026-03-06T04:00", "")]
    [InlineData("{}", "2026-03-06T04:00", "")]
    public void Each_day_is_celebrated_in_its_way(string settings, string time, string expected)
    {
        var now = DateTime.Parse(time);
        var open = CelebrationBuffs.Parse((JsonObject)JsonNode.Parse(settings)!).Find(day => day.IsOpen(now));
        Assert.Equal(expected, open == null ? "" : $"{open.BuffType} {open.PartLeft(now) * 100:0}");
    }

    /// <summary>While three give one more, a handful of seeds grows into a wonder. Were it a habit, nothing else would be worth doing.</summary>
    [Fact]
    public void Merging_is_celebrated_one_evening_a_month()
    {
        var hours = Enumerable.Range(0, 365 * 24).Select(static hour => new DateTime(2026, 1, 1).AddHours(hour));
        var merging = hours
            .Where(static now => CelebrationBuffs.Parse((JsonObject)Celebrations.On(now.Date)["buff_event"]!).Exists(day => day.IsOpen(now)
                && day.BuffType == Component_Vexa_UI_BuffMonitor.BuffType.CrazyMerge));
        // A month without merging has no entry in CountBy, so this line alone would pass on an
        // empty year; the twelve dates below rule that out.
        Assert.All(merging.CountBy(static now => now.Month), static month => Assert.Equal(6, month.Value));
        Assert.Equal(12, merging.DistinctBy(static now => now.Date).Count());
    }

    [Fact]
    public void More_tireless_time_is_added_to_what_is_left() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        Assert.Equal(TimeSpan.Zero, LocalDB.LimitlessTimeLeft);

        LocalDB.AddLimitlessWork(TimeSpan.FromMinutes(10));
        LocalDB.AddLimitlessWork(TimeSpan.FromMinutes(5));
        Assert.InRange(LocalDB.LimitlessTimeLeft.TotalSeconds, 890, 900);
        Assert.False(LocalDB.isELF_LimitlessWork);          // at home only
    });
}
