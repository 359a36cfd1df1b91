/*
 * Describes the clothes saves for the old binary format, where the order of the calls is the order
 * of the values.
 */
namespace Nimbrook;

[OldFile(QmSaveLoad.Activity_Clothes)]
public sealed partial class SaveData_ClothesData : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(32, first: 32).List(ref buyClothesList).List(ref wearClothesList);
}

public sealed partial class SaveData_ClothesChangeInfo : IOldRecord
{
    /// <summary>
    /// Only clothType goes through Name; the rest go through Value.
    /// </summary>
    void IOldRecord.Fields(OldFields f) => f.Format(33, first: 33)
        .Name(ref clothType).Value(ref showClothesUIPicName)
        .Value(ref suitId).Value(ref openStar).Value(ref isBuyUse);
}
