namespace Nimbrook;

/// <summary>A small window that offers one thing. Its owner opens it, and closes it when he is told of an answer.</summary>
public sealed partial class UIPanel_SubWindow_Small : UIPanelBase
{
    const float ShowSeconds = 0.25f, HideSeconds = 0.5f;

    public Label titleLabel = null!, describeLabel = null!, countLabel = null!;

    Action? buyBtnCallBack, closeBtnCallBack;

    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Custom);
        SetCustomTweenTime(ShowSeconds, HideSeconds);
        ListenToMask();
        IsInit = true;
    }

    public void ClickBuyBtn() => buyBtnCallBack?.Invoke();
    public void ClickCloseBtn() => closeBtnCallBack?.Invoke();
    public override void TapBeside() => ClickCloseBtn();
}
