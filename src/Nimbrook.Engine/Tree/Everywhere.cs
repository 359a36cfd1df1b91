namespace Nimbrook.Engine;

/// <summary>Tells all shown components of something that concerns the whole program.</summary>
static class Everywhere
{
    public static void Tell(Action<Component> tell)
    {
        var all = new List<Component>();
        foreach (var scene in Scene.AllWithLasting)
            foreach (var root in scene.Nodes) root.AllBelow(all);
        foreach (var component in all)
            if (component.IsAwake) tell(component);
    }
}
