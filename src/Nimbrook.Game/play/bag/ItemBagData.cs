using System.Text.Json.Serialization;

namespace Nimbrook;

/// <summary>What lay in one ball.</summary>
public sealed partial class ItemBagData
{
    public List<GoodsData> itemList = [];
    public string endTime = "";                             // then it is gone; by the clock of the backend
    public string guid = "";
    public string ranOutIn = "", keptUntil = "";            // the run of the program that found its time over first, and how long it waits since

    [JsonIgnore] public bool HasUnknown => itemList.Exists(static goods => !MatchObjectDefinition.Definitions.ContainsKey(goods.goodsName));
    [JsonIgnore] public bool HasRunOut => Until(endTime) < TimeSpan.Zero;
    [JsonIgnore] public TimeSpan TimeLeft => (HasRunOut && keptUntil != "" ? Until(keptUntil) : Until(endTime)) is var left && left > TimeSpan.Zero ? left : TimeSpan.Zero;

    static TimeSpan Until(string time) => TimeC.Helper.ParseTime(time, Consts.TimeFormat_second) - TimeC.Cn.Now;

    public int GetAllItemCount() => itemList.Sum(static goods => goods.goodsCount);

    /// <summary>One entry for each kind.</summary>
    public void CheckBag() => itemList = [.. itemList.Where(static goods => !string.IsNullOrEmpty(goods.goodsName)).GroupBy(static goods => goods.goodsName).Select(static same => same.First() with { goodsCount = same.Sum(static goods => goods.goodsCount) })];

    /// <summary>Takes one thing of this kind out.</summary>
    public void Pop(string kind)
    {
        int at = itemList.FindIndex(goods => goods.goodsName == kind);
        var goods = itemList[at];
        QmAnalyticsHelper.TrackItemBag([goods], endTime, ItemBagAnalyticsActionType.Receive);
        if (goods.goodsCount > 1) itemList[at] = goods with { goodsCount = goods.goodsCount - 1 };
        else itemList.RemoveAt(at);
    }
}
