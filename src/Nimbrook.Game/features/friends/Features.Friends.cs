namespace Nimbrook;

public static partial class Features
{
    const int OrderOfCard = 4;                          // after all gifts
    const string AskedForCard = "CampProfileAsked";

    static HudButton FriendsAtHome => new("friendBtn")
    {
        IsOnlyToSee = true, Icon = "face_otter", Tapped = UIPanel_MainPanel.ClickFriendBtn, Shows = static place => place.IsAHomeArea && UIPanel_MainPanel.AreFriendsOpen, After = TutorStep.Tip_Friend,
        Seen = static () => QmAnalyticsHelper.TrackBrevinEventOnlyOnce("friends_system", [KeyValuePair.Create("unlock_friends", "1")]),
        News = static () => FirestoreSocialDataManager.HasMessages ? HudButton.Mark : 0,
        Free = static () => FirestoreSocialDataManager.GiftsToTake, Take = static () => GoodsShipManager.Instance.LetHop(FirestoreSocialDataManager.TakeAllGifts).Forget(),
    };

    static Feature Friends() => new()
    {
        Panels = [new("PanelRoot_Background", "UIPanel_FriendCamp", static panel => UIPanel_FriendCamp.Current = panel.Get<UIPanel_FriendCamp>())],
        HasSome = static kind => kind.PrefabName is FirestoreSocialDataManager.GiftOfFriends or FirestoreSocialDataManager.GiftOfJar ? LanguageManager.GetText("Friends/Title") : null,
        Visit = static uid => FirestoreSocialDataManager.Visit(uid, from: 0),
        PlaceReady = static () => { if (Game.InHomeCampArea) FirestoreSocialDataManager.Instance.KeepPromises().Forget(); },
        Buttons =
        [
            FriendsAtHome,
            FriendsAtHome with
            {
                Name = "friendBtnOfShore", Row = HudRow.More, Shelf = Shelf.Camp, Order = 90, Shows = static place => place.IsDemonIsland && UIPanel_MainPanel.AreFriendsOpen,
                TitleNow = static () => "Hud/Friends", Task = static () => LanguageManager.GetText("Friends/Rule1"),
            },
        ],
        AutoPanels = [new(AutoPanelMoment.Home, OrderOfCard, AskForCard) { IsFree = true }],
        Lessons = { [TutorStep.Tip_Friend] = Lesson.When(static () => UIPanel_MainPanel.AreFriendsOpen) },
        Jumps = [new(JumpPosType.Friend, static (_, _) => UIPanel_MainPanel.ClickFriendBtn()) { IsOpen = static () => UIPanel_MainPanel.AreFriendsOpen, Name = "Friends/Title" }],
        Tables = [new("questions of the week", FunQAManager.Instance.LoadData)],
        GameReloaded = FirestoreSocialDataManager.Instance.ResetSocial,
        Tools = [new("neighbours …", NeighbourTools.Open)],
        Gallery =
        [
            new("UIPanel_Friend", static () => NeighbourTools.Befriend(["n08", "n14", "n22", "n02", "n05"], static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_Friend))),
            new("UIPanel_FriendCamp", static () => FirestoreSocialDataManager.Instance.RequestVisitCamp("n08")),
            new("UIPanel_FriendConfirm", static () => UIManager.Show(new FriendConfirmModalDefinition("Burr's Thicket", static () => { }))),
            new("UIPanel_FriendLike", static () =>
            {
                var help = new TaskHelpData("berries", 2, 4, 0, 5, false, 0);
                help.SetCompleted("n08", "Burr's Thicket", ProfilePicture.Usual, 61, 1, 14, "");
                UIManager.Show(new FriendLikeModalDefinition(help));
            }),
            new("Modal_BlockOrReport", static () => UIManager.Show(new ModalBlockOrReportDefinition(Nuisance, static () => FirestoreSocialDataManager.Instance.RequestDeleteFriend(Nuisance.Id)))),
            new("Modal_BlockUnBlock", static () => UIManager.Show(new ModalBlockUnBlockDefinition(false, Nuisance, static () => FirestoreSocialDataManager.Instance.RequestInviteFriend(Nuisance.Id)))),
            new("Modal_Report", static () => UIManager.Show(new ModalReportDefinition(Nuisance))),
            new("Modal_BanReceived", static () => Complain(TimeC.Cn.Now.AddHours(3), Consts.Modal_BanReceived)),
            new("Modal_ReportReceived", static () => Complain(TimeC.Cn.Epoch, Consts.Modal_ReportReceived)),
            new("UIPanel_DailyQuest_Help", static () =>
            {
                FirestoreSocialDataManager.MsgHelpDic["n08"] = new("berries", 1, 4, 0, 5, true, DailyQuestManager.GetNextRefreshTimeUTC);
                (FirestoreSocialDataManager.VisitFirebaseId, FirestoreSocialDataManager.VisitHasHelpItemCount) = ("n08", 3);
                UIPanel_DailyQuest_Help.Show();
            }),
            new("UIPanel_DailyQuest_RewardTip", static () => UIPanel_DailyQuest_RewardTip.Show("Magic_Coin_3_Root")),
        ],
        Answers = { [CloudFuncC.FuncName.User_CheckInviteReward] = new() },
    };

    /// <summary>Once, when the first neighbours come by and ask whose camp it is.</summary>
    static void AskForCard()
    {
        if (!UIPanel_MainPanel.AreFriendsOpen
            || UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_Friend)
            || PlayerInfoData.Instance.HasCampProfileBeenSet
            || LocalSaveManager.GetBool(AskedForCard, false))
            return;

        AutoPanelC.Instance.AfterGreeting(static () =>
        {
            LocalSaveManager.SetBool(AskedForCard, true);
            TomeTip.Tell("Tip_CampName", static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_EditProfile));
        });
    }

    static void Complain(DateTime until, string panel)
    {
        FirestoreSocialDataManager.Complaint = new("Gifts", until);
        UIManager.Instance.OpenUIPanel(panel);
    }

    static QmUserModel Nuisance => new() { Id = "n08", Name = "Burr's Thicket" };
}
