using Keys = Nimbrook.SyncData_Monster.Keys;

namespace Nimbrook;

/// <summary>What only creatures have, in a save.</summary>
public sealed partial class SaveData_Monster : SaveRecord<SyncData_Monster>
{
    public string? m_homeLevelID = "", m_currentLevelID = "";
    public SaveData_DrawnObject? m_carryObject;
    public int m_workCapacityLeft;
    public int m_limitlessEnergyLeftSecs;
    public ulong m_tiredSince;      // Unix seconds; 0: not tired, or in bed
    public string? m_name = "";

    public bool m_exists_carryObject => m_carryObject != null;
    public bool IsAtHome => m_homeLevelID != "" && m_homeLevelID == m_currentLevelID;

    /// <summary>The same in another place.</summary>
    internal SaveData_Monster In(string levelId)
    {
        var copy = (SaveData_Monster)MemberwiseClone();
        copy.m_currentLevelID = levelId;
        return copy;
    }

    protected override void Fields(RecordFields f) => f
        .Value(Keys.HomeLevelID, ref m_homeLevelID).Value(Keys.CurrentLevelID, ref m_currentLevelID)
        .RecordOrEmpty(Keys.CarryObject, ref m_carryObject).Value(Keys.WorkCapacityLeft, ref m_workCapacityLeft)
        .Value(Keys.Name, ref m_name).Value(Keys.LimitlessEnergy, ref m_limitlessEnergyLeftSecs).Value(Keys.TiredSince, ref m_tiredSince);
}

public sealed class SyncData_Monster : KeyedSyncObject<SyncData_Monster.Keys>
{
    public enum Keys { HomeLevelID, CurrentLevelID, CarryObject, WorkCapacityLeft, Name, LimitlessEnergy, TiredSince }
}
