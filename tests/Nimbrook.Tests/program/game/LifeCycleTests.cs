using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>When the parts of the game hear that time has passed.</summary>
public class LifeCycleTests
{
    [Theory]
    // what happens a second apart, the clock first, and what is heard
    [InlineData("2026-12-30 11:59, place, 2026-12-30 12:00, 2026-12-30 12:01, 2026-12-30 13:00", "day noon")]
    [InlineData("2026-12-30 13:00, place, place, 2026-12-31 00:01, 2026-12-31 00:02, place, 2026-12-31 12:01", "day day midnight noon")]
    [InlineData("2026-12-30 13:00, place, reload, 2026-12-30 13:01, place, place", "day day")]
    [InlineData("2026-12-30 13:00, place, reload, 2026-12-31 00:01, place", "day midnight day")]
    [InlineData("2026-01-15 08:00, place, 2027-01-18 08:00, 2027-01-18 08:01", "day day midnight")]     // a year asleep is one new day
    public void A_day_begins_once_wherever_it_finds_the_player(string steps, string heard) => Fresh.Start(steps, heard, static (steps, heard) =>
    {
        var news = new List<string>();
        foreach (var one in Features.All) one.NewDay = one.PlaceReady = one.GameReloaded = null;
        var feature = Features.All[^1];
        feature.NewDay = () => news.Add("day");
        feature.EveryNoonAndMidnight = () => news.Add(TimeC.Cn.Now.Hour == 12 ? "noon" : "midnight");
        using var game = Ticking();

        foreach (string step in steps.Split(", "))
        {
            if (step == "place") LifeCycleMgr.ResetMainUIWhenReady();
            else if (step == "reload") LifeCycleMgr.ExecWhenGameReload();
            else TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(DateTime.Parse(step), TimeSpan.FromHours(8)).ToUnixTimeMilliseconds());
            game.Seconds(1);
        }
        Assert.Equal(heard, string.Join(' ', news));
    });

    [Fact]
    public void One_part_that_fails_keeps_none_of_the_others_from_its_ticks() => Fresh.Start(static () =>
    {
        int seconds = 0, threes = 0, minutes = 0, longs = 0;
        Features.All[0].EveryMinute = static () => throw new InvalidOperationException("a part fails");
        var feature = Features.All[^1];
        feature.EverySecond = () => seconds++;
        feature.Every3Seconds = () => threes++;
        feature.EveryMinute = () => minutes++;
        feature.Every3Minutes = () => longs++;
        using var game = Ticking();
        game.Seconds(359.5f);
        Assert.Equal((360, 120, 6, 2), (seconds, threes, minutes, longs));
    });

    static GameHost Ticking()
    {
        var game = new GameHost(new(typeof(Game).Assembly, "CommonUIRoot") { Settings = new MemoryStore() }, new NullBackend());
        Game.HasResetMainPanel = true;
        new Node("clock").Add<LifeCycleMgr>();
        return game;
    }
}
