namespace Nimbrook.Engine;

/// <summary>What keeps a shown interface in order: anchors, grids, and the drawing order of panels. Runs once a frame, before it is drawn.</summary>
static class UiLayout
{
    static readonly List<Widget> shown = [];
    static readonly List<IArranges> arranging = [];
    static readonly List<ScrollView> settling = [];
    static bool renumber;
    static int structure = -1, screenHeight;

    public static void Renumber() => renumber = true;
    public static void Add(Widget widget) { shown.Add(widget); renumber = true; }
    public static void Remove(Widget widget) { shown.Remove(widget); renumber = true; }
    public static void Add(IArranges grid) => arranging.Add(grid);
    public static void Remove(IArranges grid) => arranging.Remove(grid);

    public static void Settle(ScrollView view) { if (!settling.Contains(view)) settling.Add(view); }

    public static void Update()
    {
        bool restructured = structure != Node.StructureVersion;
        structure = Node.StructureVersion;
        if (restructured)
            for (int i = arranging.Count - 1; i >= 0; i--) arranging[i].ArrangeIfChanged();     // inner ones entered last, and outer ones need their sizes
        if (screenHeight != Screen.Height) SharpenLabels();
        Anchors.Update(shown);
        for (int i = settling.Count - 1; i >= 0; i--)
            if (!settling[i] || settling[i].Settle()) settling.RemoveAt(i);
        if (renumber || restructured) PanelOrder.Number(shown);
        else PanelOrder.MoveClips();
        renumber = false;
    }

    public static List<Widget> Shown => shown;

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
