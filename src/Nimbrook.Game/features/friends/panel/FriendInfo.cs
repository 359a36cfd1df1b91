namespace Nimbrook;

public enum FriendItemType { eFriend, eInvite, eAdd, eBlocked }

/// <summary>A neighbour in a list: a friend, somebody who would like to be one, who could be asked, or who is kept away.</summary>
public sealed class FriendInfo : Component
{
    // From the template.
    public Label nameTxt = null!, powerTxt = null!, likesTxt = null!;
    public Component_Vexa_CampProfilePic Avatar = null!;
    public Image gender = null!;
    public Node likesObj = null!, btn_Visit = null!, btn_AcceptGift = null!, btn_SendGift = null!, btn_Sended = null!, btn_ConfirmInvite = null!,
        btn_RefuseInvite = null!, btn_SendInvite = null!, btn_Unblock = null!, obj_TaskHelp = null!;

    FriendData mData = null!;
    FriendItemType mType;
    UIPanel_Friend panel = null!;

    static FirestoreSocialDataManager Social => FirestoreSocialDataManager.Instance;

    public void SetData(UIPanel_Friend panel, FriendData data, FriendItemType type)
    {
        (this.panel, mData, mType) = (panel, data, type);
        (nameTxt.Text, powerTxt.Text, likesTxt.Text) = (data.Name, Globals.FormatWithCommas(data.Power), $"{data.Likes}");
        Avatar.Init(data.Avatar);
        gender.PictureName = UIPanel_ChooseGender.MarkOf(data.Gender);
        likesObj.IsOn = type == FriendItemType.eFriend;
        btn_Visit.IsOn = type is FriendItemType.eFriend or FriendItemType.eAdd;
        btn_ConfirmInvite.IsOn = btn_RefuseInvite.IsOn = type == FriendItemType.eInvite;
        btn_SendInvite.IsOn = type == FriendItemType.eAdd;
        btn_Unblock.IsOn = type == FriendItemType.eBlocked;
        obj_TaskHelp.IsOn = type == FriendItemType.eFriend && FirestoreSocialDataManager.WishOf(data.UID) != null;
        RefreshGiftBtnState();
    }

    /// <summary>When today's gifts are over, a word in place of the button says that there are more tomorrow.</summary>
    public void RefreshGiftBtnState()
    {
        bool isFriend = mType == FriendItemType.eFriend, isSent = FirestoreSocialDataManager.SendedGiftIdList.Contains(mData.UID);
        btn_AcceptGift.IsOn = isFriend && FirestoreSocialDataManager.GiftLeftRecieveCount > 0 && FirestoreSocialDataManager.MsgGiftList.Contains(mData.UID);
        btn_SendGift.IsOn = isFriend && !isSent && FirestoreSocialDataManager.GiftLeftSendCount > 0;
        btn_Sended.IsOn = isFriend && !btn_SendGift.IsOn;
        btn_Sended.Below<Label>(hidden: true)!.Text = LanguageManager.GetText(isSent ? "Friends/Given" : "Friends/Tomorrow");
    }

    public void Click_ShowUserInfo() => UIManager.Show(new ProfileModalDefinition(true, mData.UID, mData.Name, mData.Avatar) { isSocialFirend = mType == FriendItemType.eFriend }, UILayer.Normal);

    public void Click_VisitCamp()
    {
        FirestoreSocialDataManager.Visit(mData.UID, from: 2);
        UIPanel_Friend.Tell("click_list_garden");
    }

    public void Click_ConfirmInvite() => panel.Ask(done => Social.RequestAcceptFriend(mData.UID, done), FriendTip.Accepted);
    public void Click_RefuseInvite() => panel.Ask(done => Social.RequestDeclineFriend(mData.UID, done), FriendTip.Declined);

    public void Click_Unblock() => UIManager.Show(
        new ModalBlockUnBlockDefinition(
            isBlockAction: false,
            new() { Id = mData.UID, Name = mData.Name },
            () => Social.RequestUnblock(mData.UID, _ => { if (panel) panel.Click_ShowBlocked(); })),
        hideOpenUI: false);

    public void Click_SendInvite()
    {
        if (FirestoreSocialDataManager.IsMyFriend(mData.UID)) UIPanel_Friend.ShowTips(FriendTip.IsFriend);
        else if (FirestoreSocialDataManager.MyFriendCount >= FirestoreSocialDataManager.MaxFriendCount) UIPanel_Friend.ShowTips(FriendTip.TooMany);
        else panel.Ask(done => Social.RequestInviteFriend(mData.UID, done), FriendTip.Asked);
    }

    public void Click_SendGift()
    {
        if (FirestoreSocialDataManager.GiftLeftSendCount < 1) UIPanel_Friend.ShowTips(FriendTip.NoneToSend);
        else panel.SendGifts([mData.UID]);
    }

    public void Click_AcceptGift()
    {
        if (FirestoreSocialDataManager.GiftLeftRecieveCount < 1) UIPanel_Friend.ShowTips(FriendTip.NoneToTake);
        else panel.TakeGifts([mData.UID], btn_AcceptGift);
    }
}
