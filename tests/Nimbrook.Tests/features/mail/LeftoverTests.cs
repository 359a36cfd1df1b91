using Xunit;
using static Nimbrook.Tests.PackTests;

namespace Nimbrook.Tests;

public class LeftoverTests
{
    static readonly DateTime monday = new(2031, 6, 2, 12, 0, 0);

    /// <summary>Parties, packs with several gifts, days that count: whoever has earned or bought something and comes back after the last day finds it in the post, once.</summary>
    [Fact]
    public void What_is_earned_or_bought_outlives_its_time() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Camp(folder.Path);
        LocalSaveManager.SetInt("NewComer_Has_Run", 1);
        DrawnObject.TotalDragonPower = 50;
        MergeChallengeTests.SetDate(monday);
        Configure("""
            {"Halloween2024": {"openTime": "2031060100", "endTime": "2031060800", "pack": []},
            "Thanksgiving2024": {"openTime": "2031060100", "endTime": "2031060800", "pack": []},
            "threedays_pack": {"start_time": "20260101", "day1": "gems,1", "day2": "gems,2", "day3": "gems,4"},
            "LimitCumulativeConfig_isOpen": true, "LimitCumulativeConfig": {"rewards": "gems,1", "billingID": 545, "cumulativeRewards": "gems,10;gems,20;gems,40"},
            "cumulativePaymentConfig": {"openTime": "20310601000000", "endTime": "20310608000000", "dataList": [
                {"phase": 1, "needPayNum": 6, "rewards": "gems,100"}, {"phase": 2, "needPayNum": 9999, "rewards": "gems,200"}]},
            "cumulativeByDayConfig": {"isOpen": true, "leastPayNum": 1, "openTime": "20310601000000", "endTime": "20310608000000", "dataList": [
                {"phase": 1, "needPayDay": 1, "rewards": "gems,1000"}, {"phase": 2, "needPayDay": 2, "rewards": "gems,2000"}]},
            "cumulativeByDayConfig_Fresh": {"isOpen": false},
            "AngelBenedictionConfig": {"configData": [
                {"phase": 1, "startDragonPower": 30, "endDragonPower": 40, "rewards": "gems,10000", "activeTime": 600},
                {"phase": 2, "startDragonPower": 60, "endDragonPower": 99, "rewards": "gems,20000", "activeTime": 600}]}}
            """);
        UI_BillingGroup_Btn.AStart();

        foreach (var party in (JarActivity[])[Halloween2024Manager.Instance, Thanksgiving2024Manager.Instance])
        {
            party.Look();
            party.GainHammer(20, "test");
        }
        Birthday.BeginNow();
        Birthday.Gain(100);
        Pay(UI_3DaysPack_Btn.billingID, "gems,0");
        Assert.True(UI_BillingGroup_Btn.ThreeDaysPackBtn.TryReceive(1));
        for (int time = 0; time < 2; time++) Pay(545, "gems,0");
        Assert.True(LimitCumulativeManager.ClaimRightReward(0));
        LocalSaveManager.DeleteKey("AB_CPN");                   // the blessing has not begun
        AngelBenedictionManager.Instance.TryCheckIntoNextPhase(checkOver: false);

        MergeChallengeTests.SetDate(monday.AddDays(14));
        AngelBenedictionManager.Instance.TryCheckIntoNextPhase(checkOver: true);
        game.Seconds(130);                                      // everything looks twice
        var letters = LocalDB.LocalMailList.FindAll(static mail => mail.mailContent == CnConst.Mail.RankProgress.Unknown);
        Assert.Distinct(letters.Select(static mail => mail.mailTitle));         // each says what it comes from
        var goods = letters.SelectMany(static mail => mail.goodsList!).ToList();
        Assert.Equal([2 + 4, 20, 100, 1000, 10000], goods.Where(static one => one.goodsName == "Premium_Currency_Root").Select(static one => one.goodsCount).Order());
        foreach (string thing in (string[])["Elf_Halloween_Pumpkin_1", "Elf_Thanksgiving_Turkey_1", "LifeTree_3"]) Assert.Contains(goods, one => one.goodsName == thing);
        Assert.Empty(game.Errors);
    });
}
