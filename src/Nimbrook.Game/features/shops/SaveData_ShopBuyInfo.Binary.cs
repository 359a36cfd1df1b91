namespace Nimbrook;

public sealed partial class SaveData_ShopBuyInfo : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(2);
        w.Write(saveID);
        w.Write(lastBuyTime.Ticks);
    }

    public override void Read(QmBinaryReader r)
    {
        if (r.Read<int>() < 2) return;

        r.Read(out saveID);
        lastBuyTime = r.ReadTime();
    }
}
