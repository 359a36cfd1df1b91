/*
 * Writes 31, then name, count and source. Read must keep that order, and for a lower number it
 * returns with the fields untouched.
 */
namespace Nimbrook;

public sealed partial class SaveData_RewardItem : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(31);
        w.Write(m_prefabName);
        w.Write(m_num);
        w.Write((int)rewardFromType);
    }

    public void Read(QmBinaryReader r)
    {
        if (r.Read<int>() < 31) return;

        r.Read(out m_prefabName);
        r.Read(out m_num);
        rewardFromType = (RewardFromType)r.Read<int>();
    }
}
