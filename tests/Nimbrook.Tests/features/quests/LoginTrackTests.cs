using System.Text.Json.Nodes;
using Brevin;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class LoginTrackTests
{
    // Day n brings n gems, in the month ten times as many. First the gifts of the first week that he has had. "1" buys the first day of the month back.
    static readonly (string Day, int Before, string Steps, int Gems)[] cases =
    [
        ("2026-05-03", 0, "take take", 1),
        ("2026-05-03", 0, "take film film", 2),
        ("2026-05-03", 0, "film take", 2),
        ("2026-05-03", 0, "take day take day day take", 1 + 2 + 3),
        ("2026-05-03", 0, "take day take back take day take", 1 + 2),
        ("2026-05-03", 0, "film restart take film", 2),
        ("2026-05-03", 0, "take restart film", 2),
        ("2026-05-03", 6, "take take day take", 7 + 40),
        ("2026-02-03", 7, "take", 60),                          // a short month goes without the first gifts
        ("2026-05-03", 7, "take 1 1 3 4", 30 + 10 - 5),
        ("2026-05-31", 7, "take day 1 take 1", 310 + 20),                   // so does June
        ("2026-05-31", 7, "day day 1 restart 1 take", 20 - 5 + 30),
    ];

    [Fact]
    public void Each_day_brings_its_gift_once() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path, "clips=watched");
        RemoteCfgC.Instance.RequestSuccess(new() { ["starter_sign_in"] = Gifts(7, 1), ["sign_in_rewards"] = Gifts(31, 10) });
        foreach (var (day, before, steps, gems) in cases)
        {
            var now = DateTime.Parse(day + " 12:00");
            foreach (string key in new[] { "LLoginDate", "LoginData30", "LoginData30.Month", "VLoginRwd7.", "VLoginRwd30.", "LastDay" }) LocalSaveManager.DeleteKey(key);
            LocalSaveManager.SetInt("LoginRwd7Idx", before);
            Currencies.SetCurrencyAmount(CurrencyID.Premium, 100, false);
            Look();
            foreach (string step in steps.Split(' '))
            {
                if (step == "take") LoginTrack.Current.TryTake();
                else if (int.TryParse(step, out int missed)) LoginTrack.Month.TryReissue(missed);
                else if (step == "film")
                {
                    LoginTrack.Current.Watch(static () => { });
                    game.Seconds(1);
                }
                else
                {
                    now = now.AddDays(step switch { "day" => 1, "back" => -1, _ => 0 });
                    Look();
                }
            }
            Assert.Equal($"{day}: {steps}: {gems}", $"{day}: {steps}: {Currencies.Premium - 100}");

            void Look()
            {
                TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(now, TimeSpan.FromHours(8)).ToUnixTimeMilliseconds());
                LocalDB.CheckNewDay();
            }
        }
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void A_missed_day_is_bought_back_where_it_is_shown() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(2026, 5, 20, 12, 0, 0, TimeSpan.FromHours(8)).ToUnixTimeMilliseconds());
        LocalSaveManager.SetInt("LoginRwd7Idx", 7);
        Currencies.SetCurrencyAmount(CurrencyID.Premium, 100, false);
        Component_Vexa_FreeRewards.Show(Component_Vexa_FreeRewards.LoginTab);
        game.Seconds(1);
        foreach (string place in new[] { "MonthDay/Missed", "UIPanel_Reissue/Container/Buy" })
        {
            game.Tap(place);
            game.Seconds(2);
        }
        Assert.Equal((95, 1, true), (Currencies.Premium, LocalDB.LoginRewardState30DayList().Count, Node.Named("UIPanel_FreeRewards") is { IsShown: true }));
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void What_was_taken_today_is_not_offered_again() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path, "clips=watched");
        PlayedStart.SkipLessons(game);
        TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(2026, 5, 20, 12, 0, 0, TimeSpan.FromHours(8)).ToUnixTimeMilliseconds());
        LocalDB.CheckNewDay();
        Assert.Equal((true, true, false), Offered());
        LoginTrack.Current.TryTake();
        Assert.Equal((false, true, false), Offered());
        LoginTrack.Current.Watch(static () => { });
        game.Seconds(1);
        Assert.Equal((false, false, true), Offered());

        (bool Gift, bool Film, bool Tomorrow) Offered()
        {
            Component_Vexa_FreeRewards.Show(Component_Vexa_FreeRewards.LoginTab);
            game.Seconds(1);
            var panel = UIManager.Instance.GetLastShowingUI()!;
            var page = panel.Node.Below<UILoginReward>(hidden: true)!;
            var offered = (page.claimBtn.IsShown, page.videoBtn.IsShown, page.nextDayBtn.IsShown);
            panel.ClickCloseBtnEvent();
            game.Seconds(1);
            return offered;
        }
    });

    /// <summary>On each of his mornings: the gifts call from the board, and nothing lies over the land.</summary>
    [Fact]
    public void Whoever_comes_home_sees_his_camp_first() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        LevelDataManager.GetLevel1Data()!.TimesWon = 1;
        for (int day = 2; day < 7; day++)
        {
            PlayedStart.Sleep(1);
            AutoPanelC.Instance.AutoShow();
            game.Seconds(9);
            Assert.Equal((day, false, true), (day, UIManager.HasUI(), UIPanel_MainPanel.GiftsOn(Shelf.Today) > 0));
        }
    });

    static JsonObject Gifts(int days, int times) => new(Enumerable.Range(1, days).Select(day => KeyValuePair.Create($"{day}", (JsonNode?)$"gems,{day * times}")));
}
