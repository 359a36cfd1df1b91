namespace Nimbrook;

// Things on panels: they look alive and do nothing.
public partial class DrawnObject
{
    /// <summary>A thing that is there already is used again. Null without a name.</summary>
    public static Task<DrawnObject?> CreateIcon_ForVexa(string prefabName, Component_Vexa_DrawnObjectIcon container, bool anchorToBottomOfBounds, bool removeParticleSystems = true, bool IsAdjustScaleByChainSize = false) =>
        Task.FromResult(MakeIcon(prefabName, container, anchorToBottomOfBounds, removeParticleSystems, IsAdjustScaleByChainSize));

    internal static DrawnObject? MakeIcon(string prefabName, Component_Vexa_DrawnObjectIcon container, bool anchorToBottomOfBounds, bool removeParticleSystems = true, bool IsAdjustScaleByChainSize = false)
    {
        if (prefabName == "") return null;
        if (container.PrefabNameOfDrawnObject == prefabName) return container.m_drawnObject;

        var made = MatchObjectDefinition.TryGetValue(prefabName, out _) ? Make(prefabName) : MakeTemporary(prefabName, 1, 1, null);
        if (made == null) return null;

        made._matchState = MatchStateID.Icon;
        var root = made.m_root!;
        if (removeParticleSystems) Globals.RemoveAllParticleSystemsFrom(root);
        Globals.RemoveShadows(made);
        Globals.SetSortingLayerOnAll(root, "Default", SortOrderTransferTypeID.CollapseToZ);
        var outlines = new List<Outline>();
        root.AllBelow(outlines, hidden: true);
        foreach (var outline in outlines) outline.IsOn = false;

        container.AttachDrawnObject(made, anchorToBottomOfBounds, IsAdjustScaleByChainSize);
        return made;
    }
}
