/*
 * Describes the wardrobe's save as two lists of small records, one for what was bought and one for
 * what is worn. Each Fields method ties the fields to the keys of the matching Sync type, so a new
 * field needs a key there, a line in Fields and a place in both Write and Read.
 */
namespace Nimbrook;

/// <summary>What was bought for the baby, and what it wears.</summary>
public sealed partial class SaveData_ClothesData : SaveRecord<SyncData_ClothesData>
{
    public List<SaveData_ClothesChangeInfo> buyClothesList = [], wearClothesList = [];

    protected override void Fields(RecordFields f) => f.List(SyncData_ClothesData.Keys.BuyClothesList, ref buyClothesList).List(SyncData_ClothesData.Keys.WearClothesList, ref wearClothesList);
}

public sealed class SyncData_ClothesData : KeyedSyncObject<SyncData_ClothesData.Keys>
{
    public enum Keys { BuyClothesList, WearClothesList }
}

/// <summary>One piece of clothing in a save. Its picture says which.</summary>
public sealed partial class SaveData_ClothesChangeInfo : SaveRecord<SyncData_ClothesChangeInfo>
{
    public ClothesTypeID clothType;
    /// <summary>
    /// InitFromSaveData finds a piece by showClothesUIPicName alone. Being in buyClothesList is
    /// what makes it owned there; isBuyUse isn't looked at.
    /// </summary>
    public string? showClothesUIPicName, suitId;
    public int openStar;
    public bool isBuyUse;

    protected override void Fields(RecordFields f) => f
        .Name(SyncData_ClothesChangeInfo.Keys.ClothType, ref clothType).Value(SyncData_ClothesChangeInfo.Keys.ShowClothesUIPicName, ref showClothesUIPicName)
        .Value(SyncData_ClothesChangeInfo.Keys.SuitId, ref suitId).Value(SyncData_ClothesChangeInfo.Keys.OpenStar, ref openStar).Value(SyncData_ClothesChangeInfo.Keys.IsBuyUse, ref isBuyUse);
}

public sealed class SyncData_ClothesChangeInfo : KeyedSyncObject<SyncData_ClothesChangeInfo.Keys>
{
    public enum Keys { ClothType, ShowClothesUIPicName, SuitId, OpenStar, IsBuyUse }
}
