using Keys = Nimbrook.SyncData_Monster.Keys;

namespace Nimbrook;

/// <summary>What only creatures have, in a save.</summary>
public sealed partial class SaveData_Monster : SaveRecord<SyncData_Monster>
{
    public string? m_homeLevelID = "", m_currentLevelID = "";
    public bool m_exists_carryObject;
    public SaveData_DrawnObject? m_carryObject;
    public int m_workCapacityLeft;
    public int m_limitlessEnergyLeftSecs;
    public string? m_name = "";

    public bool IsAtHome => m_homeLevelID != "" && m_homeLevelID == m_currentLevelID;

    public void SetHomeAndCurrentIDsToBaseCamp() => m_homeLevelID = m_currentLevelID = Consts.LEVEL_HOME;

    /// <summary>The same in another place.</summary>
    internal SaveData_Monster In(string levelId)
    {
        var copy = (SaveData_Monster)MemberwiseClone();
        copy.m_currentLevelID = levelId;
        return copy;
    }

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.HomeLevelID, m_homeLevelID);
        to.Set(Keys.CurrentLevelID, m_currentLevelID);
        to.Set(Keys.CarryObject, m_exists_carryObject ? m_carryObject : null);
        to.Set(Keys.WorkCapacityLeft, m_workCapacityLeft);
        to.Set(Keys.Name, m_name);
        to.Set(SyncData_Monster.LimitlessEnergy, m_limitlessEnergyLeftSecs);
    }

    public override void Import(QmSyncObject data)
    {
        m_homeLevelID = data.GetString(Keys.HomeLevelID);
        m_currentLevelID = data.GetString(Keys.CurrentLevelID);
        m_exists_carryObject = data.TryGetFilledRecord(Keys.CarryObject, out m_carryObject);
        m_workCapacityLeft = data.GetInt(Keys.WorkCapacityLeft);
        m_name = data.GetString(Keys.Name);
        m_limitlessEnergyLeftSecs = data.GetInt(SyncData_Monster.LimitlessEnergy);
    }
}

public sealed class SyncData_Monster : KeyedSyncObject<SyncData_Monster.Keys>
{
    public enum Keys { HomeLevelID, CurrentLevelID, CarryObject, WorkCapacityLeft, Name }

    public const string LimitlessEnergy = "5";   // a key without a name
}
