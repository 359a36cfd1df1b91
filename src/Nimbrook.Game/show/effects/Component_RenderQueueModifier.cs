namespace Nimbrook;

public enum RenderQueueModifierID { FRONT, BACK, CustomAdd, CustomQueue }

/// <summary>Draws all below its node just in front of a widget, or just behind it.</summary>
public sealed class Component_RenderQueueModifier : Component
{
    public RenderQueueModifierID m_renderModifierType;

    /// <summary>What stands on a panel already has its place there. Everything else goes to the widget and keeps its place on the screen.</summary>
    public void Init(Widget widgetToSortRelativeTo, RenderQueueModifierID renderModifier)
    {
        m_renderModifierType = renderModifier;
        var widget = widgetToSortRelativeTo.Node;
        if (Node.Above<Panel>() != null) return;

        bool isInFront = renderModifier == RenderQueueModifierID.FRONT;
        Node.Attach(isInFront ? widget : widget.Parent);
        if (!isInFront) Node.Index = widget.Index;
    }
}
