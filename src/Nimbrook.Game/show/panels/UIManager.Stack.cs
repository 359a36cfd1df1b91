/*
 * Puts a panel into uiList, whose first entry is the one in front. PutUp ends what is left of its
 * earlier leaving, takes it out of the list, lets MakeRoomFor close or hide the others, inserts it
 * and has it come in once they are gone. It must go in after MakeRoomFor, or it would be closed or
 * hidden along with them.
 */
namespace Nimbrook;

// What a new panel does to those that are there.
public sealed partial class UIManager
{
    void PutUp(PopupUIBase panel, ShowUIType showUIType, bool hideOthers, bool withTween, PopupUIBaseData? data)
    {
        _panelShowingState = PanelShowingState.Showing;
        UIPanel_MainPanel.Current?.ObjectInfoBar.ClearInfo();
        EndLeaving(panel);
        Init(panel);
        if (data != null) panel.InitFromAfferentData(data);
        panel.DeactiveUI();
        panel.IsNew = true;
        // Asked before the removal below, since afterwards another panel is first.
        bool wasInFront = GetLastShowingUI() == panel;
        uiList.Remove(panel);
        if (showUIType == ShowUIType.AddLast && uiList.Count > 0 && panel._uiPriority != UIPriority.Unique)
        {
            uiList.Add(panel);
            // Moving the front panel to the back uncovers the next one, which now has to come in.
            if (wasInFront) ShowStackFirstUI();
            return;
        }
        // A copy, because MakeRoomFor takes panels out of uiList and those leaving must still be
        // found to hand over their darkness.
        var others = uiList.ToArray();
        float wait = uiList.Count > 0 ? MakeRoomFor(panel, showUIType, hideOthers) : 0;
        foreach (var other in others)
            if (wait > 0 && other && other.IsLeaving) other.LeaveDarknessTo(panel);
        if (!hideOthers) RaiseAboveOthers(panel);
        uiList.Insert(0, panel);
        BlurAsWanted();
        ShowStackFirstUI(wait, refreshPanel: true, withTween);
    }

    /// <summary>Whatever layer it was meant for: what stays open lies behind it.</summary>
    static void RaiseAboveOthers(PopupUIBase panel)
    {
        // The parent is read anew each time, so the panel ends on the highest layer: from 2, with
        // others on 3 and 5, it lands on 5.
        foreach (var other in uiList)
            if (other && other.Node.IsShown && other.Node.Parent is { } layer && layer.Index > panel.Node.Parent!.Index) panel.Node.Attach(layer, keepWorld: false);
    }

    /// <summary>Returns the seconds until they are gone.</summary>
    float MakeRoomFor(PopupUIBase panel, ShowUIType showUIType, bool hideOthers)
    {
        var front = uiList[0];
        float wait = 0;
        // A Unique panel clears the stack whatever the caller asked for.
        switch (panel._uiPriority == UIPriority.Unique ? ShowUIType.RemoveAll : showUIType)
        {
            // A shelf in front is only hidden with the rest, so it can come back later.
            case ShowUIType.RemoveAll when front is { IsShelf: true, isShowUI: true } && !IsSame(front, panel):
                return HideAllAndNotCycle();
            case ShowUIType.RemoveAll:
                return CycleAll();
            case ShowUIType.AddFirst when panel._uiMultiOpenType == UIMultiOpenType.OnlyOne && IsSame(front, panel):
                return Dismiss(front);
            case ShowUIType.RemoveGenerialPopup when front.isGenerialPopup && panel.isGenerialPopup:
                Dismiss(front);
                // No wait: the new popup comes in while the old one is still leaving, and the
                // others stay as they are.
                return 0;
            case ShowUIType.ReplaceSameAndShow when uiList.Find(other => IsSame(other, panel)) is { } same:
                wait = Dismiss(same);
                break;
            case ShowUIType.ReplaceFirst:
                wait = Dismiss(front);
                break;
        }
        // Both run at once, so the longer one counts: 0.3 and 0.2 seconds make a wait of 0.3.
        return hideOthers ? MathF.Max(wait, HideAllAndNotCycle()) : wait;
    }

    static bool IsSame(PopupUIBase one, PopupUIBase other) => one._prefabName != "" && one._prefabName == other._prefabName;

    float Dismiss(PopupUIBase panel)
    {
        // Out of the list first, so that HideAllAndNotCycle no longer meets it.
        uiList.Remove(panel);
        Leave(panel, forGood: true).Forget();
        return panel.HideTweenTime;
    }

    /// <summary>The world is blurred exactly while a panel that wants it is in the stack.</summary>
    void BlurAsWanted()
    {
        bool wanted = uiList.Exists(static panel => panel.useBlur);
        if (wanted == isBlurred) return;

        isBlurred = wanted;
        CameraManager.Instance.Alive()?.SetGaussianBlur(wanted);
    }

    bool isBlurred;
}
