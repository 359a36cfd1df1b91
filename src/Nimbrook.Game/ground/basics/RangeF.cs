namespace Nimbrook;

/// <summary>From one number to another, both included.</summary>
public class RangeF(float min, float max)
{
    public float Min = min, Max = max;

    public RangeF() : this(0, 0) { }
    public RangeF(SaveData_RangeF data) : this(data.m_min, data.m_max) { }

    public float Span => Math.Abs(Max - Min);
    public float Midpoint => GetValueAtPercentOfRange(0.5f);

    public float Random() => Globals.Random(Min, Max);
    public bool Contains(float f) => Min <= f && f <= Max;
    public float ClampF(float f) => f < Min ? Min : f > Max ? Max : f;
    public void ClampMinAt(float clamp) => Min = Math.Max(Min, clamp);

    /// <summary>Percents are fractions here: 0.5 is the middle.</summary>
    public float GetValueAtPercentOfRange(float percent) => Min + (Max - Min) * percent;
    public float GetPercentOfRangeAtValue(float value) => (value - Min) / Span;

    public SaveData_RangeF GetSaveDataObject() => new() { m_min = Min, m_max = Max };
    public override string ToString() => $"RangeF: ({Min}, {Max})";
}
