namespace Nimbrook.Engine;

/// <summary>What keeps a shown interface in order: anchors, grids, and the drawing order of panels. Runs once a frame, before it is drawn.</summary>
static class UiLayout
{
    static readonly ShownList<Widget> shown = new();
    static readonly List<IArranges> arranging = [];
    static readonly List<ScrollView> settling = [];
    static readonly List<WrapList> lists = [];
    static int structure = -1, screenHeight;

    public static void Add(Widget widget) => shown.Add(widget);
    public static void Remove(Widget widget) => shown.Remove(widget);
    public static void Add(IArranges grid) => arranging.Add(grid);
    public static void Remove(IArranges grid) => arranging.Remove(grid);

    public static void Add(WrapList list) => lists.Add(list);
    public static void Remove(WrapList list) => lists.Remove(list);

    public static void Settle(ScrollView view) { if (!settling.Contains(view)) settling.Add(view); }

    public static void Update()
    {
        shown.Close();
        FollowViews();                                      // first, so that what they fill is laid out with the rest
        bool restructured = structure != Node.StructureVersion;
        structure = Node.StructureVersion;
        if (restructured)
            for (int i = arranging.Count - 1; i >= 0; i--) arranging[i].ArrangeIfChanged();     // inner ones entered last, and outer ones need their sizes
        if (screenHeight != Screen.Height) SharpenLabels();
        Anchors.Update(shown);
        for (int i = settling.Count - 1; i >= 0; i--)
            if (!settling[i] || settling[i].Settle()) settling.RemoveAt(i);
        FollowViews();                                      // windows and offsets may have changed with the layout
        PanelOrder.Update(shown);
    }

    public static ShownList<Widget> Shown => shown;

    static void FollowViews()
    {
        for (int i = lists.Count - 1; i >= 0; i--)
            if (i < lists.Count) lists[i].Follow();         // filling a line may close others
    }

    /// <summary>Their glyphs are painted for the size of the window.</summary>
    static void SharpenLabels()
    {
        screenHeight = Screen.Height;
        foreach (var widget in shown)
            if (widget is Label) widget.Redraw();
    }
}

/// <summary>Lays out the children of its node.</summary>
interface IArranges { void ArrangeIfChanged(); }
