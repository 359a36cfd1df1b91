namespace Nimbrook;

/// <summary>From one whole number to another. Random draws both ends, Contains leaves out the upper one.</summary>
public sealed class RangeI(int min, int max)
{
    public int Min = min, Max = max;

    public RangeI() : this(0, 0) { }

    public float Midpoint => Min + ((float)Max - Min) * 0.5f;

    public int Random() => Globals.RandomInt(Min, Max);
    public bool Contains(int val) => Min <= val && val < Max;
    public int GetValueAtPercentOfRange(float percent) => Min + (int)((Max - Min) * percent);

    public override string ToString() => $"RangeI: [{Min}, {Max}]";
    public string ToReadableString() => Min == Max ? $"{Min}" : $"{Min}~{Max}";
}
