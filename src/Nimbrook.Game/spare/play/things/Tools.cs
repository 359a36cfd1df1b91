namespace XUtils;

public static partial class Tools
{
    const int MapleLeafs = 11;

    /// <summary>What could be chosen instead of the target, for it is of the same kind. Null without a kind.</summary>
    public static List<DrawnObject>? GetSameDrawnObjectList(DrawnObject? targetObj, bool exceptSelf) =>
        targetObj && targetObj.Definition is { } kind && DrawnObject.DrawnObjectLists.TryGetValue(kind, out var all)
            ? all.FindAll(one => one && !(exceptSelf && one == targetObj) && !one.HasCategory(CategoryID.LootOrbs) && one.IsInASelectableState(checkTutor: false))
            : null;

    public static List<DrawnObject> GetAllMapleLeafsInDrawnObject() =>
        [.. Enumerable.Range(0, MapleLeafs).SelectMany(static number => DrawnObject.GetDefObject($"Element_LootBall_MapleLeaf{number}") ?? [])];
}
