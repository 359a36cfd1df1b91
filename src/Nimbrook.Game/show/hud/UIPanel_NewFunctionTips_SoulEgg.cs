namespace Nimbrook;

/// <summary>Explains the dreaming eggs on two pages.</summary>
public sealed class UIPanel_NewFunctionTips_SoulEgg : PopupUIBase
{
    public Node maskBg1 = null!, maskBg2 = null!, nextBtn = null!, preBtn = null!, okBtn = null!;      // filled by the template

    public override void InitPanel() => InitAsPopup(cycle: UICycleType.Cycle);

    public override void OnRefresh() => Turn(toSecond: false);

    public void Event_NextBtnClicked() => Turn(toSecond: true);
    public void Event_PreBtnClicked() => Turn(toSecond: false);

    void Turn(bool toSecond)
    {
        maskBg1.IsOn = preBtn.IsOn = okBtn.IsOn = toSecond;
        maskBg2.IsOn = nextBtn.IsOn = !toSecond;
    }
}
