namespace Nimbrook;

// Puts like to like: each chain in a row of neighbours, beginning with its highest tier.
public partial class Globals
{
    const int FewestWithoutChain = 5, FarthestNeighbour = 2;
    const int FarFromLike = 4;                          // cells
    const float SecondsAfterTidying = 0.5f;

    /// <summary>All have their new places in the same step, in which it is also paid; then they glide there.</summary>
    public static async Task DrawnObjectAutoSort(Action pay)
    {
        if (DrawnObject.autoMatching || DrawnObject.autoSorting) return;

        Assistant.Begin("UI/MergeAssist/Tips2");
        try
        {
            var groups = GroupsToTidy();
            DrawnObject.autoSorting = true;
            foreach (var group in groups)
                foreach (var one in group.Skip(1)) one.VacateMetaCell();
            var left = new List<DrawnObject>();
            foreach (var group in groups) PlaceBesideEachOther(group, left);
            foreach (var one in left) MoveDropToFreeMetaCell_OrShoveIntoOrb(one, wasObjectCreatedThisFrame: false, ObjectPlacementMoveTypeID.Jump, allowStickyCells: false).Forget();
            pay();
            await Wait.Seconds(SecondsAfterTidying);
            HiddenLand.ClearBarge();
        }
        finally
        {
            DrawnObject.autoSorting = false;
            Assistant.End();
        }
    }

    /// <summary>How many things lie far from all that they would be put beside.</summary>
    internal static int CountStrays() => GroupsToTidy().Sum(static group => group.Count(one => !group.Exists(other => other != one && AreNear(one, other))));

    static bool AreNear(DrawnObject one, DrawnObject other)
    {
        Cell here = one.m_metaCell!.Anchor, there = other.m_metaCell!.Anchor;
        return Math.Max(Math.Abs(here.m_xIndex - there.m_xIndex), Math.Abs(here.m_yIndex - there.m_yIndex)) < FarFromLike;
    }

    static List<List<DrawnObject>> GroupsToTidy()
    {
        var groups = new Dictionary<string, List<DrawnObject>>();
        foreach (var (kind, things) in DrawnObject.DrawnObjectLists)
        {
            if (things.Count < 2 || kind is not { AreaInTiles: 1, RequiresCellPlacement: true, Draggable: true, Selectable: true } || kind.HasCategory(CategoryID.Dragons)) continue;

            string key = kind.HasChain ? kind.m_locKey_Chain : kind.Categories.Count > 0 ? kind.Categories[0].ToString() : things.Count >= FewestWithoutChain ? kind.PrefabName : "";
            if (key == "") continue;

            if (!groups.TryGetValue(key, out var group)) groups[key] = group = [];
            group.AddRange(things.Where(static one => one.m_metaCell is { Anchor: { IsKeyhole: false, IsSticky: false } } && one.IsInASelectableState(checkTutor: false)));
        }
        var order = new CompareForChainOrder(orderAsc: false);
        return [.. groups.Values.Where(static group => group.Count > 1).Select(group => group.Order(order).ToList())];
    }

    static void PlaceBesideEachOther(List<DrawnObject> group, List<DrawnObject> left)
    {
        var anchor = group[0];
        if (Neighbour(anchor.m_metaCell!, 1) is null && Board.Instance.GetRandomLivingCell(true) is { Occupied: false } free) Put(anchor, Board.Instance.GetMetaCell(free.m_xIndex, free.m_yIndex, 1, 1)!);
        var last = anchor.m_metaCell!;
        foreach (var one in group.Skip(1))
            if (Neighbour(last, FarthestNeighbour) is { } place)
            {
                Put(one, place);
                last = place;
            }
            else left.Add(one);
    }

    static void Put(DrawnObject one, MetaCell place)
    {
        if (one.OccupyMetaCell(place)) one.SetToAutoSortState(place);
    }

    static MetaCell? Neighbour(MetaCell of, int radius) =>
        Board.Instance.GetEmptyMetaCellNear(of, new(1, 1) { Radius = radius, MayBeSticky = false });
}
