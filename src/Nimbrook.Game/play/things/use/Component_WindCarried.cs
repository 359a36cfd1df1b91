namespace Nimbrook;

/// <summary>Blows over the board from the left, and away.</summary>
public sealed class Component_WindCarried : Component
{
    const float BeyondBoard = 0.1f;                     // of its width
    const float LowestAtHome = 5, HighestAtHome = 8.5f;

    static readonly Vector2 k_WindDirection = new(1, 0);

    // Where it begins, as shares of the screen.
    static readonly RangeF fromLeft = new(-0.3f, -0.1f), fromBottom = new(0.25f, 0.55f);

    public float m_speed;

    DrawnObject m_drawnObject = null!;

    public void Init(float speed) => m_speed = speed;

    protected override void OnCreated()
    {
        m_drawnObject = Node.Get<DrawnObject>()!;
        m_drawnObject.IsPassing = true;
        var start = Camera.Main!.ToWorld(new(fromLeft.Random() * Screen.Width, (1 - fromBottom.Random()) * Screen.Height));
        var land = Board.Instance.m_bounds;
        float y = start.Y;
        if (Game.InAHomeArea && y < land.Min.Y) y = land.Min.Y + Globals.Random(LowestAtHome, HighestAtHome);
        if (Game.InAHomeArea && y > land.Max.Y) y = land.Max.Y - Globals.Random(LowestAtHome, HighestAtHome);
        m_drawnObject.SetRootPosition(start.X, y);
    }

    protected override void OnFrame()
    {
        if (Game.IsSimulationPaused() || UI_TutorManager.Instance.IsTutoring()) return;
        if (m_drawnObject.Idle) m_drawnObject.MoveRootPositionAtSpeedInDirection(k_WindDirection, m_speed);

        var land = Board.Instance.m_bounds;
        if (m_drawnObject.X > land.Max.X + (land.Max.X - land.Min.X) * BeyondBoard) m_drawnObject.DestroyDrawnObject(m_drawnObject.m_deathReason);
    }
}
