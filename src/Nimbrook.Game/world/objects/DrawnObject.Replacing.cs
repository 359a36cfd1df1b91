namespace Nimbrook;

public partial class DrawnObject
{
    public bool IsCanReplaceWith(string prefabName) =>
        !Dead && !InFog && Definition != null && MatchObjectDefinition.TryGetValue(prefabName, out var def) && Definition.IsRepaceSize(def);

    public Task<DrawnObject?> DestroyAndReplaceWith(string prefabName) =>
        !Dead && !InFog && MatchObjectDefinition.TryGetValue(prefabName, out var def) ? DestroyAndReplaceWith(def, false) : Task.FromResult<DrawnObject?>(null);

    /// <summary>The new object on the same place, or null, and then the old one stays.</summary>
    public Task<DrawnObject?> DestroyAndReplaceWith(MatchObjectDefinition definitionOfObjectToCreate, bool wasConstructed, bool forceReplace = false) =>
        Task.FromResult(ReplaceWith(definitionOfObjectToCreate, forceReplace));

    DrawnObject? ReplaceWith(MatchObjectDefinition def, bool forceReplace)
    {
        if (!forceReplace && (def.WidthInTiles > Definition!.WidthInTiles || def.HeightInTiles > Definition.HeightInTiles))
        {
            Log.Error($"{this} cannot become {def}, which is larger");
            return null;
        }
        if (Make(def.PrefabName) is not { } made) return null;

        var place = m_targetMetaCell ?? m_metaCell;
        var center = place?.Center ?? Position2D;
        if (place is null || !def.IsSameSize(Definition!)) place = Board.Instance.GetMetaCell_CenteredOn(center.X, center.Y, def.WidthInTiles, def.HeightInTiles);
        DestroyDrawnObject(DeathReasonID.Replaced);

        made.SetRootPosition(def.RequiresCellPlacement && place is not null ? place.Center : center);
        if (def.RequiresCellPlacement && place is not null) made.OccupyMetaCell(place);
        made.Initialize();
        ObjectAnim.PlayNewObjectAppear(made);
        return made;
    }
}
