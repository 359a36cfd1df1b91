namespace Nimbrook;

/// <summary>What waits at home for whoever has helped.</summary>
public sealed class UIPanel_DailyQuest_RewardTip : PopupUIBase
{
    public UICommonIconItem RewardIcon = null!;

    internal static void Show(string thanks) => UIManager.Instance.OpenUIPanel(
        Consts.UIPanel_DailyQuest_RewardTip, UILayer.Tip, success: panel => (panel as UIPanel_DailyQuest_RewardTip).Alive()?.RewardIcon.InitIconAsync(thanks, 1));

    public override void InitPanel() => InitAsPopup();

    public void Click_Close() => ClickCloseBtnEvent();

    public void Click_BackSelfCamp()
    {
        ClickCloseBtnEvent();
        UIPanel_FriendCamp.Current.Alive()?.OnExist();
    }
}
