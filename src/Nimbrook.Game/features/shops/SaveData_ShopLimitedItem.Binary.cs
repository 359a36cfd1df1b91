namespace Nimbrook;

public sealed partial class SaveData_ShopLimitedItem : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(2);
        w.Write(m_prefabId);
        w.Write(m_totalPurchased);
        w.Write(lastResetTime.Ticks);
    }

    public override void Read(QmBinaryReader r)
    {
        int format = r.Read<int>();
        if (format < 1) return;

        r.Read(out m_prefabId);
        r.Read(out m_totalPurchased);
        if (format >= 2) lastResetTime = r.ReadTime();
    }
}
