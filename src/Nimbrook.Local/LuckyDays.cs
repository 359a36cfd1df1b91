using System.Text.Json.Nodes;

namespace Nimbrook.Local;

/// <summary>Days on which land costs less, in the middle of each month, and the week in which days with a purchase count.</summary>
static class LuckyDays
{
    const int First = 10, Until = 14;           // of the month; the second is the first day without

    public static JsonObject On(DateTime day)
    {
        var monday = day.Date.AddDays(-((int)day.DayOfWeek + 6) % 7);
        return (JsonObject)JsonNode.Parse($$$"""
            {"common": {"lucky_pack_ex": "{{{day:yyyyMM}}}{{{First}}},{{{day:yyyyMM}}}{{{Until}}}"},
            "cumulativeByDayConfig": {"openTime": "{{{monday:yyyyMMdd}}}000000", "endTime": "{{{monday.AddDays(7):yyyyMMdd}}}000000", "leastPayNum": 6, "isOpen": true, "dataList": [
                {"phase": 1, "needPayDay": 1, "rewards": "gems,20;Dreamflower_5,1"},
                {"phase": 2, "needPayDay": 3, "rewards": "gems,50;LifeTree_2,1"},
                {"phase": 3, "needPayDay": 5, "rewards": "gems,100;Element_SoulEgg_4,1"}]}}
            """)!;
    }
}
