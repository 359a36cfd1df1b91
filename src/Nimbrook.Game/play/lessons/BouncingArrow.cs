namespace Nimbrook;

/// <summary>A help arrow, placed where it points. Lessons switch arrows on by their kind, and whoever they point at switches them off.</summary>
public sealed class BouncingArrow : Component
{
    static readonly List<BouncingArrow> Arrows = [];    // as they were made

    public HelpArrowTypeID ArrowType;
    public Node ArrowObj = null!;

    /// <summary>Only the first one of its kind.</summary>
    public static void Enable(HelpArrowTypeID kind)
    {
        if (kind != HelpArrowTypeID.NONE && Arrows.Find(arrow => arrow && arrow.ArrowType == kind) is { } first) first.ArrowObj.IsOn = true;
    }

    public static void Disable(HelpArrowTypeID kind)
    {
        if (kind == HelpArrowTypeID.NONE) Log.Error("Cannot request to disable arrows of type NONE.");
        foreach (var arrow in Arrows)
            if (arrow && arrow.ArrowType == kind) arrow.ArrowObj.IsOn = false;
    }

    protected override void OnCreated()
    {
        if (ArrowType != HelpArrowTypeID.NONE) { Arrows.Add(this); return; }

        Log.Error("Bouncing Arrow has a HelpArrowTypeID of NONE. It is removed.");
        Node.Destroy();
    }

    protected override void OnDestroyed() => Arrows.Remove(this);
}
