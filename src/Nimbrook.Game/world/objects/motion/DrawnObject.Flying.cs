namespace Nimbrook;

// Collected things fly to where they are counted. What they bring is in the player's hands before they set off.
public partial class DrawnObject
{
    const float ScreensPerSecond = 1.5f;

    Node? m_uiTarget;
    Action? m_hitUICallback;

    public bool IsDying => MatchState is MatchStateID.Dying or MatchStateID.Death;
    public bool IsFlyingToUI => MatchState == MatchStateID.FlyingToUI;
    public bool IsFlyingToWorld => MatchState == MatchStateID.FlyingToWorld;

    /// <summary>To a widget. Who gives a callback disposes of the object in it; else it ends there.</summary>
    public void TryFlyToUIAtScreenLocation(Node uiTarget, Action? hitUICallback = null)
    {
        if (RefusesToLeave) return;

        (m_uiTarget, m_hitUICallback) = (uiTarget, hitUICallback);
        SetMatchState(MatchStateID.FlyingToUI);
    }

    void Update_FlyingToUI()
    {
        var goal = m_uiTarget ? GuiManager.GetUIParticleWorldSpacePositionOfGUI(m_uiTarget) : DrawnObjectPosition2D;
        var way = goal - DrawnObjectPosition2D;
        float step = ScreensPerSecond * ScreenSizeInWorld * Time.Delta;
        if (way.Length() > step)
        {
            MoveRootPosition(Vector2.Normalize(way) * step);
            return;
        }

        if (m_hitUICallback is { } hit)
        {
            m_hitUICallback = null;
            hit();
        }
        else TrySetToSetToDying(DeathReasonID.ReachedTarget, instakillOverride: true);
    }

    /// <summary>The mean of its width and height.</summary>
    static float ScreenSizeInWorld => Camera.Main.Alive() is { } camera ? camera.HalfHeight * (1 + (float)Screen.Width / Screen.Height) : 0;
}
