using System.Text.Json.Serialization;

namespace Nimbrook;

/// <summary>What lay in one ball.</summary>
public sealed partial class ItemBagData
{
    public List<GoodsData> itemList = [];
    public string endTime = "";                             // then it comes out by itself; by the clock of the backend
    public string guid = "";

    [JsonIgnore] public bool HasUnknown => itemList.Exists(static goods => !MatchObjectDefinition.Definitions.ContainsKey(goods.goodsName));
    [JsonIgnore] public TimeSpan TimeLeft => TimeC.Helper.ParseTime(endTime, Consts.TimeFormat_second) - TimeC.Cn.Now is var left && left > TimeSpan.Zero ? left : TimeSpan.Zero;

    public int GetAllItemCount() => itemList.Sum(static goods => goods.goodsCount);

    /// <summary>One entry for each kind.</summary>
    public void CheckBag() => itemList = [.. itemList
        .Where(static goods => !string.IsNullOrEmpty(goods.goodsName))
        .GroupBy(static goods => goods.goodsName)
        .Select(static same => same.First() with { goodsCount = same.Sum(static goods => goods.goodsCount) })];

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
