namespace Nimbrook;

/// <summary>Asks whether a craftsman is to be sent to a thing, and says how long he will be there.</summary>
public sealed partial class Component_BuildDelaySend : Component
{
    /// <summary>Null when it cannot be shown. The caller forgets it when it has gone.</summary>
    public static Component_BuildDelaySend? Open(DrawnObject at, int seconds, float verticalOffset, Action send) => NotBuilt.Yet<Component_BuildDelaySend?>("sending a craftsman", null);

    /// <summary>The hand of a lesson.</summary>
    public void TryAddArrow() => NotBuilt.Yet("sending a craftsman");
}
