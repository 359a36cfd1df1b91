using System.Globalization;

namespace Nimbrook;

// Before all that waits for the player lay in one list, some of it lay elsewhere. It moves when such a save is opened.
public static partial class QmSaveLoad
{
    public const string BRING_HOME = SaveData_BringHome.k_saveFileName, HOME_REWARD_LIST = "_HomeRewardList";

    static readonly SavedRecord
        bringHome = Add(new(BRING_HOME)),
        homeRewards = Add(new(HOME_REWARD_LIST));

    /// <summary>Texts such as "Dragon_Grass_0,3,0;27,1,1". The last field says that it is a purchase.</summary>
    static readonly (string Key, RewardPlace Place)[] olderTexts =
    [
        (Consts.SendItemsToDemonIsland, RewardPlace.Shore),
        (Consts.SendItemsToEventLevel, RewardPlace.Event),
        (Consts.SendItemsToFestivalLevel, RewardPlace.Festival),
    ];

    public static SaveData_BringHome? LoadBringHomeData() => Load<SaveData_BringHome>(BRING_HOME);
    public static SaveData_HomeRewardList? LoadHomeRewardListData() => Load<SaveData_HomeRewardList>(HOME_REWARD_LIST);

    /// <summary>One write: a start that is broken off finds all of it in the old places or in the new one.</summary>
    static void TakeOverOlderRewards(SaveData_PlayerData player)
    {
        string[] keys = [.. olderTexts.Select(static older => older.Key).Append(BRING_HOME).Append(HOME_REWARD_LIST).Where(LocalSaveManager.HasKey)];
        if (keys.Length == 0) return;

        player.goodsShipList.AddRange(OlderRewards());
        App.Settings.Transaction(() =>
        {
            LocalSaveManager.SetString(PLAYER, SyncText.Of(player));
            foreach (string key in keys) LocalSaveManager.DeleteKey(key);
        });
    }

    static IEnumerable<SaveData_GoodsShip> OlderRewards()
    {
        if (LoadBringHomeData() is { m_drawnObjectsData: { Count: > 0 } gifts })
            yield return Waiting(RewardPlace.Home.InOrb, RewardFromType.None, [.. gifts.Select(static gift => new ShipCollectData(gift.m_prefabName ?? "", "", gift.m_onTapCostPaid))]);

        foreach (var reward in LoadHomeRewardListData()?.m_panelDelayBringHomeList ?? [])
            yield return Waiting(RewardPlace.Home.Loose, reward.rewardFromType, Things(reward.m_prefabName, reward.m_num));

        foreach (var (key, place) in olderTexts)
            foreach (string entry in LocalSaveManager.GetString(key, "").Split(';', StringSplitOptions.RemoveEmptyEntries))
                if (entry.Split(',') is [var name, var number, _] && int.TryParse(number, CultureInfo.InvariantCulture, out int count)) yield return Waiting(place.Loose, RewardFromType.None, Things(name, count));
                else Log.Error($"no reward waits in \"{entry}\"");
    }

    static IEnumerable<ShipCollectData> Things(string name, int count) => Enumerable.Repeat(new ShipCollectData(name, "", false), Math.Max(0, count));

    static SaveData_GoodsShip Waiting(RewardPlace place, RewardFromType from, IEnumerable<ShipCollectData> things) =>
        new() { guid = Guid.NewGuid().ToString(), itemFromType = from, sortOrderIdx = -1, shipType = place.ComesAs, ownedLevelList = [new(place.LevelId, false, things)] };
}
