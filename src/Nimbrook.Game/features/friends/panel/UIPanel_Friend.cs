namespace Nimbrook;

/// <summary>A short word after something was done, or why it wasn't. Their names are parts of the terms.</summary>
public enum FriendTip { Asked, Sent, NoneToSend, NoneToTake, NothingToSearch, IsFriend, TooMany, Copied, Accepted, Declined, IsYou, AllHaveOne, NothingWaits }

/// <summary>The neighbours, on four pages: friends and their gifts, who would like to be one, who could be asked, and Odda's question of the week.</summary>
public sealed partial class UIPanel_Friend : PopupUIBase
{
    enum FriendBtnType { eFriend, eRequest, eAdd, eFunQA }
    enum Nobody { NoFriends, SomebodyAsks, NoRequests, NoStrangers, NotFound, NoAnswer }

    const float LongestMask = 8;

    // From the template.
    public List<Toggle> toggleBtnList = [];                     // in the order of the pages
    public WrapList list = null!;
    public ScrollView view = null!;
    public Node people = null!, noMessagePanel = null!, btnRefreshFriends = null!, shipPlace = null!, RedTipForRequest = null!;
    public Label noMessage = null!, friendCountText = null!, friendTagText = null!;
    public Node FriendGroupObj = null!, requestGroup = null!, addGroup = null!, btnRequests = null!, btnBlocked = null!, btnAddAll = null!;
    public Label leftSenfGiftText = null!, leftRecieveGiftText = null!, progressText = null!;
    public Slider progressSpr = null!;
    public Node btnGetprogressGift = null!;
    public Button btnGiveAll = null!, btnTakeAll = null!;
    public TextField searchInput = null!;
    public UI_FunQAPage quiz = null!;

    FriendBtnType curSelectType = FriendBtnType.eFriend;
    IReadOnlyList<FriendData> shown = [];
    bool hasRequestFriendList, showsBlocked;

    static FirestoreSocialDataManager Social => FirestoreSocialDataManager.Instance;

    public override void InitPanel()
    {
        InitAsPopup();
        ShipSetting = new() { homeShipPos = shipPlace };
        for (int i = 0; i < toggleBtnList.Count; i++)
        {
            var page = (FriendBtnType)i;
            toggleBtnList[i].Changed = isOn => { if (isOn) Select(page); };
        }
        list.Fill = (node, _, entry) => node.Get<FriendInfo>()!.SetData(this, shown[entry], TypeOfRows);
    }

    FriendItemType TypeOfRows => curSelectType switch
    {
        _ when showsBlocked => FriendItemType.eBlocked,
        FriendBtnType.eRequest => FriendItemType.eInvite,
        FriendBtnType.eAdd => FriendItemType.eAdd,
        _ => FriendItemType.eFriend,
    };

    public override void OnRefresh()
    {
        Tell("show_friend");
        toggleBtnList[(int)FriendBtnType.eFunQA].Node.IsOn = FunQAManager.Instance.IsOffered;
        toggleBtnList[(int)curSelectType].Value = true;
        Select(curSelectType);
    }

    public override void OnHideBegin()
    {
        base.OnHideBegin();
        UIPanel_MainPanel.UpdateFrienState();
    }

    void Select(FriendBtnType page)
    {
        (curSelectType, showsBlocked) = (page, false);
        people.IsOn = page != FriendBtnType.eFunQA;
        quiz.Node.IsOn = page == FriendBtnType.eFunQA;
        (FriendGroupObj.IsOn, requestGroup.IsOn, addGroup.IsOn) = (page == FriendBtnType.eFriend, page == FriendBtnType.eRequest, page == FriendBtnType.eAdd);
        friendTagText.Text = FirestoreSocialDataManager.FriendTag;
        RefreshCounts();
        switch (page)
        {
            case FriendBtnType.eFriend: RefreshFriendsPanel(); break;
            case FriendBtnType.eRequest: RefreshRequestPanel(); break;
            case FriendBtnType.eAdd: RefreshAddPanel(); break;
        }
    }

    public void Click_RefreshFriendList() => Select(curSelectType);

