namespace Nimbrook;

public sealed partial class Component_FogArea
{
    public void Tapped()
    {
        if (!m_inCompletionPhase && !isKeyedFog && IDeck.Open == null) Key.Tapped();
    }

    /// <summary>The view goes to its sign, which tells the rest.</summary>
    public void BeFound() => UIManager.Instance.TryShowTipActionWithoutUI(false, () => { if (this) CameraManager.Instance.SetFollowTarget(m_drawnObject, useGlide: true); });

    /// <summary>On the shore the whole mist is its sign, and in the camp all that only waits for a touch.</summary>
    public static void TapAt(Vector2 point)
    {
        if (!Game.InDemonIsland && !Game.InHomeCampArea || !Board.Exists) return;

        var (x, y) = Board.IndexAt(point);
        if (Board.Instance.m_fogMap?.GetFogAreaAt(x, y) is { } area && area && (Game.InDemonIsland || area is { HasEnough: true, Key.IsLocked: false })) area.Tapped();
    }
}
