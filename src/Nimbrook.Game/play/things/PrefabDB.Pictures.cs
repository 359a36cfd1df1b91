namespace Nimbrook;

// Pictures of things, for icons.
public static partial class PrefabDB
{
    static readonly Dictionary<string, Picture?> picturesOfThings = [];

    /// <summary>The picture of a thing by its name. Null when it has none.</summary>
    public static Picture? PictureOf(string thing)
    {
        if (MatchObjectDefinition.TryGetValue(thing, out var today)) thing = today.PrefabName;
        if (!picturesOfThings.TryGetValue(thing, out var picture)) picturesOfThings[thing] = picture = Find(thing) is { } template ? GetSpriteRendererFromPrefab(template).Result : null;
        return picture;
    }

    /// <summary>The picture of a thing, as it looks in the world.</summary>
    public static Task<Picture?> GetSpriteRendererFromPrefab(Template prefab)
    {
        var thing = prefab.Create();
        var picture = thing.Below<Sprite>(hidden: true).Alive()?.Picture;
        var top = thing.Below<DrawnObject>(hidden: true).Alive()?.m_root;
        (top.Alive() ?? thing).DestroyNow();
        return Task.FromResult(picture);
    }
}
