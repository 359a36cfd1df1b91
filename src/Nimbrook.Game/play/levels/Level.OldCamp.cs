namespace Nimbrook;

// Camps from before there was rich land. The map has grown since, by rows at the near end of each column.
public sealed partial class Level
{
    const int RowsOfOldCamp = 25;

    internal static bool NeedsMigrationForPremiumLand(string levelId, SaveData_Level? save) =>
        levelId == Consts.LEVEL_HOME && save?.m_boardData?.m_fogMapData?.m_fogGroupIDMap is [{ Length: RowsOfOldCamp }, ..];

    /// <summary>Everything moves up with its land, and mist lies over what is new.</summary>
    internal static void MigrateCampForPremiumLand(SaveData_Level save, MapData map)
    {
        int added = map.m_heightInCells - RowsOfOldCamp;
        var mist = save.m_boardData!.m_fogMapData!.m_fogGroupIDMap!;
        for (int x = 0; x < mist.Length; x++)
            mist[x] = [.. Enumerable.Range(0, added).Select(y => map.Fog.ElementAtOrDefault(x)?[y]?.FogGroup ?? FogGroupID.NONE), .. mist[x] ?? []];
        foreach (var cell in save.m_boardData.m_cellsData ?? []) cell.m_yIndex += added;

        var way = new Vector3(Board.MapGridToWorld(0, added) - Board.MapGridToWorld(0, 0), 0);
        foreach (var thing in (save.m_drawnObjectsData ?? []).Concat(OwnedMonsterManager.GetMonstersWithCurrentLevel(Consts.LEVEL_HOME))) thing.m_position += way;
        Log.Info("the old camp has made room for rich land");
    }
}
