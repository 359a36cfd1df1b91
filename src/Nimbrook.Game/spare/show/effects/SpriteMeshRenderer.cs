namespace Nimbrook;

/// <summary>Draws a picture with a material of its own choice.</summary>
public sealed class SpriteMeshRenderer : Component
{
    public Picture? mSprite_;
    public Material? mMaterial_;

    bool mInitialized_, mUseCustomMaterial_;

    public Sprite Renderer => Node.GetOrAdd<Sprite>();
    public string SortingLayerName { get => Renderer.Layer.ToString(); set => Renderer.Layer = Layers.Named(value); }
    public int SortingOrder { get => Renderer.Order; set => Renderer.Order = value; }
    public Box Bounds => Renderer.Bounds;

    /// <summary>Somebody else looks after the material.</summary>
    public void SetUseCustomMaterial(bool use) => mUseCustomMaterial_ = use;

    /// <summary>After its picture or its material has changed.</summary>
    public void ForceRefresh() => Refresh(force: true);

    public void Refresh(bool force)
    {
        if (mInitialized_ && !force) return;

        mInitialized_ = true;
        if (mSprite_ == null) return;

        Renderer.Picture = mSprite_;
        if (!mUseCustomMaterial_ && mMaterial_ != null) Renderer.SharedMaterial = mMaterial_;
    }

    protected override void OnCreated() => Refresh(force: false);
    protected override void OnShown() => Renderer.IsOn = true;
    protected override void OnHidden() => Renderer.IsOn = false;
}

/// <summary>Where a camera stands among those that draw over one another.</summary>
public sealed class AutoJoinBaseCamera : Component
{
    public int priority;
}
