namespace Nimbrook;

// Pictures of objects that are no objects of the board: they look alive and do nothing.
public partial class DrawnObject
{
    /// <summary>In the world, for the caller to place.</summary>
    public static Task<DrawnObject?> CreateIcon_ForInWorld(string prefabName) => Task.FromResult(MakeLookalike(prefabName, removeParticleSystems: true));

    /// <summary>At a point of the world, quite still.</summary>
    public static Task<DrawnObject?> CreateIcon_ForInWorld(string prefabName, Vector3 worldPos)
    {
        var made = MakeLookalike(prefabName, removeParticleSystems: false);
        if (made == null) return Task.FromResult(made);

        made.Node.Get<Component_BaseAnimTween>().Alive()?.DisableAnim();
        made.m_root!.WorldPosition = worldPos;
        return Task.FromResult<DrawnObject?>(made);
    }

    internal static DrawnObject? MakeIcon(string prefabName, Component_Vexa_DrawnObjectIcon container, bool anchorToBottomOfBounds, bool removeParticleSystems = true, bool IsAdjustScaleByChainSize = false)
    {
        if (prefabName != "" && container.PrefabNameOfDrawnObject == prefabName) return container.m_drawnObject;
        if (MakeLookalike(prefabName, removeParticleSystems) is not { } made) return null;

        container.AttachDrawnObject(made, anchorToBottomOfBounds, IsAdjustScaleByChainSize);
        return made;
    }

    /// <summary>Before its first frame: it never becomes part of the board.</summary>
    internal void InitAsIcon() => _matchState = MatchStateID.Icon;

    /// <summary>What this version of the game does not know looks like a parcel.</summary>
    static DrawnObject? MakeLookalike(string prefabName, bool removeParticleSystems)
    {
        if (prefabName == "") return null;

        var made = MatchObjectDefinition.TryGetValue(prefabName, out _) ? Make(prefabName) : MakeTemporary(prefabName, 1, 1, null);
        if (made == null) return null;

        made.InitAsIcon();
        var root = made.m_root!;
        if (removeParticleSystems) Globals.RemoveAllParticleSystemsFrom(root);
        Globals.RemoveShadows(made);
        NightLight.RemoveFrom(root);
        Globals.SetSortingLayerOnAll(root, "Default", SortOrderTransferTypeID.CollapseToZ);
        var outlines = new List<Outline>();
        root.AllBelow(outlines, hidden: true);
        foreach (var outline in outlines) outline.IsOn = false;
        return made;
    }
}
