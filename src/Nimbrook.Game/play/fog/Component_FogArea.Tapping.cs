namespace Nimbrook;

public sealed partial class Component_FogArea
{
    public void Tapped()
    {
        if (!m_inCompletionPhase && !isKeyedFog && IDeck.Open == null) Key.Tapped();
    }

    /// <summary>On the shore the whole mist is its sign.</summary>
    public static void TapAt(Vector2 point)
    {
        if (!Game.InDemonIsland || !Board.Exists) return;

        var (x, y) = Board.IndexAt(point);
        Board.Instance.m_fogMap?.GetFogAreaAt(x, y).Alive()?.Tapped();
    }
}
