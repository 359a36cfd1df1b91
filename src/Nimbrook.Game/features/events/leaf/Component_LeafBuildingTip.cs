namespace Nimbrook;

/// <summary>Over a building of the leaf season: a mark while it waits, the question whether to begin, then the time that is left.</summary>
public sealed class Component_LeafBuildingTip : Component
{
    const int SecondsTooFewToHurry = 3;

    // filled by the template
    public Node ActivateTip = null!, buildConfirmObj = null!, buildingObj = null!, watchVideoBtn = null!, freeCompleteBtn = null!;
    public Label buildingTimeTxt = null!, buildingProgressTxt = null!;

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
        buildingObj.IsOn = leafConstructible.State == LeafBuildState.Building;
        Node.IsOn = !leafConstructible.Done;
    }

    /// <summary>The building, or the bubble itself.</summary>
    public void Tapped()
    {
        if (leafConstructible.needActivate) buildConfirmObj.IsOn = true;
        else if (leafConstructible.constructRemainsSeconds > SecondsTooFewToHurry) UIManager.Instance.OpenUIPanel(Consts.UIPanel_MapleLeaf_BuildTips, afferentData: new UIPanelData_LeafBuild(leafConstructible));
    }

    public void OnStartBuilding()
    {
        buildConfirmObj.IsOn = false;
        if (leafConstructible.needActivate) Monster.TrySendDragonToInteractWithTarget_FromDoubleTap(leafConstructible.leafActivityObj).Forget();
    }

    public void OnFreeBuildCompleted()
    {
        if (leafConstructible.IsFree) leafConstructible.BuildingComplete();
    }

    public void OnWatchVideoReduceTime() => leafConstructible.OnWatchVideo();

    protected override void OnFrame()
    {
        if (!leafConstructible) return;

        ActivateTip.IsOn = leafConstructible.needActivate && !buildConfirmObj.IsOn;
        int seconds = leafConstructible.constructRemainsSeconds;
        if (seconds == lastSeconds) return;

        lastSeconds = seconds;
        buildingTimeTxt.Text = buildingProgressTxt.Text = UIGlobal.GetFormatTime(seconds);
        watchVideoBtn.IsOn = leafConstructible.HasVideo;
        freeCompleteBtn.IsOn = leafConstructible.IsFree;
    }
}
