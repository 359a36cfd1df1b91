namespace Nimbrook;

/// <summary>For whom an offer is, and the offers that no other feature owns.</summary>
public sealed partial class GlobalPackManager : SingletonClass<GlobalPackManager>
{
    public const int TinyPackOfFirstDay = 567, TinyPackOfSecondDay = 568;

    static readonly TimeSpan timeOfNewcomers = TimeSpan.FromHours(16);

    /// <summary>Nothing that costs money opens by itself until he has looked around.</summary>
    public static bool IsNewcomer => TimeC.Cn.Now - LocalDB.GetFirstLoginTime() < timeOfNewcomers;

    /// <summary>From texts such as "2,-1,0": kind, more than, at most, and for some kinds the days that count. What cannot be read is left out; null without any.</summary>
    public ConfigTypeData? GetPackConditionConfig(string[]? conditions)
    {
        if (conditions is not { Length: > 0 }) return null;

        var group = new ConfigTypeData();
        foreach (string condition in conditions) group.InitUsingType2(condition);
        return group;
    }

    /// <summary>Without conditions it is for everybody.</summary>
    public bool CheckCondition(ConfigTypeData? condition) => condition == null || GameUtil.MeetsAll(condition);

    /// <summary>Null for all others.</summary>
    public BillingData? GetBillingDataByPayId(int payId) => payId switch
    {
        TinyPackOfFirstDay => new(payId, GoodsData.GetGoodsData("gems,50;UnlimitedWork,600;Mystery_Egg_1,3")),
        TinyPackOfSecondDay => new(payId, GoodsData.GetGoodsData("gems,100;UnlimitedWork,600;Dreamflower_5,1")),
        _ => null,
    };

    /// <summary>Who never bought anything finds something tiny on the two days after his first. It is gone at midnight.</summary>
    public int TinyPackOfToday => InnerMetrics.NumPurchasesMade > 0 ? 0 : BasePackManager.DaysSinceFirstLogin switch { 1 => TinyPackOfFirstDay, 2 => TinyPackOfSecondDay, _ => 0 };

    public void TryOpenPrimaryPack()
    {
        if (TinyPackOfToday is > 0 and var tiny) OpenTinyPack(tiny);
        else UIPanel_PrimaryPack.Open();
    }

    internal void OpenTinyPack(int payId)
    {
        bool isFirst = payId == TinyPackOfFirstDay;
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_CommonPack2, UILayer.Popup, afferentData: new UIPanel_CommonPackData
        {
            BillingInfo = GetBillingDataByPayId(payId), EndTime = TimeC.Cn.Now.Date.AddDays(1), Off = BasePackManager.MoreThan(isFirst ? 1200 : 1800),
            Title = isFirst ? CnConst.Common.SpOffPackTitle1 : CnConst.Common.SpOffPackTitle2, Body = isFirst ? CnConst.Common.SpOffPackBody1 : CnConst.Common.SpOffPackBody2,
        });
    }
}
