namespace Nimbrook;

/// <summary>A driftland as one sees it from afar, with its own sky.</summary>
public sealed class EventPoster : Component
{
    const string Prefix = "Poster_";

    EventLevelID shown = EventLevelID.Undefine;
    Node? poster;

    /// <summary>None has no picture.</summary>
    public void Show(EventLevelID id)
    {
        if (shown == id) return;

        shown = id;
        poster.Alive()?.Destroy();
        poster = EventArea.IsReal(id) ? PrefabDB.Find(Prefix + id).Alive()?.Create(Node) : null;
    }
}
