namespace Nimbrook.Engine;

/// <summary>
/// Every shown drawing, kept in the drawing order. Free places are spread among them, so that what comes moves only a few others:
/// a frame costs what has changed in it.
/// </summary>
static class DrawList
{
    const int Spread = 8;                              // drawings between two free places when all are laid out anew
    const int ManyShare = 32;                          // laying out anew is quicker than placing more than this share one by one
    const int Few = 64;

    static readonly Comparison<Drawing> compare = Compare;
    static readonly List<Drawing> coming = [];         // shown, and without a place yet
    static readonly List<Drawing> changed = [];
    static Drawing?[] order = new Drawing?[256];       // null in a free place
    static Cover[] covers = new Cover[256];            // of those in the order, so that the others need not be touched
    static int count, end, materials;                  // drawings in the order, and where its last one stands

    /// <summary>Null where a place is free; its cover is nothing then.</summary>
    public static ReadOnlySpan<Drawing?> Order => order.AsSpan(0, end);
    public static ReadOnlySpan<Cover> Covers => covers.AsSpan(0, end);

    /// <summary>Counts the frames.</summary>
    public static int Frame { get; private set; }

    public static void Show(Drawing drawing)
    {
        drawing.IsListed = true;
        Expect(drawing);
        drawing.Changed();
    }

    public static void Hide(Drawing drawing)
    {
        drawing.IsListed = false;
        TakeOut(drawing);
    }

    /// <summary>Its place in the order is no longer right: the next Arrange finds another.</summary>
    public static void Displace(Drawing drawing)
    {
        if (TakeOut(drawing)) Expect(drawing);
    }

    /// <summary>Has a drawing refreshed by the next Arrange.</summary>
    public static void Look(Drawing drawing) => changed.Add(drawing);

    /// <summary>Takes over what has changed since the last frame.</summary>
    public static void Arrange()
    {
        Frame++;
        if (materials != Material.Changes) LookAtMaterials();

        int looks = changed.Count;                     // who changes again while it is built waits for the next frame
        for (int i = 0; i < looks; i++)
        {
            var drawing = changed[i];
            if (!drawing.IsStillShown()) continue;

            drawing.Refresh();
            if (drawing.Index >= 0) covers[drawing.Index] = drawing.Cover;
        }
        changed.RemoveRange(0, looks);
        if (coming.Count > 0) PlaceComing();
    }

    /// <summary>From now on it is seen.</summary>
    public static void Uncover(Drawing drawing)
    {
        drawing.IsAwaited = false;
        drawing.LastChange = drawing.LastPaint = Frame;
        if (drawing.Index >= 0) covers[drawing.Index] = drawing.Cover;
    }

    static void Expect(Drawing drawing)
    {
        if (drawing.Index == Drawing.IsComing) return;

        drawing.Index = Drawing.IsComing;
        drawing.LastChange = Frame;
        coming.Add(drawing);
    }

    static bool TakeOut(Drawing drawing)
    {
        if (drawing.Index < 0) return false;

        order[drawing.Index] = null;
        covers[drawing.Index] = Cover.Nothing;
        drawing.Index = Drawing.HasNoPlace;
        count--;
        return true;
    }

    static void LookAtMaterials()
    {
        materials = Material.Changes;
        foreach (var drawing in Order)
            if (drawing is { KnowsMaterial: false }) drawing.Changed();
    }

    static void PlaceComing()
    {
        int left = 0;
        for (int i = 0; i < coming.Count; i++)
        {
            var drawing = coming[i];
            drawing.Index = Drawing.HasNoPlace;
            if (!drawing.IsListed) continue;

            drawing.Refresh();                         // it may have been shown while others were built
            coming[left++] = drawing;
        }
        coming.RemoveRange(left, coming.Count - left);
        coming.Sort(compare);

        if (coming.Count > Few + count / ManyShare || end > Few + count * 2) LayOut();
        else foreach (var drawing in coming) Insert(drawing);
        coming.Clear();
    }

    static void Insert(Drawing drawing)
    {
        if (end == order.Length) Grow(end + 1);
        int at = PlaceFor(drawing), left = at - 1, right = at;
        while ((left < 0 || order[left] != null) && order[right] != null) (left, right) = (Math.Max(left - 1, -1), Math.Min(right + 1, end));
        if (order[right] == null)
        {
            for (; right > at; right--) Put(order[right - 1]!, right);
            Put(drawing, at);
        }
        else
        {
            for (; left < at - 1; left++) Put(order[left + 1]!, left);
            Put(drawing, at - 1);
        }
        count++;
    }

    /// <summary>The first place behind all that are drawn before it.</summary>
    static int PlaceFor(Drawing drawing)
    {
        int from = 0, to = end;
        while (from < to)
        {
            int middle = (from + to) / 2, taken = middle;
            while (taken < to && order[taken] == null) taken++;
            if (taken < to && Compare(order[taken]!, drawing) < 0) from = taken + 1;
            else to = middle;
        }
        return from;
    }

    static void Put(Drawing drawing, int index)
    {
        order[index] = drawing;
        covers[index] = drawing.Cover;
        drawing.Index = index;
        end = Math.Max(end, index + 1);
    }

    /// <summary>Merges those that come with the others, from the last to the first, and spreads free places anew.</summary>
    static void LayOut()
    {
        int last = -1;
        for (int i = 0; i < end; i++)
            if (order[i] is { } drawing) order[++last] = drawing;
        int all = count + coming.Count, newEnd = all + all / Spread;
        order.AsSpan(last + 1, end - last - 1).Clear();
        Grow(newEnd + 1);
        covers.AsSpan().Fill(Cover.Nothing);

        end = 0;
        for (int number = all - 1, next = coming.Count - 1; number >= 0; number--)
        {
            Drawing drawing;
            if (next >= 0 && (last < 0 || Compare(order[last]!, coming[next]) < 0)) drawing = coming[next--];
            else
            {
                drawing = order[last]!;
                order[last--] = null;
            }
            Put(drawing, number + number / Spread);    // never before those that are still to move
        }
        count = all;
    }

    static void Grow(int least)
    {
        if (least <= order.Length) return;

        Array.Resize(ref order, Math.Max(order.Length * 2, least));
        Array.Resize(ref covers, order.Length);
    }

    static int Compare(Drawing a, Drawing b)
    {
        int byKey = a.Key.CompareTo(b.Key);
        if (byKey != 0) return byKey;
        int byPlace = Node.CompareOrder(a.Node, b.Node);
        return byPlace != 0 ? byPlace : a.Serial.CompareTo(b.Serial);
    }
}
