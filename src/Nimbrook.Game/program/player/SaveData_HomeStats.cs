using Keys = Nimbrook.SyncData_HomeStats.Keys;

namespace Nimbrook;

/// <summary>What others may know of the camp or the island without loading it.</summary>
public sealed partial class SaveData_HomeStats : SaveRecord<SyncData_HomeStats>
{
    public int m_dragonPower, m_unhealedLand, m_healedLand, m_fogTilesLeft, m_runningScore, m_starsEarned, m_homeSleepDiscount = 1;
    public string? m_bestDragon1 = "", m_bestDragon2 = "", m_bestDragon3 = "", m_bestHomeId = "MonsterHouse_1";

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.DragonPower, m_dragonPower);
        to.Set(Keys.UnhealedLand, m_unhealedLand);
        to.Set(Keys.HealedLand, m_healedLand);
        to.Set(Keys.FogTilesLeft, m_fogTilesLeft);
        to.Set(Keys.RunningScore, m_runningScore);
        to.Set(Keys.BestDragon1, m_bestDragon1);
        to.Set(Keys.BestDragon2, m_bestDragon2);
        to.Set(Keys.BestDragon3, m_bestDragon3);
        to.Set(Keys.StarsEarned, m_starsEarned);
        to.Set(Keys.HomeSleepDiscount, m_homeSleepDiscount);
        to.Set(Keys.BestHomeId, m_bestHomeId);
    }

    public override void Import(QmSyncObject data)
    {
        m_dragonPower = data.GetInt(Keys.DragonPower);
        m_unhealedLand = data.GetInt(Keys.UnhealedLand);
        m_healedLand = data.GetInt(Keys.HealedLand);
        m_fogTilesLeft = data.GetInt(Keys.FogTilesLeft);
        m_runningScore = data.GetInt(Keys.RunningScore);
        m_bestDragon1 = data.GetString(Keys.BestDragon1);
        m_bestDragon2 = data.GetString(Keys.BestDragon2);
        m_bestDragon3 = data.GetString(Keys.BestDragon3);
        m_starsEarned = data.GetInt(Keys.StarsEarned);
        m_homeSleepDiscount = data.GetInt(Keys.HomeSleepDiscount);
        m_bestHomeId = data.GetString(Keys.BestHomeId);
    }
}

public sealed class SyncData_HomeStats : KeyedSyncObject<SyncData_HomeStats.Keys>
{
    public enum Keys { DragonPower, UnhealedLand, HealedLand, FogTilesLeft, RunningScore, BestDragon1, BestDragon2, BestDragon3, StarsEarned, HomeSleepDiscount, BestHomeId }
}
