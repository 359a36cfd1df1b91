using Keys = Nimbrook.SyncData_UserModalPlayer.Keys;

namespace Nimbrook;

/// <summary>The player's own card in a save.</summary>
public sealed class SaveData_UserModalPlayer : SaveRecord<SyncData_UserModalPlayer>
{
    public string? ProfilePicUrl, Name, CampName, Tag, BestLevelId, HalvixId, GuildId;
    public int DragonPower, DragonsDiscovered, Score, StarCount, GuildRole, Sex;
    public bool Disabled;
    public List<bool> m_googleAchieveMonsterNumber = [];

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.ProfilePicUrl, ProfilePicUrl);
        to.Set(Keys.Name, Name);
        to.Set(Keys.CampName, CampName);
        to.Set(Keys.Tag, Tag);
        to.Set(Keys.DragonPower, DragonPower);
        to.Set(Keys.DragonsDiscovered, DragonsDiscovered);
        to.Set(Keys.Score, Score);
        to.Set(Keys.StarCount, StarCount);
        to.Set(Keys.BestLevelId, BestLevelId);
        to.Set(Keys.HalvixId, HalvixId);
        to.Set(Keys.Disabled, Disabled);
        to.Set(Keys.GuildId, GuildId);
        to.Set(Keys.GuildRole, GuildRole);
        to.SetList(Keys.GoogleAchieveMonsterNumber, m_googleAchieveMonsterNumber);
        to.Set(Keys.Sex, Sex);
    }

    public override void Import(QmSyncObject data)
    {
        ProfilePicUrl = data.GetString(Keys.ProfilePicUrl);
        Name = data.GetString(Keys.Name);
        CampName = data.GetString(Keys.CampName);
        Tag = data.GetString(Keys.Tag);
        DragonPower = data.GetInt(Keys.DragonPower);
        DragonsDiscovered = data.GetInt(Keys.DragonsDiscovered);
        Score = data.GetInt(Keys.Score);
        StarCount = data.GetInt(Keys.StarCount);
        BestLevelId = data.GetString(Keys.BestLevelId);
        HalvixId = data.GetString(Keys.HalvixId);
        Disabled = data.GetBool(Keys.Disabled);
        GuildId = data.GetString(Keys.GuildId);
        GuildRole = data.GetInt(Keys.GuildRole);
        m_googleAchieveMonsterNumber = data.GetBools(Keys.GoogleAchieveMonsterNumber);
        Sex = data.GetInt(Keys.Sex);
    }
}

public sealed class SyncData_UserModalPlayer : KeyedSyncObject<SyncData_UserModalPlayer.Keys>
{
    public enum Keys
    {
        ProfilePicUrl, Name, CampName, Tag, DragonPower, DragonsDiscovered, Score, StarCount, BestLevelId, HalvixId, Disabled, GuildId, GuildRole, GoogleAchieveMonsterNumber, Sex,
    }
}