    void RefreshCounts()
    {
        friendCountText.Text = LanguageManager.GetText("Friends/Count").With(FirestoreSocialDataManager.MyFriendCount, FirestoreSocialDataManager.MaxFriendCount);
        RedTipForRequest.IsOn = curSelectType != FriendBtnType.eRequest && FirestoreSocialDataManager.MsgInviteDic.Count > 0;
        RefreshFriendGroup();
    }

    // Friends

    void RefreshFriendsPanel()
    {
        if (hasRequestFriendList) { ShowFriends(); return; }

        Show([], null);
        Cover(done => Social.RequestGetFriendList((isGood, _) =>
        {
            done();
            if (!this || curSelectType != FriendBtnType.eFriend) return;

            hasRequestFriendList = isGood;
            if (isGood) ShowFriends();
            else Show([], Nobody.NoAnswer);
        }));
    }

    /// <summary>Whoever was there last comes first.</summary>
    static IEnumerable<FriendData> Friends => FirestoreSocialDataManager.MyFriendDic.Values.OrderByDescending(static who => who.OnlineTime);

    void ShowFriends() => Show([.. Friends], FirestoreSocialDataManager.MsgInviteDic.Count > 0 ? Nobody.SomebodyAsks : Nobody.NoFriends);

    void Show(IReadOnlyList<FriendData> who, Nobody? ifNobody)
    {
        shown = who;
        list.Count = who.Count;
        list.Refresh();
        view.ToStart();
        noMessagePanel.IsOn = who.Count == 0 && ifNobody != null;
        if (ifNobody != null) noMessage.Text = LanguageManager.GetText($"Friends/{ifNobody}");
        btnRefreshFriends.IsOn = ifNobody == Nobody.NoAnswer;
        RefreshCounts();
    }

    void RefreshFriendGroup()
    {
        (btnGiveAll.IsEnabled, btnTakeAll.IsEnabled) = (WithoutGift.Count > 0, WithGift.Count > 0);
        btnGiveAll.Node.Below<Label>(hidden: true)!.Text = LanguageManager.GetText(btnGiveAll.IsEnabled ? "Friends/GiveAll" : "Parties/Tomorrow");
        btnTakeAll.Node.Below<Label>(hidden: true)!.Text = LanguageManager.GetText(btnTakeAll.IsEnabled ? "Friends/TakeAll" : "Friends/NoneToTake");
        btnTakeAll.Node.IsOn = Friends.Any(HasGift);
        btnGiveAll.Node.IsOn = btnGiveAll.IsEnabled || list.Count > 0;
        ShowLeft(leftSenfGiftText, FirestoreSocialDataManager.GiftLeftSendCount, btnGiveAll.Node.IsOn);
        ShowLeft(leftRecieveGiftText, FirestoreSocialDataManager.GiftLeftRecieveCount, btnTakeAll.Node.IsOn);
        int gifts = FirestoreSocialDataManager.GiftProcess;
        progressText.Text = $"{gifts} / {FirestoreSocialDataManager.GiftProcessCount}";
        progressSpr.Value = Math.Min(1, (float)gifts / FirestoreSocialDataManager.GiftProcessCount);
        btnGetprogressGift.IsOn = gifts >= FirestoreSocialDataManager.GiftProcessCount;
    }

    /// <summary>Beside its button.</summary>
    static void ShowLeft(Label number, int left, bool isOn)
    {
        number.Node.Parent!.IsOn = isOn;
        number.Text = $"{left}/{FirestoreSocialDataManager.GiftMaxCountPerDay}";
    }

    // Gifts

    static List<string> WithoutGift => Some(FirestoreSocialDataManager.GiftLeftSendCount, static who => !FirestoreSocialDataManager.SendedGiftIdList.Contains(who.UID));
    static List<string> WithGift => Some(FirestoreSocialDataManager.GiftLeftRecieveCount, HasGift);

    static bool HasGift(FriendData who) => FirestoreSocialDataManager.MsgGiftList.Contains(who.UID);

    /// <summary>As many as may be today.</summary>
    static List<string> Some(int left, Func<FriendData, bool> isMeant) => [.. Friends.Where(isMeant).Take(left).Select(static who => who.UID)];

