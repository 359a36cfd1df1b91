using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>Something ends with each day on which the game is started. What becomes of it when a clock was wrong?</summary>
public class EndingsTests
{
    [Theory]
    // on which days the game is started, what is there at the end, and what has come by post for good
    [InlineData("12-26 12-27", "12-27", "12-25")]
    [InlineData("12-26 12-27 12-27", "12-27", "12-25")]                         // a second start on the same day knows no more
    [InlineData("12-26 12-27 12-30", "12-30", "12-25 12-26")]
    [InlineData("12-26 01-20 12-26", "12-26", "12-25")]                         // ahead for once
    [InlineData("12-26 01-20 12-27 12-28", "12-28", "12-25 12-26")]
    [InlineData("12-26 11-20 12-26 12-27", "12-27", "12-25")]                   // behind for once
    [InlineData("12-26 01-20 11-20 12-26 12-27", "12-27", "12-25")]
    [InlineData("12-26 01-20 01-21", "01-21", "12-25 12-26")]                   // it was no mistake
    [InlineData("12-26 01-20 01-21 12-26", "12-26", "12-25 12-26")]             // twice
    [InlineData("12-26 01-20 01-21 01-22 01-23 12-26", "12-26", "12-25 12-26 01-20 01-21")]
    [InlineData("12-20 12-26 12-22 12-26", "12-26", "12-25")]                   // a little behind
    [InlineData("12-11 12-12 12-13 12-14 12-15 12-16 12-17 12-18 12-19 11-20 11-21 11-22 12-19 12-20", "12-20", "12-25 12-11 12-12 12-13 12-14 12-15 12-16 12-17 12-18")]
    public void A_single_look_at_the_clock_throws_nothing_away(string starts, string there, string letters) => Fresh.Start(starts, there, letters, static (starts, there, letters) =>
    {
        App.Settings = new MemoryStore();
        Endings.TrustsClock = false;
        LocalSaveManager.SetString("period", "12-25");
        foreach (string day in starts.Split(' '))
        {
            SetClock(day);
            Endings.Begin();
            Endings.Confirm();
            if (LocalSaveManager.GetString("period", "") != day) Endings.Run(() =>
            {
                Letter.Send([new("Dreamflower_1", 1)], LocalSaveManager.GetString("period", ""), 14);
                LocalSaveManager.SetString("period", day);
                LocalSaveManager.SetInt("of " + day, 1);
            });
        }
        Assert.Equal(there, LocalSaveManager.GetString("period", ""));
        Assert.Equal(letters, string.Join(' ', LocalDB.LocalMailList.Select(static letter => letter.mailContent)));
        Assert.Equal(there == "01-21", LocalSaveManager.HasKey("of 01-20"));
    });

    [Theory]
    [InlineData("11-20", false)]
    [InlineData("03-20", false)]
    [InlineData("03-20", true)]                             // the first craftsman costs nothing
    public void What_was_bought_for_some_days_is_owed_when_the_clock_is_right_again(string wrong, bool isWorkerFree) => Fresh.Start(wrong, isWorkerFree, static (wrong, isWorkerFree) =>
    {
        App.Settings = new MemoryStore();
        Endings.TrustsClock = false;
        foreach (string day in (string[])["12-25", "12-26", wrong, "12-27"])
        {
            SetClock(day);
            Endings.Begin();
            Endings.Confirm();
            if (day != wrong) continue;

            UI_VipClaim_Btn.SubscriptionPurchased(Billing.SubscriptionBillindID, []);
            Worker.AddExtraWorkersHasName(isWorkerFree);
            Assert.True(LocalDB.subscribeState && UIHelper.HasExWorker());
        }
        Assert.False(LocalDB.subscribeState || UIHelper.HasExWorker());
        Assert.Equal((true, !isWorkerFree), (Endings.Owes([Billing.SubscriptionBillindID]), Endings.Owes([Billing.IslandExtraWorkerBillingID])));
    });

