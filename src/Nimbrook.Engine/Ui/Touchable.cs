using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>What a node does when it is touched. Each handler is a plain delegate: read it, replace it, add to it.</summary>
public sealed class Touchable : Component
{
    public Action<Node>? Tapped { get; set; }
    public Action<Node>? TappedTwice { get; set; }
    public Action<Node, bool>? Pressed { get; set; }
    public Action<Node, Vector2>? Dragged { get; set; }     // in UI units
    public Action<Node, bool>? Hovered { get; set; }
    public Action<Node, Node>? DroppedOn { get; set; }      // called on the node below the finger, with the node that was dragged
}
