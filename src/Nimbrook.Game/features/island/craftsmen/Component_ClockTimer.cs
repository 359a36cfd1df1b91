namespace Nimbrook;

/// <summary>The clock above a thing at which somebody works.</summary>
public sealed partial class Component_ClockTimer : Component
{
    /// <param name="onFree">In the last half minute.</param>
    public void CallOnFree(Action onFree) => NotBuilt.Yet("the clock of a job");
    public void UpdateProgress(string text, bool showFree) => NotBuilt.Yet("the clock of a job");
    public void SetVeryFastEffect() => NotBuilt.Yet("the clock of a job");
    public void RemoveVeryFastEffect() => NotBuilt.Yet("the clock of a job");
}
