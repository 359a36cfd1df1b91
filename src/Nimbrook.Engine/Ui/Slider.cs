namespace Nimbrook.Engine;

/// <summary>A value from 0 to 1 that a finger can move, or a bar that only shows it.</summary>
public sealed class Slider : Component
{
    public float Value { get; set; }
    public int Steps { get; set; }                          // 0: any value
    public Action<float>? Changed { get; set; }
}
