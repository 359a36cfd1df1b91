/*
 * Stores one piece in binary form; Read must take the fields in the order in which Write puts
 * them.
 */
namespace Nimbrook;

public sealed partial class SaveData_ClothesChangeInfo : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(33);
        w.Write(clothType.ToString());
        w.Write(showClothesUIPicName);
        w.Write(suitId);
        w.Write(openStar);
        w.Write(isBuyUse);
    }

    public override void Read(QmBinaryReader r)
    {
        // With a smaller number the fields keep their defaults.
        if (r.Read<int>() < 33) return;

        // The kind is stored by name, so renaming a member of ClothesTypeID breaks the link to
        // saved pieces, while reordering doesn't.
        clothType = Globals.GetEnumValue<ClothesTypeID>(r.Read<string>());
        r.Read(out showClothesUIPicName);
        r.Read(out suitId);
        r.Read(out openStar);
        r.Read(out isBuyUse);
    }
}
