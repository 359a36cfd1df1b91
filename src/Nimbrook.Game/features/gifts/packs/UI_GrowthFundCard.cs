namespace Nimbrook;

/// <summary>So many gems for so much Glow.</summary>
public sealed class UI_GrowthFundCard : Component
{
    static readonly (int Most, string Picture)[] heaps = [(40, "gems_handful"), (100, "gems_pouch"), (200, "gems_bucket"), (400, "gems_barrel"), (600, "gems_cart"), (int.MaxValue, "gems_casket")];

    public Label gemNumLabel = null!, elfNeedLabel = null!;     // filled by the template
    public Node btn_Receive = null!, btn_NotEnough = null!, finishMask = null!;
    public Image iconSprite = null!;

    GrowthFundConfigData? curData;
    UIPanel_GrowthFund panel = null!;

    public void SetInfo(GrowthFundConfigData? phase, UIPanel_GrowthFund panel)
    {
        (curData, this.panel, Node.IsOn) = (phase, panel, phase != null);
        if (phase == null) return;

        gemNumLabel.Text = $"{phase.gemNum}";
        elfNeedLabel.Text = CnConst.GrowthFund.NeedElfPower.Replace("{0}", $"{phase.needElfPower}");
        iconSprite.PictureName = Array.Find(heaps, heap => phase.gemNum <= heap.Most).Picture;
        finishMask.IsOn = GrowthFundManager.GetPhaseFinishState(phase);
        btn_Receive.IsOn = !finishMask.IsOn && GrowthFundManager.IsReached(phase);
        btn_NotEnough.IsOn = !finishMask.IsOn && !btn_Receive.IsOn;
    }

    public void ClickReceiveBtn() => panel.Receive(curData!, gemNumLabel.Node);
}
