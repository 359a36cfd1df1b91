namespace Nimbrook;

public sealed partial class SaveData_EggBank : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.WriteValues(eggs, w.Write);
    }

    public void Read(QmBinaryReader r)
    {
        eggs = r.ReadValues<string>();
    }
}
