namespace Nimbrook.Engine;

/// <summary>
/// Gives every drawing below a widget its alpha, its clip rectangle and, on panels, its place in the drawing order. Only what has changed is
/// looked through again: a panel with what lies directly on it, or all widgets that stand on no panel.
/// </summary>
static class PanelOrder
{
    public const int FirstQueue = 3000, Step = 4;
    const int Spare = 64 * Step;                            // before each panel, so that those before it can grow
    const int HighestQueue = 1 << 26;                       // then all begin anew

    static readonly Comparison<Panel> byTree = static (a, b) => Node.CompareOrder(a.Node, b.Node);
    static readonly List<Panel> panels = [];                // that are shown; outer ones first
    static readonly List<Panel> stale = [];
    static readonly List<PanelContent> placed = [];         // those placed by their own depth
    static readonly List<Drawing> ruledAlone = [];          // sprites and particles below widgets that stand on no panel
    static readonly List<Drawing> ruledBefore = [];         // by what is looked through again
    static bool isAloneStale;
    static int round, ruledAloneIn;

    public static void Add(Panel panel)
    {
        panel.Node.Panel = panel;
        panels.Add(panel);
        panel.IsStale = false;
        MarkOnly(panel);
        Mark(panel.Node);
    }

    public static void Remove(Panel panel)
    {
        panel.Node.Panel = null;
        panels.Remove(panel);
        LetGo(panel.Ruled, panel.RuledIn);
        Mark(panel.Node);
    }

    /// <summary>Something came, went or changed its place there.</summary>
    public static void Mark(Node? node)
    {
        if ((object?)node == null) return;

        if (node.Panel is { } own) MarkOnly(own);
        if (Around(node.Parent) is { } around) MarkOnly(around);
        else if (!isAloneStale) isAloneStale = (object?)node.Above<Widget>() != null;
    }

    /// <summary>Its alpha has changed.</summary>
    public static void Fade(Widget widget)
    {
        if (widget is Panel panel) MarkOnly(panel);
        else Mark(widget.Node);
    }

    /// <summary>The panel stays where it is, but what lies on it looks different.</summary>
    public static void MarkOnly(Panel panel)
    {
        if (panel.IsStale || !panel.IsAwake) return;

        panel.IsStale = true;
        stale.Add(panel);
    }

    /// <summary>Before a node gets another parent.</summary>
    public static void Leaves(Node node, Node? to)
    {
        if (Around(node) is not { } panel) return;

        MarkOnly(panel);
        isAloneStale |= Around(to) == null;
    }

    public static void Update(ShownList<Widget> shown)
    {
        foreach (var panel in panels)
            if (panel.HasOtherLayer) Mark(panel.Node);
        if (stale.Count > 0 || isAloneStale) PutInOrder(shown);
        foreach (var panel in panels)                       // they may move in every frame
            if (panel.IsClipping) panel.ShownArea(panel.ClipArea);
    }

    static void PutInOrder(ShownList<Widget> shown)
    {
        round++;
        if (isAloneStale) RuleAlone(shown);
        for (int i = 0; i < stale.Count; i++) Freshen(stale[i]);
        stale.Clear();
        foreach (var drawing in ruledBefore)
            if (drawing.PanelRound != round) (drawing.GroupAlpha, drawing.ClipArea, drawing.PanelQueue) = (1, null, -1);
        ruledBefore.Clear();

        panels.Sort(byTree);
        placed.Clear();
        foreach (var panel in panels)
            if (panel.IsPlaced) placed.Add(new(panel, panel.Depth));
        SortByDepth(placed);
        if (!TryNumber()) TryNumber();
    }

    /// <summary>The widgets that stand on no panel, down to the panels on them.</summary>
    static void RuleAlone(ShownList<Widget> shown)
    {
        isAloneStale = false;
        LetGo(ruledAlone, ruledAloneIn);
        ruledAloneIn = round;
        foreach (var widget in shown)
            if (Around(widget.Node.Parent) == null && widget.Node.Parent.Alive()?.Above<Widget>() == null && ReferenceEquals(widget.Node.Get<Widget>(), widget))
                Walk(widget.Node, new(null, null, 1, 0, Layer.Default, 0), null);
    }

    /// <summary>First the panel around it, which may have changed what holds for this one.</summary>
    static void Freshen(Panel panel)
    {
        if (!panel.IsStale || panel.Node.Panel != panel) return;

        if (Around(panel.Node.Parent) is { IsStale: true } outer) Freshen(outer);
        if (panel.IsStale) Rule(panel);
    }

