namespace Nimbrook;

/// <summary>Over a thing that waits: sends a craftsman or, when all are busy, a magic one.</summary>
public sealed class Component_BuildDelaySend : Component_WorldPopup
{
    public const string Template = "Prefabs/Vexa/DemonIslandUI/WorldUI_BuildDelayModal";

    public Node sendRedButton = null!;                  // filled by the template
    public Label timeLabel = null!;

    Action? send;

    public static void ShowOver(Workplace place, Action send)
    {
        if (IsOpenOver(place) || Open<Component_BuildDelaySend>(place, Template) is not { } popup) return;

        popup.send = send;
        popup.timeLabel.Text = UIGlobal.GetFormatCountDownTime(place.GetDelay());
        popup.sendRedButton.IsOn = UIHelper.IsCanUseBoostWR;
    }

    public void Clicked()
    {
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
