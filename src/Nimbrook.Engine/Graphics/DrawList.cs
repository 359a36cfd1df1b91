namespace Nimbrook.Engine;

/// <summary>Every shown drawing, kept in the drawing order. A frame costs what has changed in it.</summary>
static class DrawList
{
    const int Few = 16;                                // misplaced drawings that are moved one by one

    static readonly Comparison<Drawing> compare = Compare;
    static readonly List<Drawing> loose = [];          // new, or no longer in order
    static readonly List<Drawing> changed = [];
    static Drawing[] order = new Drawing[256];
    static Cover[] covers = new Cover[256];            // of those in the order, so that the others need not be touched
    static int count, structure = -1, materials;
    static bool isGone;

    public static ReadOnlySpan<Drawing> Order => order.AsSpan(0, count);
    public static ReadOnlySpan<Cover> Covers => covers.AsSpan(0, count);

    public static void Show(Drawing drawing)
    {
        if (drawing.Standing == Standing.None) loose.Add(drawing);
        drawing.Standing = Standing.Shown;
        drawing.Changed();
    }

    /// <summary>It leaves the order with the next Arrange.</summary>
    public static void Hide(Drawing drawing)
    {
        drawing.Standing = Standing.Hidden;
        isGone = true;
    }

    /// <summary>Has a drawing refreshed by the next Arrange.</summary>
    public static void Look(Drawing drawing) => changed.Add(drawing);

    /// <summary>Takes over what has changed since the last frame.</summary>
    public static void Arrange()
    {
        bool restructured = structure != Node.StructureVersion;
        if (restructured) NumberNodes();
        if (materials != Material.Changes) LookAtMaterials();

        bool anew = restructured || isGone || loose.Count > 0;
        int misplaced = 0;
        int looks = changed.Count;                     // who changes again while it is built waits for the next frame
        for (int i = 0; i < looks; i++)
        {
            var drawing = changed[i];
            if (!drawing.IsStillShown()) continue;

            drawing.Refresh();
            if (drawing.IsMisplaced) misplaced++;
            if (!anew) covers[drawing.Index] = drawing.Cover;
        }
        if (anew || misplaced > Few) Sort(restructured);
        else if (misplaced > 0)
            for (int i = 0; i < looks; i++)
                if (changed[i].IsMisplaced) Move(changed[i]);
        changed.RemoveRange(0, looks);
    }

    /// <summary>Moves a misplaced drawing between its new neighbours, past others that are misplaced still.</summary>
    static void Move(Drawing drawing)
    {
        int at = drawing.Index;
        for (; at > 0 && (order[at - 1].IsMisplaced || Compare(order[at - 1], drawing) > 0); at--) Put(order[at - 1], at);
        for (; at < count - 1 && (order[at + 1].IsMisplaced || Compare(order[at + 1], drawing) < 0); at++) Put(order[at + 1], at);
        Put(drawing, at);
        drawing.IsMisplaced = false;
    }

    static void Put(Drawing drawing, int index)
    {
        order[index] = drawing;
        covers[index] = drawing.Cover;
        drawing.Index = index;
    }

    static void LookAtMaterials()
    {
        materials = Material.Changes;
        foreach (var drawing in Order)
            if (!drawing.KnowsMaterial) drawing.Changed();
    }

    static void Sort(bool restructured)
    {
        isGone = false;
        int kept = 0;
        for (int i = 0; i < count; i++)
        {
            var drawing = order[i];
            if (!Remains(drawing)) continue;
            if (drawing.IsMisplaced || restructured && kept > 0 && Compare(order[kept - 1], drawing) > 0) loose.Add(drawing);
            else order[kept++] = drawing;
        }
        order.AsSpan(kept, count - kept).Clear();      // nothing may hold what was destroyed
        count = kept;
        if (loose.Count > 0) Merge();

        if (covers.Length < order.Length) covers = new Cover[order.Length];
        for (int i = 0; i < count; i++) Put(order[i], i);
    }

    static bool Remains(Drawing drawing)
    {
        if (drawing.Standing == Standing.Shown) return true;
        drawing.Standing = Standing.None;
        return false;
    }

    static void Merge()
    {
        int coming = 0;
        for (int i = 0; i < loose.Count; i++)
        {
            var drawing = loose[i];
            if (!Remains(drawing)) continue;
            drawing.IsMisplaced = false;
            loose[coming++] = drawing;
        }
        loose.RemoveRange(coming, loose.Count - coming);
        loose.Sort(compare);

        if (count + coming > order.Length) Array.Resize(ref order, Math.Max(order.Length * 2, count + coming));
        int last = count - 1;
        for (int to = (count += coming) - 1; coming > 0; to--)
            order[to] = last >= 0 && Compare(order[last], loose[coming - 1]) > 0 ? order[last--] : loose[--coming];
        loose.Clear();
    }

    static int Compare(Drawing a, Drawing b)
    {
        int byKey = a.Key.CompareTo(b.Key);
        if (byKey != 0) return byKey;
        int byPlace = a.Node.TreePlace.CompareTo(b.Node.TreePlace);
        return byPlace != 0 ? byPlace : a.Serial.CompareTo(b.Serial);
    }

    static void NumberNodes()
    {
        structure = Node.StructureVersion;
        int number = 0;
        foreach (var scene in Scene.AllWithLasting)
            foreach (var root in scene.Roots) Number(root, ref number);
    }

    static void Number(Node node, ref int number)
    {
        node.TreePlace = number++;
        var children = node.Children;
        for (int i = 0; i < children.Count; i++) Number(children[i], ref number);
    }
}

/// <summary>Whether a drawing has a place in the list.</summary>
enum Standing : byte { None, Shown, Hidden }
