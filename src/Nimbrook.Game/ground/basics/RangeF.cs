/*
 * A pair of float bounds that can be changed, drawn from, tested against, and turned into a save
 * record and back.
 */
namespace Nimbrook;

/// <summary>From one number to another, both included.</summary>
public partial class RangeF(float min, float max)
{
    public float Min = min, Max = max;

    public RangeF() : this(0, 0) { }
    public RangeF(SaveData_RangeF data) : this(data.m_min, data.m_max) { }

    /// <summary>
    /// Nothing keeps Min below Max, so the distance is made positive: 5 to 2 gives 3.
    /// </summary>
    public float Span => Math.Abs(Max - Min);

    public float Random() => Globals.Random(Min, Max);
    public bool Contains(float f) => Min <= f && f <= Max;

    public SaveData_RangeF GetSaveDataObject() => new() { m_min = Min, m_max = Max };
    public override string ToString() => $"RangeF: ({Min}, {Max})";
}