    public void Click_BatchSendGift() => HandleAll(WithoutGift, FirestoreSocialDataManager.GiftLeftSendCount, FriendTip.NoneToSend, FriendTip.AllHaveOne, SendGifts);
    public void Click_BatchRecieveGift() => HandleAll(WithGift, FirestoreSocialDataManager.GiftLeftRecieveCount, FriendTip.NoneToTake, FriendTip.NothingWaits, uids => TakeGifts(uids, btnTakeAll.Node));

    static void HandleAll(List<string> uids, int left, FriendTip ifNoneLeft, FriendTip ifNobody, Action<List<string>> handle)
    {
        if (left < 1) ShowTips(ifNoneLeft);
        else if (uids.Count == 0) ShowTips(ifNobody);
        else handle(uids);
    }

    internal void SendGifts(IReadOnlyList<string> uids) => Cover(done =>
    {
        if (uids is [var one]) Social.RequestSendGift(one, isGood => Finish(isGood, isGood ? 1 : 0));
        else Social.RequestBatchHandleGift(2, uids, (isGood, _, count) => Finish(isGood, count));

        void Finish(bool isGood, int count)
        {
            done();
            if (isGood) Tell("gift_give", count);
            if (isGood) ShowTips(FriendTip.Sent);
            if (this) RefreshRows();
        }
    });

    /// <param name="from">Where they fly from.</param>
    internal void TakeGifts(IReadOnlyList<string> uids, Node from) => Cover(done =>
    {
        if (uids is [var one]) Social.RequestAcceptGift(one, isGood => Finish(isGood ? 1 : 0));
        else Social.RequestBatchHandleGift(1, uids, (_, _, count) => Finish(count));

        void Finish(int count)
        {
            done();
            if (count > 0) Tell("gift_revice", count);
            if (!this) return;

            Fly(FirestoreSocialDataManager.GiftOfFriends, count, from);
            RefreshRows();
        }
    });

    static void Fly(string thing, int count, Node from)
    {
        if (count > 0) GoodsShipManager.Instance.ReadyFlyToShip([.. Enumerable.Repeat(new ShipCollectData(thing, "", true), count)], from);
    }

    void RefreshRows()
    {
        list.Refresh();
        RefreshCounts();
    }

    /// <summary>A full jar is an egg.</summary>
    public void Click_GetProgressGift()
    {
        if (FirestoreSocialDataManager.GiftProcess < FirestoreSocialDataManager.GiftProcessCount) return;

        Cover(done => Social.RequestGetProcessGift((isGood, times) =>
        {
            done();
            if (isGood) Tell("friendbox_get", times);
            if (!this) return;

            if (isGood) Fly(FirestoreSocialDataManager.GiftOfJar, times, btnGetprogressGift);
            RefreshCounts();
        }));
    }

    public void Click_ProgressEgg() => UIGlobal.ShowDrawnObjectInfoWindow(MatchObjectDefinition.GetDefinition(FirestoreSocialDataManager.GiftOfJar), hideFirstUI: false);

    public void Click_ProgressRule() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Friend_GameRules, UILayer.Tip, hideOpenUI: false);

    public void Click_CopyFriendTag()
    {
        QuenbySdk.CopyText(FirestoreSocialDataManager.FriendTag);
        ShowTips(FriendTip.Copied);
    }

    // All pages

    /// <summary>Asks for something that changes the lists, and tells when it is done.</summary>
    internal void Ask(Action<Action<bool>> request, FriendTip tip) => Cover(done => request(isGood =>
    {
        done();
        if (isGood) ShowTips(tip);
        if (isGood && this) Select(curSelectType);
    }));

    /// <summary>Nothing else can be pressed until there is an answer.</summary>
    static void Cover(Action<Action> request)
    {
        var mask = UIMostTopInteractiveMask.Instance;
        mask.Open(LongestMask);
        request(() => mask.Alive()?.Close());
    }

    internal static void ShowTips(FriendTip tip) => UIManager.ShowUIFloatingText(LanguageManager.GetText($"Friends/{tip}"), UILayer.PopupFront);

    internal static void Tell(string what, int count = 1) => QmAnalyticsHelper.SendPlain("friends_system", (what, count));
}
