namespace Nimbrook;

// How panels leave, and where they go.
public sealed partial class UIManager
{
    /// <summary>The panel leaves the stack at once, whatever still moves. The one behind it comes back, unless told otherwise.</summary>
    public void CloseUIPanel(PopupUIBase? popupUI, bool showLastUI = true, bool firstUIShowTween = false)
    {
        if (!popupUI || IsGone(popupUI)) return;

        TakeAway(popupUI);
        GoOnWithout(popupUI, showLastUI, firstUIShowTween);
    }

    /// <summary>What comes after it comes some seconds later; until then the manager is busy.</summary>
    public async Task CloseUIPanel(PopupUIBase? popupUI, float delayRemoveList, bool showLastUI = true, bool firstUIShowTween = false)
    {
        if (!popupUI || IsGone(popupUI)) return;

        TakeAway(popupUI);
        running++;
        Settle();
        await Wait.Seconds(delayRemoveList);
        running--;
        Settle();
        GoOnWithout(popupUI, showLastUI, firstUIShowTween);
    }

    void TakeAway(PopupUIBase panel)
    {
        uiList.Remove(panel);
        Leave(panel, forGood: true).Forget();
        AudioManager.PlayDialogClosedSound();
    }

    void GoOnWithout(PopupUIBase panel, bool showLastUI, bool firstUIShowTween)
    {
        BlurAsWanted();
        if (uiList.Count == 0) ProgressCallBack().Forget();
        else if (showLastUI)
        {
            panel.LeaveDarknessTo(uiList[0]);
            ShowStackFirstUI(panel.HideTweenTime, refreshPanel: false, firstUIShowTween);
        }
    }

    public void TryCloseUIOrProgressCallBack(PopupUIBase? popupUI)
    {
        if (popupUI && popupUI.isShowUI) CloseUIPanel(popupUI);
    }

    /// <summary>Leaves those behind it hidden. Returns the seconds until it is gone.</summary>
    public float CloseAssignUI(PopupUIBase? popupUI)
    {
        if (!popupUI) return 0;

        bool wasOpen = uiList.Remove(popupUI);
        if (wasOpen) LeaveOrVanish(popupUI);
        BlurAsWanted();
        if (uiList.Count == 0) ProgressCallBack().Forget();
        return wasOpen ? popupUI.HideTweenTime : 0;
    }

    public float CloseAssignUI(string prefabKey) => CloseAssignUI(GetUIByPrefabName(prefabKey));

    /// <summary>Returns the seconds until the last one is gone.</summary>
    public float CloseAllUI(bool progressCB = true, bool isUseTween = true)
    {
        clearings++;
        StopRoutines();
        float seconds = CycleAll(isUseTween);
        AudioManager.PlayDialogClosedSound();
        if (progressCB) ProgressCallBack().Forget();
        Settle();
        return seconds;
    }

    /// <summary>For another place: without a sound, and nothing that waits for this place goes on.</summary>
    public void CleanAll()
    {
        clearings++;
        StopRoutines();
        CycleAll();
        Settle();
        ClearCurrentSceneWaitingAction();
        Toast.ClearTipQueueOnSceneChange();
    }

    public void WhenRestartGame() => CloseAllUI(progressCB: false, isUseTween: false);

    /// <summary>Empties the stack. Returns the seconds until the last one is gone.</summary>
    public float CycleAll(bool isUseTween = true)
    {
        float seconds = 0;
        while (uiList.Count > 0)
        {
            var panel = uiList[0];
            uiList.RemoveAt(0);
            if (isUseTween && panel && panel.isShowUI) seconds = MathF.Max(seconds, panel.HideTweenTime);
            if (panel) LeaveOrVanish(panel, isUseTween);
        }
        BlurAsWanted();
        return seconds;
    }

    /// <summary>They stay in the stack and can come back.</summary>
    public float HideAllAndNotCycle()
    {
        float seconds = 0;
        foreach (var panel in uiList.ToArray())
        {
            if (panel && !panel.isShowUI) StopComingIn(panel);
            if (!panel || !panel.isShowUI) continue;

            seconds = MathF.Max(seconds, panel.HideTweenTime);
            Leave(panel, forGood: false).Forget();
        }
        return seconds;
    }

    /// <summary>One that opens another while it is refreshed has not been seen yet. It comes in when the other one has closed.</summary>
    static void StopComingIn(PopupUIBase panel)
    {
        if (!panel.Node.IsOn || panel.IsLeaving) return;

        panel.Appearance++;
        panel.DeactiveUI();
    }

    static bool IsGone(PopupUIBase panel) => !uiList.Contains(panel) && (!panel.isShowUI || panel.IsLeaving);
}
