namespace Nimbrook;

/// <summary>Finds room for what lies off the grid. Balls are larger than a cell and never hide anything; creatures don't hide each other.</summary>
static class FreeRoom
{
    public const float BallSize = 1.9f;                     // units; also while it still grows
    const float Step = 0.4f, GoldenAngle = 2.4f;
    const float BetweenBeings = 1.5f;
    const int PlacesForBeing = 100;
    const int Places = 600;                                 // up to ten units away
    const int PlacesOnLand = 300;                           // those nearer by are looked at first, for living land only

    /// <summary>Over a free cell nearby, beside those who stand there or are on their way.</summary>
    public static Vector2 ForBeing(Being being)
    {
        var others = DrawnObject.GetAllDrawnObjects().FindAll(other => other != being && other is Being).ConvertAll(static other => other.Destination);
        var wanted = Board.Instance.GetEmptyWorldPointNear(being.Position2D, -1, CellProximitySearchTypeID.PreferCloser, allowDeadCells: false);
        for (int i = 0; i < PlacesForBeing; i++)
            if (PlaceAround(wanted, i) is var place && Board.Instance.GetCell(place.X, place.Y) is { Fogged: false, Dead: false } && !others.Exists(other => Vector2.Distance(other, place) < BetweenBeings)) return place;
        return wanted;
    }

    /// <summary>Where a ball can stand: on living land if there is room nearby, else over mist or sky. The wanted place when everything is full.</summary>
    public static Vector2 Near(Vector2 wanted, DrawnObject ball, float size = BallSize)
    {
        var others = DrawnObject.GetAllDrawnObjects().FindAll(other => other != ball && other is not Being && !other.InFog).ConvertAll(PictureOf);
        for (int i = 0; i < PlacesOnLand; i++)
            if (PlaceAround(wanted, i) is var place && Board.Instance.GetCell(place.X, place.Y) is { Fogged: false, Dead: false } && IsFree(place)) return place;
        for (int i = 0; i < Places; i++)
            if (PlaceAround(wanted, i) is var place && Board.Instance.GetCell(place.X, place.Y) is not { Fogged: false, Dead: true } && IsFree(place)) return place;
        return wanted;

        bool IsFree(Vector2 place)
        {
            var middle = place + new Vector2(0, size / 2);
            return !others.Exists(other => MathF.Abs(other.Middle.X - middle.X) * 2 < other.Size.X + size && MathF.Abs(other.Middle.Y - middle.Y) * 2 < other.Size.Y + size);
        }
    }

    static Vector2 PlaceAround(Vector2 middle, int number)
    {
        var (sin, cos) = MathF.SinCos(number * GoldenAngle);
        return middle + new Vector2(cos, sin) * Step * MathF.Sqrt(number);
    }

    static (Vector2 Middle, Vector2 Size) PictureOf(DrawnObject thing) => thing.ShipData != null
        ? (thing.Position2D + new Vector2(0, BallSize / 2), new(BallSize))
        : (Globals.Vec2(thing.DrawnCenter), new(thing.Width, thing.Height));
}
