using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Moves what lies below it behind the clip rectangle of its panel: by finger, by wheel and by springs.</summary>
public sealed class ScrollView : Component
{
    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    public bool KeepInside { get; set; } = true;
    public Vector2 Offset { get; set; }                     // 0 to 1 along each axis, from the upper left
    public Box Content => default;                          // the rectangle around everything below, in its own units
    public Action? Stopped { get; set; }
    public void ToStart() { }
    public void GlideTo(Node item, float seconds = 0.3f) { }
    public void GlideTo(Vector2 offset, float seconds = 0.3f) { }
    public void ContentChanged() { }
}
