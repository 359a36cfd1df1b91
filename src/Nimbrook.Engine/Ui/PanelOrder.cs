namespace Nimbrook.Engine;

/// <summary>Gives every drawing below a widget its alpha, its clip rectangle and, on panels, its place in the drawing order.</summary>
static class PanelOrder
{
    public const int FirstQueue = 3000, Step = 4;

    static readonly List<Panel> panels = [];        // those placed by their own depth, in the order of the tree
    static readonly List<Panel> clipping = [];

    public static void Number(List<Widget> shown)
    {
        panels.Clear();
        clipping.Clear();
        foreach (var widget in shown)
            if (!widget.Node.Parent || widget.Node.Parent!.Above<Widget>() == null) Walk(widget.Node, new(null, null, 1, Layer.Default, 0));

        SortByDepth(panels);
        int queue = FirstQueue;
        foreach (var panel in panels) Number(panel, ref queue);
    }

    /// <summary>Clip rectangles follow their panels, which may move in every frame. Outer ones come first.</summary>
    public static void MoveClips()
    {
        foreach (var panel in clipping)
            if (panel) panel.ShownArea(panel.ClipArea);
    }

    readonly record struct Around(Panel? Panel, ClipArea? Clip, float Alpha, Layer Layer, int Order);

    static void Walk(Node node, Around around)
    {
        if (!node.IsShown) return;

        if (node.Get<Drawing>() is { IsOn: true } drawing)
        {
            if (drawing is Widget widget)
            {
                around = around with { Alpha = around.Alpha * widget.Alpha };
                if (widget is Panel panel) around = Enter(panel, around);
                else if (around.Panel is { } home)
                {
                    home.Content.Add(widget);
                    (widget.Layer, widget.Order) = (around.Layer, around.Order);
                }
            }
            if (drawing is not Panel) drawing.ClipArea = around.Clip;
            drawing.GroupAlpha = around.Alpha;
        }
        foreach (var child in node.Children) Walk(child, around);
    }

    static Around Enter(Panel panel, Around around)
    {
        panel.Content.Clear();
        if (panel.Depth == 0 && around.Panel is { } outer && panel.Layer is Layer.Default && panel.Order == 0) outer.Content.Add(panel);
        else panels.Add(panel);

        panel.ClipArea = around.Clip;
        if (panel.Clip != null) clipping.Add(panel);
        return new(panel, panel.ShownArea(around.Clip), around.Alpha,
            panel.Layer == Layer.Default ? around.Layer : panel.Layer, panel.Order == 0 ? around.Order : panel.Order);
    }

    static void Number(Panel panel, ref int queue)
    {
        panel.PanelQueue = queue += Step;
        SortByDepth(panel.Content);
        foreach (var widget in panel.Content)
            if (widget is Panel inner) Number(inner, ref queue);
            else widget.PanelQueue = queue += Step;

        foreach (var guest in panel.Guests)
            if (guest.TakeQueues(queue + Step)) queue += guest.QueuesNeeded;
    }

    /// <summary>Equal depths keep their order. The lists are nearly sorted, for which this is the quickest way.</summary>
    static void SortByDepth<T>(List<T> widgets) where T : Widget
    {
        for (int i = 1; i < widgets.Count; i++)
        {
            var widget = widgets[i];
            int place = i;
            for (; place > 0 && widgets[place - 1].Depth > widget.Depth; place--) widgets[place] = widgets[place - 1];
            widgets[place] = widget;
        }
    }
}