    static void Rule(Panel panel)
    {
        panel.IsStale = false;
        panel.Content.Clear();
        panel.TakeLayer();
        LetGo(panel.Ruled, panel.RuledIn);
        panel.RuledIn = round;

        var around = panel.Surroundings;
        panel.ClipArea = around.Clip;
        Walk(panel.Node, new(panel, panel.ShownArea(around.Clip), around.Alpha * panel.Alpha, 0,
            panel.Layer == Layer.Default ? around.Layer : panel.Layer, panel.Order == 0 ? around.Order : panel.Order), panel);

        for (var outer = panel; outer != null; outer = outer.IsPlaced ? null : outer.Surroundings.Panel) outer.IsNumbered = false;
    }

    /// <summary>What nobody else has taken since is free unless it is found again.</summary>
    static void LetGo(List<Drawing> ruled, int since)
    {
        foreach (var drawing in ruled)
            if (drawing.PanelRound == since) ruledBefore.Add(drawing);
        ruled.Clear();
    }

    static void Walk(Node node, PanelSurroundings around, Panel? of)
    {
        if (!node.IsShown) return;
        if (node.Panel is { } panel && !ReferenceEquals(panel, of))
        {
            Meet(panel, around);
            return;
        }

        for (int i = 0; i < node.Components.Count; i++)
            if (node.Components[i] is Drawing { IsOn: true } drawing and not Panel)
            {
                if (drawing is Widget widget) around = around with { Alpha = around.Alpha * widget.Alpha, Depth = widget.Depth };
                Rule(drawing, around);
                drawing.GroupAlpha = around.Alpha;
            }
        foreach (var child in node.Children) Walk(child, around, of);
    }

    static void Rule(Drawing drawing, PanelSurroundings around)
    {
        drawing.ClipArea = around.Clip;
        if (around.Panel is { } panel) panel.Content.Add(new(drawing, around.Depth));
        else drawing.PanelQueue = -1;

        if (drawing is not Widget)
        {
            drawing.PanelRound = round;
            (around.Panel is { } ruler ? ruler.Ruled : ruledAlone).Add(drawing);
        }
        else if (around.Panel != null) (drawing.Layer, drawing.Order) = (around.Layer, around.Order);
    }

    /// <summary>A panel on what is looked through. What lies on it is looked through only when something changes for it.</summary>
    static void Meet(Panel panel, PanelSurroundings around)
    {
        panel.IsPlaced = panel.Depth != 0 || panel.Layer != Layer.Default || panel.Order != 0 || around.Panel == null;
        if (!panel.IsPlaced) around.Panel!.Content.Add(new(panel, 0));

        around = around with { Depth = 0 };
        if (!panel.IsStale && panel.Surroundings == around) return;

        panel.Surroundings = around;
        Rule(panel);
    }

    /// <summary>False when the numbers have come to their end and begin anew.</summary>
    static bool TryNumber()
    {
        int queue = FirstQueue;
        foreach (var (panel, _) in placed) Number((Panel)panel, ref queue);
        if (queue < HighestQueue) return true;

        foreach (var panel in panels) (panel.IsNumbered, panel.PanelQueue) = (false, -1);
        return false;
    }

    /// <summary>A panel keeps its numbers while those before it leave them free.</summary>
    static void Number(Panel panel, ref int queue)
    {
        if (panel.PanelQueue <= queue) (panel.IsNumbered, panel.PanelQueue) = (false, queue + Spare);
        if (panel.IsNumbered)
        {
            queue = panel.LastQueue;
            return;
        }

        queue = panel.PanelQueue;
        SortByDepth(panel.Content);
        bool inFigure = false;              // the sprites of a figure share a place, and sort themselves by their own depth
        foreach (var (drawing, _) in panel.Content)
        {
            if (drawing is Panel inner) Number(inner, ref queue);
            else drawing.PanelQueue = inFigure && drawing is not Widget ? queue : queue += Step;
            inFigure = drawing is not Widget;
        }
        (panel.IsNumbered, panel.LastQueue) = (true, queue);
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

    static Panel? Around(Node? node)
    {
        for (; (object?)node != null; node = node.Parent)
            if (node.Panel is { } panel) return panel;
        return null;
    }
}

/// <summary>What holds for everything at a place of the interface.</summary>
readonly record struct PanelSurroundings(Panel? Panel, ClipArea? Clip, float Alpha, int Depth, Layer Layer, int Order);
