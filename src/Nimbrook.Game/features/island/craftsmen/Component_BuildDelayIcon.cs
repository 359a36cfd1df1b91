namespace Nimbrook;

/// <summary>Over a thing that waits for a craftsman.</summary>
public sealed partial class Component_BuildDelayIcon : Component
{
    public void Show() => Node.IsOn = true;
    public void UnShow() => Node.IsOn = false;

    /// <summary>Somebody is free now, or no longer: all of them look again.</summary>
    public static void SetDirty() => NotBuilt.Yet("who waits for a craftsman");
}
