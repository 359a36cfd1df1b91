namespace Nimbrook.Engine;

/// <summary>Whatever hangs in the scenes.</summary>
static class Everywhere
{
    /// <summary>Tells all shown components of something that concerns the whole program.</summary>
    public static void Tell(Action<Component> tell)
    {
        foreach (var component in All<Component>())
            if (component.IsAwake) tell(component);
    }

    public static List<T> All<T>(bool hidden = false) where T : class
    {
        var all = new List<T>();
        foreach (var scene in Scene.AllWithLasting)
            foreach (var root in scene.Nodes) root.AllBelow(all, hidden);
        return all;
    }
}
