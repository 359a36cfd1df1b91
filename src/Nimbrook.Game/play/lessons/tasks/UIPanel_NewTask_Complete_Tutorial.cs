namespace Nimbrook;

/// <summary>
/// The card of a task that is done slides in above the list, and what the task brings flies from it to its counter. A tap hurries it.
/// However it goes, the player gets his reward, once.
/// </summary>
public sealed class UIPanel_NewTask_Complete_Tutorial : PopupUIBase, IModalDialog
{
    const float SlideSeconds = 0.35f, SecondsUntilReward = 0.6f, SecondsShown = 2.8f;
    const float Outside = -720;                         // left of the screen
    const string Sliding = "card";

    public sealed class UIPanelData_NewTask_Complete_Tutorial(Goal goal) : ModalDialogDefinition(Consts.UIPanel_NewTask_Complete_Tutorial)
    {
        public readonly Goal goal = goal;
    }

    public Node card = null!, seal = null!, glints = null!;
    public Component_Vexa_DrawnObjectIcon taskIcon = null!;
    public Label taskDesc = null!;

    Goal goal = null!;
    float sinceShown;
    bool isConfirmed;

    static UI_GoalContainer_Tutor? List => NewTutorTaskSystem.List;

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Custom, UIMultiOpenType.OnlyOne, UICycleType.Destory);
        SetCustomTweenTime(SlideSeconds, SlideSeconds);
        ListenToMask();
    }

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        goal = ((UIPanelData_NewTask_Complete_Tutorial)definition).goal;
        taskIcon.Show(goal.IconPrefabName);
        taskDesc.Text = goal.Text;
    }

    public override void ShowPopupTween()
    {
        (isShowUI, sinceShown) = (true, 0);
        Node.IsOn = _mainContainer!.IsOn = _bgMaskContainer!.IsOn = true;
        AudioPlayer.PlaySound("popup_new_level");
        List.Alive()?.MakeRoom(goal);
        card.Position = new(Outside, 0, 0);
        Slide(0).With(Ease.OutBack);
    }

    public override void HidePopupTween()
    {
        isShowUI = false;
        Slide(Outside).With(Ease.InQuad).Then(DeactiveUI);
    }

    Tween Slide(float x)
    {
        Tween.Stop(card, Sliding);
        return Tween.Move(card, new(x, 0, 0), SlideSeconds).Named(Sliding);
    }

    protected override void OnFrame()
    {
        if (!isShowUI) return;

        sinceShown += Time.Delta;
        if (sinceShown > SecondsUntilReward) Event_OnConfirm();
        if (sinceShown > SecondsShown) UIManager.Instance.CloseUIPanel(this);
    }

    public void Event_OnConfirm()
    {
        if (isConfirmed) return;

        isConfirmed = glints.IsOn = true;
        NewTutorTaskSystem.Instance.Confirm(goal, seal);
    }

    public override void ClickCloseBtnEvent()
    {
        if (isConfirmed) base.ClickCloseBtnEvent();
    }

    public override void OnHideBegin()
    {
        Event_OnConfirm();
        List.Alive()?.CloseRoom();
        if (UIManager.Instance.GetAllShowingUI().Contains(this)) UIManager.Instance.CloseAssignUI(this);    // another panel has only hidden it
    }
}
