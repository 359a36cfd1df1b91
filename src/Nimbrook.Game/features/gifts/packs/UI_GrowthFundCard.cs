namespace Nimbrook;

/// <summary>So many gems for so much Glow.</summary>
public sealed class UI_GrowthFundCard : Component
{
    const float HeapRoom = 150, HeapGrowth = 20;

    static readonly (int Most, string Picture)[] heaps = [(20, "gems_handful"), (100, "gems_pouch"), (250, "gems_bucket"), (600, "gems_barrel"), (1000, "gems_cart"), (int.MaxValue, "gems_casket")];

    public Label gemNumLabel = null!, elfNeedLabel = null!;     // filled by the template
    public Image btn_Receive = null!;
    public Label takeLabel = null!;
    public Node btn_NotEnough = null!, finishMask = null!;
    public Image iconSprite = null!;

    GrowthFundConfigData? curData;
    UIPanel_GrowthFund panel = null!;

    public void SetInfo(GrowthFundConfigData? phase, UIPanel_GrowthFund panel)
    {
        (curData, this.panel, Node.IsOn) = (phase, panel, phase != null);
        if (phase == null) return;

        gemNumLabel.Text = $"{phase.gemNum}";
        elfNeedLabel.Text = CnConst.GrowthFund.NeedElfPower.With(phase.needElfPower);
        iconSprite.ShowFitted(Array.Find(heaps, heap => phase.gemNum <= heap.Most).Picture, HeapRoom + phase.phase * HeapGrowth);
        finishMask.IsOn = GrowthFundManager.GetPhaseFinishState(phase);
        btn_Receive.Node.IsOn = !finishMask.IsOn && GrowthFundManager.IsReached(phase);
        btn_NotEnough.IsOn = !finishMask.IsOn && !btn_Receive.Node.IsOn;
        UIGlobal.SetButtonLook(btn_Receive, takeLabel, GrowthFundManager.IsBought ? UIBtnType.Green : UIBtnType.Grey);
    }

    public void ClickReceiveBtn() => panel.Receive(curData!, gemNumLabel.Node);
}
