using CorvaneGames.Nimbrook;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>What the publisher's services get to count.</summary>
public class CountingTests
{
    [Theory]
    [InlineData("plain | roleId,me,openId,mine,isPay,0,")]
    [InlineData("plain text=a,b,c | text,a-b-c,roleId,me,openId,mine,isPay,0,")]
    [InlineData("paid isPay=9 last=1 | isPay,1,last,1,roleId,me,openId,mine,")]
    [InlineData("playing | roleId,me,openId,mine,isPay,0,GemMonitor,7,EmblemsMonitor,30")]
    [InlineData("once | roleId,me,openId,mine,isPay,0,")]
    public void Each_event_says_who_plays(string given) => Fresh.Start(given, static given =>
    {
        string[] parts = given.Split(" | "), words = parts[0].Split(' ');
        var heard = Listen();
        (GameLoginC.UnionId, GameLoginC.OpenId, InnerMetrics.NumPurchasesMade) = ("me", "mine", words[0] == "paid" ? 2 : 0);
        Game.HasResetMainPanel = words[0] == "playing";
        var fields = words.Skip(1).Select(static word => KeyValuePair.Create(word.Split('=')[0], word.Split('=')[1]));
        for (int i = 0; i < 2; i++)
            if (words[0] == "once") QmAnalyticsHelper.FirebaseTrackEventOnlyOnce("met", fields);
            else if (i == 0) QmAnalyticsHelper.FirebaseTrackEvent("met", fields);
        Assert.Equal(["met " + parts[1]], heard);
    });

    [Fact]
    public void A_new_day_tells_of_the_one_before_and_counts_anew() => Fresh.Start(static () =>
    {
        var heard = Listen();
        _ = new PlayedBoard(". . .");
        LocalDB.isNewDay = true;
        LocalSaveManager.SetInt("LoginDayCount", 3);
        Currencies.UpdateCurrencyAmount(CurrencyID.Premium, -5, false, false, "");
        LocalDB.UpdateGemSpendInOneDay(GemSpendTo.WakeElf, 5);
        LocalDB.UpdateEnergyUsedInOneDay(4);
        heard.Clear();

        QmAnalyticsHelper.UpdateNewDayStatus();
        QmAnalyticsHelper.UpdateNewDayStatus();
        Assert.Single(heard, static one => one == "login_completed paidTotal,0,is_pay,0");
        Assert.Contains("diamond_num num,2,is_pay,0", heard);
        Assert.Contains("spend_diamond_num num,5,is_pay,0", heard);
        Assert.DoesNotContain(heard, static one => one.StartsWith("use_coin_num"));
        Assert.Contains(heard, static one => one.StartsWith("day_userdata day,1,"));
        Assert.Contains(heard, static one => one.StartsWith("gems_consume ") && one.Contains(",wakeelf,5,"));
        Assert.Equal((0, 0, 0), (LocalDB.GetGemSpendInOneDay(GemSpendTo.WakeElf), LocalDB.GetEnergyUsedInOneDay(), LocalSaveManager.GetInt("EconSpendPremium", 0)));
    });

    /// <summary>A player who comes back with much glow has not passed by the lower marks again.</summary>
    [Fact]
    public void Marks_on_the_way_are_counted_once() => Fresh.Start(static () =>
    {
        var heard = Listen();
        foreach (int glow in (int[])[9, 37, 49, 200, 120]) QmAnalyticsHelper.TrackGlow(glow);
        foreach (bool isFirst in (bool[])[true, false]) QmAnalyticsHelper.TrackRoad(new() { LevelIndex = 2 }, isFirst);
        Assert.Equal(["user_elfpower_20", "user_elfpower_200", "user_elfpower_100", "teach13_complete_level2", "user_unlock_level_3"], heard.Select(static one => one.Split(' ')[0]));
    });

    static List<string> Listen()
    {
        App.Settings = new MemoryStore();
        Currencies.Init();
        Currencies.SetCurrencyAmount(CurrencyID.Premium, 7, true);
        Currencies.SetCurrencyAmount(CurrencyID.Emblems, 30, true);
        var heard = new List<string>();
        QuenbySdk.Counted += (name, values) => heard.Add($"{name} {values}");
        return heard;
    }
}
