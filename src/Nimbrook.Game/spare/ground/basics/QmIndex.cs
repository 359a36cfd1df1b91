namespace CorvaneGames.Nimbrook;

/// <summary>The place of a cell in a grid.</summary>
public readonly record struct QmIndex(int x, int y)
{
    public static QmIndex zero => default;

    public static QmIndex operator +(QmIndex one, QmIndex other) => new(one.x + other.x, one.y + other.y);
    public static QmIndex operator -(QmIndex one, QmIndex other) => new(one.x - other.x, one.y - other.y);

    public Vector2 ToVector2() => new(x, y);
    public override int GetHashCode() => x * 397 ^ y;
    public override string ToString() => $"({x}, {y})";

    /// <summary>Row by row, without the last row and column.</summary>
    public static void Enumerate(QmIndex from, QmIndex to, Action<QmIndex> fn)
    {
        for (int y = from.y; y < to.y; y++)
            for (int x = from.x; x < to.x; x++) fn(new(x, y));
    }
}
