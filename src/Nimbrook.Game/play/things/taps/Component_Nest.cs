namespace Nimbrook;

/// <summary>Shows as many eggs in a nest as can still be tapped out of it.</summary>
public sealed class Component_Nest : Component
{
    const int MostEggs = 5;

    public string m_eggs { get; set; } = "";            // its pictures, without the number of eggs

    DrawnObject nest = null!;
    int shown;

    protected override void OnCreated() => nest = Node.Get<DrawnObject>()!;

    protected override void OnFrame()
    {
        int eggs = Math.Clamp(nest.m_tapsLeft, 1, MostEggs);
        if (eggs == shown) return;

        shown = eggs;
        Node.Get<Sprite>()!.Picture = Assets.Get<Picture>(m_eggs + eggs);
    }
}
