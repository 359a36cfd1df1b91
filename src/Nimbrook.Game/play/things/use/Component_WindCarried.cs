namespace Nimbrook;

/// <summary>Blows over the board from the left, and away.</summary>
public sealed class Component_WindCarried : Component
{
    const float BeyondBoard = 0.1f;                     // of its width
    const float LowestAtHome = 5, HighestAtHome = 8.5f;
    const float HalfHeight = 0.6f;                      // of a bubble
    const float Edge = 0.01f, Cards = 0.3f;             // of the screen, from the left: between them it comes into view
    const int Tries = 12;

    static readonly Vector2 k_WindDirection = new(1, 0);

    // Where it begins, as shares of the screen.
    static readonly RangeF fromLeft = new(-0.3f, -0.1f), fromTop = new(0.25f, 0.55f), lower = new(0.55f, 0.75f);

    public float m_speed;

    DrawnObject m_drawnObject = null!;

    public void Init(float speed) => m_speed = speed;

    protected override void OnCreated()
    {
        m_drawnObject = Node.Get<DrawnObject>()!;
        m_drawnObject.IsPassing = true;
        var start = Camera.Main!.ToWorld(new(fromLeft.Random() * Screen.Width, (1 - FreeHeight()) * Screen.Height));
        var land = Board.Instance.m_bounds;
        float y = start.Y;
        if (Game.InAHomeArea && y < land.Min.Y) y = land.Min.Y + Globals.Random(LowestAtHome, HighestAtHome);
        if (Game.InAHomeArea && y > land.Max.Y) y = land.Max.Y - Globals.Random(LowestAtHome, HighestAtHome);
        m_drawnObject.SetRootPosition(start.X, y);
    }

    /// <summary>Where it passes behind no card on its way into the picture.</summary>
    static float FreeHeight()
    {
        float height = 0;
        for (int i = 0; i < Tries && (i == 0 || !IsFree(height)); i++) height = (i < Tries / 2 ? fromTop : lower).Random();
        return height;
    }

    static bool IsFree(float height)
    {
        Vector2 Place(float x) => Globals.Vec2(Camera.Main!.ToWorld(new(x * Screen.Width, (1 - height) * Screen.Height)));
        return FreeView.Shows(Place(Edge) - new Vector2(0, HalfHeight), Place(Cards) + new Vector2(0, HalfHeight));
    }

    /// <summary>Beside a small islet there is much sky: nothing vanishes in it before the player's eyes.</summary>
    bool IsSeen => m_drawnObject.X < Camera.Main!.ToWorld(new(Screen.Width, 0)).X + HalfHeight;

    protected override void OnFrame()
    {
        if (Game.IsSimulationPaused() || UI_TutorManager.Instance.IsTutoring()) return;
        if (m_drawnObject.Idle) m_drawnObject.MoveRootPositionAtSpeedInDirection(k_WindDirection, m_speed);

        var land = Board.Instance.m_bounds;
        if (m_drawnObject.X > land.Max.X + (land.Max.X - land.Min.X) * BeyondBoard && !IsSeen) m_drawnObject.DestroyDrawnObject(m_drawnObject.m_deathReason);
    }
}
