/*
 * Stores the list of rewards behind format number 30; Read touches the list only when ReadFormat,
 * given 30 as the lowest, agrees.
 */
namespace Nimbrook;

public sealed partial class SaveData_HomeRewardList : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(30);
        w.WriteRecords(m_panelDelayBringHomeList);
    }

    public void Read(QmBinaryReader r)
    {
        if (r.ReadFormat(this, lowest: 30)) r.ReadRecords(out m_panelDelayBringHomeList);
    }
}
