namespace Nimbrook;

public sealed partial class Feature
{
    /// <summary>A driftland has gone, and what was kept for its visit goes with it. It is one step with the gifts that were still waiting: change and delete, show nothing.</summary>
    public Action<EventArea>? EventOver;
}
