namespace Nimbrook;

/// <summary>Things of the leaf season. What a merge makes of them has to be built first; built, it drops leaves for the season's land.</summary>
static class LeafThings
{
    const float BelowThing = 0.2f, AboveThing = 0.3f;   // from where a leaf ball hops, and to where

    internal static bool IsOfLeafActivity(MatchObjectDefinition kind) => kind.HasCategory(CategoryID.MapleChest) || kind is { IsLeafActivityPoint: true } or { leafActivityType: > LeafActivityType.NONE and < LeafActivityType.MaxActivityId };

    /// <summary>The tree gives each of them only in its season.</summary>
    internal static string? PlaceOf(MatchObjectDefinition kind)
    {
        if (!IsOfLeafActivity(kind)) return null;

        string tree = LanguageManager.GetText("Leaf/Title");
        return kind.leafActivityType is LeafActivityType.Undefine or LeafActivityType.NONE || kind.leafActivityType == LeafActivityManager.Instance.CurActivityType
            ? tree
            : LanguageManager.GetText($"Leaf/{kind.leafActivityType}").With(tree);
    }

    extension(DrawnObject thing)
    {
        internal Component_LeafConstructible? leafConstructible => thing.Unbuilt as Component_LeafConstructible;

        /// <summary>Its only use is the season's land.</summary>
        internal bool IsOfLeafActivity => thing.Definition is { } kind && LeafThings.IsOfLeafActivity(kind);

        /// <summary>A merge has made it, but it is not there before it is built.</summary>
        internal bool MustBeBuilt => thing.Unbuilt || thing.CreatedByMatch && thing.Definition is { IsLeafActivityBuild: true, LeafActivityObjBuildSec: >= 0 } && !LeafActivityManager.Instance.IsFinishAllFogMap;

        /// <summary>In the step in which a merge has made it.</summary>
        internal void CheckIfLeafBuild()
        {
            if (thing.Definition is not { IsLeafActivityBuild: true } kind || LeafActivityManager.Instance.IsFinishAllFogMap) return;

            if (thing.MustBeBuilt && thing.Node.Get<Component_LeafConstructible>() is { } site) site.WaitingForActivate();
            else if (kind.leafActivityType == LeafActivityManager.Instance.CurActivityType) DrawnObject.CreateLeafPointObj(kind.LeafActivityBuildCreateObjName, thing.Position2D);
        }

        /// <summary>It is on the board, and in any save, before it hops to its place.</summary>
        internal static DrawnObject? CreateLeafPointObj(string name, Vector2 place)
        {
            if (name == "" || DrawnObject.Make(name) is not { } ball) return null;

            ball.SetRootPosition(place - new Vector2(0, BelowThing));
            ball.Initialize();
            ball.SwoopOffGridTo(place.X, place.Y + AboveThing, showGreenArrow: false, userDirected: false);
            ObjectAnim.PlayNewObjectAppear(ball);
            return ball;
        }
    }
}
