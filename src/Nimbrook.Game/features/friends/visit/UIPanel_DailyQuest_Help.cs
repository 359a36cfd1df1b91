namespace Nimbrook;

/// <summary>What a neighbour still needs for Odda's trade. Who has all of it at home can give it.</summary>
public sealed class UIPanel_DailyQuest_Help : PopupUIBase
{
    const float SecondsUntilThanks = 1.6f;

    public UICommonIconItem neededIconItem = null!, thanks = null!;
    public Label neededName = null!, requestedItemProgressLabel = null!, numCanHelpGive = null!, label_helpCount = null!, owned = null!, itemProgressCount = null!, questTextLabel = null!;
    public Slider requestedItemProgressBarImage = null!;
    public Image btnHelpFriend = null!;
    public Node btnHelped = null!, particleObj = null!;
    public Clips oldMan = null!;
    public ScrollView scrollView = null!;
    public Node UiHelpGrid = null!;
    public UI_DailyQuest_Item cloneItem = null!;

    TaskHelpData? helpData;
    bool isAsking;

    static FirestoreSocialDataManager Social => FirestoreSocialDataManager.Instance;

    internal static void Show()
    {
        if (FirestoreSocialDataManager.WishOf(FirestoreSocialDataManager.VisitFirebaseId) != null) UIManager.Instance.OpenUIPanel(Consts.UIPanel_DailyQuest_Help);
        else UIManager.ShowUIFloatingText(LanguageManager.GetText("Dialogs/Friend_DailyTaskTimeOut"), UILayer.Tip);
    }

    public override void InitPanel()
    {
        InitAsPopup();
        questTextLabel.Text = DailyQuestManager.GetRandomQuestText;
    }

    public override void OnRefresh()
    {
        helpData = FirestoreSocialDataManager.WishOf(FirestoreSocialDataManager.VisitFirebaseId);
        if (helpData == null) { ClickCloseBtnEvent(); return; }

        var thing = FirestoreSocialDataManager.ThingFor(helpData)!;
        neededIconItem.InitIconAsync(thing.PrefabName, 0);
        thanks.InitIconAsync(FirestoreSocialDataManager.ThanksFor(helpData), 1);
        neededName.Text = thing.Name;
        numCanHelpGive.Text = LanguageManager.GetText("Trade/Give").With(helpData.NeedCount);
        bool hasEnough = FirestoreSocialDataManager.VisitHasHelpItemCount >= helpData.NeedCount;
        UIGlobal.SetButtonLook(btnHelpFriend, numCanHelpGive, hasEnough ? UIBtnType.Green : UIBtnType.Grey);
        btnHelpFriend.Node.Get<Clips>()!.IsOn = hasEnough;
        ShowProgress(helpData.TotalCount - helpData.NeedCount);
        SpawnHelpRewardItems(helpData);
    }

    /// <summary>How far his pass is, and whether its golden row is open.</summary>
    void SpawnHelpRewardItems(TaskHelpData help)
    {
        foreach (var before in UiHelpGrid.Children.ToArray()) before.DestroyNow();
        var (free, vip) = (DailyQuestManager.RowsOf(DailyQuestRewardData.DataGroups, help.RewardGroupIndex), DailyQuestManager.RowsOf(DailyQuestRewardData.VipDataGroups, help.RewardGroupIndex));
        for (int i = 0; i < free.Count; i++)
        {
            var row = cloneItem.Node.Copy(UiHelpGrid).Get<UI_DailyQuest_Item>()!;
            row.SetItemInfo(i, null, free, vip);
            row.UpdateHelpItemInfo(help.FinishedRewardCount, help.IsBuyVip);
        }
        itemProgressCount.Text = LanguageManager.GetText("Trade/Number").With(Math.Min(help.FinishedRewardCount + 1, free.Count), free.Count);
        scrollView.ContentChanged();
    }

    public override void OnShowEnd()
    {
        if (UiHelpGrid.Children.ElementAtOrDefault(helpData?.FinishedRewardCount ?? 0) is { } next) scrollView.GlideTo(next);
    }

    void ShowProgress(int given)
    {
        requestedItemProgressLabel.Text = $"{given}/{helpData!.TotalCount}";
        requestedItemProgressBarImage.Value = given / Math.Max(1f, helpData.TotalCount);
        owned.Text = LanguageManager.GetText("Friends/AtHome").With(FirestoreSocialDataManager.VisitHasHelpItemCount);
        label_helpCount.Text = LanguageManager.GetText("Friends/HelpsLeft").With(
            Math.Max(0, FirestoreSocialDataManager.TaskAssistMaxCount - FirestoreSocialDataManager.TaskAssistCount), FirestoreSocialDataManager.TaskAssistMaxCount);
    }

    public void Click_HelpFriend()
    {
        if (isAsking || helpData == null) return;

        QmAnalyticsHelper.TrackEvent("friends_system", "help_task,1");
        if (FirestoreSocialDataManager.TaskAssistCount >= FirestoreSocialDataManager.TaskAssistMaxCount) Refuse(LanguageManager.GetText("Dialogs/Friend_DailyTaskLimit"));
        else if (FirestoreSocialDataManager.VisitHasHelpItemCount < helpData.NeedCount) Refuse(LanguageManager.GetText("Dialogs/Friend_DailyTaskNoItem").With(FirestoreSocialDataManager.ThingFor(helpData)!.Name));
        else
        {
            isAsking = true;
            AudioManager.Play(AudioManager.SFX_Razu_TapGiveButton);
            Social.RequestHelpTask(FirestoreSocialDataManager.VisitFirebaseId, HelpFriendCallBack);
        }
    }

    static void Refuse(string why) => UIManager.ShowUIFloatingText(why, UILayer.Tip);

    void HelpFriendCallBack(TaskHelpData? helped, int code)
    {
        isAsking = false;
        if (helped != null) Thank().Forget();
        else
        {
            Refuse(LanguageManager.GetText(code > 0 ? "Dialogs/Friend_DailyTaskTimeOut" : "UI/DataLoadingFailed"));
            if (code > 0 && this) ClickCloseBtnEvent();
        }
    }

    async Task Thank()
    {
        if (!this) return;

        string gift = FirestoreSocialDataManager.ThanksFor(helpData!);
        (btnHelpFriend.Node.IsOn, btnHelped.IsOn, particleObj.IsOn) = (false, true, true);
        ShowProgress(helpData!.TotalCount);
        neededIconItem.drawnObjectIcon.Punch();
        oldMan.Trigger("Happy");
        AudioPlayer.PlaySound("oldman_haha");
        await Wait.Seconds(SecondsUntilThanks);
        if (!this) return;

        ClickCloseBtnEvent();
        UIPanel_DailyQuest_RewardTip.Show(gift);
    }
}
