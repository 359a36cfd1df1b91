/*
 * Carries the player's own card between the game and the keyed form of a save. GetSaveDataObject
 * takes picture, name and sex from PlayerInfoData and the figures from the current state of the
 * game. Put writes these six values and Import reads them back under the same keys.
 */
using Keys = Nimbrook.SyncData_UserModalPlayer.Keys;

namespace Nimbrook;

/// <summary>The player's own card in a save: what he has chosen, and how far his camp is.</summary>
public sealed partial class SaveData_UserModalPlayer : SaveRecord<SyncData_UserModalPlayer>
{
    public string? ProfilePicUrl, CampName;
    public int DragonPower, Score, StarCount, Sex;

    public static SaveData_UserModalPlayer GetSaveDataObject()
    {
        var mine = PlayerInfoData.Instance.GetMyUserModel();
        return new()
        {
            ProfilePicUrl = mine.ProfilePicUrl, CampName = mine.CampName, Sex = mine.Sex,
            DragonPower = LocalDB.TryGetHomeDragonPower(), Score = Level.TryGetCampHighScore(), StarCount = LevelDataManager.TotalStarsEarned,
        };
    }

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.ProfilePicUrl, ProfilePicUrl);
        to.Set(Keys.CampName, CampName);
        to.Set(Keys.DragonPower, DragonPower);
        to.Set(Keys.Score, Score);
        to.Set(Keys.StarCount, StarCount);
        to.Set(Keys.Sex, Sex);
    }

    /// <summary>
    /// Each field is assigned without asking whether its key is there, so nothing set earlier
    /// survives an import.
    /// </summary>
    public override void Import(QmSyncObject data)
    {
        ProfilePicUrl = data.GetString(Keys.ProfilePicUrl);
        CampName = data.GetString(Keys.CampName);
        DragonPower = data.GetInt(Keys.DragonPower);
        Score = data.GetInt(Keys.Score);
        StarCount = data.GetInt(Keys.StarCount);
        Sex = data.GetInt(Keys.Sex);
    }
}

public sealed class SyncData_UserModalPlayer : KeyedSyncObject<SyncData_UserModalPlayer.Keys>
{
    /// <summary>
    /// The numbers have gaps. StarCount has none of its own and follows Score as 7, so another
    /// number for Score would move it too.
    /// </summary>
    public enum Keys { ProfilePicUrl, CampName = 2, DragonPower = 4, Score = 6, StarCount, Sex = 14 }
}
