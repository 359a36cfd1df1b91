using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>A rectangle on a panel. Its alpha multiplies into everything below it.</summary>
public class Widget : Drawing
{
    public Vector2 Size { get; set; }
    public Pivot Pivot { get; set; }
    public int Depth { get; set; }
    public float Alpha { get; set; } = 1;
    public int Queue => 3000;                               // its place in the drawing order, in steps of 4
    public Vector2[] WorldCorners => [];                    // bottom left, top left, top right, bottom right

    /// <summary>Holds the four edges at shares of another node's rectangle (null: of the widget around it, else of the screen), moved by offsets.</summary>
    public void Anchor(Node? to, float left = 0, float bottom = 0, float right = 1, float top = 1, Vector4 offsets = default) { }

    /// <summary>Keeps its present place as a distance from a point of the widget around it, else of the screen.</summary>
    public void Anchor(Pivot corner) { }
}
