namespace Nimbrook;

public partial class RangeF
{
    public float Midpoint => GetValueAtPercentOfRange(0.5f);
    public float ClampF(float f) => f < Min ? Min : f > Max ? Max : f;
    public void ClampMinAt(float clamp) => Min = Math.Max(Min, clamp);

    /// <summary>Percents are fractions here: 0.5 is the middle.</summary>
    public float GetValueAtPercentOfRange(float percent) => Min + (Max - Min) * percent;
    public float GetPercentOfRangeAtValue(float value) => (value - Min) / Span;
}
