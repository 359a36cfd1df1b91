namespace Nimbrook;

/// <summary>A thing with two looks: one while it has something to give, another when its last tap is used up. The first is that of its template.</summary>
public sealed class Component_DoubleSpring : Component
{
    public string Empty = "";                           // the picture of the second one
    public Node whileFull = null!;                      // seen with the first one alone

    DrawnObject thing = null!;
    Sprite sprite = null!;
    Picture? full;                                      // the first one
    bool? isEmpty;                                      // null before it lies there

    protected override void OnCreated()
    {
        (thing, sprite) = (Node.Get<DrawnObject>()!, Node.Get<Sprite>()!);
        full = sprite.Picture;
    }

    protected override void OnFrame()
    {
        if (thing.MatchState is MatchStateID.Icon or MatchStateID.DrawOnly) IsOn = false;
        else if (thing.Idle && isEmpty != thing.m_tapsLeft < 1) Show(thing.m_tapsLeft < 1);
    }

    void Show(bool empty)
    {
        bool isNew = isEmpty == null;
        isEmpty = empty;
        sprite.Picture = empty ? Assets.Get<Picture>(Empty) : full;
        whileFull.IsOn = !empty;
        if (empty || isNew) return;

        ObjectAnim.PlayNewObjectAppear(thing);
        AudioPlayer.PlaySound("SFX_ObjectGrowsOrMiscAppears");
    }
}
