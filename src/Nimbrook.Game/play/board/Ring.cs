namespace Nimbrook;

/// <summary>
/// The places on the border of a rectangle of the grid, clockwise from the upper left corner, each once. Searches that widen
/// ring by ring all go this way round.
/// </summary>
public struct Ring(int left, int right, int bottom, int top)
{
    int at = -1;

    public int X { get; private set; }
    public int Y { get; private set; }

    readonly int Count => left == right && bottom == top ? 1 : 2 * (right - left + top - bottom);

    public static Ring Around(int x, int y, int radius) => new(x - radius, x + radius, y - radius, y + radius);

    public bool Next()
    {
        if (++at >= Count) return false;

        int width = right - left, height = top - bottom, step = at;
        if (step < width || width + height == 0) (X, Y) = (left + step, top);
        else if ((step -= width) < height) (X, Y) = (right, top - step);
        else if ((step -= height) < width) (X, Y) = (right - step, bottom);
        else (X, Y) = (left, bottom + step - width);
        return true;
    }
}
