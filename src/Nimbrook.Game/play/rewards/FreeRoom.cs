namespace Nimbrook;

/// <summary>Finds room for what lies off the grid. Balls are larger than a cell and never hide anything; creatures don't hide each other.</summary>
static class FreeRoom
{
    public const float BallSize = 1.9f;                     // units; also while it still grows
    const float Step = 0.4f, GoldenAngle = 2.4f;
    const float BetweenBeings = 1.5f;
    const int PlacesForBeing = 100;
    const int Places = 600;                                 // up to ten units away
    const int PlacesAmongOthers = 60;                       // up to three units away
    const int PlacesOnLand = 300;                           // those nearer by are looked at first, for living land only

    /// <summary>Over a free cell nearby, beside those who stand there or are on their way.</summary>
    public static Vector2 ForBeing(Being being)
    {
        var others = DrawnObject.GetAllDrawnObjects().FindAll(other => other != being && other is Being).ConvertAll(static other => other.Destination);
        var wanted = Board.Instance.GetEmptyWorldPointNear(being.Position2D, -1, CellProximitySearchTypeID.PreferCloser, allowDeadCells: false);
        for (int i = 0; i < PlacesForBeing; i++)
            if (PlaceAround(wanted, i) is var place && IsOnLand(place) && !others.Exists(other => Vector2.Distance(other, place) < BetweenBeings)) return place;
        return wanted;
    }

    /// <summary>
    /// Where a ball can stand: on living land if there is room nearby, else over mist or sky, but not out of the player's sight when it
    /// comes from something before his eyes. Where all is full it hides as little as it can.
    /// </summary>
    public static Vector2 Near(Vector2 wanted, DrawnObject ball, float size = BallSize)
    {
        var others = DrawnObject.GetAllDrawnObjects().FindAll(other => other != ball && other is not Being && !other.InFog).ConvertAll(PictureOf);
        bool mustBeSeen = IsSeen(wanted, 0);
        for (int i = 0; i < PlacesOnLand; i++)
            if (PlaceAround(wanted, i) is var place && IsOnLand(place) && IsFree(place)) return place;
        for (int i = 0; i < Places; i++)
            if (PlaceAround(wanted, i) is var place && Board.Instance.GetCell(place.X, place.Y) is not { Fogged: false, Dead: true } && IsFree(place)) return place;
        return Enumerable.Range(0, PlacesAmongOthers)
            .Select(i => PlaceAround(wanted, i))
            .Where(place => IsOnLand(place) && (!mustBeSeen || IsSeen(place, size)))
            .DefaultIfEmpty(wanted)
            .MinBy(place => others.Sum(other => Hidden(other, place)));

        bool IsFree(Vector2 place) => (!mustBeSeen || IsSeen(place, size)) && !others.Exists(other => Hidden(other, place) > 0);

        float Hidden((Vector2 Middle, Vector2 Size) other, Vector2 place)
        {
            var common = (other.Size + new Vector2(size)) / 2 - Vector2.Abs(other.Middle - place - new Vector2(0, size / 2));
            return MathF.Max(0, common.X) * MathF.Max(0, common.Y);
        }
    }

    static bool IsOnLand(Vector2 place) => Board.Instance.GetCell(place.X, place.Y) is { Fogged: false, Dead: false };

    /// <summary>The whole ball that stands there, and not behind the buttons and counters at the edges either.</summary>
    internal static bool IsSeen(Vector2 place, float size = BallSize) => FreeView.Shows(place - new Vector2(size / 2, 0), place + new Vector2(size / 2, size));

    /// <summary>The first place on the way to the middle of the screen where a whole ball is seen.</summary>
    internal static Vector2 TowardsMiddle(Vector2 from)
    {
        var middle = Globals.Vec2(CameraManager.ScreenCenterWorldCoords);
        for (var at = from; Vector2.Distance(at, middle) > Step; at += Vector2.Normalize(middle - at) * Step)
            if (IsSeen(at)) return at;
        return middle;
    }

    static Vector2 PlaceAround(Vector2 middle, int number)
    {
        var (sin, cos) = MathF.SinCos(number * GoldenAngle);
        return middle + new Vector2(cos, sin) * Step * MathF.Sqrt(number);
    }

    static (Vector2 Middle, Vector2 Size) PictureOf(DrawnObject thing) => thing.ShipData != null
        ? (thing.Position2D + new Vector2(0, BallSize / 2), new(BallSize))
        : (Globals.Vec2(thing.DrawnCenter) + new Vector2(0, thing.HeightOfSign / 2), new(thing.Width, thing.Height + thing.HeightOfSign));
}
