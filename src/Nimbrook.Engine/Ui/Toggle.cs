namespace Nimbrook.Engine;

/// <summary>A switch. Of those with the same group number under one parent, one is on.</summary>
public sealed class Toggle : Component
{
    public bool Value { get; set; }
    public int Group { get; set; }
    public Action<bool>? Changed { get; set; }
}
