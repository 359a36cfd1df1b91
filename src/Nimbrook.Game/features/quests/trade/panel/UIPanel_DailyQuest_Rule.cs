namespace Nimbrook;

/// <summary>How trading with Odda works.</summary>
public sealed class UIPanel_DailyQuest_Rule : PopupUIBase
{
    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        ListenToMask();
    }

    public void Click_Close() => ClickCloseBtnEvent();
}
