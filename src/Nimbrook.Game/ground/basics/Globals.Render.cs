/*
 * Changes a whole tree of nodes in one call: the group node by node through recursion, or layer
 * and order of its drawings, hidden ones included. A missing root is passed over.
 */
namespace Nimbrook;

public enum SortOrderTransferTypeID { LeaveAlone, RemapTo1AsMinimum, CollapseToZ }

// How whole trees of nodes are drawn.
public sealed partial class Globals
{
    const float DepthOfAnOrder = 0.5f;

    public static bool IsShadow(Drawing drawing) => drawing.Layer is Layer.Shadows or Layer.FlyingShadows || drawing.Node.Name == "Shadow";

    public static void SetLayerOnAll(Node? obj, int layer)
    {
        if (!obj) return;

        obj.Group = layer;
        foreach (var child in obj.Children) SetLayerOnAll(child, layer);
    }

    public static void SetSortingLayerOnAll(Node? root, string sortingLayerName, SortOrderTransferTypeID sortOrderRemapType)
    {
        if (!root) return;

        var drawings = new List<Drawing>();
        root.AllBelow(drawings, hidden: true);
        if (drawings.Count == 0) return;

        // One shift for all keeps their order among themselves: -3 and 2 become 1 and 6. A lowest
        // order of 1 or more shifts nothing.
        int shift = sortOrderRemapType == SortOrderTransferTypeID.RemapTo1AsMinimum ? Math.Max(0, 1 - drawings.Min(drawing => drawing.Order)) : 0;
        var layer = Layers.Named(sortingLayerName);
        foreach (var drawing in drawings)
        {
            drawing.Layer = layer;
            drawing.Order += shift;
            if (sortOrderRemapType != SortOrderTransferTypeID.CollapseToZ) continue;

            // Order turns into depth before it is cleared: order 4 moves the node by -2 along Z.
            drawing.Node.WorldPosition -= new Vector3(0, 0, DepthOfAnOrder * drawing.Order);
            drawing.Order = 0;
        }
    }
}
