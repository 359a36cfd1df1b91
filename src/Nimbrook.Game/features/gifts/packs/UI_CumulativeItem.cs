namespace Nimbrook;

/// <summary>What an amount gives when it is reached.</summary>
public sealed class UI_CumulativeItem : Component
{
    public Label phaseNum = null!, needPayNum = null!;          // filled by the template
    public List<UICommonIconItem> itemList = [];
    public Node btn_Receive = null!, btn_NotEnough = null!, finishIcon = null!;

    CumulativePaymentConfigData? curData;
    UIPanel_CumulativePayment panel = null!;

    public void SetInfo(CumulativePaymentConfigData? phase, UIPanel_CumulativePayment panel)
    {
        Node.IsOn = phase != null;
        if (phase == null) return;

        if (curData != phase) itemList.ShowGoods(GoodsData.GetGoodsData(phase.rewards));
        (curData, this.panel) = (phase, panel);
        phaseNum.Text = $"{phase.phase}";
        needPayNum.Text = CnConst.Common.RMB.With(phase.needPayNum);
        finishIcon.IsOn = CumulativePaymentManager.GetFinishState(phase);
        btn_Receive.IsOn = CumulativePaymentManager.CheckIfCanReceivePhase(phase);
        btn_NotEnough.IsOn = !finishIcon.IsOn && !btn_Receive.IsOn;
    }

    public void ClickReceiveBtn() => panel.Receive(curData!, itemList.Select(static item => item.Node));
}
