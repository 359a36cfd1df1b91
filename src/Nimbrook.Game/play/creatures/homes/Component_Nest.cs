namespace Nimbrook;

/// <summary>Shows as many eggs in a nest as it will still give.</summary>
public sealed class Component_Nest : Component
{
    const int Most = 5;

    public string Pictures = "";                        // their names without the number of eggs

    DrawnObject? nest;
    Sprite? sprite;
    int shown = -1;

    protected override void OnCreated() => (nest, sprite) = (Node.Get<DrawnObject>(), Node.Get<Sprite>());

    protected override void OnFrame()
    {
        if (nest.Alive() is not { m_tapsLeft: > 0 } full || full.m_tapsLeft == shown) return;

        shown = full.m_tapsLeft;
        sprite.Alive()?.Picture = Assets.Get<Picture>($"{Pictures}_{Math.Min(shown, Most)}");
    }
}
