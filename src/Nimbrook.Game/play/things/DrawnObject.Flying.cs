namespace Nimbrook;

// Collected things fly to where they are counted. What they bring is in the player's hands before they set off.
public partial class DrawnObject
{
    const float k_FlyToUISpeed_ScreenCoveredPerSecond = 1.5f;
    const float FlyToWorldSpeed = 27;                   // units a second

    Node? m_uiTarget, m_worldTarget;
    Action? m_hitUICallback;

    public bool IsDying => MatchState is MatchStateID.Dying or MatchStateID.Death;
    public bool IsFlyingToUI => MatchState == MatchStateID.FlyingToUI;
    public bool IsFlyingToWorld => MatchState == MatchStateID.FlyingToWorld;

    /// <summary>To a thing or place in the world, where it always ends.</summary>
    public void TryFlyToUIAtWorldLocation(Node worldTarget, Action? hitUICallback = null)
    {
        if (!CanDieFromTimeoutRightNow) return;

        (m_worldTarget, m_hitUICallback) = (worldTarget, hitUICallback);
        SetMatchState(MatchStateID.FlyingToWorld);
    }

    void Update_FlyingToUI()
    {
        var goal = m_uiTarget ? GuiManager.GetUIParticleWorldSpacePositionOfGUI(m_uiTarget) : DrawnObjectPosition2D;
        if (FlyTo(goal, k_FlyToUISpeed_ScreenCoveredPerSecond * ScreenSizeInWorld) && !TellArrival()) EndFlight();
    }

    void Update_FlyingToWorld()
    {
        if (!FlyTo(m_worldTarget ? Globals.Vec2(m_worldTarget.WorldPosition) : DrawnObjectPosition2D, FlyToWorldSpeed)) return;

        TellArrival();
        EndFlight();
    }

    /// <summary>True when the next step would reach it.</summary>
    bool FlyTo(Vector2 goal, float speed)
    {
        var way = goal - DrawnObjectPosition2D;
        float step = speed * Time.Delta;
        if (way.Length() <= step) return true;

        MoveRootPosition(Vector2.Normalize(way) * step);
        return false;
    }

    /// <summary>False when nobody waits for it.</summary>
    bool TellArrival()
    {
        if (m_hitUICallback is not { } hit) return false;

        m_hitUICallback = null;
        hit();
        return true;
    }

    void EndFlight() => TrySetToSetToDying(DeathReasonID.ReachedTarget, instakillOverride: true);

    /// <summary>The mean of its width and height.</summary>
    static float ScreenSizeInWorld => Camera.Main.Alive() is { } camera ? camera.HalfHeight * (1 + (float)Screen.Width / Screen.Height) : 0;
}
