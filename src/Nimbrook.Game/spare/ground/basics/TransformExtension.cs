namespace Nimbrook;

/// <summary>Children by name, and all at once.</summary>
public static class TransformExtension
{
    /// <summary>A child with all below it comes before the next child.</summary>
    public static Node? GetChildByName(this Node? trans, string name, bool recursion = false)
    {
        if (!trans) return null;

        foreach (var child in trans.Children)
        {
            if (child.Name == name) return child;
            if (recursion && child.GetChildByName(name, true).Alive() is { } found) return found;
        }
        return null;
    }

    public static Node[] GetChildrenByName(this Node? trans, string name, bool recursion = false)
    {
        var found = new List<Node>();
        if (trans) trans.GetChildrenByName(name, found, recursion);
        return [.. found];
    }

    public static void GetChildrenByName(this Node trans, string name, List<Node> list, bool recursion = false)
    {
        foreach (var child in trans.Children)
        {
            if (child.Name == name) list.Add(child);
            if (recursion) child.GetChildrenByName(name, list, true);
        }
    }

    /// <summary>The last one first.</summary>
    public static void DestoryAllChildren(this Node trans, float delayDestoryTime = 0, Func<Node, bool>? checkAction = null)
    {
        for (int i = trans.Children.Count - 1; i >= 0; i--)
            if (checkAction?.Invoke(trans.Children[i]) != false) trans.Children[i].Destroy(delayDestoryTime);
    }

    public static void SetAllChildrenActive(this Node trans, bool active)
    {
        foreach (var child in trans.Children) child.IsOn = active;
    }
}
