namespace Nimbrook;

// Each place has its own limits, and the view is found again as it was left.
public sealed partial class CameraManager
{
    const float LeastShareOfCamp = 0.9f, StepToCamp = 0.1f;    // of what the middle shows; of the way there
    const float ZoomOfNewcomer = 7.9f;
    const int MostOfNewcomer = 30;                      // cells
    const float ZoomOfFirstLook = 7.4f;
    const int LeastOfGrown = 200;                       // cells

    static readonly Vector2 towardRim = new(0.4f, -0.6f);

    static bool hasSeenCamp;                            // since the program began

    /// <summary>The player has been here before.</summary>
    public bool IsAsLeft { get; private set; }

    /// <summary>For the place that has just been loaded.</summary>
    public void PrepareForLevel(bool isLocked)
    {
        this.isLocked = isLocked;
        if (State == CameraStateID.JumpToPosition) Jump();
        State = CameraStateID.Idle;
        SetLimits(Board.Instance.m_bounds, Game.InAHomeArea);
        Position2D = Reachable(Position2D);
        if (Game.InHomeCampArea && !isLocked) FindCamp();
        else if (Game.InDemonIsland && IsAsLeft) Position2D = NearCamp(Position2D, Zoom);
    }

    /// <summary>Of the land without mist.</summary>
    public static Vector2 MiddleOfCamp => Board.Instance.AllCells.FindAll(static cell => !cell.Fogged) is { Count: > 0 } open
        ? open.Aggregate(Vector2.Zero, static (sum, cell) => sum + cell.Center) / open.Count : Instance.Position2D;

    /// <summary>
    /// A newcomer sees from afar that it is an island, with its rim, the brook and the sky. Nobody comes home to mist: a small camp lies in
    /// the middle of the picture; in a large one a view that shows little open land moves toward its middle, no farther than needed. Whoever
    /// begins to play sees his grown camp from a little farther off than he left it.
    /// </summary>
    void FindCamp()
    {
        int open = Board.Instance.AllCells.Count(static cell => !cell.Fogged);
        if (!hasSeenCamp && open >= LeastOfGrown) Zoom = MathF.Max(Zoom, ZoomOfFirstLook);
        hasSeenCamp = true;
        if (open <= MostOfNewcomer)
        {
            if (!IsAsLeft) Zoom = ZoomOfNewcomer;
            Position2D = Reachable(MiddleOfCamp + towardRim);
            return;
        }
        Position2D = NearCamp(Position2D, Zoom);
    }

    /// <summary>Back from a place beside the camp, to what was seen before. It may have been that place already.</summary>
    public void ComeHome(Vector2 seenBefore, float zoom) => OfferView(NearCamp(seenBefore, zoom), zoom);

    Vector2 NearCamp(Vector2 left, float zoom)
    {
        Vector2 place = left, middle = Reachable(MiddleOfCamp);
        int most = NumberSeen(middle);
        bool isSmall = most >= LeastShareOfCamp * Board.Instance.AllCells.Count(static cell => !cell.Fogged);
        for (float way = 0; way < 1 && (isSmall || NumberSeen(place) < LeastShareOfCamp * most); way += StepToCamp) place = Vector2.Lerp(left, middle, MathF.Min(1, way + StepToCamp));
        return place;

        int NumberSeen(Vector2 from)
        {
            var half = ScreenSizeInWorldCoords * (zoom / Zoom) / 2;
            return Board.Instance.AllCells.Count(cell => !cell.Fogged && Math.Abs(cell.Center.X - from.X) < half.X && Math.Abs(cell.Center.Y - from.Y) < half.Y);
        }
    }

    public SaveData_Camera GetSaveDataObject() => new() { m_position = Position, m_orthographicSize = Zoom };

    public void InitFromSaveData(SaveData_Camera data)
    {
        Position2D = Globals.Vec2(data.m_position);
        Zoom = data.m_orthographicSize;
        IsAsLeft = true;
    }
}
