namespace Nimbrook;

/// <summary>The calendar could not be read: again, or not now.</summary>
public sealed class UIPanel_NoNet_Event : PopupUIBase
{
    public Label lab_Tip = null!;

    Action? OnReloadCallBack, OnCloseCallBack;

    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Immediate, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        IsInit = true;
    }

    public void SetCallBack(Action reload, Action close, int errCode)
    {
        (OnReloadCallBack, OnCloseCallBack) = (reload, close);
        lab_Tip.Text = LanguageManager.GetText("UI/DataLoadingFailed2").With($"{errCode}");
    }

    public void OnReload() => Answer(OnReloadCallBack);
    public void OnClose() => Answer(OnCloseCallBack);

    void Answer(Action? callBack)
    {
        ClickCloseBtnEvent();
        callBack?.Invoke();
    }
}
