using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>A long list on few nodes: a node that leaves the view comes back at the other end and shows another entry.</summary>
/// <remarks>Its children are the nodes: as many as fill the view, and a line more. Entry 0 lies on the list's own node, the others to the right of it or below.</remarks>
public class WrapList : Component
{
    const int None = int.MinValue;

    readonly List<Node> items = [];
    readonly List<int> shown = [];                          // the entry on each of them
    float[] starts = [];                                    // of lines of different sizes, and the end of the last one
    Panel? panel;
    ScrollView? view;
    int top;                                                // the first line that has nodes
    bool isStale = true;

    public int ItemSize { get; set; } = 100;                // of a line, along the list
    public int PerLine { get; set; } = 1;
    public int Across { get; set; } = 100;                  // from one entry of a line to the next
    public int First { get; set; }                          // entry
    public int? Count { get; set; }                         // of entries; null: endless, or as many as there are sizes
    public bool HideOutside { get; set; } = true;
    public bool HideInactive { get; set; }                  // children that are off are no part of the list
    public Action<Node, int, int>? Fill { get; set; }       // node, its place among the nodes, the entry that it has to show

    /// <summary>A size for each line, in place of the same one for all.</summary>
    public IReadOnlyList<int> Sizes
    {
        set
        {
            starts = new float[value.Count == 0 ? 0 : value.Count + 1];
            for (int i = 0; i < value.Count; i++) starts[i + 1] = (i == 0 ? starts[0] = -value[0] / 2f : starts[i]) + value[i];
            Refresh();
        }
    }

    /// <summary>Has every node filled again before the next picture: when entries, their number or the nodes have changed.</summary>
    public void Refresh() => isStale = true;

    /// <summary>Brings an entry to the middle of the view, as far as there are others around it.</summary>
    public void GoTo(int entry, float seconds = 0) => (view.Alive() ?? Node.Above<ScrollView>()).Alive()?.GlideTo(Node, PlaceOf(entry), seconds);

    protected bool IsHorizontal => (view.Alive() ?? Node.Above<ScrollView>()) is { Horizontal: true };
    protected int? EntryOn(Node item) => items.IndexOf(item) is >= 0 and var place && shown[place] != None ? shown[place] : null;

    /// <summary>From the first line to the last, in its own units. An endless list has no such rectangle.</summary>
    internal Rect? Whole
    {
        get
        {
            if (Lines is not { } lines || lines.To < lines.From) return null;

            float start = StartOf(lines.From), end = StartOf(lines.To + 1);
            return IsHorizontal ? new(start, 0, end, 0) : new(0, -end, 0, -start);
        }
    }

    internal override void Entered()
    {
        (panel, view) = (Node.Above<Panel>(), Node.Above<ScrollView>());
        if (view) view!.List = this;
        UiLayout.Add(this);
        Refresh();
    }

    internal override void Left()
    {
        if (view.Alive() is { } left && left.List == this) left.List = null;
        UiLayout.Remove(this);
    }

    /// <summary>Sends nodes to where the view has moved.</summary>
    internal void Follow()
    {
        if (!panel || !Matrix4x4.Invert(Node.WorldMatrix, out var toOwn)) return;
        if (isStale) LineUp();
        if (items.Count == 0) return;

        var seen = panel!.Area.Through(panel.Node.WorldMatrix * toOwn);
        var (from, to) = IsHorizontal ? (seen.Left, seen.Right) : (-seen.Top, -seen.Bottom);
        int lines = (items.Count + PerLine - 1) / PerLine;
        top = Math.Min(Math.Max(top, LineAt(to - 1) - lines + 1), LineAt(from + 1));
        if (Lines is { } all) top = Math.Max(Math.Min(top, all.To - lines + 1), all.From);
        for (int i = 0; i < items.Count; i++)
        {
            int line = top + Remainder(i / PerLine - top, lines);       // a node goes as many lines further as there are nodes
            Show(i, line * PerLine + i % PerLine, isSeen: StartOf(line) < to + SizeOf(line) / 2 && StartOf(line + 1) > from - SizeOf(line) / 2);
        }
    }

    /// <summary>Takes the children in the order in which they stand.</summary>
    void LineUp()
    {
        isStale = false;
        var members = Node.Children.Where(child => !HideInactive || child.IsOn || items.Contains(child));
        Node[] inOrder = [.. IsHorizontal ? members.OrderBy(child => child.Position.X) : members.OrderByDescending(child => child.Position.Y)];
        items.Clear();
        items.AddRange(inOrder);
        shown.Clear();
        shown.AddRange(Enumerable.Repeat(None, items.Count));
        if (!view) return;

        view!.KeepInside = Lines != null;
        view.ContentChanged();
    }

    void Show(int place, int entry, bool isSeen)
    {
        var item = items[place];
        if (!item) return;

        bool exists = Lines is not { } lines || entry >= First && (Count == null ? entry < (lines.To + 1) * PerLine : entry < First + Count);
        bool isNew = exists && shown[place] != entry;
        shown[place] = exists ? entry : None;
        if (isNew)
        {
            item.Position = new(PlaceOf(entry), item.Position.Z);
            try { Fill?.Invoke(item, place, entry); }
            catch (Exception error) { Log.Error(error, $"filling {item.Name}"); }
        }
        bool isOn = exists && (HideOutside ? isSeen : isNew || item.IsOn);
        if (isOn || !UiInput.Holds(item)) item.IsOn = isOn;             // hidden under the finger, it would end the scrolling
    }

    (int From, int To)? Lines
    {
        get
        {
            if (Count is not { } count) return starts.Length > 0 ? (0, starts.Length - 2) : null;

            var (from, to) = (LineOf(First), LineOf(First + count - 1));
            return starts.Length > 0 ? (Math.Max(from, 0), Math.Min(to, starts.Length - 2)) : (from, to);
        }
    }

    Vector2 PlaceOf(int entry)
    {
        int line = LineOf(entry);
        float along = (StartOf(line) + StartOf(line + 1)) / 2, across = (entry - line * PerLine - (PerLine - 1) / 2f) * Across;
        return IsHorizontal ? new(along, -across) : new(across, -along);
    }

    int LineOf(int entry) => (entry - Remainder(entry, PerLine)) / PerLine;
    float StartOf(int line) => starts.Length > 0 ? starts[Math.Clamp(line, 0, starts.Length - 1)] : (line - 0.5f) * ItemSize;
    float SizeOf(int line) => StartOf(line + 1) - StartOf(line);

    int LineAt(float along)
    {
        if (starts.Length == 0) return (int)MathF.Floor(along / ItemSize + 0.5f);

        int found = Array.BinarySearch(starts, along);
        return Math.Clamp(found >= 0 ? found : ~found - 1, 0, starts.Length - 2);
    }

    static int Remainder(int number, int by) => (number % by + by) % by;
}
