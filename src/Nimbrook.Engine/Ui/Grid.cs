using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Lays out its shown children: when IsOn is set, even if it was on, when one comes or goes, and when asked.</summary>
public sealed class Grid : Component
{
    public Vector2 Cell { get; set; }
    public int PerLine { get; set; }                        // 0: all in one line
    public bool Columns { get; set; }                       // fills columns instead of lines
    public Pivot From { get; set; }
    public bool Glide { get; set; }
    public void Arrange() { }
}
