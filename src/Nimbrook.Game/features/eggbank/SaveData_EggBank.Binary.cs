namespace Nimbrook;

public sealed partial class SaveData_EggBank : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.WriteValues(eggs, w.Write);
    }

    public override void Read(QmBinaryReader r)
    {
        eggs = r.ReadValues<string>();
    }
}
