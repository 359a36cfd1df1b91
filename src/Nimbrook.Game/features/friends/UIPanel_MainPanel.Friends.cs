namespace Nimbrook;

// The way to the neighbours.
public sealed partial class UIPanel_MainPanel
{
    public const int GlowForFriends = 40;

    static bool isWarned;                               // in this run

    public static bool AreFriendsOpen => LocalDB.TryGetHomeDragonPower() >= GlowForFriends;

    public static void ClickFriendBtn()
    {
        if (!AreFriendsOpen)
        {
            UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/MergeChallenge/NoticeTips1").With(GlowForFriends), UILayer.PopupFront);
            return;
        }

        MessageSubscriptionC.Instance.TrySubscript(SubscriptTemplate.FriendGift, true);
        UIManager.IsOneAwaited = true;
        FirestoreSocialDataManager.Instance.RequestSocialInit(showMask: true, static isGood =>
        {
            UIManager.IsOneAwaited = false;
            if (!isGood) UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/DataLoadingFailed"), UILayer.PopupFront);
            else if (FirestoreSocialDataManager.Complaint is { Left.Ticks: > 0 }) UIManager.Instance.OpenUIPanel(Consts.Modal_BanReceived);
            else UIManager.Instance.OpenUIPanel(Consts.UIPanel_Friend, success: static _ => WarnOnce());
        });
    }

    static void WarnOnce()
    {
        if (FirestoreSocialDataManager.Complaint == null || isWarned) return;

        isWarned = true;
        UIManager.Instance.OpenUIPanel(Consts.Modal_ReportReceived, UILayer.PopupFront, hideOpenUI: false);
    }

    /// <summary>After something has come from next door, or was taken.</summary>
    public static void UpdateFrienState() => UIPanel_MainPanel.Current?.RefreshButtons();
}
