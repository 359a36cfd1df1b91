/*
 * Checks what changes with the calendar: counted log-in days, the monthly card, the rewards of a
 * month, raised prices and payment sums, and also the bounds of player groups. The tests about
 * days put a fresh MemoryStore into App.Settings, move the clock with SetClock and then call
 * LocalDB in the order of a player's visits. The clock has to be set before the calls of that day,
 * because they take the day from it. The bodies are static lambdas, which capture nothing, so
 * Fresh.Start hands them the values of the case.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class NewDayTests
{
    [Theory]
    // the days on which the player comes, and how many of them are new
    [InlineData("2026-12-30 2026-12-30 2026-12-31 2027-01-01", 3)]
    [InlineData("2026-12-30 2026-12-29 2026-12-30 2026-12-31", 2)]     // a clock that was set back brings no day twice
    [InlineData("2026-12-30 2028-01-01", 2)]
    public void Days_are_counted_once(string days, int expected) => Fresh.Start(days, expected, static (days, expected) =>
    {
        App.Settings = new MemoryStore();
        int rewards = 0;
        foreach (string day in days.Split(' '))
        {
            SetClock(day);
            LocalDB.CheckNewDay();
            // On a repeated or earlier day the flag has to be down, or rewards would run ahead of
            // the count of log-in days.
            if (LocalDB.hasNormalLoginReward7Day) { LocalDB.ClaimNormalLoginReward7Day(); rewards++; }
            LocalDB.Update10DayPayDataToday(LocalDB.isNewDay ? 4.99f : 0);
        }
        Assert.Equal((expected, expected), (LocalDB.GetLoginDayCount(), rewards));
        // The first log-in stays at the first day of the story, even where the clock later goes
        // back by one day.
        Assert.Equal(days.Split(' ')[0], $"{GameUtil.GetFirstLoginTime():yyyy-MM-dd}");
    });

    /// <summary>
    /// Thirty days after the purchase the card still runs, one day later it does not. A renewal
    /// during the term is added to its end: bought on day 0 and renewed on day 19, the card still
    /// runs on day 60. Renewed after it ran out, it is off again 31 days later.
    /// </summary>
    [Theory]
    // what happens on which day, and whether the card runs and its reward is open at the end
    [InlineData("buy 2026-01-01, look 2026-01-31", true, true)]
    [InlineData("buy 2026-01-01, look 2026-02-01", false, false)]
    [InlineData("buy 2026-01-01, take 2026-01-02, look 2026-01-02", true, false)]
    [InlineData("buy 2026-01-01, take 2026-01-02, look 2026-01-03", true, true)]
    [InlineData("buy 2026-01-01, renew 2026-01-20, look 2026-03-02", true, true)]
    [InlineData("buy 2026-01-01, renew 2026-05-01, look 2026-06-01", false, false)]
    public void A_monthly_card_runs_for_thirty_days(string story, bool runs, bool isOpen) => Fresh.Start(story, runs, isOpen, static (story, runs, isOpen) =>
    {
        App.Settings = new MemoryStore();
        foreach (string step in story.Split(", "))
        {
            SetClock(step.Split(' ')[1]);
            switch (step.Split(' ')[0])
            {
                case "buy": LocalDB.UpdateSubscribeState(true); break;
                case "renew": LocalDB.UpdateSubscribeRechargeState(); break;
                case "take": LocalDB.UpdateSubscribeReceiveState(true); break;
            }
        }
        // The reward counts as open only while the card runs, so a card that ran out gives false
        // although nothing was taken.
        Assert.Equal((runs, isOpen), (LocalDB.subscribeState, LocalDB.subscribeState && !LocalDB.GetSubscribeReceiveState()));
    });

    [Fact]
    public void Rewards_of_a_month_begin_anew_with_the_next() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        LocalSaveManager.SetInt("LoginRwd7Idx", 7);
        foreach (string day in new[] { "2026-11-29", "2026-11-30", "2026-12-01" })
        {
            SetClock(day);
            LocalDB.CheckNewDay();
            Assert.True(LocalDB.hasNormalLoginReward30Day);
            // The two claims of the month before must be gone before the first claim of the new
            // month, which is why the list ends with a single entry.
            if (day == "2026-12-01") Assert.Empty(LocalDB.LoginRewardState30DayList());
            LocalDB.ClaimVideoLoginReward30Day();
            // A second check on the same day must not open again what was just claimed.
            LocalDB.CheckNewDay();
            Assert.False(LocalDB.hasNormalLoginReward30Day || LocalDB.hasVideoLoginReward30Day);
        }
        Assert.Equal([1], LocalDB.LoginRewardState30DayList());
    });

    [Fact]
    public void Raised_prices_fall_with_the_day() => Fresh.Start(static () =>
    {
        foreach (string tag in new[] { "eggs", "nests", "cliffs" }) PermaCostIncManager.ItemPurchasedWithIncrementTag(tag, 20);
        PermaCostIncManager.RestorePrices(DrawnSheet.Of("""
            Save ID | Perma-Increment Tag | Perma-Increment Restore | Tag
            egg | eggs | x | home
            nest | nests | | home
            cliff | cliffs | x | DemonIsland
            """));
        // Only eggs falls to 0, as its row has the restore mark and the tag home. The row of nests
        // lacks the mark and that of cliffs has another tag, so both keep their 20.
        Assert.Equal((0, 20, 20), (PermaCostIncManager.GetIncrementValue("eggs"), PermaCostIncManager.GetIncrementValue("nests"), PermaCostIncManager.GetIncrementValue("cliffs")));
    });

    [Theory]
    // days since the first payment of 5, one each day; how far back is asked → payments, amount
    [InlineData(1, 3, 0, 0)]     // he has not played for that long
    [InlineData(3, 3, 3, 15)]
    [InlineData(5, 3, 3, 15)]
    [InlineData(20, 9, 9, 45)]
    public void Payments_of_the_last_days(int daysAgo, int asked, int times, float amount) => Fresh.Start(daysAgo, asked, times, amount, static (daysAgo, asked, count, sum) =>
    {
        App.Settings = new MemoryStore();
        // Both ends are included, so daysAgo 3 makes four payments. Asked for three days, the sum
        // leaves out today's and gives 3 times 5 = 15.
        for (int day = 0; day <= daysAgo; day++)
        {
            SetClock($"{new DateTime(2026, 12, 20).AddDays(day):yyyy-MM-dd}");
            LocalDB.CheckNewDay();
            LocalDB.Update10DayPayDataToday(5);
        }
        LocalDB.GetPayDataBeforeToday(asked, out int days, out int times, out float amount);
        Assert.Equal((count, count, sum), (days, times, (int)amount));
    });

    /// <summary>
    /// The player has one purchase. The minimum is exclusive and the maximum inclusive: 1 is above
    /// 0 but not above 1, and it fits a maximum of 1 but not of 0. A bound of -1 is not applied.
    /// </summary>
    [Theory]
    [InlineData(0, -1, 1, true)]
    [InlineData(1, -1, 1, false)]   // more than the smallest number
    [InlineData(-1, 1, 1, true)]
    [InlineData(-1, 0, 1, false)]
    [InlineData(-1, -1, 1, false)]  // no condition, no group
    public void Players_belong_to_groups(int min, int max, int purchases, bool belongs) => Fresh.Start(min, max, purchases, belongs, static (min, max, purchases, belongs) =>
    {
        InnerMetrics.Init(new SaveData_InnerMetrics { NumPurchasesMade = purchases });
        Assert.Equal(belongs, GameUtil.TryGetConfigType(new ConfigTypeData { numPurchases = new(min, max) }));
    });

    /// <summary>
    /// The parsed time has no kind, so the constructor accepts the offset of eight hours whatever
    /// the zone of the machine. Noon keeps the moment well inside the day.
    /// </summary>
    static void SetClock(string day) => TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(DateTime.Parse(day + " 12:00"), TimeSpan.FromHours(8)).ToUnixTimeMilliseconds());
}
