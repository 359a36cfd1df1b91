namespace Nimbrook;

/// <summary>What a simple tip says and does.</summary>
public sealed class UIPanel_SimpleTipPanelData : PopupUIBaseData
{
    public string Title = "", Body = "", ButtonName = "";
    public Action? MainButtonAction, CancelAction;
    public bool IsRed, BlockClose;                      // BlockClose: without a close button
}

/// <summary>A tip with one button, green or red. The button's action closes it when it has to.</summary>
public sealed class UIPanel_SimpleTipPanel : PopupUIBase2
{
    public Label labelTitle = null!, labelBody = null!, labelBtnName = null!;
    public Image spBtn = null!;

    UIPanel_SimpleTipPanelData? _data;

    public override void InitPanel()
    {
        base.InitPanel();
        InitDefaultSetting();
    }

    public override void InitFromAfferentData(PopupUIBaseData data) => _data = data as UIPanel_SimpleTipPanelData;

    public override void OnShowBegin()
    {
        (labelTitle.Text, labelBody.Text, labelBtnName.Text) = (_data?.Title ?? "", _data?.Body ?? "", _data?.ButtonName ?? "");
        UIGlobal.SetButtonLook(spBtn, labelBtnName, _data is { IsRed: true } ? UIBtnType.Red : UIBtnType.Green);
        _btn_close.IsOn = _data is not { BlockClose: true };
    }

    public void Event_MainBtn() => _data?.MainButtonAction?.Invoke();

    public override void ClickCloseBtnEvent()
    {
        var cancel = _data?.CancelAction;
        if (_data != null) _data.CancelAction = null;
        cancel?.Invoke();
        base.ClickCloseBtnEvent();
    }
}
