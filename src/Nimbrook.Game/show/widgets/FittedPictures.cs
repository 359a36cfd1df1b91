namespace Nimbrook;

/// <summary>Pictures of any size, as large as there is room. One that is still being drawn is measured when it arrives.</summary>
public static class FittedPictures
{
    static readonly Dictionary<Drawing, Action> awaited = [];       // the last one that each place was to show

    static FittedPictures() => Assets.PicturesArrived += static () =>
    {
        var again = awaited.Values.ToArray();
        awaited.Clear();
        foreach (var fit in again) fit();
    };

    public static void ShowFitted(this Image image, string picture, float room)
    {
        image.PictureName = picture;
        image.ShowFitted(image.Picture, room);
    }

    public static void ShowFitted(this Image image, Picture? picture, float room) => image.ShowFitted(picture, new Vector2(room));

    /// <summary>Without one it stays as it is.</summary>
    public static void ShowFitted(this Image image, Picture? picture, Vector2 room)
    {
        if (picture.Alive() is not { } look) return;

        image.Picture = look;
        WhenDrawn(image, look, () => { if (ReferenceEquals(image.Picture, look)) image.Size = look.Size * Math.Min(room.X / look.Size.X, room.Y / look.Size.Y); });
    }

    /// <summary>In the world, once for each sprite. Its node is scaled.</summary>
    /// <param name="grows">Otherwise a small one stays small.</param>
    public static void ShowFitted(this Sprite sprite, Picture? picture, float room, bool grows = false)
    {
        if (picture.Alive() is not { } look) return;

        sprite.Picture = look;
        float scale = sprite.Node.WorldScale.Y;         // later it may be in motion
        WhenDrawn(sprite, look, () => { if (Longer(look) * scale is var length && (grows || length > room)) sprite.Node.Scale *= room / length; });
    }

    static float Longer(Picture picture) => Math.Max(picture.Size.X, picture.Size.Y);

    static void WhenDrawn(Drawing place, Picture picture, Action fit)
    {
        if (!picture.IsDrawn) awaited[place] = () => WhenDrawn(place, picture, fit);
        else if (!place.IsDestroyed) fit();
    }
}
