namespace Nimbrook;

// Red while it is in the way of what is being dragged.
public sealed partial class Cell
{
    Node? m_redHighlight;

    public void HighlightRed()
    {
        if (m_redHighlight || Assets.Get<Template>(PrefabDB.kPrefabName_HighlightRed_Iso) is not { } light) return;

        m_redHighlight = light.Create();
        m_redHighlight.WorldPosition = Node.WorldPosition;
    }

    public void Unhighlight()
    {
        m_redHighlight.Alive()?.Destroy();
        m_redHighlight = null;
    }
}
