namespace Nimbrook;

// What every panel goes through when it is closed or hidden, once.
public sealed partial class UIManager
{
    static readonly List<PopupUIBase> leaving = [];

    /// <summary>Some open another one when they are gone: nothing else may begin before that.</summary>
    static bool IsOneLeaving => leaving.Exists(static panel => panel);

    /// <summary>For good, or only until it is shown again. A panel that is leaving already goes on leaving.</summary>
    async Task Leave(PopupUIBase panel, bool forGood)
    {
        if (!BeginLeaving(panel, forGood)) return;

        int appearance = panel.Appearance;
        Tell(panel, panel.HidePopupTween);
        if (panel.isHideUseTween) await Wait.Seconds(panel.HideTweenTime);
        if (panel && panel.IsLeaving && panel.Appearance == appearance) HasLeft(panel, isReused: false);
    }

    void LeaveOrVanish(PopupUIBase panel, bool withTween = true)
    {
        if (withTween && panel.isShowUI)
        {
            Leave(panel, forGood: true).Forget();
            return;
        }
        BeginLeaving(panel, forGood: true);
        panel.DeactiveUI();
        HasLeft(panel, isReused: false);
    }

    static bool BeginLeaving(PopupUIBase panel, bool forGood)
    {
        if (panel.IsLeaving)
        {
            panel.LeavesForGood |= forGood;
            return false;
        }
        (panel.IsLeaving, panel.LeavesForGood) = (true, forGood);
        panel.Appearance++;
        leaving.Add(panel);
        panel.IgnoreTaps(true);
        Ui.LetGo(panel.Node);
        Tell(panel, panel.OnHideBegin);
        return true;
    }

    /// <summary>Before a panel is shown: what is left of its leaving happens now.</summary>
    static void EndLeaving(PopupUIBase panel)
    {
        if (!panel.IsLeaving) return;

        panel.DeactiveUI();
        HasLeft(panel, isReused: true);
    }

    static void HasLeft(PopupUIBase panel, bool isReused)
    {
        panel.IsLeaving = false;
        leaving.RemoveAll(one => !one || one == panel);
        Tell(panel, panel.OnHideEnd);
        if (!panel.LeavesForGood) return;

        Tell(panel, panel.OnRemove);
        if (!isReused) Recycle(panel).Forget();
    }

    static async Task Recycle(PopupUIBase panel)
    {
        int appearance = panel.Appearance;
        await Wait.Until(() => !panel || !panel.isAsyncRemoving);
        if (panel && panel.Appearance == appearance) CyclePanelObject(panel);
    }

    static void CyclePanelObject(PopupUIBase panel)
    {
        if (panel._uiCycleType == UICycleType.Destory) panel.Node.Destroy();
        else if (panel._uiCycleType == UICycleType.Cycle) AddPanelDict(panel._prefabName, panel.Node);
    }

    static void AddPanelDict(string pathKey, Node gO)
    {
        if (pathKey == "") return;
        if (!panelDict.TryGetValue(pathKey, out var waiting)) panelDict[pathKey] = waiting = [];
        if (!waiting.Contains(gO)) waiting.Add(gO);
    }
}
