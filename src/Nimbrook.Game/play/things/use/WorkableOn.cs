namespace Nimbrook;

/// <summary>Creatures can work on it, as on a monument.</summary>
public sealed partial class WorkableOn : Component
{
    public float TotalWorkNeededToFinish = 1, WorkProgress;

    public float PercentDone => WorkProgress / TotalWorkNeededToFinish;
    public bool Done => WorkProgress >= TotalWorkNeededToFinish;

    public void Init(float workNeededToFinish) => NotBuilt.Yet("working on things");
    /// <summary>Work of one frame.</summary>
    public void AddWorkProgress(float progress) => NotBuilt.Yet("working on things");
}
