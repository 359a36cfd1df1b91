namespace Nimbrook;

// Who likes him, how many friends he has, and what the player can do with him.
public sealed partial class UIPanel_EditProfile_new
{
    public Label likeCount = null!, friendCount = null!;
    public Node btnVisit = null!, btnDelete = null!, btnAddFriend = null!, btnNuisance = null!;

    static FirestoreSocialDataManager Friends => FirestoreSocialDataManager.Instance;

    partial void ShowFriends(SaveData_RankUserExtraInfo card)
    {
        var (likes, friends) = isOwn ? (FirestoreSocialDataManager.LikesCount, FirestoreSocialDataManager.MyFriendCount) : (card.likeCount, card.friendCount);
        (likeCount.Text, friendCount.Text) = ($"{likes}", $"{friends}");
    }

    partial void OfferToMeet()
    {
        if (isOwn && FirestoreSocialDataManager.FriendTag != "") uidTxt.Text = FirestoreSocialDataManager.FriendTag;
        bool isBlocked = FirestoreSocialDataManager.BlockedDic.ContainsKey(whose.curFirebaseId);
        bool canMeet = !isOwn && !whose.isVisitCamp && !isBlocked;
        bool isFriend = FirestoreSocialDataManager.IsMyFriend(whose.curFirebaseId);
        (btnVisit.IsOn, btnDelete.IsOn, btnAddFriend.IsOn) = (canMeet, canMeet && isFriend, canMeet && !isFriend);
        btnNuisance.IsOn = !isOwn;
    }

    public void Click_Visit()
    {
        QmAnalyticsHelper.TrackEvent(whose.isSocialFirend ? "friends_system" : "visit_garden_remain", "click_infopage_garden,1");
        FirestoreSocialDataManager.Visit(whose.curFirebaseId, from: whose.isSocialFirend ? 3 : 1);
    }

    public void Click_Delete() => UIManager.Show(new FriendConfirmModalDefinition(campName.Text, () => Friends.RequestDeleteFriend(whose.curFirebaseId, done => Tell(done, "Dialogs/Friend_Deleted"))));

    public void Click_AddFriend()
    {
        if (FirestoreSocialDataManager.MsgInviteDic.ContainsKey(whose.curFirebaseId)) Friends.RequestAcceptFriend(whose.curFirebaseId, done => Tell(done, "Dialogs/FriendHelp8"));
        else Friends.RequestInviteFriend(whose.curFirebaseId, done => Tell(done, "Dialogs/Friend_RequestSent"));
    }

    public void Click_Nuisance()
    {
        var who = new QmUserModel { Id = whose.curFirebaseId, Name = campName.Text };
        if (FirestoreSocialDataManager.BlockedDic.ContainsKey(who.Id)) UIManager.Show(new ModalBlockUnBlockDefinition(isBlockAction: false, who, () => Friends.RequestUnblock(who.Id, Refresh)), hideOpenUI: false);
        else UIManager.Show(new ModalBlockOrReportDefinition(who, () => Friends.RequestBlock(who.Id, Refresh)), hideOpenUI: false);

        void Refresh(bool isDone) { if (isDone && this) OfferToMeet(); }
    }

    void Tell(bool isDone, string term)
    {
        if (!isDone) return;
        if (this) OfferToMeet();
        UIManager.ShowUIFloatingText(LanguageManager.GetText(term));
    }
}
