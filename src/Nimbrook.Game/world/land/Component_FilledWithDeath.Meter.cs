namespace Nimbrook;

// How much healing the land still needs.
public sealed partial class Component_FilledWithDeath
{
    public void TryShowMeter() => NotBuilt.Yet("dead land");

    /// <summary>What is shown goes after some seconds.</summary>
    public void StartMeterTimeout(float seconds) => NotBuilt.Yet("dead land");
}
