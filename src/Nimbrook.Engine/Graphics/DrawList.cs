namespace Nimbrook.Engine;

/// <summary>Every shown drawing, kept in the drawing order. Only what changed its place there is sorted again.</summary>
static class DrawList
{
    static readonly Comparison<Drawing> compare = Compare;
    static readonly List<Drawing> loose = [];          // new, or no longer in order
    static Drawing[] order = new Drawing[256];
    static int count, structure = -1;

    public static ReadOnlySpan<Drawing> Order => order.AsSpan(0, count);

    public static void Show(Drawing drawing)
    {
        if (drawing.Standing == Standing.None) loose.Add(drawing);
        drawing.Standing = Standing.Shown;
    }

    /// <summary>It leaves the order with the next Arrange.</summary>
    public static void Hide(Drawing drawing) => drawing.Standing = Standing.Hidden;

    /// <summary>Takes over what has changed since the last frame. Drawings that lacked a picture look for it again when told so.</summary>
    public static void Arrange(bool lookAgain)
    {
        if (structure != Node.StructureVersion) NumberNodes();
        int kept = 0;
        for (int i = 0; i < count; i++)
        {
            var drawing = order[i];
            if (!Remains(drawing)) continue;

            if (lookAgain && drawing.LacksTexture) drawing.Redraw();
            if (drawing.Refresh() || kept > 0 && Compare(order[kept - 1], drawing) > 0) loose.Add(drawing);
            else order[kept++] = drawing;
        }
        order.AsSpan(kept, count - kept).Clear();      // nothing may hold what was destroyed
        count = kept;
        if (loose.Count > 0) Merge();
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
            drawing.Refresh();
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
