namespace Nimbrook.Engine;

/// <summary>Finding nodes and components.</summary>
public sealed partial class Node
{
    /// <summary>A component, or one that implements the interface.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T found) return found;
        return null;
    }

    public T GetOrAdd<T>() where T : Component, new() => Get<T>().Alive() ?? Add<T>();

    /// <summary>The first on this node, then in its tree, depth first.</summary>
    public T? Below<T>(bool hidden = false) where T : class
    {
        if (!hidden && !IsShown) return null;
        if (Get<T>() is { } own) return own;

        foreach (var child in children)
            if (child.Below<T>(hidden) is { } found) return found;
        return null;
    }

    public void AllBelow<T>(List<T> into, bool hidden = false) where T : class
    {
        if (!hidden && !IsShown) return;

        foreach (var component in components)
            if (component is T found) into.Add(found);
        foreach (var child in children) child.AllBelow(into, hidden);
    }

    /// <summary>The first on this node, then on its parents.</summary>
    public T? Above<T>() where T : class
    {
        for (var node = this; (object?)node != null; node = node.Parent)
            if (node.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>By its path, such as "Text/TextSprite", shown or not.</summary>
    public Node? Child(string path) => Child(path.AsSpan());

    Node? Child(ReadOnlySpan<char> path)
    {
        int slash = path.IndexOf('/');
        var name = slash < 0 ? path : path[..slash];
        foreach (var child in children)
            if (name.SequenceEqual(child.Name) && (slash < 0 ? child : child.Child(path[(slash + 1)..])) is var found && (object?)found != null) return found;
        return null;
    }

    /// <summary>The first shown node of the loaded scenes with this name or path.</summary>
    public static Node? Named(string path) => AllNamed(path).FirstOrDefault();

    internal static List<Node> AllNamed(string path)
    {
        var found = new List<Node>();
        int slash = path.IndexOf('/');
        foreach (var scene in Scene.AllWithLasting)
            foreach (var root in scene.Nodes) root.FindShown(path, slash, found);
        return found;
    }

    void FindShown(string path, int slash, List<Node> found)
    {
        if (!IsShown) return;

        if (slash < 0 && path == Name) found.Add(this);
        if (slash >= 0 && path.AsSpan(0, slash).SequenceEqual(Name) && Child(path.AsSpan(slash + 1)) is { IsShown: true } below) found.Add(below);
        foreach (var child in children) child.FindShown(path, slash, found);
    }

    /// <summary>The first shown component of the loaded scenes.</summary>
    public static T? First<T>() where T : Component
    {
        foreach (var scene in Scene.AllWithLasting)
            foreach (var root in scene.Nodes)
                if (root.Below<T>() is var found && (object?)found != null) return found;
        return null;
    }
}
