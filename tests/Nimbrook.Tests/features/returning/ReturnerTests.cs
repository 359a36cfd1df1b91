using System.Globalization;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class ReturnerTests
{
    static readonly DateTimeOffset today = new(2031, 5, 31, 12, 0, 0, TimeSpan.FromHours(8));

    // Days since he was here, the glow of his camp, days since he was last welcomed: is he welcomed today?
    static readonly (int Away, int Glow, int? Welcomed, bool Expected)[] cases =
    [
        (31, 41, null, true), (30, 41, null, false), (31, 40, null, false),
        (31, 41, 30, false), (31, 41, 31, true), (31, 41, -400, true),      // the clock was ahead
    ];

    [Fact]
    public void Who_was_away_for_a_month_is_welcomed() => Fresh.Start(static () =>
    {
        foreach (var (away, glow, welcomed, expected) in cases)
        {
            App.Settings = new MemoryStore();
            TimeC.Server.GetServerTimeSuccess(today.ToUnixTimeMilliseconds());
            QmSaveLoad.Save(QmSaveLoad.HOME_STATS, new SaveData_HomeStats { m_dragonPower = glow }, fullCondition: false);
            var last = today.AddDays(-away);
            LocalSaveManager.SetString("LastDay", string.Create(CultureInfo.InvariantCulture, $"{last.Year},{last.DayOfYear}"));
            LocalSaveManager.SetInt(Consts.ReturnReward_Reward_ + 1, 1);
            if (welcomed is { } days) LocalSaveManager.SetString(Consts.ReturnReward_StartTime, today.AddDays(-days).ToString("yyyyMMdd", CultureInfo.InvariantCulture));
            LocalDB.CheckNewDay();
            Assert.Equal((away, glow, welcomed, expected), (away, glow, welcomed, ReturnerState.CanReceive(1)));
        }
    });

    [Fact]
    public void After_his_first_pack_he_is_back_on_his_land() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        PlayedStart.SkipLessons(game);
        ReturnerState.Open();
        foreach (var (place, staysOpen) in new[] { (2, true), (0, false) })
        {
            UIPanel_BillingGroup.Show(UIPanel_BillingGroup.BillingGroupType.WelcomeBack);
            game.Seconds(2);
            Everywhere.All<UI_WelcomeBack_Item>().OrderBy(static item => item.Node.Index).ElementAt(place).Event_BuyClicked();
            game.Seconds(3);
            Assert.Equal((place, staysOpen), (place, UIPanel_BillingGroup.Open != null));
        }
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void Each_day_gives_once_until_all_are_over() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        TimeC.Server.GetServerTimeSuccess(today.ToUnixTimeMilliseconds());
        ReturnerState.Open();
        Assert.Equal("1", TakeAll());
        Assert.Equal("", TakeAll());
        TimeC.Server.GetServerTimeSuccess(today.AddDays(2).ToUnixTimeMilliseconds());
        Assert.Equal("23", TakeAll());
        TimeC.Server.GetServerTimeSuccess(today.AddDays(7).ToUnixTimeMilliseconds());
        int gems = Currencies.Premium;
        Assert.Equal("4567", TakeAll());
        Assert.Equal(25, Currencies.Premium - gems);
        ReturnerState.Open();
        TimeC.Server.GetServerTimeSuccess(today.AddDays(15).ToUnixTimeMilliseconds());
        Assert.Equal("", TakeAll());
        Assert.Empty(game.Errors);

        static string TakeAll() => string.Concat(Enumerable.Range(1, 7).Where(ReturnerState.TryReceive));
    });
}
