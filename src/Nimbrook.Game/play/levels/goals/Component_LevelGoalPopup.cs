namespace Nimbrook;

public sealed class ModalDialogDefinition_LevelGoalPopup(Action? closeCallBack) : ModalDialogDefinition(Consts.PopUp)
{
    public readonly Action? closeCallBack = closeCallBack;
}

/// <summary>Says for two seconds what a level asks for, before anything else is around the board. A tap or Escape ends it sooner.</summary>
public sealed class Component_LevelGoalPopup : PopupUIBase, IModalDialog
{
    const float HideTime = 2;                           // seconds

    public Label Title = null!, Make = null!, ItemTargetCount = null!;
    public Label TimeLimit = null!;                     // of a challenge
    public Component_Vexa_DrawnObjectIcon ItemTarget = null!;

    Action? closeCallBack;
    float CloseTime;
    bool ShowEnd;                                       // the time runs

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Unique, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Cycle);
        _bgMaskBtn!.On().Tapped = _ => ClickCloseBtnEvent();
    }

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        closeCallBack = ((ModalDialogDefinition_LevelGoalPopup)definition).closeCallBack;
        if (Game.Instance.CurrentLevel?.Data is not { } level) return;

        Title.Text = LanguageManager.GetText("Script/Challenge_Start_Goal");
        Make.Text = LanguageManager.GetText("Script/Challenge_Start_Make");
        ItemTarget.Show(level.LevelCompletion_PrefabName);
        ItemTargetCount.Text = $"x{level.LevelCompletion_PrefabAmount}";
        TimeLimit.Node.Parent!.IsOn = level.IsChallenge;
        if (level.IsChallenge) TimeLimit.Text = UIGlobal.GetFormatTime((int)ChallengeLevelController.Instance.TimeLeftInSeconds);
    }

    public override void OnShowBegin()
    {
        (ShowEnd, CloseTime) = (true, HideTime);
        UIPanel_MainPanel.Current?.HideNow(by: this);
    }

    protected override void OnFrame()
    {
        if (!ShowEnd) return;

        CloseTime -= Time.Delta;
        if (CloseTime <= 0) ClickCloseBtnEvent();
    }

    /// <summary>Whatever closes it, the level goes on once.</summary>
    public override void ClickCloseBtnEvent()
    {
        if (!ShowEnd) return;

        ShowEnd = false;
        UIManager.Instance.CloseUIPanel(this, showLastUI: false);
        closeCallBack?.Invoke();
    }

    public override void OnHideBegin()
    {
        ShowEnd = false;
        if (UIPanel_MainPanel.Current is not { } hud) return;

        hud.ShowMainPanelAnimation(by: this);
        hud.ShowTopLevelTween();
    }
}
