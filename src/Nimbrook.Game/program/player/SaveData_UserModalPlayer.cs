/*
 * Gathers the player's card from the user model, the local dragon power, the camp's high score and
 * the star total, and binds each value to a key for reading or writing. It only takes from the
 * game: nothing here puts a loaded card back.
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
            ProfilePicUrl = mine.ProfilePicUrl, CampName = mine.OwnCampName, Sex = mine.Sex,
            DragonPower = LocalDB.TryGetHomeDragonPower(), Score = Level.TryGetCampHighScore(), StarCount = LevelDataManager.TotalStarsEarned,
        };
    }

    protected override void Fields(RecordFields f) => f
        .Value(Keys.ProfilePicUrl, ref ProfilePicUrl).Value(Keys.CampName, ref CampName).Value(Keys.DragonPower, ref DragonPower)
        .Value(Keys.Score, ref Score).Value(Keys.StarCount, ref StarCount).Value(Keys.Sex, ref Sex);
}

public sealed class SyncData_UserModalPlayer : KeyedSyncObject<SyncData_UserModalPlayer.Keys>
{
    /// <summary>
    /// StarCount has no number written beside it and follows Score, so it is 7; a key put between
    /// them would move it.
    /// </summary>
    public enum Keys { ProfilePicUrl, CampName = 2, DragonPower = 4, Score = 6, StarCount, Sex = 14 }
}
