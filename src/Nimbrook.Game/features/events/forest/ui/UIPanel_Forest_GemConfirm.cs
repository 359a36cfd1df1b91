namespace Nimbrook;

/// <summary>Asks before a second chest is paid for.</summary>
public sealed class UIPanel_Forest_GemConfirm : PopupUIBase
{
    public Label lab_cost = null!;

    Action? confirmCallBack;

    public override void InitPanel() => InitAsPopup();

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        lab_cost.Text = $"{ForestManager.Instance.CurLevelData?.extraRewardPrice}";
    }

    public void SetCallBack(Action cb) => confirmCallBack = cb;

    public void Click_Confirm()
    {
        var confirm = confirmCallBack;
        confirmCallBack = null;                             // however often it is pressed
        Click_Close();
        confirm?.Invoke();
    }

    public void Click_Close() => UIManager.Instance.CloseUIPanel(this, showLastUI: true, firstUIShowTween: false);
}
