namespace Nimbrook;

/// <summary>A panel that fills the screen. It comes alone and without a movement.</summary>
public abstract partial class UIPanelBase : PopupUIBase
{
    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Custom);
        SetCustomTweenTime(0, 0);
        IsInit = true;
    }

    public override void ShowPopupTween()
    {
        isShowUI = true;
        Node.IsOn = true;
        if (_mainContainer) _mainContainer.IsOn = true;
        if (_bgMaskContainer) _bgMaskContainer.IsOn = true;
    }

    public override void HidePopupTween() => DeactiveUI();
}

/// <summary>A simple popup that slides in and has a close button.</summary>
public abstract partial class PopupUIBase2 : PopupUIBase
{
    public Node _btn_close = null!;

    /// <summary>For the end of InitPanel.</summary>
    protected virtual void InitDefaultSetting()
    {
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Slow, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        ListenToMask();
        _btn_close.On().Tapped = _ => ClickCloseBtnEvent();
    }
}

/// <summary>Makes a panel of a template that has none. It moves as a whole.</summary>
public sealed class CommonPopup : PopupUIBase
{
    public override void InitPanel()
    {
        _rootTran = Node;
        Node.IsOn = false;
        IsInit = true;
    }
}
