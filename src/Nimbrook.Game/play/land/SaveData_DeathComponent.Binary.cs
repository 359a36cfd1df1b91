namespace Nimbrook;

public sealed partial class SaveData_DeathComponent : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(1);
        w.Write(m_deadLevel);
        w.Write(m_HP_Target);
        w.Write(m_maxHP);
        w.Write(m_revivalPoints);
        w.Write(m_revivalPointsMultiplier);
    }

    public void Read(QmBinaryReader r)
    {
        if (r.Read<int>() < 1) return;

        r.Read(out m_deadLevel);
        r.Read(out m_HP_Target);
        r.Read(out m_maxHP);
        r.Read(out m_revivalPoints);
        r.Read(out m_revivalPointsMultiplier);
    }
}
