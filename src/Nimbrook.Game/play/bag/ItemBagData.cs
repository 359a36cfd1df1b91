using System.Text.Json.Serialization;

namespace Nimbrook;

/// <summary>What lay in one ball.</summary>
public sealed partial class ItemBagData
{
    public List<GoodsData> itemList = [];
    public string endTime = "";                             // then it is gone; by the clock of the backend
    public string guid = "";

    [JsonIgnore] public TimeSpan TimeLeft => TimeC.Helper.ParseTime(endTime, Consts.TimeFormat_second) - TimeC.Cn.Now;

    public int GetAllItemCount() => itemList.Sum(static goods => goods.goodsCount);

    /// <summary>One entry for each kind.</summary>
    public void CheckBag() => itemList = [.. itemList.Where(static goods => !string.IsNullOrEmpty(goods.goodsName)).GroupBy(static goods => goods.goodsName).Select(static same => same.First() with { goodsCount = same.Sum(static goods => goods.goodsCount) })];

    /// <summary>Takes one thing out.</summary>
    public void PopFirstData()
    {
        if (itemList is not [var first, ..]) return;

        QmAnalyticsHelper.TrackItemBag([first], endTime, ItemBagAnalyticsActionType.Receive);
        if (first.goodsCount > 1) itemList[0] = first with { goodsCount = first.goodsCount - 1 };
        else itemList.RemoveAt(0);
    }
}
