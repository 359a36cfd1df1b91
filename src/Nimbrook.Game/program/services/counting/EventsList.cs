/*
 * Toggle opens an overlay with this component, or destroys the one that is open. Between OnCreated
 * and OnDestroyed it listens to QuenbySdk.Counted, and Add keeps the latest 16 lines in a queue
 * and writes them anew into the label.
 */
namespace Nimbrook;

/// <summary>For developers: each event as it is counted, with its values, over the running game.</summary>
sealed partial class EventsList : Component
{
    const int Lines = 16, LongestLine = 160;
    const float FontSize = 24;

    static readonly Color ink = new(0.02f, 0.04f, 0.1f);
    static EventsList? open;

    readonly Queue<string> lines = [];
    Label text = null!;

    public static void Toggle()
    {
        if (open.Alive() is { } shown) { shown.Node.Destroy(); return; }

        open = Overlay.Create("Counted events").Add<EventsList>();
    }

    protected override void OnCreated()
    {
        var panel = new Node("Panel", Node);
        panel.Add<Panel>();
        text = new Node("Text", panel).Add<Label>();
        (text.Markup, text.Font, text.Size, text.FontSize, text.Outline) = (false, "Nunito", new(1700, 700), FontSize, ink);
        text.Align = Align.Left;
        QuenbySdk.Counted += Add;
    }

    protected override void OnDestroyed() => QuenbySdk.Counted -= Add;

    void Add(string name, string values)
    {
        // The values are read as key and value in turn, parted by commas: "a,1,b,2" becomes "a 1
        // b 2". A comma inside a value would shift the pairs after it.
        string line = $"{name}:  {string.Join("   ", values.Split(',').Chunk(2).Select(static pair => string.Join(' ', pair)))}";
        lines.Enqueue(line.Length > LongestLine ? line[..LongestLine] + "…" : line);
        if (lines.Count > Lines) lines.Dequeue();
        text.Text = string.Join('\n', lines);
    }
}
