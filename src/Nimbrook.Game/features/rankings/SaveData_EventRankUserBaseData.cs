using Keys = Nimbrook.SyncData_EventRankUserBaseData.Keys;

namespace Nimbrook;

/// <summary>Somebody's entry on the boards of driftlands. It exists only in the cloud copy and in answers.</summary>
public sealed partial class SaveData_EventRankUserBaseData : SaveRecord<SyncData_EventRankUserBaseData>
{
    public int versionCode, homeDragonPower, coinNum, gemNum, homeScore, homeHealLand, totalStar, curEventScore;
    public string? gardenName, uuid, avatarUrl, curEventId, firebaseId;
    public DateTime utcDate, firstLoginDate;
    public SaveData_RankUserExtraInfo? userExtraInfo;

    public static SaveData_EventRankUserBaseData GetSaveDataObject()
    {
        var card = SaveData_RankUserExtraInfo.GetSaveDataObject();
        var land = LocalDB.curEventLevelId;
        return new()
        {
            versionCode = LocalDB.GetCurrentVersionCode(), homeDragonPower = card.elfPower, homeScore = Level.TryGetCampHighScore(), homeHealLand = Level.TryGetCampHealLand(),
            coinNum = Currencies.Emblems, gemNum = Currencies.Premium, gardenName = card.campName, avatarUrl = card.avatarUrl, totalStar = card.homeStar,
            utcDate = TimeC.Cn.Now, firstLoginDate = LocalDB.GetFirstLoginTime(), uuid = GameLoginC.Uid, firebaseId = GameLoginC.Uid,
            curEventId = EventArea.IsReal(land) ? land.ToString() : null, curEventScore = EventArea.IsReal(land) && LevelDataManager.LevelData.TryGetValue(EventArea.LevelPrefix + land, out var level) ? level.HighScore : 0,
            userExtraInfo = card,
        };
    }

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.VersionCode, versionCode);
        to.Set(Keys.HomeDragonPower, homeDragonPower);
        to.Set(Keys.CoinNum, coinNum);
        to.Set(Keys.GemNum, gemNum);
        to.Set(Keys.HomeScore, homeScore);
        to.Set(Keys.HomeHealLand, homeHealLand);
        to.Set(Keys.GardenName, gardenName);
        to.Set(Keys.TotalStar, totalStar);
        to.Set(Keys.UtcDate, LocalDB.TextOf(utcDate));
        to.Set(Keys.UUid, uuid);
        to.Set(Keys.Avatar, avatarUrl);
        to.Set(Keys.CurEventId, curEventId);
        to.Set(Keys.CurEventScore, curEventScore);
        to.Set(Keys.UserExtraInfo, userExtraInfo);
        to.Set(Keys.FirebaseId, firebaseId);
        to.Set(Keys.FirstLoginDate, LocalDB.TextOf(firstLoginDate));
    }

    public override void Import(QmSyncObject data)
    {
        versionCode = data.GetInt(Keys.VersionCode);
        homeDragonPower = data.GetInt(Keys.HomeDragonPower);
        coinNum = data.GetInt(Keys.CoinNum);
        gemNum = data.GetInt(Keys.GemNum);
        homeScore = data.GetInt(Keys.HomeScore);
        homeHealLand = data.GetInt(Keys.HomeHealLand);
        gardenName = data.GetString(Keys.GardenName);
        totalStar = data.GetInt(Keys.TotalStar);
        LocalDB.TryGetDate(data.GetString(Keys.UtcDate), out utcDate);
        uuid = data.GetString(Keys.UUid);
        avatarUrl = data.GetString(Keys.Avatar);
        curEventId = data.GetString(Keys.CurEventId);
        curEventScore = data.GetInt(Keys.CurEventScore);
        firebaseId = data.GetString(Keys.FirebaseId);
        LocalDB.TryGetDate(data.GetString(Keys.FirstLoginDate), out firstLoginDate);
        if (data.TryGetRecord(Keys.UserExtraInfo, out userExtraInfo)) userExtraInfo.ReadFromBackend(data);
    }
}

public sealed class SyncData_EventRankUserBaseData : KeyedSyncObject<SyncData_EventRankUserBaseData.Keys>
{
    public enum Keys
    {
        VersionCode, HomeDragonPower, CoinNum, GemNum, HomeScore, HomeHealLand, GardenName, TotalStar, UtcDate, UUid = 11, Avatar, CurEventId, CurEventScore, UserExtraInfo, FirebaseId, FirstLoginDate,
    }
}
