/*
 * Covers the game's clock and the calendar rules built on it. Cn.Now runs eight hours ahead of
 * UTC; it follows the computer until GetServerTimeSuccess delivers a time, and callers of
 * RequestServerTime wait for that moment. The rest checks pure date arithmetic: Unix times, weeks,
 * hours of play for minors and the day of coming of age.
 */
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;
using static Nimbrook.TimeC;

namespace Nimbrook.Tests;

public class ClockTests
{
    static DateTime At(string time) => Helper.ParseTime(time, "yyyyMMddHHmm");

    [Fact]
    public void The_backend_s_time_counts_as_soon_as_it_is_known() => Fresh.Start(static () =>
    {
        int told = 0;
        Assert.Equal(Time.Utc.Ticks + TimeSpan.FromHours(8).Ticks, Cn.Now.Ticks);

        // The callback waits through an answer that isn't a number, runs at the first good one,
        // and a later request is answered at once, which makes two.
        Server.RequestServerTime(() => told++);
        Server.GetServerTimeSuccess("soon");
        Assert.Equal((false, 0), (IsOnlineBefore, told));

        Server.GetServerTimeSuccess(1700000000000);
        Server.RequestServerTime(() => told++);
        Assert.Equal((true, 2), (IsOnlineBefore, told));
        // 1700000000 is 22:13:20 UTC on 14 November 2023, so 06:13:20 on the 15th here.
        Assert.Equal(At("202311150613").AddSeconds(20), Cn.Now);
    });

    /// <summary>A laptop is closed in the evening, with the game open.</summary>
    [Fact]
    public void After_a_night_s_sleep_of_the_computer_it_is_morning() => Fresh.Start(static () =>
    {
        var backend = new NullBackend();
        using var game = new GameHost(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(new MemoryStore()), Settings = new MemoryStore() }, backend);
        game.Tap("Btn_Enter");
        Assert.True(game.Until(static () => Game.GameState == GameStateID.InLevel, atMostSeconds: 30));
        game.Seconds(2);
        // Moves the computer's clock without letting frames pass, as sleep does. The game must
        // catch up within 1.5 seconds.
        backend.Start += TimeSpan.FromHours(9);
        game.Seconds(2);
        Assert.Equal(0, (Time.Utc.AddHours(8) - Cn.Now).TotalSeconds, 1.5);
    });

    [Fact]
    public void Unix_times_are_read_in_the_game_s_zone()
    {
        Assert.Equal((0ul, 1577836800ul), (Cn.GetTimeStamp(Cn.Epoch), Cn.GetTimeStamp(Cn.DefaultStart)));
        // A time before the epoch isn't clamped to 0 but wraps round to the largest ulong.
        Assert.Equal(ulong.MaxValue, Cn.GetTimeStamp(Cn.Epoch.AddMilliseconds(-1)));
        Assert.Equal(new DateTime(2099, 1, 1), Cn.FromUnixTime(Cn.longTimeAfter_ms, second: false));
    }

    /// <summary>
    /// DayOfWeek.Sunday is 0 in .NET, so a plain subtraction would put Sunday into the following
    /// week. Results are at midnight.
    /// </summary>
    [Theory]
    [InlineData("202501052359", "20241230", "20250105")]   // a Sunday ends the week
    [InlineData("202501062359", "20250106", "20250112")]
    public void Weeks_begin_on_Monday(string day, string monday, string sunday) =>
        Assert.Equal((At(monday + "0000"), At(sunday + "0000")), (GetMondayDateSameWeek(At(day)), GetSundayDateSameWeek(At(day))));

    /// <summary>
    /// The day itself counts as both next and last, so "next" can lie twelve hours before the given
    /// noon.
    /// </summary>
    [Theory]
    [InlineData("202501081200", DayOfWeek.Wednesday, "20250108", "20250108")]
    [InlineData("202501081200", DayOfWeek.Tuesday, "20250114", "20250107")]
    [InlineData("202501081200", DayOfWeek.Sunday, "20250112", "20250105")]
    public void Finds_the_next_and_the_last_day_of_a_week(string from, DayOfWeek day, string next, string last) =>
        Assert.Equal((At(next + "0000"), At(last + "0000")), (Helper.GetNextTargetWeekDay(At(from), day), Helper.GetLastTargetWeekDay(At(from), day)));

    /// <summary>
    /// The hour includes 20:00 and excludes 21:00. The two evenings refused at 20:30 are an
    /// ordinary Tuesday and Wednesday.
    /// </summary>
    [Theory]
    [InlineData("202501032000", true)]    // Friday
    [InlineData("202501032059", true)]
    [InlineData("202501032100", false)]
    [InlineData("202501031959", false)]
    [InlineData("202501282030", true)]    // a holiday
    [InlineData("202502042030", false)]   // the day after it
    [InlineData("202601072030", false)]
    public void Minors_play_for_an_hour_on_free_days(string time, bool may) => Assert.Equal(may, Helper.IsInPlayTime(At(time)));

    /// <summary>
    /// Born on 1 June 2007, the player turns 18 at midnight on 1 June 2025.
    /// </summary>
    [Theory]
    [InlineData("110101200706010017", "202505312359", false)]
    [InlineData("110101200706010017", "202506010000", true)]
    [InlineData("110101070601001", "209901010000", false)]   // no such number: never
    public void One_is_grown_up_from_the_first_minute_of_the_birthday(string id, string time, bool adult) =>
        Assert.Equal(adult, Helper.CheckIfBirthdateAdult(At(time), Helper.ConverIDNumToDate(id)));
}
