namespace Nimbrook.Engine;

/// <summary>Where a node stands among the others. What comes later in the tree is drawn in front.</summary>
public sealed partial class Node
{
    /// <summary>Grows from sibling to sibling. Their list gives it, and leaves gaps for those that come between.</summary>
    internal long Rank { get; set; }

    /// <summary>Its place among the siblings; later ones draw in front.</summary>
    public int Index
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings == null || value == Index) return;

            Siblings.Move(this, value);
            StructureVersion++;
            StandElsewhere();
            PanelOrder.Mark(this);
        }
    }

    NodeList? Siblings => (object?)Parent != null ? Parent.children : (object?)scene != null ? scene.Nodes : null;

    /// <summary>For nodes in scenes: scene by scene, parents before their children, siblings in their order.</summary>
    internal static int CompareOrder(Node a, Node b)
    {
        if (ReferenceEquals(a, b)) return 0;

        int depthA = a.Depth, depthB = b.Depth;
        for (int i = depthA; i > depthB; i--) a = a.Parent!;
        for (int i = depthB; i > depthA; i--) b = b.Parent!;
        if (ReferenceEquals(a, b)) return depthA - depthB;

        while (!ReferenceEquals(a.Parent, b.Parent)) (a, b) = (a.Parent!, b.Parent!);
        return ReferenceEquals(a.scene, b.scene) ? a.Rank.CompareTo(b.Rank) : a.scene!.Number.CompareTo(b.scene!.Number);
    }

    int Depth
    {
        get
        {
            int depth = 0;
            for (var above = Parent; (object?)above != null; above = above.Parent) depth++;
            return depth;
        }
    }

    /// <summary>All that is drawn from here down has another place in the order.</summary>
    void StandElsewhere()
    {
        if (!IsShown) return;

        for (var drawing = FirstDrawing; (object?)drawing != null; drawing = drawing.NextOnNode) DrawList.Displace(drawing);
        foreach (var child in children) child.StandElsewhere();
    }
}
