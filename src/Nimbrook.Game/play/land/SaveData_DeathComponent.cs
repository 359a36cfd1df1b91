using Keys = Nimbrook.SyncData_DeathComponent.Keys;

namespace Nimbrook;

/// <summary>Dead land on a cell, in a save.</summary>
public sealed partial class SaveData_DeathComponent : SaveRecord<SyncData_DeathComponent>
{
    public int m_deadLevel;
    public int m_HP_Target, m_maxHP;   // whole hit points; it heals towards the first
    public int m_revivalPoints;
    public float m_revivalPointsMultiplier;

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.DeadLevel, m_deadLevel);
        to.Set(Keys.HpTarget, m_HP_Target);
        to.Set(Keys.HpMax, m_maxHP);
        to.Set(Keys.RevivalPoints, m_revivalPoints);
        to.Set(Keys.RevivalMultiplier, m_revivalPointsMultiplier);
    }

    public override void Import(QmSyncObject data)
    {
        m_deadLevel = data.GetInt(Keys.DeadLevel);
        m_HP_Target = data.GetInt(Keys.HpTarget);
        m_maxHP = data.GetInt(Keys.HpMax);
        m_revivalPoints = data.GetInt(Keys.RevivalPoints);
        m_revivalPointsMultiplier = data.GetFloat(Keys.RevivalMultiplier);
    }
}

public sealed class SyncData_DeathComponent : KeyedSyncObject<SyncData_DeathComponent.Keys>
{
    public enum Keys { DeadLevel, HpTarget, HpMax, RevivalPoints, RevivalMultiplier }
}