    /// <summary>Each was bought under another date, and only the first was right.</summary>
    [Fact]
    public void Three_monthly_cards_last_three_months() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        Endings.TrustsClock = false;
        PremiumCurrencyPackDefinition.LoadDefinitions();
        foreach (string day in (string[])["12-26", "02-20", "04-25", "12-27", "12-28", "12-29"])
        {
            SetClock(day);
            Endings.Begin();
            Endings.Confirm();
            DailyPass.CountMissedDays();
            if (day is "12-26" or "02-20" or "04-25") DailyPass.NewDailyPassPurchased(DailyPass.BillingID, []);
        }
        Assert.Equal(90, DailyPass.DaysLeft);
    });

    /// <summary>Nine evenings with a clock that is weeks ahead, and as many right ones: a pass that can't be taken back does not wait for that date.</summary>
    [Fact]
    public void What_began_ahead_of_time_is_known_after_a_week() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        Endings.TrustsClock = false;
        foreach (string day in (string[])["12-22", .. Enumerable.Range(10, 9).Select(static day => $"02-{day}"), .. Enumerable.Range(23, 9).Select(static day => $"12-{day}")])
        {
            SetClock(day);
            Endings.Begin();
            Endings.Confirm();
            if (day[0] == '1' && day != "12-22") Assert.Equal((day, day == "12-31"), (day, Endings.BeganAhead(Time("02-18"))));
        }
    });

    /// <summary>Neither twice on one day nor never again.</summary>
    [Theory]
    [InlineData("12-26 01-20 12-26 12-27", "12-26 01-20 12-27")]
    [InlineData("12-26 12-27 12-28 12-26 12-27 12-28 12-29", "12-26 12-27 12-28 12-29")]
    public void What_comes_once_a_day_comes_once_for_each(string starts, string taken) => Fresh.Start(starts, taken, static (starts, expected) =>
    {
        App.Settings = new MemoryStore();
        Endings.TrustsClock = false;
        var taken = new List<string>();
        foreach (string day in starts.Split(' '))
        {
            SetClock(day);
            Endings.Begin();
            Endings.Confirm();
            if (!TimeC.Helper.IsLaterDay(LocalSaveManager.GetTime("taken"))) continue;

            LocalSaveManager.SetTime("taken", TimeC.Cn.Now);
            taken.Add(day);
        }
        Assert.Equal(expected, string.Join(' ', taken));
    });

    [Theory]
    [InlineData("""{"Days":[{"Began":"2026-12-25T12:00:00","Was":{"Texts":null,"Ints":{"period":3}},"New":null,"Letters":null,"Bought":null}],"Owed":null}""", 3)]     // as it was stored before there were endings of a day
    [InlineData("""{"Days":null}""", 4)]
    [InlineData("""{"Days":[{"Began":"2026-12-25T12:00:00","Was":null,"More":null}]}""", 4)]
    public void A_book_with_empty_lists_can_be_read(string stored, int period) => Fresh.Start(stored, period, static (stored, period) =>
    {
        App.Settings = new MemoryStore();
        LocalSaveManager.SetInt("period", 4);
        LocalSaveManager.SetString("Endings", stored);
        SetClock("12-20");
        Endings.Begin();
        Endings.Confirm();
        Assert.Equal(period, LocalSaveManager.GetInt("period", 0));
    });

    /// <summary>Today's tasks are done and not taken, and a driftland is there until the 29th, with its golden row. Each day is a start of the whole program.</summary>
    [Theory]
    [InlineData("12-26 12-27", "letters: 0, tasks: 0, golden Tropic")]
    [InlineData("12-26 12-27 12-28", "letters: 1, tasks: 0, golden Tropic")]           // what the tasks have earned comes by post
    [InlineData("12-26 01-20 12-26", "letters: 0, tasks: 5, golden Tropic")]
    [InlineData("12-26 11-20 12-26", "letters: 0, tasks: 5, golden Tropic")]
    [InlineData("12-26 12-26T22:00 12-26 12-26", "letters: 0, tasks: 5, golden Tropic")]       // ahead by some hours
    [InlineData("12-26 01-20 01-21", "letters: 1, tasks: 0, Undefine")]
    public void A_camp_keeps_what_it_has_earned_whatever_the_clock_says(string starts, string kept)
    {
        using var folder = new TemporaryFolder();
        string[] days = starts.Split(' ');
        for (int i = 0; i < days.Length; i++) Fresh.Start(folder.Path, days[i], i == 0 ? "first" : i == days.Length - 1 ? kept : "", static (folder, day, kept) =>
        {
            Engine.Time.Ahead += new DateTimeOffset(Time(day), TimeSpan.FromHours(8)).UtcDateTime - Engine.Time.Utc;
            Endings.TrustsClock = false;
            using var game = PlayedStart.AtHome(folder);
            if (kept == "first")
            {
                PlayedStart.SkipLessons(game);
                foreach (var task in DailyTaskSystem.Instance.DailyTasks) task.ForceComplete();
                EventTools.TakeUp(EventArea.Event, EventLevelID.Tropic);
                OfferClaim.Run(static () => ScoreRewardTrack.BuySucceedCallBack(ScoreRewardTrack.EventBillingId, []));
                Rewards.Give([new("Dreamflower_3", 2)], RewardFromType.None, RewardPlace.Event);
                Assert.True(OfferClaim.Run(static () => { }));
            }
            game.Seconds(3);
            if (kept is not ("first" or ""))
            {
                EventArea.Event.Track.LoadScoreRewardData().Forget();
                Assert.Equal(
                    kept,
                    $"letters: {LocalDB.LocalMailList.Count(static letter => letter.Title == LanguageManager.GetText("DailyTask/Title"))}, tasks: {DailyTaskSystem.Instance.Waiting}, {(EventArea.Event.Track.isPayVip ? "golden " : "")}{EventArea.Event.Current}");
                Assert.Equal(EventArea.Event.Current == EventLevelID.Tropic ? 2 : 0, EventSettlement.WaitingFor(EventArea.Event, EventLevelID.Tropic).Sum(static gift => gift.goodsCount));
            }
            Assert.Empty(game.Errors);
        });
    }

    static DateTime Time(string day) => DateTime.Parse((day[0] == '1' ? "2026-" : "2027-") + (day.Contains('T') ? day : day + " 12:00"));
    static void SetClock(string day) => TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(Time(day), TimeSpan.FromHours(8)).ToUnixTimeMilliseconds());
}
