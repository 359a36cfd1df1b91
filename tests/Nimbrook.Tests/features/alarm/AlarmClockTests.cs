using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class AlarmClockTests
{
    [Theory]
    // stars of the camp when it is entered, and later; clocks bought before → clocks that lie there
    [InlineData(60, 60, 0, 0)]
    [InlineData(130, 130, 0, 1)]
    [InlineData(0, 22, 0, 3)]
    [InlineData(0, 60, 0, 3)]
    [InlineData(0, 22, 2, 1)]
    public void Clocks_fall_for_new_stars(int before, int stars, int bought, int expected) => Fresh.Start(before, stars, bought, expected, static (before, stars, bought, expected) =>
    {
        using var folder = new TemporaryFolder();
        using var game = Begin(folder.Path);
        for (int i = 0; i < bought; i++) QmAlarmClockManager.OnPurchaseAlarm(739 + i, []);
        QmAlarmClockManager.PassOver(before);
        QmAlarmClockManager.Look(stars);
        QmAlarmClockManager.Look(stars);
        game.Seconds(1);
        Assert.Equal(expected, DrawnObject.GetDefObject(QmAlarmClockManager.Offered)?.Count ?? 0);
        Assert.Empty(game.Errors);
    });

    /// <summary>For good, and once for each of them; one that nobody wants goes.</summary>
    [Fact]
    public void A_clock_shortens_naps() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Begin(folder.Path);
        var record = SaveData_PlayerData.GetSaveDataObject();
        QmAlarmClockManager.Look(15);
        game.Seconds(1);
        var clocks = DrawnObject.GetDefObject(QmAlarmClockManager.Offered)!;
        Assert.Equal(["alarm_bonus_1", "alarm_bonus_2"], clocks.Select(static clock => clock.Node.Get<Component_AlarmBonus>()!.alarmClock!.id));

        QmAlarmClockManager.OnPurchaseAlarm(740, []);
        QmAlarmClockManager.OnPurchaseAlarm(740, []);
        Assert.Equal((15, 1), (QmAlarmClockManager.TotalSleepReduction, clocks.Count));

        Time.Ahead += TimeSpan.FromMinutes(31);
        game.Seconds(1);
        Assert.Empty(clocks);

        var saved = SaveData_PlayerData.GetSaveDataObject();
        QmAlarmClockManager.OnLoad(record);
        Assert.Equal(0, QmAlarmClockManager.TotalSleepReduction);
        QmAlarmClockManager.OnLoad(saved);
        Assert.Equal(15, QmAlarmClockManager.TotalSleepReduction);
    });

    static GameHost Begin(string folder)
    {
        var game = PlayedStart.Begin(folder);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        foreach (var land in new[] { FogGroupID.A0, FogGroupID.A }) Board.Instance.OpenLand(land);
        return game;
    }
}
