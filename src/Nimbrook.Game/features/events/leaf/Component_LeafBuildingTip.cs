namespace Nimbrook;

/// <summary>Over a building of the leaf season: a mark over one of those that wait, the question whether to begin, then the time that is left.</summary>
public sealed class Component_LeafBuildingTip : Component
{
    const int SecondsTooFewToHurry = 3;

    // filled by the template
    public Node ActivateTip = null!, buildConfirmObj = null!, buildingObj = null!, watchVideoBtn = null!, freeCompleteBtn = null!;
    public Label buildingTimeTxt = null!, buildingProgressTxt = null!;

    static Component_LeafBuildingTip? asking;           // no mark covers it

    Component_LeafConstructible leafConstructible = null!;
    int lastSeconds = -1;

    public static Component_LeafBuildingTip? ShowOver(Component_LeafConstructible site)
    {
        if (StaysOverThing.Make(Consts.MapleLeaf_ActivityBuild_Popup, site.leafActivityObj).Alive()?.Get<Component_LeafBuildingTip>() is not { } tip) return null;

        tip.leafConstructible = site;
        tip.UpdateState();
        return tip;
    }

    public void UpdateState()
    {
        lastSeconds = -1;
        buildConfirmObj.IsOn = false;
        Node.IsOn = !leafConstructible.Done;
    }

    /// <summary>The building, or the bubble itself.</summary>
    public void Tapped()
    {
        if (leafConstructible.needActivate) (asking = this).buildConfirmObj.IsOn = true;
        else if (leafConstructible.constructRemainsSeconds > SecondsTooFewToHurry) UIManager.Instance.OpenUIPanel(Consts.UIPanel_MapleLeaf_BuildTips, afferentData: new UIPanelData_LeafBuild(leafConstructible));
    }

    public void OnStartBuilding()
    {
        buildConfirmObj.IsOn = false;
        if (leafConstructible.needActivate) Monster.TrySendDragonToInteractWithTarget_FromDoubleTap(leafConstructible.leafActivityObj).Forget();
    }

    public void OnFreeBuildCompleted()
    {
        if (leafConstructible.IsFree) leafConstructible.CompleteWithAlike();
    }

    public void OnWatchVideoReduceTime() => leafConstructible.OnWatchVideo();

    protected override void OnFrame()
    {
        if (!leafConstructible) return;

        ActivateTip.IsOn = leafConstructible is { needActivate: true, Calls: true } && asking.Alive() is not { buildConfirmObj.IsOn: true };
        int seconds = leafConstructible.constructRemainsSeconds;
        if (seconds == lastSeconds) return;

        lastSeconds = seconds;
        buildingObj.IsOn = leafConstructible is { State: LeafBuildState.Building, HasClock: true };
        buildingTimeTxt.Text = buildingProgressTxt.Text = UIGlobal.GetFormatTime(seconds);
        watchVideoBtn.IsOn = leafConstructible.HasVideo;
        freeCompleteBtn.IsOn = leafConstructible.IsFree;
    }
}
