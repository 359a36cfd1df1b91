/*
 * Builds, writes and reads a short description of the player. GetSaveDataObject gathers it from
 * the local store, the currencies, the level data and the login; Export turns it into numbered
 * values, with dates as text; Import takes them back. Import does more than fill the object: with
 * isSelf set, it also passes the first login, the play time and the version codes on to LocalDB.
 * Whoever reads the record of somebody else must therefore clear isSelf before calling Import.
 */
using System.Runtime.InteropServices;
using Keys = Nimbrook.SyncData_PlayerMetaData.Keys;

namespace Nimbrook;

/// <summary>The player in short, for friends and for his next device. It exists only in the cloud copy.</summary>
public sealed partial class SaveData_PlayerMetaData : ISyncObject
{
    public int versionCode, homeDragonPower, coinNum, gemNum, homeScore, homeHealLand, totalStar, loginReward7DayIdx, playTime, resetEventTag, AndroidVerCode, IOSVerCode, WxVerCode, DyVerCode;
    public string? versionName, gardenName, fbId, appleId, googleID, unionId, openId, avatarUrl, homeLevelName, osStr, gardenElves;
    public DateTime date, utcDate, lastLoginDate, firstLoginDate;
    public bool recoveryData, overWriteSave, getAttReward;
    public SaveData_RankUserExtraInfo? userExtraInfo;
    public bool isSelf = true;                          // only then does reading it change this device

    /// <summary>
    /// The recovery, overwrite and reward flags, gardenElves and resetEventTag are not set here and
    /// keep their defaults. homeLevelName is null without a level, the level's ID at home, and
    /// "InLevel" anywhere else.
    /// </summary>
    public static SaveData_PlayerMetaData GetSaveDataObject()
    {
        var level = DrawnObject.CurrentLevel;
        // The first of the four codes is dropped: the installed version below serves as both
        // versionCode and AndroidVerCode. The other three are passed on as LocalDB has them.
        var (_, ios, wx, dy) = LocalDB.GetAllPlatformVerCode();
        int installed = LocalDB.GetCurrentVersionCode();
        return new()
        {
            versionCode = installed, AndroidVerCode = installed, IOSVerCode = ios, WxVerCode = wx, DyVerCode = dy,
            versionName = LocalDB.GetCurrentVersionName(),
            date = TimeC.Cn.Now, utcDate = TimeC.Cn.Now,
            homeDragonPower = LocalDB.TryGetHomeDragonPower(), homeHealLand = Level.TryGetCampHealLand(), homeScore = Level.TryGetCampHighScore(),
            coinNum = Currencies.Emblems, gemNum = Currencies.Premium,
            totalStar = LevelDataManager.TotalStarsEarned,
            gardenName = PlayerInfoData.Instance.GetCampName(), avatarUrl = PlayerInfoData.Instance.GetMyUserModel().ProfilePicUrl, userExtraInfo = SaveData_RankUserExtraInfo.GetSaveDataObject(),
            fbId = LocalDB.fbID, appleId = LocalDB.appleID, googleID = LocalDB.googleID,
            unionId = GameLoginC.Uid, openId = GameLoginC.OpenId,
            loginReward7DayIdx = LocalDB.loginReward7DayIdx, lastLoginDate = LocalDB.GetLastLoginTime(), firstLoginDate = LocalDB.GetFirstLoginTime(),
            playTime = LocalDB.GetUserPlayTime(),
            homeLevelName = level == null ? null : level.IsHomeLevel ? level.ID : "InLevel",
            osStr = RuntimeInformation.OSDescription,
        };
    }

    public QmSyncObject Export()
    {
        var data = new SyncData_PlayerMetaData();
        // The key's number is what is stored, not its name, so renaming a key is harmless and
        // renumbering is not.
        void Set(Keys key, object? value) => data.SetValue((int)key, value);
        Set(Keys.VersionCode, versionCode);
        Set(Keys.Date, LocalDB.TextOf(date));
        Set(Keys.HomeDragonPower, homeDragonPower);
        Set(Keys.CoinNum, coinNum);
        Set(Keys.GemNum, gemNum);
        Set(Keys.VersionName, versionName);
        Set(Keys.HomeScore, homeScore);
        Set(Keys.Recovery, recoveryData);
        Set(Keys.HomeHealLand, homeHealLand);
        Set(Keys.GardenName, gardenName);
        Set(Keys.TotalStar, totalStar);
        Set(Keys.UtcDate, LocalDB.TextOf(utcDate));
        Set(Keys.FbId, fbId);
        Set(Keys.AppleId, appleId);
        Set(Keys.LoginReward7DayIdx, loginReward7DayIdx);
        Set(Keys.LastLoginDate, LocalDB.TextOf(lastLoginDate));
        Set(Keys.UnionId, unionId);
        Set(Keys.Avatar, avatarUrl);
        Set(Keys.HomeLevelName, homeLevelName);
        Set(Keys.FirstLoginDate, LocalDB.TextOf(firstLoginDate));
        Set(Keys.PlayTime, playTime);
        Set(Keys.OS, osStr);
        Set(Keys.OpenId, openId);
        Set(Keys.OverWriteSave, overWriteSave);
        // Without a card, an empty object goes out instead of null.
        Set(Keys.UserExtraInfo, userExtraInfo?.Export() ?? new());
        Set(Keys.GoogleId, googleID);
        Set(Keys.GardenElves, gardenElves);
        Set(Keys.ResetEvent, resetEventTag);
        Set(Keys.AttReward, getAttReward);
        Set(Keys.AndroidVerCode, AndroidVerCode);
        Set(Keys.IOSVerCode, IOSVerCode);
        Set(Keys.WxVerCode, WxVerCode);
        Set(Keys.DyVerCode, DyVerCode);
        return data;
    }

