using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>What a node does when it is touched. Each handler is a plain delegate: read it, replace it, add to it.</summary>
/// <remarks>It is touched where its outline, its widget or its sprite is; without one of these, where the widgets below it are.</remarks>
public sealed class Touchable : Component, IShown
{
    public Action<Node>? Tapped { get; set; }
    public Action<Node>? TappedTwice { get; set; }
    public Action<Node, bool>? Pressed { get; set; }
    public Action<Node, Vector2>? Dragged { get; set; }     // in UI units
    public Action<Node, bool>? Hovered { get; set; }
    public Action<Node, Node>? DroppedOn { get; set; }      // called on the node below the finger, with the node that was dragged

    internal static readonly ShownList<Touchable> Shown = new();
    static readonly List<Widget> below = [];

    // What the widgets of this node do by themselves, before the handlers above.
    internal Action<bool>? Dips;
    internal Action? Taps;
    internal Action<Vector2>? Follows;                      // takes every drag from the first touch on; a point in the world
    internal Func<bool>? Refuses;

    int IShown.ShownPlace { get; set; }

    internal override void Entered() => Shown.Add(this);
    internal override void Left() => Shown.Remove(this);

    /// <summary>As if a finger had tapped it.</summary>
    public void Tap()
    {
        if (!Node.IsShown || Refuses?.Invoke() == true) return;

        Taps?.Invoke();
        Tapped?.Invoke(Node);
    }

    /// <summary>Whether it lies at a point of the world, and by which drawing; that decides what is in front.</summary>
    internal bool IsAt(Vector2 world, out Drawing? front)
    {
        front = Node.Get<Drawing>().Alive();
        if (Node.Get<Outline>().Alive() is { } outline) return outline.Contains(world);
        if (front != null) return front.Covers(world);

        below.Clear();
        Node.AllBelow(below);
        foreach (var widget in below)
            if (widget.Covers(world) && (front == null || widget.Key.CompareTo(front.Key) >= 0)) front = widget;
        return front != null;
    }
}
