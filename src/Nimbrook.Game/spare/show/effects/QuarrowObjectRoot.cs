namespace Nimbrook;

/// <summary>Knows all that is drawn of a thing, and can make it a part of a panel. It does not come back from there.</summary>
public sealed class QuarrowObjectRoot : Component
{
    public List<Node> mAllRendersGameObjects_ = [];
    public DrawnObject mDrawnObject_ = null!;
    public BoxOutline mUIBoxCollider2D_ = null!, mUIBoxCollider2DCommonInUI_ = null!;

    /// <summary>For each of its nodes the picture on the panel, or none.</summary>
    public Image?[] mAllRendersImage_ { get; private set; } = [];

    public void DoUITransform()
    {
        mAllRendersImage_ = new Image?[mAllRendersGameObjects_.Count];
        for (int i = 0; i < mAllRendersImage_.Length; i++)
            if (mAllRendersGameObjects_[i].Alive()?.Get<Sprite>() is { } drawn) mAllRendersImage_[i] = ToImage(drawn);
    }

    /// <summary>In the same place: a picture on a panel lies around its node.</summary>
    static Image ToImage(Sprite drawn)
    {
        var image = new Node("Image", drawn.Node).Add<Image>();
        if (drawn.Picture is { } picture) image.Node.Position = new(picture.Size / 2 - picture.Pivot, 0);
        (image.Picture, image.Color, image.SharedMaterial, image.IsOn) = (drawn.Picture, drawn.Color, drawn.SharedMaterial, drawn.IsOn);
        drawn.Destroy();
        return image;
    }
}
