namespace Nimbrook;

/// <summary>Says that there is something new about the merge challenge.</summary>
public sealed class UIPanel_MiniBPUpdate : PopupUIBase
{
    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        ListenToMask();
    }
}
