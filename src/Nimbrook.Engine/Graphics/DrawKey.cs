namespace Nimbrook.Engine;

/// <summary>A place in the drawing order: layer, order, queue, then depth, where a smaller z is nearer and drawn later.</summary>
readonly struct DrawKey(Layer layer, int order, int queue, float z) : IEquatable<DrawKey>
{
    const int Reach = 1 << 27;                         // orders and queues beyond it count as it

    readonly ulong first = (ulong)layer << 56 | (ulong)(Math.Clamp(order, -Reach, Reach - 1) + Reach) << 28 | (uint)(Math.Clamp(queue, -Reach, Reach - 1) + Reach);
    readonly uint depth = ~Rising(z);

    public int CompareTo(in DrawKey other) => first != other.first ? first.CompareTo(other.first) : depth.CompareTo(other.depth);
    public bool Equals(DrawKey other) => first == other.first && depth == other.depth;

    /// <summary>A whole number that grows with the float, also below zero.</summary>
    static uint Rising(float value)
    {
        uint bits = BitConverter.SingleToUInt32Bits(value + 0f);   // + 0 makes one zero of the two
        return (bits & 0x80000000) != 0 ? ~bits : bits | 0x80000000;
    }
}
