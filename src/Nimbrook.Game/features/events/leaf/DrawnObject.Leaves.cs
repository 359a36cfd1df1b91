namespace Nimbrook;

// Things of the leaf season. What a merge makes of them has to be built first; built, it drops leaves for the season's land.
public partial class DrawnObject
{
    const float BelowThing = 0.2f, AboveThing = 0.3f;   // from where a leaf ball hops, and to where

    /// <summary>Only while it waits to be built or is being built. Then it merges with nothing.</summary>
    public Component_LeafConstructible? leafConstructible;

    public bool LeafBuildNeedActivate => leafConstructible.Alive() is { needActivate: true } && AvailableForGeneralUse;

    /// <summary>Its only use is the season's land.</summary>
    public bool IsOfLeafActivity => HasCategory(CategoryID.MapleChest) || Definition is { IsLeafActivityPoint: true } or { leafActivityType: > LeafActivityType.NONE and < LeafActivityType.MaxActivityId };

    /// <summary>A merge has made it, but it is not there before it is built.</summary>
    public bool MustBeBuilt => leafConstructible || CreatedByMatch && Definition is { IsLeafActivityBuild: true, LeafActivityObjBuildSec: >= 0 } && !LeafActivityManager.Instance.IsFinishAllFogMap;

    /// <summary>In the step in which a merge has made it.</summary>
    internal void CheckIfLeafBuild()
    {
        if (Definition is not { IsLeafActivityBuild: true } kind || LeafActivityManager.Instance.IsFinishAllFogMap) return;

        if (MustBeBuilt && Node.Get<Component_LeafConstructible>() is { } site) site.WaitingForActivate();
        else if (kind.leafActivityType == LeafActivityManager.Instance.CurActivityType) CreateLeafPointObj(kind.LeafActivityBuildCreateObjName, Position2D);
    }

    /// <summary>It is on the board, and in any save, before it hops to its place.</summary>
    public static DrawnObject? CreateLeafPointObj(string name, Vector2 place)
    {
        if (name == "" || Make(name) is not { } ball) return null;

        ball.SetRootPosition(place - new Vector2(0, BelowThing));
        ball.Initialize();
        ball.SwoopOffGridTo(place.X, place.Y + AboveThing, showGreenArrow: false, userDirected: false);
        ObjectAnim.PlayNewObjectAppear(ball);
        return ball;
    }
}
