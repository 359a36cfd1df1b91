namespace Nimbrook;

public enum RenderQueueModifierID { FRONT, BACK, CustomAdd, CustomQueue }

/// <summary>Draws all below its node just in front of a widget, or just behind it.</summary>
public sealed partial class Component_RenderQueueModifier : Component
{
    public RenderQueueModifierID m_renderModifierType;

    public void Init(Widget widgetToSortRelativeTo, RenderQueueModifierID renderModifier) => NotBuilt.Yet("things among widgets");
}
