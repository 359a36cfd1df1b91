namespace Nimbrook;

public partial class MatchObjectDefinition
{
    /// <summary>Without a place.</summary>
    public Task<DrawnObject?> CreateInstance() => DrawnObject.Create(PrefabName);

    public Task<DrawnObject?> CreateInMetaCell(MetaCell target) => Task.FromResult(PlaceIn(target));

    /// <summary>The new object, which has the cells when this returns. Null when they are taken.</summary>
    public DrawnObject? PlaceIn(MetaCell target, bool isLevelLoad = false)
    {
        if (target.Occupied) { Log.Error($"{this} cannot be made on {target}: it is taken"); return null; }
        if (DrawnObject.Make(PrefabName) is not { } made) return null;

        made.SetRootPosition(target.Center);
        if (made.RequiresCellPlacement) made.OccupyMetaCell(target);
        made.Initialize();
        if (!isLevelLoad || Board.Instance.PlayObjectAppearAnimsOnLoad) ObjectAnim.PlayNewObjectAppear(made);
        return made;
    }

    /// <summary>The object owns the cells at once; it is seen coming from the other point.</summary>
    public Task<DrawnObject?> CreateInMetaCell_SwoopFrom(MetaCell target, Vector2 originatorPosition)
    {
        var made = PlaceIn(target);
        if (made == null || KeepAtBirthPoint) return Task.FromResult(made);

        made.SetRootPosition(originatorPosition);
        if (made.RequiresCellPlacement) made.TrySwitchToSwooping();
        else made.SwoopOffGridTo(target.X, target.Y, showGreenArrow: false, userDirected: false);
        return Task.FromResult<DrawnObject?>(made);
    }
}
