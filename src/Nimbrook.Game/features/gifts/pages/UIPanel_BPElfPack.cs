namespace Nimbrook;

/// <summary>The pack of the day in a brooklings' week.</summary>
public sealed class UIPanel_BPElfPack : LimitedPackPage
{
    protected override LimitedPack Pack => UI_BillingGroup_Btn.ValueBpElfPackBtn.DailyPack!;
    protected override TimeSpan RemainingTime => UI_BillingGroup_Btn.ValueBpElfPackBtn.TimeLeft;

    public override void InitPanel()
    {
        base.InitPanel();
        LocalSaveManager.SetInt(Consts.AnniversaryBilling_ElfPackPip, 1);
    }
}
