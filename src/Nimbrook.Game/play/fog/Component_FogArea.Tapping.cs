namespace Nimbrook;

public sealed partial class Component_FogArea
{
    public void Tapped()
    {
        if (!m_inCompletionPhase && !isKeyedFog && IDeck.Open == null) Key.Tapped();
    }

    /// <summary>The view goes to its sign, which tells the rest.</summary>
    public void BeFound() => UIManager.Instance.TryShowTipActionWithoutUI(false, () => { if (this) CameraManager.Instance.SetFollowTarget(m_drawnObject, useGlide: true); });

    /// <summary>On the shore the whole mist is its sign, as are clouds that have none, and in the camp that over rich land and all that only waits for a touch.</summary>
    public static void TapAt(Vector2 point)
    {
        if (!Board.Exists) return;

        var (x, y) = Board.IndexAt(point);
        if (Board.Instance.m_fogMap?.GetFogAreaAt(x, y).Alive() is not { } area) return;

        if (area.m_drawnObject.Definition?.PrefabName == PrefabDB.kPrefabName_FogArea_CloudDungeon_BeautyEvent) area.m_drawnObject.Tapped();
        else if (Game.InDemonIsland || Game.InHomeCampArea && area is { IsAnyPremiumType: true } or { HasEnough: true, Key.IsLocked: false }) area.Tapped();
    }
}
