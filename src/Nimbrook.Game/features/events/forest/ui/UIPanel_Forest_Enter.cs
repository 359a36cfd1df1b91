namespace Nimbrook;

/// <summary>The edge of the wood: what has been found in there, how long it stays, and the way in.</summary>
public sealed class UIPanel_Forest_Enter : PopupUIBase
{
    static readonly string[] rewardNameList =
        ["ForestElf1_3", "ForestElf2_3", "ForestElf1_Nest", "ForestElf2_0", "ForestElf1_0", "Element_SoulEgg_5", "ForestElf2_6", "Premium_4_Root", "ForestFind_4", "ForestElf1_7"];

    // From the template.
    public Label lab_ActivityName = null!, lab_LeftTime = null!, lab_RefreshFreeLeftTime = null!;
    public Image wood = null!;
    public List<UICommonIconItem> rewardIconItemList = [];
    public List<Node> RewardGroupItemList = [];
    public Node btn_EnterFree = null!, btn_EnterGem = null!, btn_Continue = null!, obj_FreeTip = null!;

    long shownSecond = -1;

    static ForestManager Wood => ForestManager.Instance;

    /// <summary>From wherever it is called.</summary>
    public static void Open()
    {
        if (Wood.IsRunning) UIManager.Instance.OpenUIPanel(Consts.UIPanel_Forest_Enter);
    }

    public override void InitPanel() => InitAsPopup();

    public override void OnRefresh()
    {
        base.OnRefresh();
        Wood.CheckIsNewDayAndRefresh();
        RefreshBtns();
        if (Wood.CurForestEvent is not { } info) return;

        lab_ActivityName.Text = ForestLook.NameOf(info.type);
        wood.PictureName = ForestLook.PictureOf(info.type);
        ShowRewards(info.type);
        QmAnalyticsHelper.TrackEvent("forest", "show_forest,1," + ForestManager.IsPaying);
    }

    void RefreshBtns()
    {
        btn_Continue.IsOn = Wood.IsContinue;
        btn_EnterFree.IsOn = !Wood.IsContinue && Wood.IsFree;
        btn_EnterGem.IsOn = !Wood.IsContinue && !Wood.IsFree;
        obj_FreeTip.IsOn = !Wood.IsFree;
    }

    void ShowRewards(ForestType type)
    {
        for (int i = 0; i < Math.Min(rewardNameList.Length, RewardGroupItemList.Count); i++)
        {
            RewardGroupItemList[i].IsOn = true;
            rewardIconItemList[i].InitIconAsync(ForestPrefabConfig.GetForestObjPrefabName(type, rewardNameList[i]), 1);
            rewardIconItemList[i].countLabel.Node.IsOn = false;
        }
    }

    protected override void OnFrame()
    {
        long now = LocalDB.GetServerSecTimeNow();
        if (now == shownSecond) return;

        shownSecond = now;
        if (!Wood.IsRunning) { ClickCloseBtnEvent(); return; }

        lab_LeftTime.Text = UIGlobal.GetFormatTime((int)(Wood.CurForestEvent!.endSecTime - now));
        bool wasFree = Wood.IsFree;
        Wood.CheckIsNewDayAndRefresh();
        if (wasFree != Wood.IsFree) RefreshBtns();
        if (!Wood.IsFree) lab_RefreshFreeLeftTime.Text = LanguageManager.GetText("Forest/FreeIn").With(UIGlobal.GetFormatTime((int)TimeC.Helper.CountDownToTomorrow().TotalSeconds));
    }

    public void Click_FreePlay()
    {
        if (!isShowUI || !Wood.IsFree || Wood.IsContinue) return;

        Wood.StarGame();
        Go("free_enter");
    }

    public void Click_GemPlay()
    {
        if (isShowUI && !Wood.IsContinue && Wood.BuyRun()) Go("gem_enter");
    }

    static void Go(string how)
    {
        QmAnalyticsHelper.TrackEvent("forest", how + ",1," + ForestManager.IsPaying);
        UIPanel_Forest_50Reward.SetPreview();
    }

    public void Click_ContinuePlay()
    {
        if (!isShowUI) return;

        Wood.ContinueGame();
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_Forest_Activity);
    }

    public void Click_Close() => UIManager.Instance.CloseUIPanel(this, showLastUI: true, firstUIShowTween: true);
}
