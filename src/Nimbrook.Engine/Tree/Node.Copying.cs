namespace Nimbrook.Engine;

public sealed partial class Node
{
    /// <summary>
    /// A copy with everything below, its components and their public fields. What pointed into the tree points into the copy;
    /// handlers and private fields stay behind.
    /// </summary>
    public Node Copy(Node? parent = null)
    {
        var copies = new Dictionary<Thing, Thing>(ReferenceEqualityComparer.Instance);
        var copy = CopyTree(copies);
        Thing? InCopy(Thing? thing) => thing is { } && copies.TryGetValue(thing, out var own) ? own : thing;
        foreach (var (original, own) in copies)
            if (original is Component component) Members.Copy(component, (Component)own, InCopy);

        copy.Attach(parent, keepWorld: false);
        return copy;
    }

    Node CopyTree(Dictionary<Thing, Thing> copies)
    {
        var copy = new Node(Name)   // outside the scenes
        {
            isOn = isOn, Group = Group, OutlivesScenes = OutlivesScenes,
            position = position, rotation = rotation, turn = turn, scale = scale,
        };
        copies.Add(this, copy);
        foreach (var component in components) copies.Add(component, copy.Add((Component)Activator.CreateInstance(component.GetType())!));
        foreach (var child in children) child.CopyTree(copies).Join(copy, null);
        return copy;
    }
}
