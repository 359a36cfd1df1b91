namespace Nimbrook;

// How strangers become friends.
public sealed partial class UIPanel_Friend
{
    const int NotFound = 1;                            // why a search brought nobody
    const int Refuse = 0, Accept = 1;

    void RefreshRequestPanel()
    {
        if (!Social.NeedRequestMsgAgin) { ShowRequests(); return; }

        Show([], null);
        Cover(done => Social.RequestGetMessages(_ =>
        {
            done();
            if (this && curSelectType == FriendBtnType.eRequest) ShowRequests();
        }));
    }

    /// <summary>Instead of those who ask. The last one leads back to them.</summary>
    public void Click_ShowBlocked()
    {
        if (FirestoreSocialDataManager.BlockedDic.Count == 0) { Select(FriendBtnType.eRequest); return; }

        showsBlocked = true;
        btnRequests.IsOn = btnBlocked.IsOn = false;
        Show([.. FirestoreSocialDataManager.BlockedDic.Values], null);
    }

    void ShowRequests()
    {
        btnBlocked.IsOn = FirestoreSocialDataManager.BlockedDic.Count > 0;
        btnRequests.IsOn = FirestoreSocialDataManager.MsgInviteDic.Count > 0;
        Show([.. FirestoreSocialDataManager.MsgInviteDic.Values], Nobody.NoRequests);
    }

    public void Click_AgreeAllInviteMsg() => Ask(static done => Social.RequestHandleAllMsg("invite", Accept, (isGood, _) => done(isGood)), FriendTip.Accepted);
    public void Click_RefuseAllInviteMsg() => Ask(static done => Social.RequestHandleAllMsg("invite", Refuse, (isGood, _) => done(isGood)), FriendTip.Declined);

    void RefreshAddPanel()
    {
        if (FirestoreSocialDataManager.HasGetRecommendFriends) ShowStrangers(isGood: true);
        else Click_RefreshRecommendFriends();
    }

    public void Click_RefreshRecommendFriends() => Cover(done => Social.RequestGetRecommendFriendList((isGood, _) =>
    {
        done();
        if (this && curSelectType == FriendBtnType.eAdd) ShowStrangers(isGood);
    }));

    void ShowStrangers(bool isGood)
    {
        Show(isGood ? [.. FirestoreSocialDataManager.RecommendFriendDic.Values] : [], isGood ? Nobody.NoStrangers : Nobody.NoAnswer);
        btnAddAll.IsOn = shown.Count > 0;
    }

    public void Click_SearchFriend()
    {
        string tag = searchInput.Text.Trim();
        if (tag == "") ShowTips(FriendTip.NothingToSearch);
        else if (tag.Equals(FirestoreSocialDataManager.FriendTag, StringComparison.OrdinalIgnoreCase)) ShowTips(FriendTip.IsYou);
        else
            Cover(done => Social.RequestSearchFriend(tag, (found, why) =>
            {
                done();
                if (!this || curSelectType != FriendBtnType.eAdd) return;

                Show(found == null ? [] : [found], why == NotFound ? Nobody.NotFound : Nobody.NoAnswer);
                btnAddAll.IsOn = found != null;
            }));
    }

    public void Click_SendInviteMsgForAll()
    {
        List<string> uids = [.. shown.Select(static who => who.UID)];
        if (uids is [var one] && FirestoreSocialDataManager.IsMyFriend(one)) ShowTips(FriendTip.IsFriend);
        else if (uids.Count > 0) Ask(done => Social.RequestBatchInvite(uids, done), FriendTip.Asked);
    }
}
