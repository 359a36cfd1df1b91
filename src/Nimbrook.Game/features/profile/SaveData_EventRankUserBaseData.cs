/*
 * Builds the public record of the player for the cloud and reads the same kind of record about
 * others. GetSaveDataObject gathers it from the current state of the game and nests the detailed
 * card in userExtraInfo. Fields maps the values in both directions through one list of keys.
 * RequestRankGetUserBaseInfo asks the server about somebody, reads the answer into such a record
 * and hands on only the nested card.
 */
using Keys = Nimbrook.SyncData_EventRankUserBaseData.Keys;

namespace Nimbrook;

/// <summary>What others see of a player. It exists only in the cloud copy and in answers.</summary>
public sealed class SaveData_EventRankUserBaseData : SaveRecord<SyncData_EventRankUserBaseData>
{
    public int versionCode, homeDragonPower, coinNum, gemNum, homeScore, homeHealLand, totalStar, curEventScore;
    public string? gardenName, uuid, avatarUrl, curEventId, firebaseId;
    public DateTime utcDate, firstLoginDate;
    public SaveData_RankUserExtraInfo? userExtraInfo;

    public static SaveData_EventRankUserBaseData GetSaveDataObject()
    {
        var card = SaveData_RankUserExtraInfo.GetSaveDataObject();
        // The event's id and score are filled only for a real event area; otherwise they are null
        // and 0. A real area without level data also gives a score of 0.
        var land = LocalDB.curEventLevelId;
        return new()
        {
            versionCode = LocalDB.GetCurrentVersionCode(), homeDragonPower = card.elfPower, homeScore = Level.TryGetCampHighScore(), homeHealLand = Level.TryGetCampHealLand(),
            coinNum = Currencies.Emblems, gemNum = Currencies.Premium, gardenName = card.campName, avatarUrl = card.avatarUrl, totalStar = card.homeStar,
            utcDate = TimeC.Cn.Now, firstLoginDate = LocalDB.GetFirstLoginTime(), uuid = GameLoginC.Uid, firebaseId = GameLoginC.Uid,
            curEventId = EventArea.IsReal(land) ? land.ToString() : null,
            curEventScore = EventArea.IsReal(land) && LevelDataManager.LevelData.TryGetValue(EventArea.LevelPrefix + land, out var level) ? level.HighScore : 0,
            userExtraInfo = card,
        };
    }

    /// <summary>Somebody else's card. Null when nothing is known about him.</summary>
    public static async Task<SaveData_RankUserExtraInfo?> RequestRankGetUserBaseInfo(string uid)
    {
        string body = QuenbyJson.Serialize(new Dictionary<string, object?> { ["target_id"] = uid, ["event"] = "default", ["key"] = "default" });
        var answer = await CloudAsk.Send("rank_get_rank_user_info", body);
        // Null stands for each kind of miss: a failed answer, one of another shape, one without an
        // inner "data" object, or a record without the nested card.
        return answer is { IsGood: true, Data: Dictionary<string, object?> data } && data.GetValueOrDefault("data") is Dictionary<string, object?> about
            ? SyncKeys.Read<SaveData_EventRankUserBaseData>(new(about)).userExtraInfo
            : null;
    }

    protected override void Fields(RecordFields f)
    {
        // Dates travel as text, so they pass through two locals. When writing, these hold the text
        // beforehand; when reading, they start as null and are turned back into dates below.
        string? now = f.IsReading ? null : LocalDB.TextOf(utcDate), first = f.IsReading ? null : LocalDB.TextOf(firstLoginDate);
        f.Value(Keys.VersionCode, ref versionCode).Value(Keys.HomeDragonPower, ref homeDragonPower).Value(Keys.CoinNum, ref coinNum).Value(Keys.GemNum, ref gemNum)
            .Value(Keys.HomeScore, ref homeScore).Value(Keys.HomeHealLand, ref homeHealLand).Value(Keys.GardenName, ref gardenName).Value(Keys.TotalStar, ref totalStar)
            .Value(Keys.UtcDate, ref now).Value(Keys.UUid, ref uuid).Value(Keys.Avatar, ref avatarUrl).Value(Keys.CurEventId, ref curEventId).Value(Keys.CurEventScore, ref curEventScore)
            .Record(Keys.UserExtraInfo, ref userExtraInfo).Value(Keys.FirebaseId, ref firebaseId).Value(Keys.FirstLoginDate, ref first);
        if (!f.IsReading) return;

        // The results are not checked: a date that cannot be read does not stop the import, and
        // the field takes whatever TryGetDate assigns.
        LocalDB.TryGetDate(now, out utcDate);
        LocalDB.TryGetDate(first, out firstLoginDate);
    }

    public override void Import(QmSyncObject data)
    {
        base.Import(data);
        // Must follow the base import, so that the nested card is there to receive them. Tag,
        // likes and number of friends can stand at this outer level, and they then replace what
        // the card read from its own object.
        userExtraInfo?.ReadFromBackend(data);
    }
}

public sealed class SyncData_EventRankUserBaseData : KeyedSyncObject<SyncData_EventRankUserBaseData.Keys>
{
    public enum Keys
    {
        /// <summary>
        /// UUid is set to 11, which leaves 9 and 10 unused, and the rest count on from there:
        /// Avatar is 12, FirstLoginDate 17. A name inserted in between shifts the numbers after it.
        /// </summary>
        VersionCode, HomeDragonPower, CoinNum, GemNum, HomeScore, HomeHealLand, GardenName, TotalStar, UtcDate, UUid = 11, Avatar, CurEventId, CurEventScore, UserExtraInfo, FirebaseId, FirstLoginDate,
    }
}
