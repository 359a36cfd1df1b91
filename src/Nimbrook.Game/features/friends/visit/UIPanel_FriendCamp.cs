namespace Nimbrook;

/// <summary>What stands around a neighbour's camp in place of the HUD: whose it is, a heart to leave there, and the way home.</summary>
public sealed class UIPanel_FriendCamp : UIPanelBase
{
    public static UIPanel_FriendCamp? Current;

    public Component_Vexa_CampProfilePic profileCom = null!;
    public Label campName = null!, elfPower = null!, likesCount = null!;
    public Node clickedObj = null!, heart = null!;

    bool isAsking;

    static SaveData_PlayerMetaData? Card => FirestoreSocialDataManager.VisitUserData;

    public override void InitPanel() => IsInit = true;

    internal static void Show()
    {
        UIPanel_MainPanel.Current?.HideNow(Current!);
        Current!.Node.IsOn = true;
        Current.RefreshUI();
    }

    internal static void Hide() => Current.Alive()?.Node.IsOn = false;

    /// <summary>Closes what is open, else goes home.</summary>
    internal static void TakeBackKey()
    {
        if (UIManager.Instance.GetLastShowingUI() is { } front) front.TapBeside();
        else if (!UIManager.HasUI()) Current.Alive()?.OnExist();
    }

    /// <summary>Shows whose camp it is.</summary>
    public void RefreshUI()
    {
        profileCom.Init(Card?.avatarUrl ?? "");
        (campName.Text, elfPower.Text) = (Card?.gardenName ?? "", Globals.FormatWithCommas(Card?.homeDragonPower ?? 0));
        ShowLikes();
    }

    void ShowLikes()
    {
        likesCount.Text = $"{FirestoreSocialDataManager.VisitLikesCount}";
        clickedObj.IsOn = FirestoreSocialDataManager.VisitLikesClicked;
    }

    public void ShowUserInfo()
    {
        if (Card?.userExtraInfo == null) UIManager.ShowUIFloatingText(LanguageManager.GetText("Dialogs/Friend_NoPlayerInformation"), UILayer.Tip);
        else UIManager.Show(new ProfileModalDefinition(true, FirestoreSocialDataManager.VisitFirebaseId) { isVisitCamp = true }, UILayer.Normal);
    }

    public void Click_Likes()
    {
        if (FirestoreSocialDataManager.VisitLikesClicked)
        {
            UIManager.ShowUIFloatingText(LanguageManager.GetText("Dialogs/Friend_LikedTip"), UILayer.Tip);
            return;
        }
        if (isAsking) return;

        isAsking = true;
        QmAnalyticsHelper.TrackEvent("friends_system", "like_garden,1");
        string uid = FirestoreSocialDataManager.VisitFirebaseId;
        FirestoreSocialDataManager.Instance.RequestLikeClick(uid, (isGood, likes) =>
        {
            isAsking = false;
            if (!this || uid != FirestoreSocialDataManager.VisitFirebaseId) return;

            if (isGood)
            {
                FirestoreSocialDataManager.VisitLikesCount = likes;
                if (Card?.userExtraInfo is { } info) info.likeCount = likes;
                heart.IsOn = false;
                heart.IsOn = true;
                AudioPlayer.PlaySound("BpBook_RewardUpgrade");
                UIManager.ShowUIFloatingText(LanguageManager.GetText("Dialogs/Friend_LikeTip").With(campName.Text), UILayer.Tip);
            }
            ShowLikes();
        });
    }

    public void OnExist() => Game.Instance.LeaveFriendCamp();
}
