namespace Nimbrook.Engine;

/// <summary>A long list on few nodes: nodes that leave the view come back at the other end with a new index.</summary>
public class WrapList : Component
{
    public int ItemSize { get; set; } = 100;
    public int First { get; set; }
    public int Last { get; set; }                           // equal to First: endless
    public bool HideOutside { get; set; } = true;
    public Action<Node, int, int>? Fill { get; set; }       // node, its place, its index
    protected virtual void Wrap() { }
    protected virtual void Place(Node item, int place) { }
}
