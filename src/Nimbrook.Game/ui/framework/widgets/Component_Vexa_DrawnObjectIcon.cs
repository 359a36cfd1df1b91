namespace Nimbrook;

/// <summary>A place on a panel that shows a thing of the world, as large as there is room.</summary>
public sealed partial class Component_Vexa_DrawnObjectIcon : Component
{
    public DrawnObject? m_drawnObject;

    public bool HasDrawnObject => m_drawnObject;

    public void AttachDrawnObject(DrawnObject drawnObject, bool alignToBottom, RenderQueueModifierID renderQueueModifier = RenderQueueModifierID.FRONT, bool IsAdjustScaleByChainSize = false) => NotBuilt.Yet("things on panels");
    public void DestroyDrawnObject() => NotBuilt.Yet("things on panels");
    public void SetIconScale(float scale) => NotBuilt.Yet("things on panels");
}
