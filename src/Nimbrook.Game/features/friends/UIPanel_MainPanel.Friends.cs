namespace Nimbrook;

// The way to the neighbours.
public sealed partial class UIPanel_MainPanel
{
    public const int GlowForFriends = 40;

    /// <summary>The player has pressed the button and waits: no other panel comes between.</summary>
    public static bool WaitToInitSocial { get; private set; }

    public static bool AreFriendsOpen => LocalDB.TryGetHomeDragonPower() >= GlowForFriends;

    public static void ClickFriendBtn()
    {
        if (!AreFriendsOpen)
        {
            UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/MergeChallenge/NoticeTips1").Replace("{0}", $"{GlowForFriends}"), UILayer.PopupFront);
            return;
        }

        MessageSubscriptionC.Instance.TrySubscript(SubscriptTemplate.FriendGift, true);
        WaitToInitSocial = true;
        FirestoreSocialDataManager.Instance.RequestSocialInit(showMask: true, static isGood =>
        {
            WaitToInitSocial = false;
            if (isGood) UIManager.Instance.OpenUIPanel(Consts.UIPanel_Friend);
            else UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/DataLoadingFailed"), UILayer.PopupFront);
        });
    }

    /// <summary>After something has come from next door, or was taken.</summary>
    public static void UpdateFrienState() => CommonUISystem.Instance.Alive()?.mainPanel.Alive()?.RefreshButtons();
}
