using Keys = Nimbrook.SyncData_DeathComponent.Keys;

namespace Nimbrook;

/// <summary>Dead land on a cell, in a save.</summary>
public sealed partial class SaveData_DeathComponent : SaveRecord<SyncData_DeathComponent>
{
    public int m_deadLevel;
    public int m_HP_Target, m_maxHP;   // whole hit points; it heals towards the first
    public int m_revivalPoints;
    public float m_revivalPointsMultiplier;

    protected override void Fields(RecordFields f) => f
        .Value(Keys.DeadLevel, ref m_deadLevel).Value(Keys.HpTarget, ref m_HP_Target).Value(Keys.HpMax, ref m_maxHP)
        .Value(Keys.RevivalPoints, ref m_revivalPoints).Value(Keys.RevivalMultiplier, ref m_revivalPointsMultiplier);
}

public sealed class SyncData_DeathComponent : KeyedSyncObject<SyncData_DeathComponent.Keys>
{
    public enum Keys { DeadLevel, HpTarget, HpMax, RevivalPoints, RevivalMultiplier }
}
