namespace Nimbrook;

/// <summary>Shows a thing of the world on a panel, as large as its place there.</summary>
public sealed partial class Component_Vexa_ObjectIcon : Component
{
    public Widget? m_drawInFrontOf;
    public float m_scale = 1;

    /// <summary>Takes the thing with the node around it, and destroys the one before.</summary>
    public void AttachDrawnObject(Node drawnObject, Node SuperRootForAnchor, bool alignToBottom, float rate) => NotBuilt.Yet("things on panels");
}
