namespace Nimbrook;

/// <summary>The large pack of a brooklings' week.</summary>
public sealed class UIPanel_ValueBPElfPack : LimitedPackPage
{
    protected override LimitedPack Pack => UI_BillingGroup_Btn.ValueBpElfPackBtn.LargePack!;
    protected override TimeSpan RemainingTime => UI_BillingGroup_Btn.ValueBpElfPackBtn.TimeLeft;

    public override void InitPanel()
    {
        base.InitPanel();
        LocalSaveManager.SetInt(Consts.AnniversaryBilling_ValueElfPackPip, 1);
    }
}
