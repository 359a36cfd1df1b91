namespace Nimbrook;

public sealed partial class GoalManager
{
    /// <summary>The camp's total is another one: goals about it, and what the next mist needs, follow.</summary>
    public void DragonPowerChanged() => NotBuilt.Yet("goals about the camp's power");
}
