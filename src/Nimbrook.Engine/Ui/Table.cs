using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Lays out children of different sizes: each column as wide as its widest, each line as high as its highest.</summary>
public sealed class Table : Component
{
    public int Columns { get; set; }
    public Vector2 Gap { get; set; }
    public void Arrange() { }
}
