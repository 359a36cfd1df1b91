namespace Nimbrook;

public partial class RangeI
{
    public float Midpoint => Min + ((float)Max - Min) * 0.5f;
    public int GetValueAtPercentOfRange(float percent) => Min + (int)((Max - Min) * percent);
}
