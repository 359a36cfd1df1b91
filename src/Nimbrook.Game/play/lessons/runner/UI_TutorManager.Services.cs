namespace Nimbrook;

// What steps show above the whole screen: the dark, and who speaks.
public sealed partial class UI_TutorManager
{
    const int Whispers = 3;

    float usualDark;

    public bool IsCurrentTutorShowingTip => guideTomeTipDlg && guideTomeTipDlg.IsShowing;

    /// <summary>The last words stay until their deed is done.</summary>
    bool IsDeedNext => CurrentRunningTutorData_?.GetDataByIndex(CurrentRunningDataIndex_ + 1) is UI_TutorShowWorldMask or UI_TutorTouchUIObjet;

    /// <summary>It asks for something that the player may do at once.</summary>
    public bool IsLandNext => CanGiveWay && CurrentRunningTutorData_!.GetDataByIndex(CurrentRunningDataIndex_ + 1) is UI_TutorShowWorldMask;

    /// <summary>It lies above the panels and below the control that a tutorial asks for.</summary>
    public Image ShowMask()
    {
        if (GuiManager.UIRoot is { } root && tutorMaskPanel.Node.Parent != root) tutorMaskPanel.Node.Attach(root, keepWorld: false);
        tutorMaskPanel.Node.IsOn = true;
        return tutorMaskPanel.MaskLayer_;
    }

    /// <summary>The next one is as dark as the template says.</summary>
    public void HideMask()
    {
        tutorMaskPanel.Node.IsOn = false;
        tutorMaskPanel.MaskLayer_.Alpha = usualDark;
    }

    /// <summary>Wherever the player taps, the page turns.</summary>
    void TurnPage(Node dark)
    {
        if (IsCurrentTutorShowingTip) guideTomeTipDlg.Tapped();
    }

    /// <summary>Only at home, as long as there are such tasks, and for those that have something to say. It covers no panel: it comes when that has closed, if the task still runs.</summary>
    public void ShowProfileTaskTip(NewTutorTaskDataItem task)
    {
        if (!taskProfileTip || !Game.InAHomeArea || task.Key_Tip == "" || NewTutorTaskSystem.Instance.IsFinished(true)) return;

        if (UIManager.HasUI())
        {
            UIManager.Instance.TryShowTipActionWithoutUI(false, () => { if (NewTutorTaskSystem.Instance.HasTaskRunning(task.TaskName)) ShowProfileTaskTip(task); });
            return;
        }

        taskProfileTip.Node.IsOn = true;
        taskProfileTip.SetData(task);
    }

    public void CloseProfileTaskTip() => taskProfileTip.Alive()?.Node.IsOn = false;

    /// <summary>In the dialog of the tutorials. The step goes on some seconds after the last page was tapped; without such a tip at once.</summary>
    public void ShowTomeTip(string tipId, float goNextTutorDelay)
    {
        if (tipId == "" || !guideTomeTipDlg || TomeTip.GetTip(tipId) is not { } tip)
        {
            if (tipId != "") Log.Error($"There is no tip {tipId}.");
            Turn.GoOn();
            return;
        }

        tip.ResetCurrentStep();
        guideTomeTipDlg.goNextTutorDelay = goNextTutorDelay;
        guideTomeTipDlg.Open(tip, null);
        AudioPlayer.PlaySound($"ElfWhisper_0{Globals.RandomInt(1, Whispers)}");
    }

    public async Task LeadToDeed(TutorTurn turn)
    {
        await Wait.Until(() => turn.IsOver || IsDeedNext && guideTomeTipDlg && guideTomeTipDlg.IsLastPageRead && !MustWait);
        if (!turn.IsOver) guideTomeTipDlg.Tapped();
    }

    /// <summary>Its last page was tapped. False when the tip belongs to no tutorial.</summary>
    public bool TakeEndOf(UIPanel_TomeTipDialog dialog)
    {
        if (dialog != guideTomeTipDlg) return false;

        if (!IsDeedNext) dialog.ForceHide();
        Turn.GoOnAfter(dialog.goNextTutorDelay);
        return true;
    }

    public void EndTomeTip()
    {
        if (!IsDeedNext || guideTomeTipDlg.Alive()?.m_currentTomeTip is { DialogComplete: false }) guideTomeTipDlg.Alive()?.ForceHide();
    }
}
