namespace Nimbrook;

/// <summary>Lifts a piece of the interface above the mask of a tutorial, and puts it back when it goes.</summary>
public sealed class HightLightUIItem : Component
{
    int layer, lastLayer;
    bool hasCanvas, waitOnEnable;
    Panel? canvas;

    public void Create(int layer)
    {
        this.layer = layer;
        waitOnEnable = !Node.IsShown;
        if (!waitOnEnable) Handle();
    }

    protected override void OnShown()
    {
        if (!waitOnEnable) return;

        waitOnEnable = false;
        Handle();
    }

    public void Handle()
    {
        hasCanvas = Node.Get<Panel>() != null;
        canvas = Node.GetOrAdd<Panel>();
        (lastLayer, canvas.Depth) = (canvas.Depth, layer);
    }

    protected override void OnDestroyed()
    {
        if (hasCanvas && canvas) canvas.Depth = lastLayer;
        else canvas.Alive()?.Destroy();
    }
}
