namespace Nimbrook;

public sealed partial class UI_TutorManager
{
    /// <summary>Darkens the land but for a hole with four corners, lifts the things above the dark and lets the hand show what to do.</summary>
    public Task ShowWorldMask(Vector2[] poly, List<DrawnObject>? targets, bool digHoleMask) => NotBuilt.Yet("tutorials", Task.CompletedTask);

    public void HideWorldMask() => NotBuilt.Yet("tutorials");
}
