namespace Nimbrook;

/// <summary>A face to look at, or to tap on.</summary>
public sealed class Component_Vexa_CampProfilePic : Component
{
    public Image ProfilePicture = null!;
    public Node Highlight = null!;

    /// <summary>The name of the picture, as cards have it.</summary>
    public void Init(string? pictureUrl, Action? tapped = null)
    {
        ProfilePicture.PictureName = Nimbrook.ProfilePicture.FaceOf(pictureUrl);
        if (tapped != null) Node.On().Tapped = _ => tapped();
    }

    public void SetIsActive(bool isChosen) => Highlight.IsOn = isChosen;
}
