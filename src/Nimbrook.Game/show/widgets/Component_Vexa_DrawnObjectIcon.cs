namespace Nimbrook;

/// <summary>A place on a panel that shows a thing of the world, as large as there is room.</summary>
public sealed partial class Component_Vexa_DrawnObjectIcon : Component
{
    const float SmallestOfChain = 0.65f, GrowthAlongChain = 0.5f;   // things early in their chain are shown smaller

    public float m_scale = 1;
    public bool m_alignToBottom = true, IsAdjustScaleByChainSize;
    public DrawnObject? m_drawnObject;

    Node? anchor;                               // around the thing; it moves, the thing's root grows
    Box bounds;                                 // of the thing in its own size

    public DrawnObject? DrawnObj => m_drawnObject;
    public string PrefabNameOfDrawnObject => m_drawnObject.Alive()?.GetPrefabName ?? "";

    protected override void OnCreated() => Assets.PicturesArrived += MeasureAgain;
    protected override void OnDestroyed() => Assets.PicturesArrived -= MeasureAgain;

    /// <summary>A thing of this kind; the one that is there already stays.</summary>
    public void Show(string prefabName)
    {
        if (prefabName == "") DestroyDrawnObject();
        else DrawnObject.MakeIcon(prefabName, this, anchorToBottomOfBounds: false);
    }

    /// <summary>Takes the place of the thing before.</summary>
    public void AttachDrawnObject(DrawnObject drawnObject, bool alignToBottom, bool IsAdjustScaleByChainSize = false)
    {
        DestroyDrawnObject();
        (m_drawnObject, m_alignToBottom, this.IsAdjustScaleByChainSize) = (drawnObject, alignToBottom, IsAdjustScaleByChainSize);
        anchor = new Node("SuperRootForAnchor", Node);
        Measure(drawnObject.m_root!);
        Globals.SetLayerOnAll(anchor, Node.Group);
        Punch();
    }

    /// <summary>In the world, for panels are far away and may be tiny just now.</summary>
    void Measure(Node root)
    {
        root.Position = Vector3.Zero;
        bounds = Globals.GetUITotalBounds(root);
        root.Attach(anchor, keepWorld: false);
        Fit();
    }

    void MeasureAgain()
    {
        if (m_drawnObject.Alive()?.m_root is not { } root) return;

        root.Attach(null, keepWorld: false);
        root.Scale = Vector3.One;
        Measure(root);
    }

    public void DestroyDrawnObject()
    {
        if (m_drawnObject) m_drawnObject.DestroyDrawnObject_Immediate();
        anchor.Alive()?.Destroy();
        (m_drawnObject, anchor) = (null, null);
    }

    public void Punch()
    {
        if (anchor) ObjectAnim.PlayNewUIIconObjectAppear(anchor);
    }

    protected override void OnShown() => Punch();

    void Fit()
    {
        if (bounds.Size.X <= 0 || bounds.Size.Y <= 0) return;

        var room = Node.Get<Widget>().Alive()?.Size ?? Vector2.One;
        float scale = m_scale * MathF.Min(room.X / bounds.Size.X, room.Y / bounds.Size.Y);
        if (IsAdjustScaleByChainSize) scale *= ShareOfRoom(m_drawnObject!.Definition, bounds.Size.X / bounds.Size.Y);
        float y = m_alignToBottom ? -room.Y / 2 - scale * bounds.Min.Y : -scale * bounds.Center.Y;
        m_drawnObject!.m_root!.Scale = new(scale, scale, 1);
        anchor!.Position = new(-scale * bounds.Center.X, y, 0);
    }

    /// <summary>Grows along the chain, and makes up for the room that high or wide things leave.</summary>
    internal static float ShareOfRoom(MatchObjectDefinition? def, float aspect)
    {
        float place = def is { HasChain: true, ChainObj: { } chain } ? Math.Clamp((float)def.ChainPosition / chain.ChainSize, 0, 1) : 1;
        return (SmallestOfChain + GrowthAlongChain * place) * (aspect < 1 ? 1.2f - 0.2f * aspect : 1 + 0.2f / aspect);
    }
}
