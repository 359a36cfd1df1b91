/*
 * Holds the detailed card that others see, either built from the player's current state or filled
 * from a sync object about somebody else. Put and Import have to agree on keys and formats, since
 * the one reads what the other wrote; both lists travel as text under a single key. Import ends
 * with ReadFromBackend, which takes the values that Put does not write. The profile panel then
 * asks the card which wonders and castles were found.
 */
using Keys = Nimbrook.SyncData_RankUserExtraInfo.Keys;

namespace Nimbrook;

/// <summary>The card that others see of somebody. It is never kept: each upload and each answer has its own.</summary>
public sealed partial class SaveData_RankUserExtraInfo : SaveRecord<SyncData_RankUserExtraInfo>
{
    public string? campName, avatarUrl;
    public int sex, elfPower, homeStar, maxUnlockedLevelIdx, playGameTime;      // the last one in seconds
    public List<GoodsData> wonderItems = [];            // how many of each stand in the camp
    public List<string> castleItemNames = [];

    // Known to the backend only.
    public string friendTag = "";
    public int likeCount, friendCount;

    public static SaveData_RankUserExtraInfo GetSaveDataObject()
    {
        // Only name, picture and sex come from the stored card. The figures are read from the game
        // itself, so they do not depend on when SetUserStats last ran.
        var mine = PlayerInfoData.Instance.GetMyUserModel();
        return new()
        {
            campName = mine.CampName, avatarUrl = mine.ProfilePicUrl, sex = mine.Sex,
            elfPower = LocalDB.TryGetHomeDragonPower(), homeStar = LevelDataManager.TotalStarsEarned, maxUnlockedLevelIdx = LevelManager.TryGetUnLockMaxLevel(), playGameTime = LocalDB.GetUserPlayTime(),
            wonderItems = LocalDB.GetDiscoveredWonders(), castleItemNames = [.. MatchObjectDefinition.GetDefinitionsForCategories([nameof(CategoryID.castle)]).Where(static castle => castle.IsKnownOnIsland).Select(static castle => castle.PrefabName)],
        };
    }

    public bool CheckWonderDiscovered(string name) => GetWonderItemCount(name) > 0;
    /// <summary>
    /// Only an entry with a positive count matches, so an entry of 0 and a missing one both give 0.
    /// With two entries of one name the first positive one counts; they are not added up.
    /// </summary>
    public int GetWonderItemCount(string name) => wonderItems.Find(wonder => wonder.goodsName == name && wonder.goodsCount > 0)?.goodsCount ?? 0;
    public bool CheckCastleDiscocered(string name) => castleItemNames.Contains(name);

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.CampName, campName);
        to.Set(Keys.ProfileUrl, avatarUrl);
        to.Set(Keys.Sex, sex);
        to.Set(Keys.ElfPower, elfPower);
        to.Set(Keys.HomeStar, homeStar);
        to.Set(Keys.MaxUnlockedLevelIdx, maxUnlockedLevelIdx);
        to.Set(Keys.PlayTime, playGameTime);
        // An empty list is sent as null. Import leaves its own list alone unless it reads at least
        // one wonder, so the other side ends up with an empty list too.
        to.Set(Keys.WonderItems, wonderItems.Count == 0 ? null : LocalDB.TextOfWonders(wonderItems));
        to.Set(Keys.CastleItems, JsonText.Of(castleItemNames));
    }

    public override void Import(QmSyncObject data)
    {
        campName = data.GetString(Keys.CampName);
        avatarUrl = data.GetString(Keys.ProfileUrl);
        sex = data.GetInt(Keys.Sex);
        elfPower = data.GetInt(Keys.ElfPower);
        homeStar = data.GetInt(Keys.HomeStar);
        maxUnlockedLevelIdx = data.GetInt(Keys.MaxUnlockedLevelIdx);
        playGameTime = data.GetInt(Keys.PlayTime);
        if (LocalDB.WondersIn(data.GetString(Keys.WonderItems)) is { Count: > 0 } wonders) wonderItems = wonders;
        // Entries that are not text are dropped. If the value is no list or an empty one, the
        // names already here stay, so the list does not become null.
        if (QuenbyJson.Deserialize(data.GetString(Keys.CastleItems)) is List<object?> { Count: > 0 } castles) castleItemNames = [.. castles.OfType<string>()];
        ReadFromBackend(data);
    }

    /// <summary>These may also stand beside the card, in what it came with.</summary>
    public void ReadFromBackend(QmSyncObject data)
    {
        // A missing key leaves its value as it is. This lets the method run twice, on the card and
        // then on the object around it, without the second run wiping what the first one found.
        if (data.HasKey("tag")) friendTag = data.GetString("tag") ?? "";
        if (data.HasKey("likes")) likeCount = data.GetInt("likes");
        if (data.HasKey("friendcount")) friendCount = data.GetInt("friendcount");
    }
}

public sealed class SyncData_RankUserExtraInfo : KeyedSyncObject<SyncData_RankUserExtraInfo.Keys>
{
    public enum Keys { CampName, ProfileUrl, Sex, ElfPower, HomeStar, MaxUnlockedLevelIdx, PlayTime, WonderItems, CastleItems }
}
