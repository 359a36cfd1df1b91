namespace Nimbrook;

/// <summary>The picture of a thing of the world, as large as its place allows.</summary>
public sealed class ThingIcon : Component
{
    static readonly Dictionary<string, Picture?> pictures = [];

    Vector2 room;                                       // the size that the template gives it

    public string Thing { get; set { field = value; Show(); } } = "";

    protected override void OnCreated() => Show();

    void Show()
    {
        if (!Node || Node.Get<Image>().Alive() is not { } image) return;

        if (room == default) room = image.Size;
        image.Picture = PictureOf(Thing);
        if (image.Picture is { } picture) image.Size = picture.Size * Math.Min(room.X / picture.Size.X, room.Y / picture.Size.Y);
    }

    /// <summary>It stands on the root of the thing's template. Below a hidden node nothing of the thing comes to life.</summary>
    static Picture? PictureOf(string thing)
    {
        if (thing == "") return null;
        if (pictures.TryGetValue(thing, out var known)) return known;

        var hidden = new Node(nameof(ThingIcon)) { IsOn = false };
        var picture = PrefabDB.Find(thing).Alive()?.Create(hidden).Below<Sprite>(hidden: true).Alive()?.Picture;
        hidden.DestroyNow();
        return pictures[thing] = picture;
    }
}
