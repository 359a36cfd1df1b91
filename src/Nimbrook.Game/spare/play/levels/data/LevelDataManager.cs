namespace Nimbrook;

public static partial class LevelDataManager
{
    /// <summary>The rows whose win lets a tower of that kind fall, in their order.</summary>
    public static LevelData? GetLevelThatDestroysSkorvinTowerOfTypeAtIndex(string kind, int index) => LevelData.Values.Where(level => level.HasSkorvinTower && level.SkorvinTowerID == kind).ElementAtOrDefault(index);
}
