/*
 * Covers three kinds of timer: the text for a length of time, TimeStamp appointments that repeat,
 * and named timers in TimerService. Named timers count down by Tick, tell their listeners and are
 * written to the local settings, from which Reset reads them back.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class TimerTests
{
    /// <summary>
    /// Units that don't fit are cut off, and the last one shown goes up by one, even with nothing
    /// left over: 3600 s in two sections is 1h 1m. The sign is ignored.
    /// </summary>
    [Theory]
    [InlineData(5415, false, 3, "1h 30m 15s")]
    [InlineData(65, true, 3, "01m 05s")]
    [InlineData(65, false, 1, "2m")]
    [InlineData(3600, false, 2, "1h 1m")]
    [InlineData(3700, true, 1, "2h")]
    [InlineData(0, false, 3, "")]
    [InlineData(-65, false, 3, "1m 5s")]
    public void Shows_a_time(float seconds, bool zeros, int sections, string expected)
    {
        Label.Translate = key => key["Script/Time_Abbreviation_".Length..][..1].ToLowerInvariant();
        Assert.Equal(expected, Timer.GetDisplayString(seconds, zeros, sections));
        // This static is shared and the test runs outside Fresh.Start, so it is put back by hand.
        Label.Translate = null;
    }

    /// <summary>
    /// Cycles are the whole minutes missed plus one: 125 s late is 2 + 1 = 3, and the next is 3 *
    /// 60 - 125 = 55 s away.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(0, 1, 60)]
    [InlineData(-59, 1, 1)]
    [InlineData(-60, 2, 60)]
    [InlineData(-125, 3, 55)]
    public void An_appointment_comes_again(int secondsFromNow, int cycles, int next) => Fresh.Start(secondsFromNow, cycles, next, static (secondsFromNow, cycles, next) =>
    {
        TimeC.Server.GetServerTimeSuccess(1700000000000);
        var stamp = new TimeStamp(secondsFromNow);
        Assert.Equal(cycles, stamp.Appointment_GetElapsedCycles(60, makeTimerCurrent: true));
        Assert.Equal(next, stamp.SecondsLeft);
    });

    [Fact]
    public void A_named_timer_loses_a_second_a_tick_however_many_listen() => Fresh.Start(static () =>
    {
        TimeC.Server.GetServerTimeSuccess(1700000000000);
        var told = new List<string>();
        var service = TimerService.Instance;
        service.AddTimer(new("offer", TimeC.Cn.Now, 2), i_start: true);
        service.AddListener("offer", (id, length, left, status) => told.Add($"A {left} {status}"));
        service.AddListener("offer", (id, length, left, status) => told.Add($"B {left} {status}"));
        for (int i = 0; i < 4; i++) service.Tick();
        // The second goes once per tick, not once per listener. Expiry comes a tick after 0 is
        // told, and the fourth tick is silent.
        Assert.Equal(["A 1 STARTED", "B 1 STARTED", "A 0 STARTED", "B 0 STARTED", "A 0 EXPIRED", "B 0 EXPIRED"], told);
    });

    [Fact]
    public void Named_timers_are_there_again_until_their_time_is_over() => Fresh.Start(static () =>
    {
        TimeC.Server.GetServerTimeSuccess(1700000000000);
        var service = TimerService.Instance;
        service.AddTimer(new("long", TimeC.Cn.Now, 90.9), i_start: true);
        service.AddTimer(new("short", TimeC.Cn.Now, 5), i_start: true);

        // Of 90.9 seconds 60.5 have passed, and 29 whole ones remain, not 30. The timer of 5
        // seconds isn't restored.
        TimeC.Server.GetServerTimeSuccess(1700000060500);
        service.Reset();
        Assert.Equal((29, null), (service.GetTimer("long")!.RemainingTime, service.GetTimer("short")));

        // Broken text must leave no timers, not even the one still in memory.
        LocalSaveManager.SetString("ov__timermanager", "[{");
        service.Reset();
        Assert.Null(service.GetTimer("long"));
    });
}
