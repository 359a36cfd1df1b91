using System.Text.Json.Nodes;

namespace Nimbrook.Local;

/// <summary>What is sold for one week, from Monday to Monday: four offers take turns, and each month has its festival.</summary>
static class WeeklyOffers
{
    static readonly DateTime first = new(2026, 1, 5);

    static readonly string[] festivals =
        ["newyear", "lover", "patrick", "easterday", "tulip", "midsummer", "QiXi", "schooldays", "oktoberfest", "halloween", "thanksgiving", "christmas"];

    public static JsonObject On(DateTime day)
    {
        var monday = day.Date.AddDays(-((int)day.DayOfWeek + 6) % 7);
        string from = monday.ToString("yyyyMMdd"), to = monday.AddDays(7).ToString("yyyyMMdd");
        int week = (monday - first).Days / 7;
        bool isSurprise = monday.Month == 12;               // what lies under the tree is not told before
        string offer = ((week % 4 + 4) % 4) switch
        {
            0 => $$$"""
                {"cumulativePaymentConfig": {"openTime": "{{{from}}}000000", "endTime": "{{{to}}}000000", "dataList": [
                    {"phase": 1, "needPayNum": 6, "rewards": "gems,30;Dreamflower_5,2"},
                    {"phase": 2, "needPayNum": 30, "rewards": "gems,100;LifeTree_1,2"},
                    {"phase": 3, "needPayNum": 128, "rewards": "gems,300;LifeTree_3,1;Dragon_Wood_0,3"}]}}
                """,
            1 => $$$"""
                {"mysteryBoxPack": {"openTime": "{{{from}}}000000", "endTime": "{{{to}}}000000", "poolsList": [
                    {"id": 1, "rewardStr": "Dragon_Wood_1_Root,1", "weight": 2, "isSpReward": true, "rarity": 4},
                    {"id": 2, "rewardStr": "Dragon_River_1_Root,1", "weight": 3, "isSpReward": true, "rarity": 3},
                    {"id": 3, "rewardStr": "Dragon_Life_0,1", "weight": 15, "isSpReward": false, "rarity": 2},
                    {"id": 4, "rewardStr": "Treasure_Gem_2,1", "weight": 20, "isSpReward": false, "rarity": 1},
                    {"id": 5, "rewardStr": "Dreamflower_4,1", "weight": 30, "isSpReward": false, "rarity": 0},
                    {"id": 6, "rewardStr": "gems,5", "weight": 30, "isSpReward": false, "rarity": 0}]},
                "mysteryBoxTicket": {"ticketDataList": [
                    {"gemNum": 60, "ticketNum": 2, "billingID": 561, "limitTime": 0},
                    {"gemNum": 100, "ticketNum": 5, "billingID": 562, "limitTime": 0},
                    {"gemNum": 300, "ticketNum": 15, "billingID": 563, "limitTime": 0}]}}
                """,
            2 => $$$"""
                {"battlepass_elf_return": {"start_time": "{{{from}}}", "end_time": "{{{to}}}",
                    "pay1": {"item": "Dragon_Zephyr_2_Root,1;Dragon_River_2_Root,1;Dragon_Wood_2_Root,1", "buy_limit": 1},
                    "pay2": {"item": "Dragon_Zephyr_1_Root,2;Dragon_River_1_Root,2;Dragon_Wood_1_Root,2", "buy_limit": 2},
                    "gem_box": "Dragon_Life_1_Root,1;Dragon_River_1_Root,1;Dragon_Wood_1_Root,1"}}
                """,
            _ => $$$"""
                {"festive_carniva": {"start_time": "{{{from}}}", "end_time": "{{{to}}}", "payID": "44", "price": "18",
                    "item": "gems,200;{{{(isSurprise ? "group_egg_3,2;group_elflv1_3,1" : "Dreamflower_6,2;Dragon_Zephyr_0,2")}}}", "show": "{{{festivals[monday.Month - 1]}}}", "usegroup": "{{{isSurprise}}}", "buy_limit": 2}}
                """,
        };
        return (JsonObject)JsonNode.Parse(offer)!;
    }
}
