/*
 * Describes a player as others see him. GetSaveDataObject fills the card from this device, and
 * Fields maps it to numbered keys, with the wonders and castles packed into one text each. Import
 * reads those keys first and then the tag, likes and friend count, which go by plain names and are
 * not among the Fields.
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
        var mine = PlayerInfoData.Instance.GetMyUserModel();
        return new()
        {
            campName = mine.CampName, avatarUrl = mine.ProfilePicUrl, sex = mine.Sex,
            elfPower = LocalDB.TryGetHomeDragonPower(), homeStar = LevelDataManager.TotalStarsEarned, maxUnlockedLevelIdx = LevelManager.TryGetUnLockMaxLevel(), playGameTime = LocalDB.GetUserPlayTime(),
            wonderItems = LocalDB.GetDiscoveredWonders(),
            castleItemNames = [.. MatchObjectDefinition.GetDefinitionsForCategories([nameof(CategoryID.castle)])
                .Where(static castle => castle.IsKnownOnIsland)
                .Select(static castle => castle.PrefabName)],
        };
    }

    /// <summary>
    /// Entries without a positive count are passed over: with 0 and 3 under the same name, the
    /// result is 3. An unknown name gives 0.
    /// </summary>
    public int GetWonderItemCount(string name) => wonderItems.Find(wonder => wonder.goodsName == name && wonder.goodsCount > 0)?.goodsCount ?? 0;
    public bool CheckCastleDiscocered(string name) => castleItemNames.Contains(name);

    protected override void Fields(RecordFields f)
    {
        // Both texts start as null when reading. When writing, a card without wonders has null for
        // them, while an empty list of castles is still turned into text.
        string? wonders = f.IsReading || wonderItems.Count == 0 ? null : LocalDB.TextOfWonders(wonderItems), castles = f.IsReading ? null : JsonText.Of(castleItemNames);
        f.Value(Keys.CampName, ref campName).Value(Keys.ProfileUrl, ref avatarUrl).Value(Keys.Sex, ref sex).Value(Keys.ElfPower, ref elfPower).Value(Keys.HomeStar, ref homeStar)
            .Value(Keys.MaxUnlockedLevelIdx, ref maxUnlockedLevelIdx).Value(Keys.PlayTime, ref playGameTime).Value(Keys.WonderItems, ref wonders).Value(Keys.CastleItems, ref castles);
        if (!f.IsReading) return;

        // Only a list with something in it replaces the present one.
        if (LocalDB.WondersIn(wonders) is { Count: > 0 } known) wonderItems = known;
        // Entries that are not strings are dropped, so "a" and 5 leave just "a".
        if (QuenbyJson.Deserialize(castles) is List<object?> { Count: > 0 } names) castleItemNames = [.. names.OfType<string>()];
    }

    public override void Import(QmSyncObject data)
    {
        base.Import(data);
        ReadFromBackend(data);
    }

    /// <summary>These may also stand beside the card, in what it came with.</summary>
    public void ReadFromBackend(QmSyncObject data)
    {
        // Each key is tested first, because this may run a second time with the surrounding data,
        // and a key missing there must not clear what the card brought.
        if (data.HasKey("tag")) friendTag = data.GetString("tag") ?? "";
        if (data.HasKey("likes")) likeCount = data.GetInt("likes");
        if (data.HasKey("friendcount")) friendCount = data.GetInt("friendcount");
    }
}

public sealed class SyncData_RankUserExtraInfo : KeyedSyncObject<SyncData_RankUserExtraInfo.Keys>
{
    /// <summary>
    /// Numbered by place, from CampName 0 to CastleItems 8.
    /// </summary>
    public enum Keys { CampName, ProfileUrl, Sex, ElfPower, HomeStar, MaxUnlockedLevelIdx, PlayTime, WonderItems, CastleItems }
}
