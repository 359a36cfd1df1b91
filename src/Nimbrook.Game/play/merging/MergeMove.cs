namespace Nimbrook;

/// <summary>One move that brings three of a kind together.</summary>
public sealed record MergeMove(DrawnObject Thing, Cell Target, List<DrawnObject> Partners)
{
    const float WayToWin = 100, WayToElse = 200;        // so much farther seems what wins the level, for then no star can be earned any more, and what does neither

    static readonly Stack<Cell?> toVisit = [];
    static readonly List<DrawnObject> partners = [];

    /// <summary>The shortest one near a point of the world, if possible one for a star, else one that wins the level. Null when no single move is enough.</summary>
    public static MergeMove? NearestTo(Vector2 point)
    {
        MergeMove? nearest = null;
        float shortest = float.MaxValue;
        string? wanted = DrawnObject.CurrentLevel?.Data?.LevelCompletion_PrefabName;
        foreach (var (kind, all) in DrawnObject.DrawnObjectLists)
        {
            if (kind is not { MatchRecipe: { } recipe, AreaInTiles: 1, RequiresCellPlacement: true } || all.Count <= DrawnObject.EnoughPartners) continue;

            string output = recipe.m_defaultOutput.m_outputPrefabName;
            float detour = output == wanted ? WayToWin : GoalManager.StarGoals.Exists(goal => !goal.Complete && goal.PrefabName == output) ? 0 : WayToElse;
            foreach (var other in all)
            {
                if (other.m_metaCell is not { Anchor: var place }) continue;

                Try(all, place.m_left, detour);
                Try(all, place.m_right, detour);
                Try(all, place.m_up, detour);
                Try(all, place.m_down, detour);
            }
        }
        return nearest;

        void Try(List<DrawnObject> all, Cell? target, float detour)
        {
            if (target is not { EmptyAndAlive: true, Fogged: false } || detour + Vector2.Distance(point, target.Center) >= shortest) return;
            if (PartnersAt(target, all[0].Definition!, without: null).Count < DrawnObject.EnoughPartners) return;   // as nearly everywhere

            foreach (var thing in all)
            {
                if (thing.Dead || thing.m_metaCell is null || !thing.IsInADraggableState()) continue;

                float length = detour + Vector2.Distance(point, target.Center) + Vector2.Distance(thing.Position2D, target.Center);
                if (length < shortest && PartnersAt(target, thing.Definition!, without: thing) is { Count: >= DrawnObject.EnoughPartners } found)
                    (nearest, shortest) = (new(thing, target, [.. found]), length);
            }
        }
    }

    /// <summary>All of a kind that are connected to a place, from one to the next. The list is good until the next call.</summary>
    static List<DrawnObject> PartnersAt(Cell target, MatchObjectDefinition kind, DrawnObject? without)
    {
        partners.Clear();
        int visit = target.m_board.NextVisit();
        PushNeighboursOf(target);
        while (toVisit.TryPop(out var cell))
        {
            if (cell == null || cell.Visited == visit) continue;

            cell.Visited = visit;
            if (cell.Fogged || cell.Occupant is not { } other || other == without || other.Definition != kind) continue;

            partners.Add(other);
            PushNeighboursOf(cell);
        }
        return partners;
    }

    static void PushNeighboursOf(Cell cell)
    {
        toVisit.Push(cell.m_left);
        toVisit.Push(cell.m_right);
        toVisit.Push(cell.m_up);
        toVisit.Push(cell.m_down);
    }
}
