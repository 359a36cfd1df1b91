namespace Nimbrook;

/// <summary>What was bought for the baby, and what it wears.</summary>
public sealed partial class SaveData_ClothesData : SaveRecord<SyncData_ClothesData>
{
    public List<SaveData_ClothesChangeInfo> buyClothesList = [], wearClothesList = [];

    public override void Put(SyncWriter to)
    {
        to.SetList(SyncData_ClothesData.Keys.BuyClothesList, buyClothesList);
        to.SetList(SyncData_ClothesData.Keys.WearClothesList, wearClothesList);
    }

    public override void Import(QmSyncObject data)
    {
        buyClothesList = data.GetRecords<SyncData_ClothesData.Keys, SaveData_ClothesChangeInfo>(SyncData_ClothesData.Keys.BuyClothesList);
        wearClothesList = data.GetRecords<SyncData_ClothesData.Keys, SaveData_ClothesChangeInfo>(SyncData_ClothesData.Keys.WearClothesList);
    }
}

public sealed class SyncData_ClothesData : KeyedSyncObject<SyncData_ClothesData.Keys>
{
    public enum Keys { BuyClothesList, WearClothesList }
}

/// <summary>One piece of clothing in a save. Its picture says which.</summary>
public sealed partial class SaveData_ClothesChangeInfo : SaveRecord<SyncData_ClothesChangeInfo>
{
    public ClothesTypeID clothType;
    public string? showClothesUIPicName, suitId;
    public int openStar;
    public bool isBuyUse;

    public override void Put(SyncWriter to)
    {
        to.Set(SyncData_ClothesChangeInfo.Keys.ClothType, $"{clothType}");
        to.Set(SyncData_ClothesChangeInfo.Keys.ShowClothesUIPicName, showClothesUIPicName);
        to.Set(SyncData_ClothesChangeInfo.Keys.SuitId, suitId);
        to.Set(SyncData_ClothesChangeInfo.Keys.OpenStar, openStar);
        to.Set(SyncData_ClothesChangeInfo.Keys.IsBuyUse, isBuyUse);
    }

    public override void Import(QmSyncObject data)
    {
        Enum.TryParse(data.GetString(SyncData_ClothesChangeInfo.Keys.ClothType), out clothType);
        showClothesUIPicName = data.GetString(SyncData_ClothesChangeInfo.Keys.ShowClothesUIPicName);
        suitId = data.GetString(SyncData_ClothesChangeInfo.Keys.SuitId);
        openStar = data.GetInt(SyncData_ClothesChangeInfo.Keys.OpenStar);
        isBuyUse = data.GetBool(SyncData_ClothesChangeInfo.Keys.IsBuyUse);
    }
}

public sealed class SyncData_ClothesChangeInfo : KeyedSyncObject<SyncData_ClothesChangeInfo.Keys>
{
    public enum Keys { ClothType, ShowClothesUIPicName, SuitId, OpenStar, IsBuyUse }
}
