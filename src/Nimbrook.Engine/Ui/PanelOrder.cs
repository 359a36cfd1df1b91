namespace Nimbrook.Engine;

/// <summary>Gives every drawing below a widget its alpha, its clip rectangle and, on panels, its place in the drawing order.</summary>
static class PanelOrder
{
    public const int FirstQueue = 3000, Step = 4;

    static readonly List<PanelContent> panels = [];         // those placed by their own depth, in the order of the tree
    static readonly List<Panel> clipping = [];
    static List<Drawing> ruled = [], ruledBefore = [];      // sprites and particles below widgets, now and the last time
    static int round;

    public static void Number(List<Widget> shown)
    {
        round++;
        panels.Clear();
        clipping.Clear();
        (ruled, ruledBefore) = (ruledBefore, ruled);
        ruled.Clear();
        foreach (var widget in shown)
            if (!widget.Node.Parent || widget.Node.Parent!.Above<Widget>() == null) Walk(widget.Node, new(null, null, 1, 0, Layer.Default, 0));

        foreach (var drawing in ruledBefore)
            if (drawing.PanelRound != round) (drawing.GroupAlpha, drawing.ClipArea, drawing.PanelQueue) = (1, null, -1);

        SortByDepth(panels);
        int queue = FirstQueue;
        foreach (var panel in panels) Number((Panel)panel.Drawing, ref queue);
    }

    /// <summary>Clip rectangles follow their panels, which may move in every frame. Outer ones come first.</summary>
    public static void MoveClips()
    {
        foreach (var panel in clipping)
            if (panel) panel.ShownArea(panel.ClipArea);
    }

    readonly record struct Around(Panel? Panel, ClipArea? Clip, float Alpha, int Depth, Layer Layer, int Order);

    static void Walk(Node node, Around around)
    {
        if (!node.IsShown) return;

        // The panel first, for its own node's picture lies on it.
        if (node.Get<Panel>() is { IsOn: true } panel) around = Enter(panel, around with { Alpha = around.Alpha * panel.Alpha });
        for (int i = 0; i < node.Components.Count; i++)
            if (node.Components[i] is Drawing { IsOn: true } drawing and not Panel)
            {
                if (drawing is Widget widget) around = around with { Alpha = around.Alpha * widget.Alpha, Depth = widget.Depth };
                Rule(drawing, around);
                drawing.GroupAlpha = around.Alpha;
            }
        foreach (var child in node.Children) Walk(child, around);
    }

    static void Rule(Drawing drawing, Around around)
    {
        drawing.ClipArea = around.Clip;
        if (around.Panel is { } panel) panel.Content.Add(new(drawing, around.Depth));
        else drawing.PanelQueue = -1;

        if (drawing is not Widget)
        {
            drawing.PanelRound = round;
            ruled.Add(drawing);
        }
        else if (around.Panel != null) (drawing.Layer, drawing.Order) = (around.Layer, around.Order);
    }

    static Around Enter(Panel panel, Around around)
    {
        panel.Content.Clear();
        bool standsAmongOthers = panel.Depth == 0 && panel.Layer == Layer.Default && panel.Order == 0;
        (standsAmongOthers && around.Panel is { } outer ? outer.Content : panels).Add(new(panel, panel.Depth));

        panel.ClipArea = around.Clip;
        if (panel.Clip != null) clipping.Add(panel);
        return new(panel, panel.ShownArea(around.Clip), around.Alpha, 0,
            panel.Layer == Layer.Default ? around.Layer : panel.Layer, panel.Order == 0 ? around.Order : panel.Order);
    }

    static void Number(Panel panel, ref int queue)
    {
        panel.PanelQueue = queue += Step;
        SortByDepth(panel.Content);
        bool inFigure = false;              // the sprites of a figure share a place, and sort themselves by their own depth
        foreach (var (drawing, _) in panel.Content)
        {
            if (drawing is Panel inner) Number(inner, ref queue);
            else drawing.PanelQueue = inFigure && drawing is not Widget ? queue : queue += Step;
            inFigure = drawing is not Widget;
        }
        foreach (var guest in panel.Guests)
            if (guest.TakeQueues(queue + Step)) queue += guest.QueuesNeeded;
    }

    /// <summary>Equal depths keep their order. The lists are nearly sorted, for which this is the quickest way.</summary>
    static void SortByDepth(List<PanelContent> content)
    {
        for (int i = 1; i < content.Count; i++)
        {
            var moving = content[i];
            int place = i;
            for (; place > 0 && content[place - 1].Depth > moving.Depth; place--) content[place] = content[place - 1];
            content[place] = moving;
        }
    }
}
