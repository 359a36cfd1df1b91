namespace Nimbrook;

/// <summary>What a run has brought home. It lies in the barge already.</summary>
public sealed class UIPanel_Forest_FinishReward : PopupUIBase
{
    // From the template.
    public Node obj_titleComplete = null!, obj_titleReissue = null!, noteReissue = null!, noteHome = null!;
    public Grid grid_finishRewards = null!;
    public ForestFinishRewardItem finishRewardItem = null!, best = null!;

    /// <summary>In the place of all others.</summary>
    public static void Show(IReadOnlyDictionary<string, int> goods, RunEnd end) =>
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_Forest_FinishReward, showUIType: ShowUIType.RemoveAll, afferentData: new Given(goods, end));

    /// <summary>From a run whose wood has gone; nothing when nothing waits.</summary>
    public static void SetReissueRewards()
    {
        if (ForestManager.Instance.TakeHome(RunEnd.Reissue) is { } goods) Show(goods, RunEnd.Reissue);
    }

    public override void InitPanel()
    {
        InitByDefaultFormat();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        IsInit = true;
    }

    public override void InitFromAfferentData(PopupUIBaseData data)
    {
        if (data is not Given given) return;

        obj_titleComplete.IsOn = noteHome.IsOn = given.End == RunEnd.Finished;
        obj_titleReissue.IsOn = noteReissue.IsOn = given.End == RunEnd.Reissue;
        foreach (var (rarest, count) in ForestManager.BestFirst(given.Goods).Take(1)) best.InitWithData(rarest, count);
        ForestLook.Fill(grid_finishRewards, finishRewardItem, given.Goods.Where(goods => goods.Key != best.mName).ToDictionary());
    }

    public void Click_Close() => UIManager.Instance.CloseUIPanel(this, showLastUI: true, firstUIShowTween: true);

    sealed class Given(IReadOnlyDictionary<string, int> goods, RunEnd end) : PopupUIBaseData
    {
        public IReadOnlyDictionary<string, int> Goods => goods;
        public RunEnd End => end;
    }
}
