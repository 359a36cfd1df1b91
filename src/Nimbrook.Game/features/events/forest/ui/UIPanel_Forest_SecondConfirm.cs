namespace Nimbrook;

/// <summary>The farewell: it shows what comes home, or what stays behind when a hushling is awake.</summary>
public sealed class UIPanel_Forest_SecondConfirm : PopupUIBase
{
    const int StepsBetweenSafePlaces = 5;

    // From the template.
    public Node obj_titleNormal = null!, obj_titleMonster = null!, obj_exitLab = null!, obj_giveupLab = null!, obj_btnContinue = null!, obj_btnBack = null!;
    public Label lab_TipNormal = null!, lab_TipMonster = null!, lab_levelTip = null!;
    public Grid grid_rewardList = null!;
    public ForestFinishRewardItem reawardItem = null!;

    bool hasShow;

    static ForestManager Wood => ForestManager.Instance;
    static bool IsHushlingAwake => Wood.SafeLevelCount == ForestManager.Met;

    public override void InitPanel() => InitAsPopup();

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        if (hasShow) return;

        hasShow = true;
        bool isAwake = IsHushlingAwake;
        obj_titleMonster.IsOn = lab_TipMonster.Node.IsOn = obj_giveupLab.IsOn = obj_btnBack.IsOn = isAwake;
        obj_titleNormal.IsOn = lab_TipNormal.Node.IsOn = obj_exitLab.IsOn = obj_btnContinue.IsOn = !isAwake;
        int steps = (StepsBetweenSafePlaces - Wood.CurForestLevel % StepsBetweenSafePlaces) % StepsBetweenSafePlaces;
        lab_levelTip.Text = LanguageManager.GetText("UI/Forest/SecondConfirmTip3").With(steps);
        lab_levelTip.Node.IsOn = steps > 0;
        ForestLook.Fill(grid_rewardList, reawardItem, Wood.RewardDic);
    }

    public void Click_ConfirmExit()
    {
        if (Wood.TakeHome(IsHushlingAwake ? RunEnd.GivenUp : RunEnd.Left) == null) return;

        UIManager.Instance.CloseUIPanel(this, showLastUI: false);
        (UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_Forest_Activity) as UIPanel_Forest_Activity).Alive()?.Leave();
    }

    public void Click_Close() => UIManager.Instance.CloseUIPanel(this, showLastUI: true, firstUIShowTween: false);
}
