namespace Nimbrook;

public sealed partial class SaveData_TimedShopEntry : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(1);
        w.Write(m_timedShopId);
        w.Write(m_prefabId);
        w.Write(m_saleLimit);
        w.Write(m_timesPurchased);
    }

    public override void Read(QmBinaryReader r)
    {
        if (r.Read<int>() < 1) return;

        r.Read(out m_timedShopId);
        r.Read(out m_prefabId);
        r.Read(out m_saleLimit);
        r.Read(out m_timesPurchased);
    }
}
