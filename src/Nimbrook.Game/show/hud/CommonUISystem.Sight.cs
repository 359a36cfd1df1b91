namespace Nimbrook;

// The sign in the mist tells what comes next. Nothing of the HUD stands before it when the camp comes into view.
public sealed partial class CommonUISystem
{
    // Strips of the screen that belong to the HUD, and half the size of the sign, in units of the interface and of the world.
    const float Left = 390, Right = 250, Top = 110, TopWithOffers = 240, Bottom = 330;
    const float Edge = 30, Track = 170;                  // beside the screen; above a driftland, with its lanterns
    const float TopOfTasks = 204, HeightOfTask = 99;    // of a newcomer, at the left
    const float WidestForSign = 1.75f, Wider = 1.05f;    // than at first; than the step before
    const float MostAside = 1.8f;                       // in the world: the camp stays in the middle of the picture
    internal static readonly Vector2 HalfSign = new(1.25f, 0.9f), ToMiddleOfSign = new(0, 0.6f);

    partial void ShowNextSign(LevelData level)
    {
        if (level.IsOnlyLevel || level.IsEventLevel || CameraManager.Instance.Alive() is not { } camera) return;

        var way = ClearOfHud(camera.Position2D, camera.Zoom) - camera.Position2D;
        camera.Position2D += way * MathF.Min(1, MostAside / MathF.Max(way.Length(), MostAside));
    }

    /// <summary>The first picture of an evening: what comes next and who waits for the player, with nothing before them. On the same day he finds the view nearly as he left it.</summary>
    internal static void LookAtCamp(CameraManager camera)
    {
        if (LocalDB.isNewDay) RemindOfNextSign(camera);
        ClearView.LookFrom(camera, LocalDB.isNewDay ? ClearView.Farthest : MostAside, camera.StartingZoom * WidestForSign);
    }

    /// <summary>Overnight the player has forgotten what he wanted, and where he looked last.</summary>
    static void RemindOfNextSign(CameraManager camera)
    {
        if (Board.Instance.FindMinFirstFogAreaInAHomeArea().Alive()?.m_drawnObject.Position2D is { } next && !camera.Shows(next)) camera.Position2D = (next + CameraManager.MiddleOfCamp) / 2;
    }

    /// <summary>What comes next is seen beside the camp, if a little more of the view is enough for that.</summary>
    internal static float ZoomToNextSign(Vector2 view, float zoom)
    {
        if (CameraManager.Instance.Alive() is not { } camera || Board.Instance.FindMinFirstFogAreaInAHomeArea().Alive()?.m_drawnObject is not { } next) return zoom;

        var way = Vector2.Abs(next.Position2D + ToMiddleOfSign - view);
        for (float wider = zoom; wider <= camera.StartingZoom * WidestForSign; wider *= Wider)
            if (way.X <= camera.ScreenSizeInWorldCoords.X / camera.Zoom * wider / 2 && way.Y <= wider && Vector2.Distance(ClearOfHud(view, wider), view) <= MostAside) return wider;
        return zoom;
    }

    /// <summary>On the Far Shore horns lift it.</summary>
    internal static Component_FogArea? NextMist => Board.Instance.FindMinFirstFogAreaInAHomeArea().Alive()
        ?? Board.Instance.m_fogMap?.FogAreas.Values.Where(static area => area is { IsAnyPremiumType: false, m_inCompletionPhase: false }).MinBy(static area => area.m_fogGroup);

    /// <summary>The nearest view in which the sign is not covered: it stands beside the tasks or, when they are few, below them. A view that does not reach it stays.</summary>
    public static Vector2 ClearOfHud(Vector2 view, float zoom)
    {
        if (Game.InAnEventArea) return ClearView.Near(view, zoom);
        if (NextMist is not { } next || UIManager.Instance.Alive() is not { } screen) return view;

        float world = 2 * zoom / screen.PanelHeight;            // of a unit of the interface
        var half = new Vector2(screen.PanelWidth, screen.PanelHeight) / 2 * world;

        float top = Instance.mainPanel is { HasOffers: true } ? TopWithOffers : Top;
        var beside = Clear(Left, top, Right, Bottom);
        if (Instance.mainPanel.Alive()?.GoalContainer_Tutor.Alive() is not { Count: > 0 and var tasks } || GoalManager.StarGoals.Count > 0) return beside;

        return Nearer(beside, Clear(Edge, MathF.Max(top, TopOfTasks + tasks * HeightOfTask), Right, Bottom));

        Vector2 Nearer(Vector2 one, Vector2 other) => Vector2.Distance(other, view) < Vector2.Distance(one, view) ? other : one;
        Vector2 Clear(float left, float top, float right, float bottom) => Uncovered(view, next.m_drawnObject.Position2D + ToMiddleOfSign, half, new(left * world, bottom * world), new(right * world, top * world));
    }

    /// <summary>On a driftland without mist: the middle of the land lies in the middle of what the track of lanterns leaves free.</summary>
    public static Vector2 BelowTrack(Vector2 view, float zoom) => UIManager.Instance.Alive() is { } screen ? view + new Vector2(0, Track * zoom / screen.PanelHeight) : view;

    internal static Vector2 Uncovered(Vector2 view, Vector2 sign, Vector2 half, Vector2 lower, Vector2 upper)
    {
        var at = sign - view;
        if (MathF.Abs(at.X) > half.X + HalfSign.X || MathF.Abs(at.Y) > half.Y + HalfSign.Y) return view;

        return sign - Vector2.Clamp(at, lower - half + HalfSign, half - upper - HalfSign);
    }
}
