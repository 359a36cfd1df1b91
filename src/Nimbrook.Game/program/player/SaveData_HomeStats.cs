/*
 * Holds the figures of a home and ties each to its key for the keyed form. The binary form of the
 * same class has its own list of fields, so a new field must go into both.
 */
using Keys = Nimbrook.SyncData_HomeStats.Keys;

namespace Nimbrook;

/// <summary>What others may know of the camp or the island without loading it.</summary>
public sealed partial class SaveData_HomeStats : SaveRecord<SyncData_HomeStats>
{
    public int m_dragonPower, m_unhealedLand, m_healedLand, m_fogTilesLeft, m_runningScore, m_starsEarned, m_homeSleepDiscount = 1;
    /// <summary>
    /// In a new object, this home and the discount of 1 remain when a binary record of format 1 is
    /// read, as it holds neither.
    /// </summary>
    public string? m_bestDragon1 = "", m_bestDragon2 = "", m_bestDragon3 = "", m_bestHomeId = "MonsterHouse_1";

    protected override void Fields(RecordFields f) => f
        .Value(Keys.DragonPower, ref m_dragonPower).Value(Keys.UnhealedLand, ref m_unhealedLand).Value(Keys.HealedLand, ref m_healedLand)
        .Value(Keys.FogTilesLeft, ref m_fogTilesLeft).Value(Keys.RunningScore, ref m_runningScore)
        .Value(Keys.BestDragon1, ref m_bestDragon1).Value(Keys.BestDragon2, ref m_bestDragon2).Value(Keys.BestDragon3, ref m_bestDragon3)
        .Value(Keys.StarsEarned, ref m_starsEarned)
        .Value(Keys.HomeSleepDiscount, ref m_homeSleepDiscount).Value(Keys.BestHomeId, ref m_bestHomeId);
}

public sealed class SyncData_HomeStats : KeyedSyncObject<SyncData_HomeStats.Keys>
{
    /// <summary>
    /// Numbered by place, from DragonPower 0 to BestHomeId 10.
    /// </summary>
    public enum Keys { DragonPower, UnhealedLand, HealedLand, FogTilesLeft, RunningScore, BestDragon1, BestDragon2, BestDragon3, StarsEarned, HomeSleepDiscount, BestHomeId }
}
