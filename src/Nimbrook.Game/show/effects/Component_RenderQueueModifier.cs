namespace Nimbrook;

public enum RenderQueueModifierID { FRONT, BACK, CustomAdd, CustomQueue }

/// <summary>Draws all below its node just in front of a widget, just behind it, or where it is told.</summary>
public sealed class Component_RenderQueueModifier : Component
{
    public RenderQueueModifierID m_renderModifierType;
    public int customAddRenderQueue;                    // so many of its neighbours further in front of the widget
    public int customRenderQueue;                       // a depth on its panel, whatever the widget has

    /// <summary>What stands on a panel already has its place there. Everything else goes to the widget and keeps its place on the screen.</summary>
    public void Init(Widget widgetToSortRelativeTo, RenderQueueModifierID renderModifier)
    {
        m_renderModifierType = renderModifier;
        var widget = widgetToSortRelativeTo.Node;
        if (Node.Above<Panel>() != null) return;

        Node.Attach(renderModifier == RenderQueueModifierID.FRONT ? widget : widget.Parent);
        switch (renderModifier)
        {
            case RenderQueueModifierID.BACK: Node.Index = widget.Index; break;
            case RenderQueueModifierID.CustomAdd: Node.Index = Math.Clamp(widget.Index + 1 + customAddRenderQueue, 0, widget.Parent!.Children.Count - 1); break;
            case RenderQueueModifierID.CustomQueue: Node.GetOrAdd<Widget>().Depth = customRenderQueue; break;
        }
    }
}
