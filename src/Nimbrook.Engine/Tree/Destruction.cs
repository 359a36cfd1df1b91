namespace Nimbrook.Engine;

/// <summary>What will be destroyed at the end of a frame.</summary>
static class Destruction
{
    static readonly List<(Thing Thing, double When)> planned = [];
    static int ending;                       // how many of them end with this frame

    public static void Plan(Thing thing, float afterSeconds)
    {
        if (thing.IsDestroyed || thing.IsEnding) return;

        if (afterSeconds <= 0)
        {
            thing.IsEnding = true;
            ending++;
        }
        planned.Add((thing, afterSeconds <= 0 ? 0 : Time.Now + afterSeconds - Time.Tolerance));
    }

    public static void Run()
    {
        int kept = 0;
        for (int i = 0; i < planned.Count; i++)      // what is planned meanwhile comes to its turn too
        {
            var (thing, when) = planned[i];
            if (when > Time.Now) planned[kept++] = planned[i];
            else thing.DestroyNow();
        }
        planned.RemoveRange(kept, planned.Count - kept);
        ending = 0;
    }

    /// <summary>Whether the component, its node or one above it ends with this frame.</summary>
    public static bool Awaits(Component component)
    {
        if (ending == 0) return false;
        if (component.IsEnding) return true;

        for (var node = component.Node; (object?)node != null; node = node.Parent)
            if (node.IsEnding) return true;
        return false;
    }
}
