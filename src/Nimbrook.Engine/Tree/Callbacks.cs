/*
 * Works out by reflection which On methods a component's class overrides, and keeps for each turn
 * of the frame a list of the components that want it. A component that wakes for the first time
 * stands only on starts; RunStarts takes it off and calls Start, which puts it on the others
 * through Join. Leave takes it off again when it falls asleep. Each list keeps a component's index
 * in a field of that component, so joining and leaving need no search.
 */
using System.Reflection;

namespace Nimbrook.Engine;

/// <summary>
/// Of looks for a method named "On" plus the name of each value, so a value without such a method
/// in Component makes it fail. Each is one bit: a class with OnStep and OnFrame has 8 + 16 = 24.
/// </summary>
[Flags]
enum Callback { Created = 1, Shown = 2, Started = 4, Step = 8, Frame = 16, LateFrame = 32, Hidden = 64, Destroyed = 128, Quit = 256, Seen = 512 }

/// <summary>Who is called in a frame. A component stands only on the lists of what its class overrides.</summary>
static class Callbacks
{
    delegate ref int Place(Component component);

    static readonly Dictionary<Type, Callback> overridden = [];
    static readonly List starts = new(static c => ref c.StartPlace), steps = new(static c => ref c.StepPlace);
    static readonly List frames = new(static c => ref c.FramePlace), lateFrames = new(static c => ref c.LateFramePlace), watchers = new(static c => ref c.SeenPlace);

    public static bool Has(Component component, Callback what) => (Of(component.GetType()) & what) != 0;

    /// <summary>For one that has its first frame before it.</summary>
    public static void JoinStart(Component component)
    {
        // Step, Frame, LateFrame and Seen count too, since a newcomer reaches their lists only
        // through Start.
        if (Has(component, Callback.Started | Callback.Step | Callback.Frame | Callback.LateFrame | Callback.Seen)) starts.Add(component);
    }

    public static void Join(Component component)
    {
        var own = Of(component.GetType());
        if ((own & Callback.Step) != 0) steps.Add(component);
        if ((own & Callback.Frame) != 0) frames.Add(component);
        if ((own & Callback.LateFrame) != 0) lateFrames.Add(component);
        if ((own & Callback.Seen) != 0) watchers.Add(component);
    }

    public static void Leave(Component component)
    {
        starts.Remove(component);
        steps.Remove(component);
        frames.Remove(component);
        lateFrames.Remove(component);
        watchers.Remove(component);
    }

    public static void RunStarts() => starts.Each(static component =>
    {
        // Off the list first, or it would be started again in the next round.
        starts.Remove(component);
        component.Start();
    });

    public static void RunSteps() => steps.Each(static component => component.Tell(Callback.Step));
    public static void RunFrames() => frames.Each(static component => component.Tell(Callback.Frame));
    public static void RunLateFrames() => lateFrames.Each(static component => component.Tell(Callback.LateFrame));

    public static void RunSeen() => watchers.Each(static component => component.LookWhetherSeen());

    static Callback Of(Type type)
    {
        if (overridden.TryGetValue(type, out var found)) return found;

        // The lookup gives the most derived version, so an override in a class between counts as
        // well. After a miss found is 0.
        foreach (var callback in Enum.GetValues<Callback>())
            if (type.GetMethod("On" + callback, BindingFlags.Instance | BindingFlags.NonPublic)!.DeclaringType != typeof(Component)) found |= callback;
        return overridden[type] = found;
    }

    /// <summary>Components in the order in which they came. Whoever comes while it is walked has his first turn next time; whoever leaves gets none.</summary>
    sealed class List(Place place)
    {
        readonly List<Component?> members = [];
        int gaps;

        public void Add(Component component)
        {
            if (place(component) >= 0) return;

            place(component) = members.Count;
            members.Add(component);
        }

        public void Remove(Component component)
        {
            ref int at = ref place(component);
            if (at < 0) return;

            // The place stays empty, as moving the others up would make a walk under way skip one.
            members[at] = null;
            at = -1;
            gaps++;
        }

        public void Each(Action<Component> call)
        {
            if (gaps > 0) Close();
            // Whoever is added during the walk lands at count or beyond.
            int count = members.Count;
            for (int i = 0; i < count; i++)
                if (members[i] is { } component && !Destruction.Awaits(component)) call(component);
        }

        void Close()
        {
            int kept = 0;
            for (int i = 0; i < members.Count; i++)
                if (members[i] is { } component)
                {
                    // From A, gap, C the last moves from 2 to 1, and its own field must follow or
                    // Remove would clear the wrong place.
                    place(component) = kept;
                    members[kept++] = component;
                }
            members.RemoveRange(kept, members.Count - kept);
            gaps = 0;
        }
    }
}
