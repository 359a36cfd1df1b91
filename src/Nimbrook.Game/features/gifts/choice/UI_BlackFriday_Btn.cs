/*
 * Reads the festival sale from the remote settings in AStart and answers from it whether the sale
 * is open, what it sells and whether it is new to the player. Parse gives either a whole sale or
 * null, which the other members take as no sale. The start day stands for the festival in two
 * saved values: one tells that the page was seen, the other that the pack was filled up.
 * FestivalBg has to keep the order of the names in UIPanel_BlackFriday, which uses it as an index.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>The festival of the month and its bundle.</summary>
public sealed class UI_BlackFriday_Btn : UI_BillingGroup_Btn_Item
{
    /// <summary>As the settings spell them.</summary>
    public enum FestivalBg { blackfriday, halloween, thanksgiving, christmas, newyear, cybermonday, lover, patrick, easterday, tulip, midsummer, birthday, schooldays, oktoberfest, DuanWu, QiXi, ZhongQiu }

    /// <param name="Groups">From which the things of the bundle were drawn; a name that is no group stands for itself.</param>
    /// <param name="useGroup">What was drawn is a surprise.</param>
    public sealed record BlackFridayRewardItem(LimitedPack Pack, string[] Groups, DateTime startTime, DateTime endTime, string price, FestivalBg FestivalBg, bool useGroup);

    static readonly int[] billingIds =
    [
        Billing.BlackFridayBillingID1,
        Billing.BlackFridayBillingID2,
        Billing.BlackFridayBillingID3,
        Billing.BlackFridayBillingID4,
        Billing.BlackFridayBillingID5,
        Billing.BlackFridayBillingID6,
        Billing.BlackFridayBillingID7,
    ];

    /// <summary>Null when there is no festival, or its settings cannot be read.</summary>
    public BlackFridayRewardItem? blackFridayRewardItem { get; private set; }

    public override UIPanel_BillingGroup.BillingGroupType BillingGroupType => UIPanel_BillingGroup.BillingGroupType.BlackFriday;
    public override IEnumerable<int> AllBillingIds => billingIds;
    public override IEnumerable<int> BillingIds => blackFridayRewardItem is { } sale ? [sale.Pack.BillingId] : [];
    /// <summary>
    /// Both ends are exclusive: at startTime and at endTime themselves the sale is closed.
    /// </summary>
    public override bool IsOpen => Game.InAHomeArea && NewcomersEvents.HasSecondBegun && blackFridayRewardItem is { } sale && TimeC.Cn.Now > sale.startTime && TimeC.Cn.Now < sale.endTime;
    public override bool ShouldShowPip => LocalSaveManager.GetString(Consts.BillingGroup_NewBlackFriday, "") != StartDay;

    string StartDay => blackFridayRewardItem?.startTime.ToString(Consts.TimeFormat_Day) ?? "";

    public override void AStart() => blackFridayRewardItem = Parse(RemoteConfigData.Of(RemoteConfigKey.festive_carniva));

    /// <summary>Anything wrong or missing closes the sale.</summary>
    internal static BlackFridayRewardItem? Parse(JsonObject? settings)
    {
        DateTime start = TimeC.Helper.ParseTime(Text("start_time"), Consts.TimeFormat_Day), end = TimeC.Helper.ParseTime(Text("end_time"), Consts.TimeFormat_Day);
        // The same text is read twice: written keeps the names as set, which become the groups,
        // while goods holds what the pack will sell.
        var written = GoodsData.GetGoodsData(Text("item"));
        var goods = GroupLibData.GetGoodsOfToday(Text("item"), GroupLibUseType.BlackFriday);
        // Enum.TryParse minds upper and lower case, so duanwu fails where DuanWu passes, and it
        // takes plain numbers, so IsDefined turns away 99. A missing usegroup counts as true, but
        // one that is there and cannot be read closes the sale.
        if (start == TimeC.Cn.Epoch
            || end == TimeC.Cn.Epoch
            || !int.TryParse(Text("payID"), out int payID)
            || !billingIds.Contains(payID)
            || !int.TryParse(Text("buy_limit"), CultureInfo.InvariantCulture, out int buyLimit)
            || goods.Count == 0 || goods.Exists(static one => one.goodsType == GoodsType.Item && !MatchObjectDefinition.ContainsKey(one.goodsName))
            || !Enum.TryParse(Text("show"), out FestivalBg theme) || !Enum.IsDefined(theme) || !bool.TryParse(settings?["usegroup"] == null ? "true" : Text("usegroup"), out bool useGroup)) return null;

        string[] groups = [.. written.Where(static one => one.goodsType == GoodsType.Item).Select(static one => one.goodsName)];
        // Festivals sold under the same payID share this key, so CheckStatus has to fill the pack
        // up for each new start day.
        return new(new(payID, goods, buyLimit, Consts.BlackFriday_BuyTimes_ + payID), groups, start, end, Text("price"), theme, useGroup);

        string Text(string name) => settings?[name]?.ToString() ?? "";
    }

    /// <summary>Each festival sells anew.</summary>
    public override void CheckStatus()
    {
        if (!IsOpen || LocalSaveManager.GetString(Consts.BlackFriday_StartTime, "") == StartDay) return;

        Endings.Run(() =>
        {
            // Stored so that later calls return early; without it each check would fill the pack
            // up again.
            LocalSaveManager.SetString(Consts.BlackFriday_StartTime, StartDay);
            blackFridayRewardItem!.Pack.FillUp();
        });
    }

    public override void BuySucceedCallBack(int billingId, List<GoodsData> goods)
    {
        // A purchase of another festival's product does not count against this pack.
        if (blackFridayRewardItem is { } sale && sale.Pack.BillingId == billingId) sale.Pack.CountPurchase();
    }

    internal void NoteSeen() => LocalSaveManager.SetString(Consts.BillingGroup_NewBlackFriday, StartDay);
}
