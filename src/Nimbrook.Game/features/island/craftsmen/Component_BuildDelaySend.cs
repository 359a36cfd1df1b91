namespace Nimbrook;

/// <summary>Over a thing that waits: sends a craftsman or, when all are busy, a magic one.</summary>
public sealed class Component_BuildDelaySend : Component_WorldPopup
{
    public const string Template = "Prefabs/Vexa/DemonIslandUI/WorldUI_BuildDelayModal";

    const float LowerPerTile = -0.6f;                   // above what is tall it would leave the screen

    public Node sendRedButton = null!;                  // filled by the template
    public Label timeLabel = null!;

    Action? send;

    public static void ShowOver(Workplace place, Action send)
    {
        if (IsOpenOver(place) || Open<Component_BuildDelaySend>(place, Template, LowerPerTile * (place.Definition!.HeightInTiles - 1)) is not { } popup) return;

        popup.send = send;
        popup.timeLabel.Text = UIGlobal.GetFormatTime(place.GetDelay());
        popup.sendRedButton.IsOn = UIHelper.IsCanUseBoostWR;
        if (!UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_DemonIsland_Build)) return;

        place.Deselect();
        popup.TryAddArrow();
    }

    public void Clicked()
    {
        if (UI_TutorManager.Instance.IsTutoring(TutorStep.Tip_DemonIsland_Build)) QmAnalyticsHelper.FirebaseTrackEvent("demonisland_step6_build_stormport3");
        if (BindObject) send?.Invoke();
        Leave();
    }

    /// <summary>The nearest one to the middle of the screen.</summary>
    public void ClickedRedMan()
    {
        if (!BindObject || UIHelper.FindDrawnObjectByCondition(static one => one is WorkerObject { IsCanWorker: true }) is not WorkerObject helper) return;

        helper.SendWorkerToBuild((Workplace)BindObject);
        Leave();
    }
}
