using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>
/// Some weeks belong to the brooklings: a pack each day, a large one for the whole week, and a shop for gems. This one knows of the week for
/// all three, and sells the large pack.
/// </summary>
public sealed class UI_ValueBPElfPack_Btn : UI_BillingGroup_Btn_Item
{
    DateTime StartTime, EndTime;

    public LimitedPack? DailyPack { get; private set; }
    public LimitedPack? LargePack { get; private set; }

    /// <summary>One for each creature that the shop has boxes of.</summary>
    public List<GoodsData> DiamondShopRewardGroup { get; private set; } = [];

    public override UIPanel_BillingGroup.BillingGroupType BillingGroupType => UIPanel_BillingGroup.BillingGroupType.ValueBPElfPack;
    public override IEnumerable<int> AllBillingIds => [Billing.AnniversaryBillingID2];
    public override bool IsOpen => TryOpen && LargePack!.Left > 0;
    public override bool ShouldShowPip => LocalSaveManager.GetInt(Consts.AnniversaryBilling_ValueElfPackPip, 0) == 0;

    /// <summary>It is such a week.</summary>
    public bool TryOpen => Game.InAHomeArea && LargePack != null && TimeC.Cn.Now > StartTime && TimeC.Cn.Now <= EndTime;

    public TimeSpan TimeLeft => EndTime - TimeC.Cn.Now;

    /// <summary>Something that is missing in the settings closes the whole week.</summary>
    public override void AStart()
    {
        (DailyPack, LargePack) = (null, null);
        if (RemoteConfigData.Of(RemoteConfigKey.battlepass_elf_return) is not { } settings) return;

        StartTime = TimeC.Helper.ParseTime(settings["start_time"]?.ToString(), Consts.TimeFormat_Day);
        EndTime = TimeC.Helper.ParseTime(settings["end_time"]?.ToString(), Consts.TimeFormat_Day);
        DiamondShopRewardGroup = GroupLibData.GetGoodsOfToday(settings["gem_box"]?.ToString(), GroupLibUseType.AnniversaryShop);
        var daily = Read(settings["pay1"], Billing.AnniversaryBillingID1, Consts.AnniversaryBilling_BuyLimitPay1);
        var large = Read(settings["pay2"], Billing.AnniversaryBillingID2, Consts.AnniversaryBilling_BuyLimitPay2);
        if (DiamondShopRewardGroup.Count > 0 && daily != null && large != null) (DailyPack, LargePack) = (daily, large);
        else Log.Error("the week of the brooklings stays closed: its settings are not complete");
    }

    static LimitedPack? Read(JsonNode? pack, int billingId, string leftKey) =>
        GroupLibData.GetGoodsOfToday(pack?["item"]?.ToString(), GroupLibUseType.AnniversaryShop) is { Count: > 0 } goods
            && int.TryParse(pack?["buy_limit"]?.ToString(), CultureInfo.InvariantCulture, out int limit)
            ? new(billingId, goods, limit, leftKey)
            : null;

    public override void BuySucceedCallBack(int billingId, List<GoodsData> goods) => LargePack?.CountPurchase();

    public override void CheckStatus()
    {
        if (!TryOpen) return;

        string start = StartTime.ToString(Consts.TimeFormat_Day), today = TimeC.Cn.Now.ToString(Consts.TimeFormat_Day);
        bool isNewWeek = LocalSaveManager.GetString(Consts.AnniversaryBilling_UpdateTime, "") != start, isNewDay = LocalSaveManager.GetString(Consts.AnniversaryBilling_UpdateTimeEveryDay, "") != today;
        if (!isNewWeek && !isNewDay) return;

        Endings.Run(() =>
        {
            LocalSaveManager.SetString(Consts.AnniversaryBilling_UpdateTime, start);
            LocalSaveManager.SetString(Consts.AnniversaryBilling_UpdateTimeEveryDay, today);
            DailyPack!.FillUp();
            foreach (string seen in (string[])[Consts.AnniversaryBilling_ElfPackPip, Consts.AnniversaryBilling_ValueElfPackPip, Consts.AnniversaryBilling_ElfShopPip]) LocalSaveManager.SetInt(seen, 0);
            if (!isNewWeek) return;

            LargePack!.FillUp();
            foreach (string ofShop in (string[])[Consts.AnniversaryBilling_SelectedType, Consts.AnniversaryBilling_MinimumGuaranteeTimes, Consts.AnniversaryBilling_ShopBuy]) LocalSaveManager.SetInt(ofShop, 0);
        });
    }
}
