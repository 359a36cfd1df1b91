/*
 * Writes 56 as the format number and then the three fields, which Read takes back in the same
 * order; when ReadFormat refuses the data, the fields stay as they were.
 */
namespace Nimbrook;

public sealed partial class SaveData_LeafConstructible : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(56);
        w.Write(needActivate);
        w.Write(startConstructServerTime);
        w.Write(watchVideoTimes);
    }

    public void Read(QmBinaryReader r)
    {
        if (!r.ReadFormat(this, lowest: 56)) return;

        r.Read(out needActivate);
        r.Read(out startConstructServerTime);
        r.Read(out watchVideoTimes);
    }
}
