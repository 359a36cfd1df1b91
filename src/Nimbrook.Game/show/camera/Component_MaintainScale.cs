namespace Nimbrook;

/// <summary>A sign or an arrow in the world that is as large on the screen from afar as from near.</summary>
public sealed class Component_MaintainScale : Component
{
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
        Node.Scale = new(m_originalScale.X * shown, m_originalScale.Y * shown, m_originalScale.Z);
    }
}
