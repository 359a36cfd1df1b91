namespace Nimbrook;

/// <summary>The two shelves of a shop. What does not fit is reached sideways.</summary>
public abstract class ShopPage : Component
{
    const int LeastPerShelf = 3;
    const float NoMore = 0.01f;
    const float Overhang = 60;                          // of the signs on the outer cards

    // from the template
    public ShopTab shop;
    public ScrollView shelves = null!;
    public Node back = null!, further = null!;          // only while there is something that way

    public abstract void Fill();
    public abstract void Refresh();

    protected static int PerShelf(int cards) => Math.Max(LeastPerShelf, (cards + 1) / 2);

    protected override void OnFrame()
    {
        float hidden = shelves.Content.Size.X - shelves.Node.Get<Panel>()!.Size.X, at = shelves.Offset.X;
        (back.IsOn, further.IsOn) = (hidden > Overhang && at > NoMore, hidden > Overhang && at < 1 - NoMore);
    }

    public void Event_Back() => Turn(-1);
    public void Event_Further() => Turn(1);

    /// <summary>By as much as is seen.</summary>
    void Turn(int way)
    {
        float view = shelves.Node.Get<Panel>()!.Size.X, hidden = shelves.Content.Size.X - view;
        if (hidden > 1) shelves.GlideTo(new Vector2(Math.Clamp(shelves.Offset.X + way * view / hidden, 0, 1), 0));
    }
}
