namespace Nimbrook;

/// <summary>Nobody answers, so the camp lies on this device alone. The player can try again as often as he likes.</summary>
public sealed class UIPanelUploadDataToCloudFailed : PopupUIBase
{
    sealed class Retry(Action again) : PopupUIBaseData
    {
        public readonly Action Again = again;
    }

    Action again = static () => Game.Instance.SaveCurrentSceneAndPlayerData(uploadCloud: true, newPlayerBlock: false);

    public static void Show(Action again) => UIManager.Instance.OpenUIPanel(Consts.UIPanel_NoNet, UILayer.MostTop, hideOpenUI: false, afferentData: new Retry(again));

    public override void InitPanel() => InitAsPopup();

    public override void InitFromAfferentData(PopupUIBaseData data) => again = ((Retry)data).Again;

    public void OnReuploadData()
    {
        ClickCloseBtnEvent();
        again();
    }
}
