namespace Nimbrook;

/// <summary>Tells the effects of a thing on a panel how to stand among the widgets, once after each change.</summary>
public sealed class DrawObjectForNormal : Component
{
    RenderQueueModifierID? toTell;

    public void SetDirty(RenderQueueModifierID renderModifier) => toTell = renderModifier;

    public void Refresh()
    {
        if (toTell is not { } modifier) return;

        toTell = null;
        foreach (var keeper in XUtils.Tools.GetComponents<Component_RenderQueueModifier>(Node, includeChild: true)) keeper.m_renderModifierType = modifier;
    }

    protected override void OnFrame() => Refresh();
}