    public void Import(QmSyncObject data)
    {
        // A date that is missing or cannot be read becomes DateTime.MinValue, which the first
        // login below treats as no date.
        DateTime Date(Keys key) => LocalDB.TryGetDate(data.GetString(key), out var time) ? time : DateTime.MinValue;
        // Number and Text keep the given value when the record lacks the key, so an older record
        // does not clear what the object already has. Fields read without them are assigned
        // whether the key is there or not.
        int Number(Keys key, int without) => data.Has(key) ? data.GetInt(key) : without;
        string? Text(Keys key, string? without) => data.Has(key) ? data.GetString(key) : without;

        versionCode = data.GetInt(Keys.VersionCode);
        date = Date(Keys.Date);
        homeDragonPower = data.GetInt(Keys.HomeDragonPower);
        coinNum = data.GetInt(Keys.CoinNum);
        gemNum = data.GetInt(Keys.GemNum);
        versionName = data.GetString(Keys.VersionName);
        homeScore = data.GetInt(Keys.HomeScore);
        recoveryData = data.GetBool(Keys.Recovery);
        homeHealLand = data.GetInt(Keys.HomeHealLand);
        gardenName = data.GetString(Keys.GardenName);
        totalStar = data.GetInt(Keys.TotalStar);
        utcDate = Date(Keys.UtcDate);
        fbId = data.GetString(Keys.FbId);
        appleId = data.GetString(Keys.AppleId);
        // The day index and the login date belong together, and the index decides for both:
        // without it, a date in the record is ignored.
        if (data.Has(Keys.LoginReward7DayIdx)) (loginReward7DayIdx, lastLoginDate) = (data.GetInt(Keys.LoginReward7DayIdx), Date(Keys.LastLoginDate));
        unionId = Text(Keys.UnionId, unionId);
        avatarUrl = Text(Keys.Avatar, avatarUrl);
        homeLevelName = Text(Keys.HomeLevelName, homeLevelName);
        // When BlockSave(false) returns true, the first login stays as it was, in the object and
        // on the device.
        if (data.Has(Keys.FirstLoginDate) && !QmSaveLoad.BlockSave(false))
        {
            firstLoginDate = Date(Keys.FirstLoginDate);
            // An unreadable date still lands in the object, but it must not replace the one the
            // device knows.
            if (isSelf && firstLoginDate != DateTime.MinValue) LocalDB.SetFirstLoginTime(firstLoginDate);
        }
        playTime = Number(Keys.PlayTime, playTime);
        // Only a play time that really came with the record goes to the device, not one that the
        // object merely kept.
        if (isSelf && data.Has(Keys.PlayTime)) LocalDB.UpdateUserPlayTime(playTime);
        osStr = Text(Keys.OS, osStr);
        openId = Text(Keys.OpenId, openId);
        if (data.Has(Keys.OverWriteSave)) overWriteSave = data.GetBool(Keys.OverWriteSave);
        // The outer data is passed on purpose: the tag, the likes and the friend count may stand
        // beside the card instead of inside it. Those found there replace the card's own.
        if (data.TryGetRecord(Keys.UserExtraInfo, out SaveData_RankUserExtraInfo? card)) (userExtraInfo = card)!.ReadFromBackend(data);
        googleID = Text(Keys.GoogleId, googleID);
        gardenElves = Text(Keys.GardenElves, gardenElves);
        resetEventTag = Number(Keys.ResetEvent, resetEventTag);
        AndroidVerCode = Number(Keys.AndroidVerCode, AndroidVerCode);
        IOSVerCode = Number(Keys.IOSVerCode, IOSVerCode);
        WxVerCode = Number(Keys.WxVerCode, WxVerCode);
        DyVerCode = Number(Keys.DyVerCode, DyVerCode);
        // This comes after all four were read. A code that the record lacks is passed on with the
        // value the object had before.
        if (isSelf) LocalDB.SetVerCode(AndroidVerCode, IOSVerCode, WxVerCode, DyVerCode);
    }
}

public sealed class SyncData_PlayerMetaData : KeyedSyncObject<SyncData_PlayerMetaData.Keys>
{
    public enum Keys
    {
        VersionCode, Date, HomeDragonPower, CoinNum, GemNum, VersionName, HomeScore, Recovery, HomeHealLand, GardenName, TotalStar, UtcDate, FbId, AppleId,
        LoginReward7DayIdx, LastLoginDate, UnionId, Avatar, HomeLevelName, FirstLoginDate, PlayTime, OS, OpenId, OverWriteSave, UserExtraInfo, GoogleId,
        /// <summary>
        /// Number 28 is skipped: ResetEvent is 27, AttReward 29, and the version codes take 30 to
        /// 33.
        /// </summary>
        GardenElves, ResetEvent, AttReward = 29, AndroidVerCode, IOSVerCode, WxVerCode, DyVerCode,
    }
}
