using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>An upright box.</summary>
public readonly record struct Box(Vector3 Center, Vector3 Size)
{
    public Vector3 Min => Center - Size / 2;
    public Vector3 Max => Center + Size / 2;

    public static Box Between(Vector3 min, Vector3 max) => new((min + max) / 2, max - min);

    public bool Contains(Vector3 p)
    {
        var off = Vector3.Abs(p - Center) * 2;
        return off.X <= Size.X && off.Y <= Size.Y && off.Z <= Size.Z;
    }

    /// <summary>The smallest box around both.</summary>
    public Box With(Box other) => Between(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));
}
