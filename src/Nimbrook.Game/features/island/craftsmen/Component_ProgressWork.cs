namespace Nimbrook;

/// <summary>How long a magic craftsman can still work.</summary>
public sealed class Component_ProgressWork : Component_WorldPopup
{
    public Slider sliderProgress = null!;               // filled by the template
    public Label timeText = null!;

    public static void ShowOver(WorkerObject worker)
    {
        if (IsOpenOver(worker) || Open<Component_ProgressWork>(worker, Consts.WorldUI_RedProgressWork) is not { } popup) return;

        popup.timeText.Text = UIGlobal.GetFormatTime(worker.workingTimeLeft);
        popup.sliderProgress.Value = worker.ShareLeft;
    }
}
