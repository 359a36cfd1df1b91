namespace Nimbrook;

/// <summary>The pack that can be bought on each day of a brooklings' week. Its tab stays when it is sold out: tomorrow there is another.</summary>
public sealed class UI_BPElfPack_Btn : UI_BillingGroup_Btn_Item
{
    public override UIPanel_BillingGroup.BillingGroupType BillingGroupType => UIPanel_BillingGroup.BillingGroupType.BPElfPack;
    public override IEnumerable<int> AllBillingIds => [Billing.AnniversaryBillingID1];
    public override bool IsOpen => UI_BillingGroup_Btn.ValueBpElfPackBtn.TryOpen;
    public override bool ShouldShowPip => LocalSaveManager.GetInt(Consts.AnniversaryBilling_ElfPackPip, 0) == 0;

    public override void BuySucceedCallBack(int billingId, List<GoodsData> goods) => UI_BillingGroup_Btn.ValueBpElfPackBtn.DailyPack?.CountPurchase();
}
