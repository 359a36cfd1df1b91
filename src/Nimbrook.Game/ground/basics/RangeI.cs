namespace Nimbrook;

/// <summary>From one whole number to another. Random draws both ends, Contains leaves out the upper one.</summary>
public sealed partial class RangeI(int min, int max)
{
    public int Min = min, Max = max;

    public RangeI() : this(0, 0) { }

    public int Random() => Globals.RandomInt(Min, Max);
    public bool Contains(int val) => Min <= val && val < Max;

    public override string ToString() => $"RangeI: [{Min}, {Max}]";
    public string ToReadableString() => Min == Max ? $"{Min}" : $"{Min}~{Max}";
}
