/*
 * Taps the DrawnObject on its own node in each frame while On is set. AutoTap looks through the
 * scenes for the first thing with the given prefab name, adds the component there or flips its
 * switch, and reports the new state.
 */
namespace Nimbrook;

/// <summary>For developers: taps its thing in every frame.</summary>
public sealed class DebugAutoTapper : Component
{
    public bool On = true;

    DrawnObject? m_drawnObject;

    protected override void OnCreated()
    {
        m_drawnObject = Node.Get<DrawnObject>();
        if (m_drawnObject) return;

        GuiManager.ErrorMessage("The DebugAutoTapper needs to be added to an object that has a DrawnObject component, since it calls into the Tap() method on it.");
        Destroy();
    }

    protected override void OnFrame()
    {
        if (On && m_drawnObject) m_drawnObject!.Tapped();
    }
}

static partial class Cheats
{
    /// <summary>The first thing of this kind is tapped until it is asked for again.</summary>
    public static string AutoTap(string prefabName)
    {
        // OfType drops the nulls of nodes without a DrawnObject.
        if (SceneMembers.Nodes
            .Select(static node => node.Get<DrawnObject>())
            .OfType<DrawnObject>()
            .FirstOrDefault(thing => thing.Definition?.PrefabName == prefabName) is not { } thing)
            return $"there is no {prefabName} here";

        // On begins as true, so the first request starts the tapping, the second stops it and a
        // third resumes it.
        if (thing.Node.Get<DebugAutoTapper>().Alive() is { } tapper) tapper.On = !tapper.On;
        else thing.Node.Add<DebugAutoTapper>();
        return $"{thing.Node.Name}: {(thing.Node.Get<DebugAutoTapper>()!.On ? "tapped all the time" : "left alone")}";
    }
}
