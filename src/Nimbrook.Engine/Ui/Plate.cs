using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>A rectangle in one colour.</summary>
public sealed class Plate : Widget
{
    /// <summary>Covers the whole screen, and catches all taps beside what lies on it.</summary>
    public static void OverAll(Node panel, Color color)
    {
        var curtain = new Node("Curtain", panel).Add<Plate>();
        (curtain.Size, curtain.Color) = (new Vector2(UiRoot.DesignWidth, UiRoot.DesignHeight) * 2, color);
        curtain.Node.On();
    }

    internal override void Build(QuadList quads) => quads.Add(-Size.X / 2, -Size.Y / 2, Size.X / 2, Size.Y / 2, Color.White);
}
