using CorvaneGames.Nimbrook;
using Nimbrook;

namespace MyGame.Task;

/// <summary>What one of the first days sells.</summary>
public sealed class SevenDayPackData(ExcelRow row)
{
    const int FirstPack = 1001;

    public readonly int Day = row.Cell("PackID").Int32 - FirstPack + 1;
    public readonly int PayId = row.Cell("payID").Int32;
    public readonly List<GoodsData> Rewards = GoodsData.GetGoodsData(row.Cell("Rewards").String);
    public readonly string Discount = row.Cell("Discount").String;                  // per cent more than it costs
}

// One small pack for each of the first seven days.
public sealed partial class SevenDayTaskManager
{
    List<SevenDayPackData> packs = [];

    void LoadPacks() => packs = new ExcelTextDatabase().InitByResources("7DaysPacks").Rows.ConvertAll(static row => new SevenDayPackData(row));

    SevenDayPackData? PackOfToday => packs.Find(pack => pack.Day == Task_GetContinueDay);

    /// <summary>Bought, paid for, or not of today.</summary>
    public bool Pack_IsOver => GameCfgC.IsBlockPayment()
        || !IsOpen
        || PackOfToday is not { } pack
        || (LocalSaveManager.GetInt(Consts.CKey_SevenDayPack_BuyRecord, 0) >> pack.Day & 1) > 0
        || Billing.HasOpenOrder(pack.PayId);

    public static DateTime Pack_GetEndTime => TimeC.Cn.Now.Date.AddDays(1);

    /// <summary>Whenever the order is granted, and whatever day that is.</summary>
    public void Pack_PaySuccess(int billingId)
    {
        if (packs.Find(pack => pack.PayId == billingId) is { } pack)
            LocalSaveManager.SetInt(Consts.CKey_SevenDayPack_BuyRecord, LocalSaveManager.GetInt(Consts.CKey_SevenDayPack_BuyRecord, 0) | 1 << pack.Day);
    }

    public void OpenPanel_SevenDayPack()
    {
        if (Pack_IsOver || PackOfToday is not { } pack) return;

        UIManager.Instance.OpenUIPanel(Consts.UIPanel_SevenDayPack, UILayer.Popup, afferentData: new UIPanel_CommonPackData
        {
            BillingInfo = new(pack.PayId, pack.Rewards), Title = CnConst.Common.SevenDayPackTitle, Body = CnConst.Common.SevenDayPackBody, EndTime = Pack_GetEndTime,
            Off = LanguageManager.Percent($"+{pack.Discount}%"), BigImageItemName = BigImagePrefab,
        });
        Track(QmAnalyticsHelper.ActionType.Open);
    }

    public void Pack_TrackBtnShow() => Track(QmAnalyticsHelper.ActionType.ButtonShow);

    void Track(QmAnalyticsHelper.ActionType action)
    {
        if (PackOfToday is { } pack) QmAnalyticsHelper.TrackBillStatistics("SevenDayPack", action, Billing.GetBillingTitle($"{pack.PayId}"), $"{pack.PayId}");
    }
}
