/*
 * Turns one waiting reward into keyed sync fields and back. Put writes each field under its number
 * in Keys, and Import reads the same numbers again, so the two must change together. The owned
 * levels travel as one JSON text inside their field, which ReadLevels takes apart.
 */
using Keys = Nimbrook.SyncData_GoodsShip.Keys;

namespace Nimbrook;

/// <summary>How what waits is shown. All but the last two come in a ball.</summary>
public enum GoodsShipType { None, InnerUI, World, FullScreen, Orb, Loose }

/// <summary>Rewards that wait for the player, in a save.</summary>
public sealed partial class SaveData_GoodsShip : SaveRecord<SyncData_GoodsShip>
{
    public string? guid;
    public RewardFromType itemFromType;
    public int sortOrderIdx;
    public List<OwnedLevel>? ownedLevelList;   // copies, for the ship may be emptied while this is written
    public GoodsShipType shipType = GoodsShipType.World;
    public bool isGoldenBall;

    /// <summary>
    /// False for null as well as for an empty list, since a comparison with null is false.
    /// </summary>
    public bool HasOwnedLevelData => ownedLevelList?.Count > 0;

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.Guid, guid);
        to.Set(Keys.ItemFromType, (int)itemFromType);
        to.Set(Keys.SortOrderIdx, sortOrderIdx);
        if (HasOwnedLevelData) to.Set(Keys.OwnedLevelList, JsonText.Of(ownedLevelList!.ConvertAll(static level => level.GetDataDic())));
        else
        {
            Log.Warn("Goods Ship Owned Level Error");
            to.Set(Keys.OwnedLevelList, (ISyncFields?)null);
        }
        to.Set(Keys.ShipType, (int)shipType);
        to.Set(Keys.isGoldenBall, isGoldenBall);
    }

    public override void Import(QmSyncObject data)
    {
        // Empty data leaves the record as it was instead of setting its fields to zero.
        if (data.IsEmpty()) return;

        guid = data.GetString(Keys.Guid);
        // A negative number is raised to 0 before it becomes an enum value.
        itemFromType = (RewardFromType)Math.Max(0, data.GetInt(Keys.ItemFromType));
        sortOrderIdx = data.GetInt(Keys.SortOrderIdx);
        ownedLevelList = ReadLevels(data.GetValue(IntToString.Get((int)Keys.OwnedLevelList)) as string);
        // Zero is passed over, so the field keeps what it held: World on a new record.
        if (data.GetInt(Keys.ShipType) is > 0 and var type) shipType = (GoodsShipType)type;
        isGoldenBall = data.GetBool(Keys.isGoldenBall);
    }

    /// <summary>
    /// Takes each level either as a string or as a map, and skips elements of other kinds. Text
    /// that is no list, or an empty one, gives null.
    /// </summary>
    static List<OwnedLevel>? ReadLevels(string? text)
    {
        if (JsonReader.Read(text) is not List<object?> { Count: > 0 } levels) return null;

        var read = new List<OwnedLevel>();
        foreach (object? level in levels)
            if (level is string words) read.Add(new OwnedLevel(words));
            else if (level is Dictionary<string, object?> map) read.Add(new OwnedLevel(map));
        return read;
    }
}

public sealed class SyncData_GoodsShip : KeyedSyncObject<SyncData_GoodsShip.Keys>
{
    /// <summary>
    /// Import looks the level list up by the number of its key, so numbers in use have to stay.
    /// Those without one count on from SortOrderIdx: 7, 8 and 9.
    /// </summary>
    public enum Keys { Guid = 0, ItemFromType = 2, SortOrderIdx = 6, OwnedLevelList, ShipType, isGoldenBall }
}
