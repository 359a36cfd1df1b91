namespace Nimbrook;

/// <summary>A driftland as one sees it from afar, with its own sky.</summary>
public sealed class EventPoster : Component
{
    const string Prefix = "Poster_";

    string shown = "";
    Node? poster;

    /// <summary>Its template. None has no picture.</summary>
    public static string Of(EventLevelID id) => EventArea.IsReal(id) ? Prefix + id : "";

    public void Show(EventLevelID id) => Show(EventArea.IsReal(id) ? $"{id}" : "");

    public void Show(string name)
    {
        if (shown == name) return;

        shown = name;
        poster.Alive()?.Destroy();
        poster = name != "" ? PrefabDB.Find(Prefix + name).Alive()?.Create(Node) : null;
    }
}
