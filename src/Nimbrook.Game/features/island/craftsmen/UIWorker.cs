namespace Nimbrook;

/// <summary>How many craftsmen are free, beside the board.</summary>
public sealed partial class UIWorker : Component
{
    public void RefreshWorkerCount() => NotBuilt.Yet("the counter of craftsmen");
}
