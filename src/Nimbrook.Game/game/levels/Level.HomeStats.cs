namespace Nimbrook;

public sealed partial class Level
{
    /// <summary>What others may know of the camp without loading it.</summary>
    public SaveData_HomeStats GetHomeStatsSaveDataObject()
    {
        var stats = new SaveData_HomeStats { m_dragonPower = DrawnObject.TotalDragonPower, m_runningScore = Points, m_starsEarned = Data!.GoalsCompleteInAllChains };
        foreach (var cell in Board.Instance.AllCells)
        {
            if (cell.Fogged) stats.m_fogTilesLeft++;
            if (cell.Fogged || cell.Dead) stats.m_unhealedLand++;
            else stats.m_healedLand++;
        }
        return stats;
    }

    /// <summary>As it is now, or as the player left it.</summary>
    public static int TryGetCampHealLand() => Game.InAHomeArea ? Board.Instance.LivingCells.Count : QmSaveLoad.LoadHomeStats()?.m_healedLand ?? 0;
}
