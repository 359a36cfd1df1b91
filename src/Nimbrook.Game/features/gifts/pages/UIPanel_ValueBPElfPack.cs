namespace Nimbrook;

/// <summary>The large pack of a brooklings' week, or the one of the day.</summary>
public sealed class UIPanel_ValueBPElfPack : LimitedPackPage
{
    public bool isDaily;                                    // from the template

    static UI_ValueBPElfPack_Btn Week => UI_BillingGroup_Btn.ValueBpElfPackBtn;

    protected override LimitedPack Pack => (isDaily ? Week.DailyPack : Week.LargePack)!;
    protected override TimeSpan RemainingTime => Week.TimeLeft;

    public override void InitPanel()
    {
        base.InitPanel();
        LocalSaveManager.SetInt(isDaily ? Consts.AnniversaryBilling_ElfPackPip : Consts.AnniversaryBilling_ValueElfPackPip, 1);
    }
}
