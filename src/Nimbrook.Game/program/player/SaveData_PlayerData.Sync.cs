/*
 * Maps the player's main record to numbered keys, for writing and reading alike. Fields passes the
 * live members by ref, hands records such as the shop, the buffs and the daily quest on to their
 * own mapping, and fills the keys that are no longer used from local variables. Those locals give
 * fixed values when writing and swallow whatever is found when reading. The numbers in
 * SyncData_Player.Keys are the stored names, so they must stay as they are even where no member
 * belongs to them.
 */
using Keys = Nimbrook.SyncData_Player.Keys;

namespace Nimbrook;

public sealed partial class SaveData_PlayerData
{
    static readonly SaveData_TimeStamp never = new();

    protected override void Fields(RecordFields f)
    {
        // What nobody reads any more is written as it always was.
        int none = 0, noActions = -1;
        // One local can serve several keys, because nothing looks at it afterwards: when reading,
        // each value replaces the one before and is lost at the end of the method.
        long noTime = 0;
        bool yes = true, no = false;
        // A static readonly field cannot be passed by ref, so a local begins with its value.
        var time = never;
        SaveData_TimeStamp? nothing = null;

        f.Value(Keys.ShowingInfoBar, ref m_showingInfoBar).Value(Keys.ScrollLockActive, ref yes).Value(Keys.OptOutFromAnalytics, ref no)
            .Value(Keys.GuidCounter, ref m_guidCounter)
            .Value(Keys.CapEmblems, ref m_cap_emblems).Value(Keys.CapStone, ref m_cap_stone).Value(Keys.CapPremium, ref m_cap_premium).Value(Keys.CapEnergy, ref m_cap_energy)
            .Value(Keys.Emblems, ref m_emblems).Value(Keys.Stone, ref m_stone).Value(Keys.Premium, ref m_premium).Value(Keys.Energy, ref m_energy)
            .Record(Keys.SaveDataNextEnergyTimestamp, ref m_saveDataNextEnergyTimestamp)
            .Value(Keys.EarnedAdditionalConcurrentHarvesters, ref m_earnedAdditionalConcurrentHarvesters)
            .Value(Keys.MostRecentHomeId, ref m_mostRecentHomeID).Value(Keys.UnlockedAnyCamps, ref m_unlockedAnyCamps)
            .Value(Keys.WasSavedInLevel, ref m_wasSavedInLevel).Value(Keys.SavedInLevelId, ref m_savedInLevelID)
            .Record(Keys.PermaCostIncs, ref m_permaCostIncs);
        // Without a daily quest, its key is left out of what is written, unlike the other records
        // here, which are passed on in any case. Reading must always ask, since an empty member
        // says nothing about what the record holds.
        if (f.IsReading || m_dailyQuest != null) f.RecordOrEmpty(Keys.DailyQuestData, ref m_dailyQuest);
        // The gacha time, the started events and the event's end get fixed values here; each
        // SaveData_Event has such times of its own.
        f.Value(Keys.NotificationsPermissionAsked1, ref m_notificationsPermission_asked_1).Value(Keys.NotificationsPermissionAsked2, ref m_notificationsPermission_asked_2)
            .List(Keys.SpawnedStarGoals, ref spawnedStarGoals).List(Keys.PurchasedAlarmIds, ref purchasedAlarmIds).Value(Keys.TotalSleepReduction, ref totalSleepReduction)
            .Value(Keys.EventCurrencyValue, ref eventCurrencyValue).Value(Keys.TimeOfLastFreeGacha, ref noTime).RecordOrEmpty(Keys.StartedEvents, ref nothing).Value(Keys.TimeOfEventEnd, ref noTime)
            .Value(Keys.TimeOfLastDailyChest, ref timeOfLastDailyChest).Value(Keys.TotalDailyChestsReceived, ref totalDailyChestsReceived)
            .Value(Keys.numOfTimesPlayerEnteredCamp, ref numOfTimesPlayerEnteredCamp).List(Keys.VictoryChestsInventory, ref victoryChestsInventory).List(Keys.EventsData, ref eventsData)
            .Value(Keys.HasReceivedFreeTimeBoost, ref HasReceivedFreeTimeBoost)
            .Value(Keys.CampMergeRequiresOverlap, ref m_campMergeRequiresOverlap).Value(Keys.CampAllowChainReactions, ref m_campAllowChainReactions)
            .Value(Keys.TotalDragonActions, ref noActions).Value(Keys.SocialDragonClaimed, ref none)
            .Value(Keys.InvitesSent, ref none).Record(Keys.InviteResetTimestamp, ref time).Value(Keys.GiftsSent, ref none).Record(Keys.GiftResetTimestamp, ref time)
            .Record(Keys.FindFriendsResetTimestamp, ref time).RecordOrEmpty(Keys.CachedFindFriendsIds, ref nothing)
            .Record(Keys.ShopSaveData, ref m_shop).Record(Keys.BuffSaveData, ref m_buffs)
            .Value(Keys.EnergyADTimesLeft, ref m_energyADTimesLeft).Value(Keys.TimeOfLastEnergyADWatched, ref timeOfLastEnergyADWatched)
            .Value(Keys.TimeOfLastEnergyFBShared, ref timeOfLastEnergyFaceBookShared)
            .List(Keys.GoodsShip, ref goodsShipList)
            .Value(Keys.CapIslandPower, ref none).Value(Keys.IslandPower, ref m_islandPower)        // the island's limits always begin anew
            .Value(Keys.CapIslandEnergy, ref none).Value(Keys.IslandEnergy, ref m_islandEnergy)
            .Record(Keys.IslandEnergyTimestamp, ref m_saveDataNextIslandEnergyTimestamp);
    }
}

