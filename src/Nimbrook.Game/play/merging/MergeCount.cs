namespace Nimbrook;

/// <summary>What a merge gives for a number of things: fives count before threes, and a five gives one more.</summary>
public readonly record struct MergeCount(int Outputs, int Bonuses, int GivenBack)
{
    public static MergeCount Of(int inputs)
    {
        int fives = inputs / 5, rest = inputs % 5;
        return new(2 * fives + rest / 3, fives, rest % 3);
    }
}
