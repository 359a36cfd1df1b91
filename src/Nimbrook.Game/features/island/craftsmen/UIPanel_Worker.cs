namespace Nimbrook;

/// <summary>Hires one more craftsman: the first time for nothing, then for money. Who has one sees how long he stays.</summary>
public sealed class UIPanel_Worker : PopupUIBase
{
    const int FreeDays = 3, PaidDays = 7;

    // filled by the template
    public Label moreWorkerTip = null!, Price = null!, BuyBtn = null!, lab_leftTime = null!;
    public Node obj_NoExtraWorker = null!, obj_HasExtraWorker = null!;

    int shownSeconds = -1;

    static string WhoPays => QmAnalyticsHelper.premiumUser + (InnerMetrics.NumPurchasesMade > 0 ? "1" : "0");
    static bool IsFree => LocalDB.ExWorkerBuyTimes < 1;

    /// <summary>Not before the lesson about the boat: his free days would be over before there is enough to do for him.</summary>
    public static void Open()
    {
        if (UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_DemonIsland_DemonShip1)) UIManager.ShowUIFloatingText(LanguageManager.GetText("Shore/HireLater"));
        else if (UI_TutorManager.Instance.IsTutoring() && !UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_DemonIsland_WorkerShop))
            UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/DemonIsland/GameTeachTips"));
        else UIManager.Instance.OpenUIPanel(Consts.UIPanel_Worker, UILayer.Popup, hideOpenUI: false);
    }

    /// <summary>Within the claim of the purchase.</summary>
    public static void BuySucceedCallBack() => Worker.AddExtraWorkersHasName(isFree: false);

    public override void InitPanel() => InitAsPopup();

    public override void OnRefresh()
    {
        QmAnalyticsHelper.TrackEvent("extra_craftsman", "show,1," + WhoPays);
        if (UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_DemonIsland_WorkerShop)) UI_TutorManager.Instance.UpdateTutorState(TutorStep.Tip_DemonIsland_WorkerShop, pending: false);
        Show();
    }

    void Show()
    {
        shownSeconds = UIHelper.GetExWorkerLeftSeconds();
        (obj_HasExtraWorker.IsOn, obj_NoExtraWorker.IsOn) = (shownSeconds > 0, shownSeconds <= 0);
        lab_leftTime.Text = UIGlobal.GetFormatTime(shownSeconds);
        moreWorkerTip.Text = LanguageManager.GetText(IsFree ? "Shore/FirstHire" : "UI/DemonIsland/Worker_Tip1").With(IsFree ? FreeDays : PaidDays);
        BuyBtn.Text = IsFree ? LanguageManager.GetText("UI/DemonIsland/Worker/BuyTips").With(FreeDays) : LanguageManager.GetText("UI/DemonIsland/Worker_BuyBtn");
        Price.ShowPrice(Billing.IslandExtraWorkerBillingID, IsFree ? LanguageManager.GetText("Menu/Free") : null);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (isShowUI && shownSeconds != UIHelper.GetExWorkerLeftSeconds()) Show();
    }

    public void OnBtnBuyClicked()
    {
        if (UIHelper.HasExWorker())
        {
            ClickCloseBtnEvent();
            return;
        }

        QmAnalyticsHelper.TrackEvent("extra_craftsman", "click,1," + WhoPays);
        if (!IsFree)
        {
            Billing.SellForDays(PaidDays, Billing.IslandExtraWorkerBillingID);
            Billing.Instance.MainPayWithCallBack(Billing.IslandExtraWorkerBillingID, [], Hired);
            return;
        }
        QmAnalyticsHelper.FirebaseTrackEvent("demonisland_step13_get_craftsman");
        if (OfferClaim.Run(static () => Worker.AddExtraWorkersHasName(isFree: true))) Hired();
    }

    void Hired()
    {
        AudioPlayer.PlaySound("work_appear");
        if (this && isShowUI) ClickCloseBtnEvent();
    }
}