public sealed class SyncData_Player : KeyedSyncObject<SyncData_Player.Keys>
{
    public enum Keys
    {
        /// <summary>
        /// Numbered by place from 0, so Energy is 11 and SaveDataNextEnergyTimestamp is 12.
        /// </summary>
        ShowingInfoBar, ScrollLockActive, OptOutFromAnalytics, GuidCounter, CapEmblems, CapStone, CapPremium, CapEnergy, Emblems, Stone, Premium, Energy,
        SaveDataNextEnergyTimestamp, EarnedAdditionalConcurrentHarvesters, MostRecentHomeId, UnlockedAnyCamps, WasSavedInLevel, SavedInLevelId, PermaCostIncs,
        /// <summary>
        /// Fields does not use PurpleStarManagerData, but it holds number 19 and so keeps
        /// DailyQuestData at 20.
        /// </summary>
        PurpleStarManagerData, DailyQuestData, NotificationsPermissionAsked1, NotificationsPermissionAsked2, SpawnedStarGoals, PurchasedAlarmIds,
        TotalSleepReduction, EventCurrencyValue, TimeOfLastFreeGacha, StartedEvents, TimeOfEventEnd, TimeOfLastDailyChest, TotalDailyChestsReceived,
        /// <summary>
        /// CapLife, Life and SaveDataNextLifeTimestamp are not used by Fields either; they take 36
        /// to 38.
        /// </summary>
        numOfTimesPlayerEnteredCamp, VictoryChestsInventory, EventsData, HasReceivedFreeTimeBoost, CapLife, Life, SaveDataNextLifeTimestamp,
        /// <summary>
        /// Numbers 39 to 43 are skipped. The count goes on from 44, which makes TotalDragonActions
        /// 47 and IslandEnergyTimestamp 65.
        /// </summary>
        CampMergeRequiresOverlap = 44, CampAllowChainReactions, DragonWakingTimestamp, TotalDragonActions, SocialDragonClaimed, InvitesSent,
        InviteResetTimestamp, GiftsSent, GiftResetTimestamp, FindFriendsResetTimestamp, CachedFindFriendsIds, ShopSaveData, BuffSaveData,
        EnergyADTimesLeft, TimeOfLastEnergyADWatched, TimeOfLastEnergyFBShared, GoodsShip, CapIslandPower, IslandPower, CapIslandEnergy, IslandEnergy,
        IslandEnergyTimestamp,
    }
}
