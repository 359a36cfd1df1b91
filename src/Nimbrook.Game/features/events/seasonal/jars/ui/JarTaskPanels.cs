using MyGame.Task;

namespace Nimbrook;

/// <summary>What Lantern Night asks for.</summary>
public sealed class UIPanel_HalloweenTask2024 : TaskDaysPanel
{
    protected internal override TaskDays Manager => Halloween2024Manager.Instance;
}

/// <summary>What the Harvest Feast asks for.</summary>
public sealed class UIPanel_ThanksgivingTask2024 : TaskDaysPanel
{
    protected internal override TaskDays Manager => Thanksgiving2024Manager.Instance;
}
