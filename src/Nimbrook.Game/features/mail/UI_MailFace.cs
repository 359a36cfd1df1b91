namespace Nimbrook;

/// <summary>The face of somebody in its frame: Wick and Odda are tall, neighbours have a head and shoulders.</summary>
public sealed class UI_MailFace : Component
{
    public Image portrait = null!, face = null!;

    public void Show(string picture)
    {
        bool isTall = picture.StartsWith("portrait_", StringComparison.Ordinal);
        (portrait.Node.IsOn, face.Node.IsOn) = (isTall, !isTall);
        (isTall ? portrait : face).PictureName = picture;
    }
}
