/*
 * Stores the bought list and then the worn list behind a leading number; Read leaves both as they
 * are when that number is below 32.
 */
namespace Nimbrook;

public sealed partial class SaveData_ClothesData : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(32);
        w.WriteRecords(buyClothesList);
        w.WriteRecords(wearClothesList);
    }

    public override void Read(QmBinaryReader r)
    {
        if (r.Read<int>() < 32) return;

        r.ReadRecords(out buyClothesList);
        r.ReadRecords(out wearClothesList);
    }
}
