namespace Nimbrook;

/// <summary>A driftland as one sees it from afar, with its own sky.</summary>
public sealed class EventPoster : Component
{
    const string Prefix = "Poster_";

    static readonly Dictionary<EventLevelID, string> lands = [];

    string shown = "";
    Node? poster;

    /// <summary>Its template. None has no picture.</summary>
    public static string Of(EventLevelID id) => EventArea.IsReal(id) ? Prefix + id : "";

    /// <summary>The picture of the land alone, for cards.</summary>
    public static string LandOf(EventLevelID id)
    {
        if (lands.TryGetValue(id, out string? land) || PrefabDB.Find(Of(id)).Alive()?.Create() is not { } poster) return land ?? "";

        land = poster.Child("Land").Alive()?.Get<Image>().Alive()?.PictureName ?? "";
        poster.Destroy();
        return lands[id] = land;
    }

    public void Show(EventLevelID id) => Show(EventArea.IsReal(id) ? $"{id}" : "");

    public void Show(string name)
    {
        if (shown == name) return;

        shown = name;
        poster.Alive()?.Destroy();
        poster = name != "" ? PrefabDB.Find(Prefix + name).Alive()?.Create(Node) : null;
    }
}
