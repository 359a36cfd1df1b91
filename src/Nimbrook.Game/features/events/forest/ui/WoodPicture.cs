namespace Nimbrook;

/// <summary>A picture of a wood that shows the one that the player is in, or has just left.</summary>
public sealed class WoodPicture : Component
{
    protected override void OnCreated()
    {
        var wood = ForestManager.Instance.Theme;
        if (wood != ForestType.None) Node.Get<Image>().Alive()?.PictureName = ForestLook.PictureOf(wood);
    }
}
