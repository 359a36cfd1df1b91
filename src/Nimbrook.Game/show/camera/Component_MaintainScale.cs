namespace Nimbrook;

/// <summary>A sign or an arrow in the world that is as large on the screen from afar as from near, or nearly so.</summary>
public sealed class Component_MaintainScale : Component
{
    public float Steadiness = 1;                        // 0: as small from afar as all the land

    Vector3 m_originalScale;                            // where the view begins
    float shown = 1;

    /// <summary>For what grows before it keeps its size.</summary>
    public void SetNewScale(Vector3 newScale) => (m_originalScale, shown) = (newScale, 0);

    protected override void OnStarted()
    {
        if (m_originalScale == default) SetNewScale(Node.Scale);
        OnLateFrame();
    }

    protected override void OnLateFrame()
    {
        if (CameraManager.Instance.Alive() is not { ZoomCounteractionScale: var wanted } || wanted == shown || m_originalScale == default) return;

        shown = wanted;
        float size = MathF.Pow(shown, Steadiness);
        Node.Scale = new(m_originalScale.X * size, m_originalScale.Y * size, m_originalScale.Z);
    }
}
