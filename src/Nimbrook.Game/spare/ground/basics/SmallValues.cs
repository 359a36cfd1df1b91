namespace Nimbrook;

/// <summary>A place on the grid.</summary>
public sealed class IntCoordinate2D(int x, int y)
{
    public int X = x, Y = y;
}

/// <summary>How far the ends of a range may go.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class MinMaxRangeAttribute(float minLimit, float maxLimit) : Attribute
{
    public readonly float minLimit = minLimit, maxLimit = maxLimit;
}

/// <summary>A reward of a gift, and how many of it. Without a name it is none.</summary>
public record struct GiftReward(string name, int num);
