namespace Nimbrook;

public sealed partial class SaveData_PurchaseHistory : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(counts.Length);
        foreach (var (name, count) in counts)
        {
            w.Write(name);
            w.Write(count);
        }
    }

    public override void Read(QmBinaryReader r)
    {
        counts = new (string, int)[r.ReadCount()];
        for (int i = 0; i < counts.Length; i++) counts[i] = (r.Read<string>(), r.Read<int>());
    }
}
