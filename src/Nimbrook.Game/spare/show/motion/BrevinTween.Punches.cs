namespace Nimbrook;

public static partial class BrevinTween
{
    /// <summary>A growth for nodes that do not know how large the thing rests.</summary>
    public static float GetRelativeScaleFactor(DrawnObject drawnObject, float xyGrowth) => (drawnObject.m_restingScale.X + drawnObject.m_restingScale.Y) * 0.5f * xyGrowth;
}
